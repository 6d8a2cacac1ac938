import { recordCall } from './standIn';

export const copyText = async (text: string) => {
  recordCall('clipboard', 'copyText', text);
  // Browsers refuse this outside https and localhost.
  await window.navigator.clipboard?.writeText(text).catch(() => undefined);
};
