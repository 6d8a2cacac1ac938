import type { FlipState } from '../../core';
import type { RewardType } from '../../protocol';

/** Whether the outcome on screen pays this kind of reward. */
export const paysNow = ({ flipAnimationStep, outcomeInfo }: FlipState, type: RewardType) =>
  flipAnimationStep >= 2 && outcomeInfo?.rewards.some((reward) => reward.type === type) === true;
