import { addAnimatedItems, type AnimatedItem, dispatch, readState, setAnimatedItemLayout, wait } from '../../core';
import { FLIGHTS } from './flights';

/** Milliseconds from the start of a flight until the counter may change. */
export const COLLECT_ANIMATION_TIME = 660;

export const lastPress = () => readState().animatedItems.triggerItemLayout;

export type FlyingReward = Pick<AnimatedItem, 'type' | 'amount'>;

/** Rewards fly one after the other, by default from the control that was pressed last. Resolves when the last one has landed. */
export const flyRewards = async (rewards: readonly FlyingReward[], inModal = false, from = lastPress()) => {
  for (const { type, amount } of rewards) {
    if (!FLIGHTS[type]) continue;
    dispatch(setAnimatedItemLayout({ key: 'triggerItemLayout', layout: from }));
    dispatch(addAnimatedItems({ type, amount, inModal }));
    await wait(COLLECT_ANIMATION_TIME);
  }
};
