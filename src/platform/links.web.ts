import { isSafeLink } from './isSafeLink';
import { answerOf, recordCall } from './standIn';

export const canOpenLink = async (url: string) => isSafeLink(url) && answerOf('links') !== 'fail';

export const openLink = async (url: string) => {
  recordCall('links', 'openLink', url);
  if (!(await canOpenLink(url))) return false;
  // Browsers cannot open the app stores' own links.
  if (url.startsWith('http')) window.open(url, '_blank', 'noopener');
  return true;
};
