import { secondsLeft, useAppSelector } from '../core';

const twoDigits = (number: number) => String(number).padStart(2, '0');

export const countdownText = (seconds: number, format = 'hh:mm:ss') => {
  const left = Math.max(0, seconds);
  const minutes = Math.floor(left / 60);
  const parts = format === 'hh:mm:ss' ? [Math.floor(minutes / 60), minutes % 60, left % 60] : [minutes, left % 60];
  return parts.map(twoDigits).join(':');
};

/**
 * Remaining seconds, never negative, of a duration that arrived at `updatedAt`. The view renders only when the number changes.
 */
export const useSecondsLeft = (endsIn: number, updatedAt?: number) =>
  useAppSelector(({ time }) => Math.max(0, secondsLeft(endsIn, updatedAt ?? time.now, time.now)));
