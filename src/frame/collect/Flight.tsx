import { StyleSheet } from 'react-native';
import { Lottie, type LottieDocument } from '../../ui';

export interface FlightProps {
  document: LottieDocument;
  onEnd: () => void;
}

export function Flight({ document, onEnd }: FlightProps) {
  return <Lottie document={document} autoPlay style={StyleSheet.absoluteFill} onEnd={onEnd} />;
}
