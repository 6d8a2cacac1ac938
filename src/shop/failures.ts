import { dispatch, isModalType, ModalTypes, readState, showRefusal } from '../core';
import { setModalShopError } from './shopModal.slice';

const leadsOn = (type = '') => isModalType(type) && type !== ModalTypes.Error;

/** While the shop is on screen, it says itself what went wrong: a dialog of the modal queue would take its place. */
export const complainInShop = (refusal: { error: string; type?: string }) => {
  const isOpen = readState().modalSystem.modals.at(-1)?.type === ModalTypes.Shop;
  if (isOpen && !leadsOn(refusal.type)) dispatch(setModalShopError({ message: refusal.error }));
  else showRefusal(refusal);
};
