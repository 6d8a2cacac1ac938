import { changeMaxMultiplier, changeMultiplier, dispatch, readState } from '../../core';
import { setItem } from '../../platform/storage';

/** Saved for the next start; failing to save is no problem. */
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
