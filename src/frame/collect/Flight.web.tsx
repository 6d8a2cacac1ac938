import { StyleSheet } from 'react-native';
import { PictureMotion } from '../../ui';
import type { FlightProps } from './Flight';

/** The browser animates the pictures itself, so the flight stays smooth while React renders. */
export function Flight({ document, onEnd }: FlightProps) {
  return <PictureMotion document={document} autoPlay style={StyleSheet.absoluteFill} onEnd={onEnd} />;
}
