import { createContext, use } from 'react';
import { closeModal, dispatch, renewModal } from '../../core';

/** The `addedAt` of the surrounding modal, which identifies it in the queue. */
export const OwnModal = createContext(0);

/** Closes the surrounding modal and no other, even if it is called late. */
export const useCloseModal = () => {
  const addedAt = use(OwnModal);
  return () => {
    dispatch(closeModal(addedAt));
  };
};

/** Resets the surrounding modal after a change of its data, unless it was closed meanwhile. */
export const useRenewModal = () => {
  const addedAt = use(OwnModal);
  return () => {
    dispatch(renewModal(addedAt));
  };
};
