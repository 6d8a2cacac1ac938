import { useEffect, useEffectEvent } from 'react';
import { dispatch, readState, type UserAccountItems, updateUserAccountItems, useAppSelector } from '../../../core';
import type { RootState } from '../../../store';

/**
 * A component that changes the account on the device when `isDue` becomes true. Ticks of the clock before that cause no rendering.
 */
export const accountUpdate = (isDue: (state: RootState) => boolean, change: (state: RootState) => UserAccountItems) =>
  function AccountUpdate() {
    const due = useAppSelector((state) => state.userAccount.initialized && isDue(state));
    const act = useEffectEvent(() => dispatch(updateUserAccountItems(change(readState()), 'all')));
    useEffect(() => {
      if (due) act();
    }, [due]);
    return null;
  };
