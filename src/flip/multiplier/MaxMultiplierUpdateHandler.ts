import { useEffect, useEffectEvent, useRef } from 'react';
import { maxMultiplierLimit, readState, useAppSelector } from '../../core';
import { storeMaxMultiplier } from './storeMultiplier';

/** Raises the maximum when energy grows. Spending energy does not lower it while the player is on the screen. */
export function MaxMultiplierUpdateHandler() {
  const energy = useAppSelector(({ userAccount }) => userAccount.energyData.energy);
  const highest = useRef<number>(null);

  const follow = useEffectEvent(() => {
    const limit = maxMultiplierLimit(energy);
    const isArrival = highest.current === null;
    if (isArrival ? limit > readState().common.maxMultiplier : energy > (highest.current ?? 0)) {
      storeMaxMultiplier(limit);
    }
    highest.current = Math.max(energy, highest.current ?? 0);
  });
  useEffect(() => follow(), [energy]);
  return null;
}
