import { useAppSelector } from '../../core';

/** By the game's clock, so that the card turns over at its start and not before. */
export const useHasStarted = (datetime: string) => useAppSelector(({ time }) => Date.parse(datetime) <= time.now);
