import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { cubicBezier } from 'react-native-reanimated';
import { Picture } from '../../ui';

/** Milliseconds from the opening of the modal until the prize lands. */
export const LANDING = 560;
/** Until the amounts have counted up. */
export const COUNTED = 1150;

const FALL = 300;
const SETTLING = 340;

/** Comes down large, is pressed flat for a moment, and springs back. */
const DROP = {
  animationName: {
    from: { opacity: 0, transform: [{ translateY: -46 }, { scaleX: 1.6 }, { scaleY: 1.6 }] },
    '20%': { opacity: 1 },
    '47%': { transform: [{ translateY: 0 }, { scaleX: 1 }, { scaleY: 1.06 }], animationTimingFunction: 'ease-out' },
    '60%': { transform: [{ translateY: 0 }, { scaleX: 1.14 }, { scaleY: 0.84 }] },
    '80%': { transform: [{ translateY: 0 }, { scaleX: 0.96 }, { scaleY: 1.05 }] },
    to: { opacity: 1, transform: [{ translateY: 0 }, { scaleX: 1 }, { scaleY: 1 }] },
  },
  animationDelay: LANDING - FALL,
  animationDuration: FALL + SETTLING,
  animationTimingFunction: cubicBezier(0.5, 0, 0.9, 0.6),
  animationFillMode: 'both',
} as const;

const FLASH = {
  opacity: 0,
  animationName: {
    from: { opacity: 0, transform: [{ scale: 0.3 }] },
    '25%': { opacity: 1, transform: [{ scale: 1.3 }] },
    to: { opacity: 0, transform: [{ scale: 1.9 }] },
  },
  animationDelay: LANDING - 30,
  animationDuration: 520,
} as const;

interface LandingProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A prize that drops into its place, with a flash on landing. */
export function Landing({ style, children }: LandingProps) {
  return (
    <Animated.View style={style}>
      <Animated.View style={[fixed.flash, FLASH]}>
        <Picture name="collect/glow" resizeMode="contain" style={StyleSheet.absoluteFill} />
      </Animated.View>
      <Animated.View style={[fixed.prize, DROP]}>{children}</Animated.View>
    </Animated.View>
  );
}

const RISE = {
  animationName: { from: { opacity: 0, transform: [{ scale: 0.7 }] }, '60%': { transform: [{ scale: 1.06 }] } },
  animationDelay: COUNTED,
  animationDuration: 260,
  animationFillMode: 'backwards',
} as const;

/** Appears after everything else in a celebration: for its button. */
export function LastToCome({ children }: { children: ReactNode }) {
  return <Animated.View style={[fixed.last, RISE]}>{children}</Animated.View>;
}

const fixed = StyleSheet.create({
  flash: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  prize: { alignItems: 'center', justifyContent: 'center', transformOrigin: 'bottom' },
  last: { alignItems: 'center' },
});
