import { useEffect, useEffectEvent } from 'react';
import type { Image } from 'react-native';
import { dispatch, setAnimatedItemLayout } from '../../core';
import { useMeasuredView } from '../../ui';
import { PLAYER_MOVE_ANIMATION_DURATION } from './gliding';

/** Measures the icon on the player's own figure again after each move, as the target of flying possession. */
export const usePossessionFlightTarget = (left: number) => {
  const { view, measureAtRest } = useMeasuredView<Image>((layout) =>
    dispatch(setAnimatedItemLayout({ key: 'homePossessionItemLayout', layout })),
  );
  const follow = useEffectEvent(() => measureAtRest(PLAYER_MOVE_ANIMATION_DURATION));
  useEffect(() => follow(), [left]);
  return { iconRef: view, onSetLayout: () => measureAtRest() };
};
