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
/** Days after which a player who has not returned gets no more reminders. */
const DAYS = 14;

export interface Reminder {
  /** A reminder replaces an earlier one with the same id. */
  id: string;
  title: string;
  body: string;
  at: Date;
  /** Repeated on the following days at the same time. */
  daily?: boolean;
}

/** On Android, notifications and the request for their permission need a channel. */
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

/** Schedules one notification for each day, since the phone's own daily ones cannot start on a later day. */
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

/** Removes scheduled and already shown notifications. */
export const cancelAll = async (): Promise<void> => {
  await Promise.all([cancelAllScheduledNotificationsAsync(), dismissAllNotificationsAsync()]);
};

export const setBadge = async (count: number): Promise<void> => {
  await setBadgeCountAsync(count);
};
