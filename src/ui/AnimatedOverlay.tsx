import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { COMMON_GRADIENT_COLORS, useScale } from '../core';

const HIDDEN = 100;
const timing = { duration: 200, easing: Easing.inOut(Easing.ease) };

export interface AnimatedOverlayProps {
  isVisible: boolean;
  children?: ReactNode;
}

/** A page laid over a modal; it comes in from the left and leaves to the left. */
export function AnimatedOverlay({ isVisible, children }: AnimatedOverlayProps) {
  const { vspt, viewportWidth } = useScale();
  const position = useSharedValue(HIDDEN);

  useEffect(() => {
    position.set(withTiming(isVisible ? 0 : HIDDEN, timing));
  }, [isVisible, position]);

  const offset = useAnimatedStyle(() => ({
    transform: [{ translateX: (-position.get() * viewportWidth) / HIDDEN }],
  }));

  return (
    <Animated.View
      style={[StyleSheet.absoluteFill, offset]}
      pointerEvents={isVisible ? 'auto' : 'none'}
      aria-hidden={!isVisible}
    >
      <LinearGradient
        {...COMMON_GRADIENT_COLORS}
        style={[StyleSheet.absoluteFill, { alignItems: 'center', borderRadius: vspt(2) }]}
      >
        {children}
      </LinearGradient>
    </Animated.View>
  );
}
