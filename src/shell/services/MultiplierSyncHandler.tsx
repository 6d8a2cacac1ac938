import { useEffect, useState } from 'react';
import {
  changeMaxMultiplier,
  changeMultiplier,
  dispatch,
  maxMultiplierLimit,
  readState,
  useAppSelector,
} from '../../core';
import { multiSet, type Pair } from '../../platform/storage';
import { AppStateHandler } from '../../ui';
import { authMultiplierSync } from '../signIn/authMultiplierSync';

const ignore = () => undefined;

const updateMaxMultiplier = () => {
  const { userAccount, userProfile, common } = readState();
  const limit = maxMultiplierLimit(userAccount.energyData.energy);
  const stored: Pair[] = [[`maxMultiplier_${userProfile.userId}`, String(limit)]];
  dispatch(changeMaxMultiplier(limit));
  if (common.multiplier > limit) {
    dispatch(changeMultiplier(limit));
    stored.push([`multiplier_${userProfile.userId}`, String(limit)]);
  }
  multiSet(stored).catch(ignore);
};

function MaxMultiplierUpdate() {
  useEffect(updateMaxMultiplier, []);
  return null;
}

/** Restores the player's multiplier; after a long absence it is limited by his energy. */
export function MultiplierSyncHandler() {
  const [isRestored, setIsRestored] = useState(false);
  const [longAbsences, setLongAbsences] = useState(0);
  const isAccountKnown = useAppSelector(({ userAccount }) => userAccount.initialized);
  useEffect(() => {
    void authMultiplierSync(readState().userProfile.userId)
      .catch(ignore)
      .then(() => setIsRestored(true));
  }, []);
  return (
    <>
      <AppStateHandler onInactiveTimeout={() => setLongAbsences((count) => count + 1)} />
      {longAbsences > 0 && isRestored && isAccountKnown && <MaxMultiplierUpdate key={longAbsences} />}
    </>
  );
}
