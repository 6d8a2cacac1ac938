import { createContext, use } from 'react';
import { closeModal, dispatch } from '../../core';

/** When the modal around was added to the queue. */
export const OwnModal = createContext(0);

/** Closes the modal that the view stands in, and no other, however late it is called. */
export const useCloseModal = () => {
  const addedAt = use(OwnModal);
  return () => {
    dispatch(closeModal(addedAt));
  };
};
