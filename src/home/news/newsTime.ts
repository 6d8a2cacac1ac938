import { COLLECTABLE_NEWS_ITEMS, secondsLeft, useAppSelector } from '../../core';
import type { NewsEvent } from '../../protocol';

/** Six days in seconds; gifts older than that are about to expire. */
export const ALERT_TIME = 518400;

/** By the age in the answer: a gift that gets this old while it is shown only counts after the next load. */
export const isExpiring = ({ type, collected, elapsed }: NewsEvent) =>
  COLLECTABLE_NEWS_ITEMS.includes(type) && !collected && elapsed > ALERT_TIME;

/** Seconds since the event, by the game's clock. */
export const useAge = (elapsed: number, updatedAt?: number) =>
  useAppSelector(({ time }) => elapsed - secondsLeft(0, updatedAt ?? time.now, time.now));
