import { useEffect, useEffectEvent } from 'react';
import { dispatch, readState, type UserAccountItems, updateUserAccountItems, useAppSelector } from '../../core';
import type { RootState } from '../../store';

/** What is left at `now` of the seconds that arrived at `updatedAt`; below 0 once the time is over. */
export const secondsLeft = (seconds: number, updatedAt: number, now: number) =>
  seconds - Math.trunc((now - updatedAt) / 1000);

/** Changes the account on the device when its time comes. Until then nothing is drawn, however often the clock ticks. */
export const useWhenDue = (isDue: (state: RootState) => boolean, change: (state: RootState) => UserAccountItems) => {
  const due = useAppSelector((state) => state.userAccount.initialized && isDue(state));
  const act = useEffectEvent(() => {
    dispatch(updateUserAccountItems(change(readState())));
  });
  useEffect(() => {
    if (due) act();
  }, [due]);
};
