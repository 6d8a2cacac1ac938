import { firebaseMessaging } from './firebase';

/** Push messages and local reminders share one permission. */
export { requestNotificationPermission as requestPushPermission } from './notifications';

/** Null while push messages are off. */
export const getPushToken = async (): Promise<string | null> => {
  const messaging = await firebaseMessaging();
  return messaging && messaging.getToken(messaging.getMessaging());
};

export const deletePushToken = async (): Promise<void> => {
  const messaging = await firebaseMessaging();
  await messaging?.deleteToken(messaging.getMessaging());
};

export const onPushTokenRefresh = (listener: (token: string) => void): (() => void) => {
  let subscribed = true;
  let unsubscribe: (() => void) | undefined;
  const subscribe = async () => {
    const messaging = await firebaseMessaging();
    if (messaging && subscribed) unsubscribe = messaging.onTokenRefresh(messaging.getMessaging(), listener);
  };
  subscribe().catch(() => undefined);
  return () => {
    subscribed = false;
    unsubscribe?.();
  };
};
