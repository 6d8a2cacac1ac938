import type { ReactNode } from 'react';
import Animated from 'react-native-reanimated';

const FLICKER = {
  animationName: { from: { opacity: 1 }, to: { opacity: 0.2 } },
  animationDuration: 500,
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
} as const;

/** Blinks while `isActive`: for a countdown that is about to end. */
export function FlickerAnimationContainer({ isActive, children }: { isActive: boolean; children: ReactNode }) {
  return <Animated.View style={isActive && FLICKER}>{children}</Animated.View>;
}
