import { COLLECTABLE_NEWS_ITEMS, secondsLeft, useAppSelector } from '../../core';
import type { NewsEvent } from '../../protocol';

/** Seconds: six days. An older gift is about to be lost. */
export const ALERT_TIME = 518400;

/** By the server's own word; a gift that gets this old while it is shown is counted with the next load. */
export const isExpiring = ({ type, collected, elapsed }: NewsEvent) =>
  COLLECTABLE_NEWS_ITEMS.includes(type) && !collected && elapsed > ALERT_TIME;

/** Seconds since it happened, by the game's clock. */
export const useAge = (elapsed: number, updatedAt?: number) =>
  useAppSelector(({ time }) => elapsed - secondsLeft(0, updatedAt ?? time.now, time.now));
