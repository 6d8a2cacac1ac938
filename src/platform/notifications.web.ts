import type { Reminder } from './notifications';
import { answerOf, recordCall } from './standIn';

export type { Reminder };

export const createChannel = async () => recordCall('notifications', 'createChannel');

export const requestNotificationPermission = async () => {
  recordCall('notifications', 'requestNotificationPermission');
  return answerOf('notifications') !== 'refuse';
};

export const schedule = async (reminder: Reminder) => recordCall('notifications', 'schedule', reminder);
export const cancelAll = async () => recordCall('notifications', 'cancelAll');
export const setBadge = async (count: number) => recordCall('notifications', 'setBadge', count);
