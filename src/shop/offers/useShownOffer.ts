import { useEffect, useEffectEvent } from 'react';
import { useAppSelector } from '../../core';
import { useCloseModal } from '../../frame';
import type { Offer } from '../../protocol';

/** With what is offered the modal goes too. */
export const useCloseWithout = (isOffered: boolean) => {
  const close = useEffectEvent(useCloseModal());
  useEffect(() => {
    if (!isOffered) close();
  }, [isOffered]);
};

/** The offer that a modal is about, for as long as there is one. */
export const useShownOffer = (isMeant: (offer: Offer) => boolean) => {
  const offer = useAppSelector(({ userAccount }) => userAccount.userOffers.find(isMeant));
  useCloseWithout(!!offer);
  return offer;
};
