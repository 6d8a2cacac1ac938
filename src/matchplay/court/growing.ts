import { css } from 'react-native-reanimated';

/** How whoever and whatever joins the court comes up. */
export const GROWING = {
  animationName: css.keyframes({ from: { transform: [{ scale: 0.2 }] } }),
  animationDuration: 300,
  animationTimingFunction: 'ease-out',
} as const;
