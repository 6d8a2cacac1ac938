import type { RootState } from '../store';

type Offer = RootState['userAccount']['userOffers'][number];

/** The offer with the highest value; of equal ones the first. */
export const topOffer = (offers: readonly Offer[], valueOf: (offer: Offer) => number) =>
  offers.reduce<Offer | undefined>((top, offer) => (top && valueOf(top) >= valueOf(offer) ? top : offer), undefined);
