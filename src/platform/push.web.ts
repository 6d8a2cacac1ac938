import { onRaised, recordCall } from './standIn';
import { playerOfWindow } from './playerOfWindow';

export { requestNotificationPermission as requestPushPermission } from './notifications';

export const getPushToken = async (): Promise<string | null> => {
  recordCall('push', 'getPushToken');
  return `sandbox-push-${playerOfWindow || 'player'}`;
};

export const deletePushToken = async () => recordCall('push', 'deletePushToken');

/** Raised as "push.token" with the new token. */
export const onPushTokenRefresh = (listener: (token: string) => void) =>
  onRaised('push.token', (token) => listener(String(token)));
