import { serverNow } from '../server/serverClock';

/** A record with the time of its arrival in ms: its seconds left are counted from there. */
export type Stamped<T> = T & { updatedAt: number };

export const stamped = <T extends object>(record: T, now = serverNow()): Stamped<T> => ({ ...record, updatedAt: now });

/** What is left at `now` of the seconds that arrived at `updatedAt`; below 0 once the time is over. */
export const secondsLeft = (seconds: number, updatedAt: number, now: number) =>
  seconds - Math.trunc((now - updatedAt) / 1000);
