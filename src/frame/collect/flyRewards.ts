import { addAnimatedItems, type AnimatedItem, dispatch, readState, setAnimatedItemLayout, wait } from '../../core';
import { FLIGHTS } from './flights';

/** From the start of a reward's flight until its counter may change. */
export const COLLECT_ANIMATION_TIME = 660;

export const lastPress = () => readState().animatedItems.triggerItemLayout;

export type FlyingReward = Pick<AnimatedItem, 'type' | 'amount'>;

/** One after the other, from the given place or the control that was pressed last; ends when the last one has landed. */
export const flyRewards = async (rewards: readonly FlyingReward[], inModal = false, from = lastPress()) => {
  for (const { type, amount } of rewards) {
    if (!FLIGHTS[type]) continue;
    dispatch(setAnimatedItemLayout({ key: 'triggerItemLayout', layout: from }));
    dispatch(addAnimatedItems({ type, amount, inModal }));
    await wait(COLLECT_ANIMATION_TIME);
  }
};
