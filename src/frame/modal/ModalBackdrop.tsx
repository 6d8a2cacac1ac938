import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { cubicBezier } from 'react-native-reanimated';
import { useScale } from '../../core';

export interface ModalBackdropProps {
  /** Leaves what lies behind as bright as it is. */
  isClear?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Fills its parent, dims what lies behind and comes up from below the screen with what it holds. */
export function ModalBackdrop({ isClear = false, style, children }: ModalBackdropProps) {
  const { viewportHeight } = useScale();
  return (
    <Animated.View
      style={[
        styles.layer,
        !isClear && styles.dark,
        style,
        {
          animationName: { from: { transform: [{ translateY: 1.2 * viewportHeight }] } },
          animationDuration: 200,
          animationTimingFunction: cubicBezier(0.455, 0.03, 0.515, 0.955),
        },
      ]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 1, alignItems: 'center', justifyContent: 'center' },
  dark: { backgroundColor: 'rgba(0, 0, 0, 0.8)' },
});
