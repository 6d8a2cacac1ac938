import { useEffect, useEffectEvent } from 'react';
import { useAppSelector } from '../../core';
import { useCloseModal } from '../../frame';
import type { Offer } from '../../protocol';

/** Closes the modal when its offer has gone. */
export const useCloseWithout = (isOffered: boolean) => {
  const close = useEffectEvent(useCloseModal());
  useEffect(() => {
    if (!isOffered) close();
  }, [isOffered]);
};

/** The offer of a modal, which closes when the offer has gone. */
export const useShownOffer = (isMeant: (offer: Offer) => boolean) => {
  const offer = useAppSelector(({ userAccount }) => userAccount.userOffers.find(isMeant));
  useCloseWithout(!!offer);
  return offer;
};
