import { use } from 'react';
import { closeModal, dispatch, OwnModal, renewModal } from '../../core';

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
