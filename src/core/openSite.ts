import { showMessage } from './catchHandler';
import { canOpenLink, openLink } from '../platform/links';

export const openSite = async (url: string) => {
  if (await canOpenLink(url).catch(() => false)) void openLink(url);
  else showMessage(`Don't know how to open URI: ${url}`);
};
