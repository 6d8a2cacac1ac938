import type { Offer } from '../protocol';

export const OfferType = {
  ENERGY_FOR_GOLD: 1,
  /** From some level on a bundle pack. */
  STARTER_PACK: 3,
  EXTRA_GOLD: 4,
  WEBSHOP_GOLD: 5,
  HUGE: 6,
  CONVERSION_PACK: 7,
  HUGE_AGAIN: 9,
} as const satisfies Record<string, Offer['offerType']>;

/** They share a banner and a modal. */
export const BETTER_PACKS: readonly number[] = [OfferType.EXTRA_GOLD, OfferType.HUGE, OfferType.HUGE_AGAIN];
