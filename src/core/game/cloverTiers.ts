import type { CloverTier } from '../../protocol';

export const isTierFilled = ({ clovers }: CloverTier) => clovers.earned >= clovers.target;

/** The last tier's prize is collected by the player, the others are paid at once. */
export const isLastTier = ({ tier }: CloverTier) => tier.current === tier.max;

/** The server has paid the tier. Its reward is shown before the next tier appears. */
export const isTierPaid = (tier: CloverTier) => isTierFilled(tier) && !isLastTier(tier);
