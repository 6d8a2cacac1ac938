import type { ShareContent } from './share';
import { answerOf, recordCall } from './standIn';

export type { ShareContent };

export const share = async (content: ShareContent) => {
  recordCall('share', 'share', content);
  if (answerOf('share') === 'fail') throw new Error('The share sheet did not open');
  // Not every browser has a sheet, and one that is put away reports a failure.
  await window.navigator.share?.({ text: content.message, url: content.url }).catch(() => undefined);
};
