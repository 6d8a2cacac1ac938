import { LIVE_PLAY_COUNTDOWN, secondsLeft, useAppSelector } from '../../core';
import type { RootState } from '../../store';

const secondsOfPlay = ({ matchScreen, time }: RootState, endsIn: number) =>
  secondsLeft(endsIn, matchScreen.updatedAt, time.now);

/** Seconds left of a play of the list; negative once it has ended. */
export const useSecondsOfPlay = (endsIn: number) => useAppSelector((state) => secondsOfPlay(state, endsIn));

export const useIsLivePlay = (endsIn: number) =>
  useAppSelector((state) => secondsOfPlay(state, endsIn) < LIVE_PLAY_COUNTDOWN);

export const useIsPlayClosed = (endsIn: number) => useAppSelector((state) => secondsOfPlay(state, endsIn) < 0);
