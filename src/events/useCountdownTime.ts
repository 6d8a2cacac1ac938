import { secondsLeft, useAppSelector } from '../core';
import { countdownText } from '../ui';

/** What is left of `seconds` that arrived at `updatedAt`, with a blank before it; nothing once the end has passed. */
export const useCountdownTime = (updatedAt: number, seconds: number) =>
  useAppSelector(({ time }) => {
    const remaining = secondsLeft(seconds, updatedAt, time.now);
    return remaining < 0 ? undefined : ` ${countdownText(remaining)}`;
  });
