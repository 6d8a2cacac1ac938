import { createContext, use } from 'react';
import { closeModal, dispatch, renewModal } from '../../core';

/** When the modal around was added to the queue. */
export const OwnModal = createContext(0);

/** Closes the modal that the view stands in, and no other, however late it is called. */
export const useCloseModal = () => {
  const addedAt = use(OwnModal);
  return () => {
    dispatch(closeModal(addedAt));
  };
};

/** After a change of what the modal shows: it opens afresh, unless the player has left it meanwhile. */
export const useRenewModal = () => {
  const addedAt = use(OwnModal);
  return () => {
    dispatch(renewModal(addedAt));
  };
};
