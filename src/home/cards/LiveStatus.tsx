import type { StyleProp, TextStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { useScale, useTranslation } from '../../core';

/** A CSS animation, which needs no JavaScript while it runs. */
const PULSE = {
  animationName: { from: { opacity: 0.1 }, '50%': { opacity: 1 }, to: { opacity: 0.1 } },
  animationDuration: 1400,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
} as const;

export function LiveStatus({ propStyles }: { propStyles?: StyleProp<TextStyle> }) {
  const { text } = useScale();
  const label = useTranslation('LIVE');
  return <Animated.Text style={[text.h6, propStyles, PULSE]}>{label}</Animated.Text>;
}
