import { dispatch, type ModalType, removeModalByType, showMessage } from '../../core';
import { canOpenLink, openLink } from '../../platform/links';

/** Opens a link from a modal. The modal stays open, unless the link cannot be opened. */
export const openCommunity = async (url: string, modal: ModalType) => {
  const isOpen = (await canOpenLink(url).catch(() => false)) && (await openLink(url));
  if (isOpen) return;
  dispatch(removeModalByType(modal));
  showMessage('Error opening link');
};
