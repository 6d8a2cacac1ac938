import { useEffect } from 'react';
import { dispatch, secondsLeft, useAppSelector } from '../core';
import { toggleIsPlayClosed } from './matchPlayScreen.slice';

/** Nobody can play on once the time has run out, also before the server has said so. */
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
