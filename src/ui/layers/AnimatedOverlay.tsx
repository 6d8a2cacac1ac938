import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useScale } from '../../core';
import { Coverable } from './Coverable';
import { ModalGround } from './ModalGround';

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

/** A page laid over a modal; it comes in from the left and leaves to the left. */
export function AnimatedOverlay({ isVisible, isCovered = false, children }: AnimatedOverlayProps) {
  const { viewportWidth } = useScale();
  return (
    <Animated.View
      style={[StyleSheet.absoluteFill, SLIDE, { transform: [{ translateX: isVisible ? 0 : -viewportWidth }] }]}
      pointerEvents={isVisible ? 'auto' : 'none'}
    >
      <Coverable isCovered={!isVisible || isCovered} takesFocus style={fixed.page}>
        <ModalGround />
        {children}
      </Coverable>
    </Animated.View>
  );
}

const fixed = StyleSheet.create({ page: { ...StyleSheet.absoluteFill, alignItems: 'center' } });
