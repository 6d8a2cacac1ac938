import { secondsLeft, useAppSelector } from '../core';
import { countdownText } from '../ui';

/** The remaining time as a text with a leading space; undefined after the end. `seconds` were left at `updatedAt`. */
export const useCountdownTime = (updatedAt: number, seconds: number) =>
  useAppSelector(({ time }) => {
    const remaining = secondsLeft(seconds, updatedAt, time.now);
    return remaining < 0 ? undefined : ` ${countdownText(remaining)}`;
  });
