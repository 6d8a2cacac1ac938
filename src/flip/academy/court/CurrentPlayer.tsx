import { useEffect, useEffectEvent, useRef } from 'react';
import type { Image } from 'react-native';
import Animated from 'react-native-reanimated';
import { setAnimatedItemLayout, useAppDispatch, useScale } from '../../../core';
import type { AcademyPlayer } from '../../academyScreen.slice';
import { AnimatedPointer } from './AnimatedPointer';
import { PlayerLayout } from './PlayerLayout';

export const PLAYER_MOVE_ANIMATION_DURATION = 600;
const MEASURE_DELAY = 300;

/** The left edge on the screen for each place, as a share of its width; both halves of the court fill the screen. */
export const POSITION_INTERPOLATION = [0.73, 0.6, 0.46, 0.32, 0.19, 0.72, 0.58, 0.44, 0.3, 0.17] as const;

export function CurrentPlayer({ player }: { player: AcademyPlayer }) {
  const { viewportWidth } = useScale();
  const dispatch = useAppDispatch();
  const icon = useRef<Image>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const left = POSITION_INTERPOLATION[(player.position - 1) % POSITION_INTERPOLATION.length] ?? 0;

  /** Won possession flies to the icon, wherever the figure has come to stand. */
  const measureIn = (delay: number) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      // Unlike `measure`, it follows the figure's motion in the browser too.
      icon.current?.measureInWindow((pageX, pageY, width, height) => {
        dispatch(setAnimatedItemLayout({ key: 'homePossessionItemLayout', layout: { width, height, pageX, pageY } }));
      });
    }, delay);
  };
  const follow = useEffectEvent(() => measureIn(PLAYER_MOVE_ANIMATION_DURATION + MEASURE_DELAY));
  useEffect(() => follow(), [left]);
  useEffect(() => () => clearTimeout(timer.current), []);

  return (
    <Animated.View style={[gliding, { transform: [{ translateX: left * viewportWidth }] }]}>
      <PlayerLayout player={player} isCurrentPlayer iconRef={icon} onSetLayout={() => measureIn(MEASURE_DELAY)} />
      <AnimatedPointer />
    </Animated.View>
  );
}

export const gliding = {
  position: 'absolute',
  bottom: 0,
  transitionProperty: 'transform',
  transitionDuration: PLAYER_MOVE_ANIMATION_DURATION,
  transitionTimingFunction: 'ease-in-out',
} as const;
