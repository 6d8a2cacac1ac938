import { copyText } from './clipboard';
import type { ShareContent } from './share';
import { answerOf, recordCall } from './standIn';

export type { ShareContent };

export const share = async (content: ShareContent) => {
  recordCall('share', 'share', content);
  if (answerOf('share') === 'fail') throw new Error('The share sheet did not open');
  const hasSheet = 'share' in window.navigator;
  // Closing the sheet without sharing rejects.
  if (hasSheet) await window.navigator.share({ text: content.message, url: content.url }).catch(() => undefined);
  else await copyText(content.message);
  return !hasSheet;
};
