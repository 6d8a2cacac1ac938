import { addModal, type ModalEntry, removeModalByType } from './slices/modalSystem';
import { dispatch } from './state';

/** Opens a modal on top, with fresh data, also if it is open already. */
export const openAfresh = (entry: ModalEntry) => {
  dispatch(removeModalByType(entry.type));
  dispatch(addModal(entry));
};
