import { useAppSelector } from '../../core';
import { useCloseWithout } from '../../frame';
import type { Offer } from '../../protocol';

/** The offer of a modal, which closes when the offer has gone. */
export const useShownOffer = (isMeant: (offer: Offer) => boolean) => {
  const offer = useAppSelector(({ userAccount }) => userAccount.userOffers.find(isMeant));
  useCloseWithout(!!offer);
  return offer;
};
