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
/** Whoever has not come back by then is not called any more. */
const DAYS = 14;

export interface Reminder {
  /** Another reminder of the same id takes this one's place. */
  id: string;
  title: string;
  body: string;
  at: Date;
  /** Comes again at the same time of the following days. */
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

const sameTime = (at: Date, daysLater: number) => {
  const date = new Date(at);
  date.setDate(at.getDate() + daysLater);
  return date;
};

/** A phone's own daily notification would begin today, whatever day it is planned for: each day gets one for itself. */
export const schedule = async ({ id, title, body, at, daily }: Reminder): Promise<void> => {
  const dates = Array.from({ length: daily ? DAYS : 1 }, (_, day) => sameTime(at, day));
  await Promise.all(
    dates.map((date, day) =>
      scheduleNotificationAsync({
        identifier: day ? `${id}.${day}` : id,
        content: { title, body, badge: 1, sound: 'default', color: '#737373' },
        trigger: { type: SchedulableTriggerInputTypes.DATE, channelId: CHANNEL, date },
      }),
    ),
  );
};

/** Those still to come and those already shown. */
export const cancelAll = async (): Promise<void> => {
  await Promise.all([cancelAllScheduledNotificationsAsync(), dismissAllNotificationsAsync()]);
};

export const setBadge = async (count: number): Promise<void> => {
  await setBadgeCountAsync(count);
};
