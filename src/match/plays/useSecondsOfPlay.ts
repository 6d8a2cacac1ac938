import { secondsLeft, useAppSelector } from '../../core';

/** What is left of a play of the list; below 0 once it has ended. */
export const useSecondsOfPlay = (endsIn: number) =>
  useAppSelector(({ matchScreen, time }) => secondsLeft(endsIn, matchScreen.updatedAt, time.now));
