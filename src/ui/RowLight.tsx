import { StyleSheet } from 'react-native';
import { LinearGradient } from './LinearGradient';

/** Light that falls along a row from its left end; `colour` is red, green and blue. */
export function RowLight({ colour, width }: { colour: string; width: number | `${number}%` }) {
  return (
    <LinearGradient
      colors={[`rgba(${colour}, 0.72)`, `rgba(${colour}, 0.26)`, `rgba(${colour}, 0)`]}
      start={fixed.left}
      end={fixed.right}
      style={[fixed.light, { width }]}
    />
  );
}

const fixed = {
  ...StyleSheet.create({ light: { position: 'absolute', top: 0, bottom: 0, left: 0 } }),
  left: { x: 0, y: 0.5 },
  right: { x: 1, y: 0.5 },
};
