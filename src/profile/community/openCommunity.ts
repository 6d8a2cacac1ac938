import { showMessage, thisPage } from '../../core';
import { canOpenLink, openLink } from '../../platform/links';

/** Opens a link from a modal. The modal stays open, unless the link cannot be opened. */
export const openCommunity = async (url: string, close: () => void) => {
  const page = thisPage();
  const isOpen = (await canOpenLink(url).catch(() => false)) && (await openLink(url));
  if (isOpen) return;
  showMessage('Error opening link', page);
  close();
};
