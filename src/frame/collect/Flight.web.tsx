import { StyleSheet } from 'react-native';
import { PictureMotion } from '../../ui';
import type { FlightProps } from './Flight';

/** The browser moves the pictures by itself: the flight stays smooth while the game draws new numbers and screens. */
export function Flight({ document, onEnd }: FlightProps) {
  return <PictureMotion document={document} autoPlay style={StyleSheet.absoluteFill} onEnd={onEnd} />;
}
