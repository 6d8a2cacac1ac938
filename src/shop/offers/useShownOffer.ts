import { useEffect } from 'react';
import { type ModalType, removeModalByType, useAppDispatch, useAppSelector } from '../../core';
import type { Offer } from '../../protocol';

/** The offer that a modal is about. With the offer the modal goes too. */
export const useShownOffer = (modal: ModalType, isMeant: (offer: Offer) => boolean) => {
  const dispatch = useAppDispatch();
  const offer = useAppSelector(({ userAccount }) => userAccount.userOffers.find(isMeant));
  const isGone = !offer;
  useEffect(() => {
    if (isGone) dispatch(removeModalByType(modal));
  }, [dispatch, isGone, modal]);
  return offer;
};
