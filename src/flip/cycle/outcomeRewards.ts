import { changesOf, isTierPaid } from '../../core';
import { OUTCOME_TYPES, type ShieldsData, type SpinPlayed } from '../../protocol';

/**
 * The rewards to show for this answer. Shields that exceed the maximum are paid as energy; the free room is counted from before
 * the flip.
 */
export const getOutcomeRewards = (
  { reward, outcome, cost }: Pick<SpinPlayed, 'reward' | 'outcome' | 'cost'>,
  { shields, maxShields }: ShieldsData,
) => {
  if (!reward) return [];
  const free = Math.max(0, maxShields - shields);
  if (outcome !== OUTCOME_TYPES.OUTCOME_SHIELD || cost <= free) return [reward];
  const overflow = { type: 'energy', amount: cost - free } as const;
  return free === 0 ? [overflow] : [{ type: reward.type, amount: free }, overflow];
};

/** How a flip has changed the balances, with the tier of clovers that it has filled. */
export const changesOfFlip = (answer: SpinPlayed, shieldsData: ShieldsData) => {
  const { currentTier: tier } = answer.cloverProgress ?? {};
  const paidTier = tier && tier.clovers.added > 0 && isTierPaid(tier) ? tier.rewards : [];
  const cost = { type: 'energy', amount: -answer.cost } as const;
  return changesOf([...getOutcomeRewards(answer, shieldsData), ...paidTier, cost]);
};
