import { changeMaxMultiplier, changeMultiplier, dispatch, readState } from '../../core';
import { setItem } from '../../platform/storage';

/** For the next start; the game goes on where it cannot be written. */
const store = (key: 'multiplier' | 'maxMultiplier', value: number) => {
  setItem(`${key}_${readState().userProfile.userId}`, String(value)).catch(() => undefined);
};

export const storeMultiplier = (multiplier: number) => {
  store('multiplier', multiplier);
  dispatch(changeMultiplier(multiplier));
};

export const storeMaxMultiplier = (maximum: number) => {
  store('maxMultiplier', maximum);
  dispatch(changeMaxMultiplier(maximum));
};
