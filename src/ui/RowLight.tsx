import { StyleSheet } from 'react-native';
import { LinearGradient } from './LinearGradient';

interface RowLightProps {
  /** Red, green and blue. */
  colour: string;
  width: number | `${number}%`;
  from?: 'left' | 'right';
}

/** Light that falls along a row from one of its ends. */
export function RowLight({ colour, width, from = 'left' }: RowLightProps) {
  return (
    <LinearGradient
      colors={[`rgba(${colour}, 0.72)`, `rgba(${colour}, 0.26)`, `rgba(${colour}, 0)`]}
      start={fixed[from]}
      end={fixed[from === 'left' ? 'right' : 'left']}
      style={[fixed.light, { [from]: 0, width }]}
    />
  );
}

const fixed = {
  ...StyleSheet.create({ light: { position: 'absolute', top: 0, bottom: 0 } }),
  left: { x: 0, y: 0.5 },
  right: { x: 1, y: 0.5 },
};
