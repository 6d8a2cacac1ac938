import { useEffect } from 'react';
import { dispatch, secondsLeft, useAppSelector } from '../core';
import { toggleIsPlayClosed } from './matchPlayScreen.slice';

/** Closes the play when its time is up, without waiting for the server. */
export function MatchPlayTimeCheck() {
  const isClosed = useAppSelector(
    ({ matchPlayScreen: { matchPlay, updatedAt }, time }) =>
      secondsLeft(matchPlay.endsIn ?? 0, updatedAt, time.now) <= 0,
  );
  useEffect(() => {
    dispatch(toggleIsPlayClosed(isClosed));
  }, [isClosed]);
  return null;
}
