import { useAppSelector } from '../core';

/** Changes at midnight and only then, so that a day's name is right in a game that is never closed. */
export const useToday = () => useAppSelector(({ time }) => new Date(time.now).toDateString());
