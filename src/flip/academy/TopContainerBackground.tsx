import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { IMAGES, useAppSelector, useScale } from '../../core';
import { Picture } from '../../ui';
import { COURT_WIDTH, SIDE_SWITCH_ANIMATION_DURATION, UPPER_PLACES, useCourtPosition } from './courtPlace';

const COURTS = [IMAGES.TRAINING_COURT_1_BG, IMAGES.TRAINING_COURT_2_BG, IMAGES.TRAINING_COURT_3_BG];

/** Shows the half of the court on which the player stands. */
export function TopContainerBackground({ children }: { children?: ReactNode }) {
  const { viewportWidth } = useScale();
  const level = useAppSelector(({ userAccount }) => userAccount.academyLevel);
  const isUpper = useCourtPosition() <= UPPER_PLACES;
  const offset = isUpper ? (1 - COURT_WIDTH) * viewportWidth : 0;
  return (
    <View style={fixed.area}>
      <Animated.View style={[gliding, { width: COURT_WIDTH * viewportWidth, transform: [{ translateX: offset }] }]}>
        <Picture name={COURTS[level - 1] ?? COURTS[0] ?? ''} resizeMode="stretch" style={fixed.court} />
      </Animated.View>
      {children}
    </View>
  );
}

const gliding = {
  position: 'absolute',
  top: 0,
  left: 0,
  height: '100%',
  transitionProperty: 'transform',
  transitionDuration: SIDE_SWITCH_ANIMATION_DURATION,
  transitionTimingFunction: 'ease-in-out',
} as const;

const fixed = StyleSheet.create({
  area: { width: '100%', height: '100%', overflow: 'hidden' },
  court: { width: '100%', height: '100%' },
});
