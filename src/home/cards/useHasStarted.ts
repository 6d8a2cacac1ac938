import { useAppSelector } from '../../core';

/** Whether an event has started by the game's clock. */
export const useHasStarted = (datetime: string) => useAppSelector(({ time }) => Date.parse(datetime) <= time.now);
