import { useEffect, useEffectEvent } from 'react';
import type { Image } from 'react-native';
import Animated from 'react-native-reanimated';
import { setAnimatedItemLayout, useAppDispatch, useScale } from '../../../core';
import { usePlace } from '../../../ui';
import type { AcademyPlayer } from '../../academyScreen.slice';
import { AnimatedPointer } from './AnimatedPointer';
import { PlayerLayout } from './PlayerLayout';

const PLAYER_MOVE_ANIMATION_DURATION = 600;

/** The left edge on the screen for each place, as a share of its width; both halves of the court fill the screen. */
const POSITION_INTERPOLATION = [0.73, 0.6, 0.46, 0.32, 0.19, 0.72, 0.58, 0.44, 0.3, 0.17] as const;

export function CurrentPlayer({ player }: { player: AcademyPlayer }) {
  const { viewportWidth } = useScale();
  const dispatch = useAppDispatch();
  const left = POSITION_INTERPOLATION[(player.position - 1) % POSITION_INTERPOLATION.length] ?? 0;

  // Won possession flies to the icon, wherever the figure has come to stand.
  const { view: icon, measureAtRest } = usePlace<Image>((layout) =>
    dispatch(setAnimatedItemLayout({ key: 'homePossessionItemLayout', layout })),
  );
  const follow = useEffectEvent(() => measureAtRest(PLAYER_MOVE_ANIMATION_DURATION));
  useEffect(() => follow(), [left]);

  return (
    <Animated.View style={[gliding, { transform: [{ translateX: left * viewportWidth }] }]}>
      <PlayerLayout player={player} isCurrentPlayer iconRef={icon} onSetLayout={() => measureAtRest()} />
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
