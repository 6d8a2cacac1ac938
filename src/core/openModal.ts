import { addModal, type ModalEntry, removeModalByType } from './slices/modalSystem';
import { dispatch } from './state';

/** Opens a modal on top. Of most kinds only one can be open. */
export const openModal = (entry: ModalEntry) => dispatch(addModal(entry));

/** Opens it with fresh data, also if one of its kind is open already. */
export const openAfresh = (entry: ModalEntry) => {
  dispatch(removeModalByType(entry.type));
  openModal(entry);
};
