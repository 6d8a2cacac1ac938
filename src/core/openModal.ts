import { addUnasked, bringModal, type ModalEntry, removeModalByType, topModal } from './slices/modalSystem';
import { dispatch, readState } from './state';

/** For what the player has asked for: opens a modal on top, wherever one of its kind lies already. */
export const openModal = (entry: ModalEntry) => dispatch(bringModal(entry));

/** The same, but with fresh data, also if it is on top already. */
export const openAfresh = (entry: ModalEntry) => {
  dispatch(removeModalByType(entry.type));
  openModal(entry);
};

/**
 * For what no press has opened: it must not take the keyboard or a press from the player, so it waits below whatever he has opened
 * himself.
 */
export const openUnasked = (entry: ModalEntry) => dispatch(addUnasked(entry));

/** The page on which the player is. */
export const shownPage = () => topModal(readState().modalSystem)?.addedAt;

/**
 * Called at a press. What it returns opens the modal that follows, perhaps much later: on top as long as the player waits on the
 * same page, below those that he has opened since.
 */
export const openNext = () => {
  const page = shownPage();
  return (entry: ModalEntry) => (shownPage() === page ? openModal : openUnasked)(entry);
};
