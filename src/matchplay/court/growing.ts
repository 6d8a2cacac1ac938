import { css } from 'react-native-reanimated';

/** The entrance of players and other things on the court. */
export const GROWING = {
  animationName: css.keyframes({ from: { transform: [{ scale: 0.2 }] } }),
  animationDuration: 300,
  animationTimingFunction: 'ease-out',
} as const;
