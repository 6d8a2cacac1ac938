import { useAppSelector } from '../core';

/** Changes only at midnight, for names of days in a game that stays open. */
export const useToday = () => useAppSelector(({ time }) => new Date(time.now).toDateString());
