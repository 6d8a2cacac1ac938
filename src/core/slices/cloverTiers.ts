import type { CloverTier } from '../../protocol';

export const isTierFilled = ({ clovers }: CloverTier) => clovers.earned >= clovers.target;

/** The prize of the last tier is collected by hand. */
export const isLastTier = ({ tier }: CloverTier) => tier.current === tier.max;

/** The server has paid this tier, and the player has not seen it yet. */
export const isTierToPay = (tier: CloverTier) => isTierFilled(tier) && !isLastTier(tier);
