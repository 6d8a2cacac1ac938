import {
  AndroidImportance,
  cancelAllScheduledNotificationsAsync,
  dismissAllNotificationsAsync,
  IosAuthorizationStatus,
  requestPermissionsAsync,
  SchedulableTriggerInputTypes,
  scheduleNotificationAsync,
  setBadgeCountAsync,
  setNotificationChannelAsync,
} from 'expo-notifications';

const CHANNEL = 'default';

export interface Reminder {
  /** Another reminder of the same id takes this one's place. */
  id: string;
  title: string;
  body: string;
  at: Date;
  /** Comes again every day at the same time. */
  daily?: boolean;
}

/** Android shows notifications, and asks for the permission to, only once there is a channel. */
export const createChannel = async (): Promise<void> => {
  await setNotificationChannelAsync(CHANNEL, { name: 'Default Channel', importance: AndroidImportance.DEFAULT });
};

export const requestNotificationPermission = async (): Promise<boolean> => {
  await createChannel();
  const { granted, ios } = await requestPermissionsAsync();
  return granted || ios?.status === IosAuthorizationStatus.PROVISIONAL;
};

export const schedule = async ({ id, title, body, at, daily }: Reminder): Promise<void> => {
  await scheduleNotificationAsync({
    identifier: id,
    content: { title, body, badge: 1, sound: 'default', color: '#737373' },
    trigger: daily
      ? {
          type: SchedulableTriggerInputTypes.DAILY,
          channelId: CHANNEL,
          hour: at.getHours(),
          minute: at.getMinutes(),
        }
      : { type: SchedulableTriggerInputTypes.DATE, channelId: CHANNEL, date: at },
  });
};

/** Those still to come and those already shown. */
export const cancelAll = async (): Promise<void> => {
  await Promise.all([cancelAllScheduledNotificationsAsync(), dismissAllNotificationsAsync()]);
};

export const setBadge = async (count: number): Promise<void> => {
  await setBadgeCountAsync(count);
};
