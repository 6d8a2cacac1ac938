import type { ReactNode } from 'react';
import Animated from 'react-native-reanimated';
import { useEndless } from '../../ui';

const FLICKER = {
  animationName: { from: { opacity: 1 }, to: { opacity: 0.2 } },
  animationDuration: 500,
  animationDirection: 'alternate',
} as const;

/** Blinks while `isActive`: for a countdown that is about to end. */
export function FlickerAnimationContainer({ isActive, children }: { isActive: boolean; children: ReactNode }) {
  const flicker = useEndless(FLICKER);
  return <Animated.View style={isActive && flicker}>{children}</Animated.View>;
}
