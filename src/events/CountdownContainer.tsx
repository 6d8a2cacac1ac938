import { Text, View } from 'react-native';
import { createStyles, useScale } from '../core';
import { HourglassIcon } from '../ui';
import { useCountdownTime } from './useCountdownTime';

const WHITE = 'rgb(255, 255, 255)';
const GOLD = 'rgb(225, 166, 5)';

interface CountdownContainerProps {
  updatedAt: number;
  /** Seconds left at `updatedAt`. */
  endsIn: number;
  gold?: boolean;
}

export function CountdownContainer({ updatedAt, endsIn, gold = false }: CountdownContainerProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  const time = useCountdownTime(updatedAt, endsIn);
  const color = gold ? GOLD : WHITE;
  return (
    <View style={styles.row} accessibilityRole="timer">
      <HourglassIcon color={color} propStyles={{ height: vspt(7) }} />
      <Text style={[styles.time, { color }]}>{time}</Text>
    </View>
  );
}

const useStyles = createStyles(({ letters, text, aspectRatioScale }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  time: { ...text.h6, lineHeight: letters(11) * aspectRatioScale },
}));
