import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useScale } from '../../core';
import { Coverable } from './Coverable';
import { ModalGround } from './ModalGround';
import { useLingering } from '../useLingering';
import { Shield } from './Shield';

/** Runs beside the thread that is busy drawing the page. */
const SLIDE = {
  transitionProperty: 'transform',
  transitionDuration: 200,
  transitionTimingFunction: 'ease-in-out',
} as const;

export interface AnimatedOverlayProps {
  isVisible: boolean;
  /** Another page lies over this one. */
  isCovered?: boolean;
  children?: ReactNode;
}

/** A page laid over a modal; it comes in from the left and leaves to the left, without crossing the modal's frame. */
export function AnimatedOverlay({ isVisible, isCovered = false, children }: AnimatedOverlayProps) {
  const { viewportWidth } = useScale();
  const away = { transform: [{ translateX: -viewportWidth }] };
  const isHere = useLingering(isVisible);
  return (
    // Nothing unseen may lie over a modal's lists: a browser would scroll them only when the game has time.
    <View style={[fixed.window, !isHere && away]}>
      <Animated.View
        style={[StyleSheet.absoluteFill, SLIDE, isVisible ? fixed.inPlace : away]}
        pointerEvents={isVisible ? 'auto' : 'none'}
      >
        <Coverable isCovered={!isVisible || isCovered} takesFocus style={fixed.page}>
          <ModalGround />
          {children}
        </Coverable>
      </Animated.View>
      <Shield key={String(isVisible)} isKnown={!isVisible} />
    </View>
  );
}

const fixed = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'box-none' },
  inPlace: { transform: [{ translateX: 0 }] },
  page: { ...StyleSheet.absoluteFill, alignItems: 'center' },
});
