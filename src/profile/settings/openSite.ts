import { canOpenLink, openLink } from '../../platform/links';
import { complain } from '../complain';

export const openSite = async (url: string) => {
  if (await canOpenLink(url).catch(() => false)) void openLink(url);
  else complain(`Don't know how to open URI: ${url}`);
};
