import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { LoadingContainer } from '../../ui';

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

const LINGER = 500;

/** Stays for a moment after the work is done, so that it never only flashes up. */
export function LoadingViewModal({ isLoading }: { isLoading: boolean }) {
  const [wasLoading, setWasLoading] = useState(isLoading);
  if (isLoading && !wasLoading) setWasLoading(true);

  useEffect(() => {
    if (isLoading) return;
    const timer = setTimeout(() => setWasLoading(false), LINGER);
    return () => clearTimeout(timer);
  }, [isLoading]);

  if (!isLoading && !wasLoading) return null;
  return (
    <Animated.View entering={FadeIn.duration(100)} style={[fixed.layer, fixed.dim]}>
      <View style={fixed.whole}>
        <LoadingContainer />
      </View>
    </Animated.View>
  );
}

const fixed = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  dim: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  whole: { width: '100%', height: '100%' },
});
