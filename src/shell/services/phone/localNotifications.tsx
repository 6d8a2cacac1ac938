import { useEffect } from 'react';
import { readState, useAppSelector } from '../../../core';
import { cancelAll, createChannel, schedule, setBadge } from '../../../platform/notifications';
import { AppStateHandler } from '../../../ui';
import { planReminders } from './reminders';

const ignore = () => undefined;

/**
 * Planning and cancelling run one after the other: a player who returns at once must not get a reminder that was still being
 * planned.
 */
let work = Promise.resolve();
const next = (step: () => Promise<unknown>) => {
  work = work.then(step).then(ignore, ignore);
};

const scheduleReminders = async () => {
  const reminders = planReminders(readState().userAccount, new Date());
  await createChannel();
  await Promise.allSettled(reminders.map(schedule));
};

const clearReminders = async () => {
  await cancelAll();
  await setBadge(0);
};

const leave = () => next(scheduleReminders);
const comeBack = () => next(clearReminders);

/** Plans reminders each time the player leaves the game. */
export function LocalNotificationsService() {
  const isAccountKnown = useAppSelector(({ userAccount }) => userAccount.initialized);
  return isAccountKnown && <AppStateHandler onAppBlured={leave} />;
}

/** Cancels the reminders when the player is back. */
export function LocalNotificationsCancel() {
  useEffect(comeBack, []);
  return <AppStateHandler onAppResume={comeBack} />;
}
