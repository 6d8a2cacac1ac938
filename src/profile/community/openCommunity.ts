import { dispatch, type ModalType, removeModalByType, showMessage } from '../../core';
import { canOpenLink, openLink } from '../../platform/links';

/** The modal stays behind the browser; it goes where there is no way there. */
export const openCommunity = async (url: string, modal: ModalType) => {
  const isOpen = (await canOpenLink(url).catch(() => false)) && (await openLink(url));
  if (isOpen) return;
  dispatch(removeModalByType(modal));
  showMessage('Error opening link');
};
