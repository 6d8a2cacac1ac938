import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useInnerPage, useScale } from '../../core';
import { Coverable } from './Coverable';
import { ModalGround } from './ModalGround';
import { useLingering } from '../useLingering';
import { PressGuard } from './PressGuard';

/** A transition, which runs smoothly while JavaScript is busy rendering the page. */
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

/** A page over a modal. It slides in and out on the left, clipped to the modal. */
export function AnimatedOverlay({ isVisible, isCovered = false, children }: AnimatedOverlayProps) {
  const { viewportWidth } = useScale();
  useInnerPage(isVisible);
  const away = { transform: [{ translateX: -viewportWidth }] };
  const isHere = useLingering(isVisible);
  return (
    // A hidden page must not lie over a modal's lists: browsers would then scroll them on the main thread.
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
      <PressGuard key={String(isVisible)} isKnown={!isVisible} />
    </View>
  );
}

const fixed = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'box-none' },
  inPlace: { transform: [{ translateX: 0 }] },
  page: { ...StyleSheet.absoluteFill, alignItems: 'center' },
});
