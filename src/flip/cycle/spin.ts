import { useSyncExternalStore } from 'react';
import { type FlipPlace, post, readState } from '../../core';
import type { SpinPlayed, SpinRefused } from '../../protocol';

/** The server answers within a second; after this long it will not. */
export const FLIP_PATIENCE = { timeout: 20_000 };

const routeOf = (place: FlipPlace) => {
  if ('academyId' in place) return `academy-training/${place.academyId}` as const;
  if ('trainingId' in place) return `training/${place.trainingId}/spin` as const;
  return `matches/${place.matchId}/play/${place.playId}/spin` as const;
};

let onTheWay = false;
let changes = 0;
const listeners = new Set<() => void>();

const setOnTheWay = (value: boolean) => {
  onTheWay = value;
  changes++;
  listeners.forEach((listener) => listener());
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

/** One flip at a time, whichever screen has sent it: the newest answer always holds the newest balances. */
export const isSpinning = () => onTheWay;

export const useIsSpinning = () => useSyncExternalStore(subscribe, isSpinning, isSpinning);

/** Another number after every flip that was sent or answered: what was asked for in between may be older than the flip. */
export const spinChanges = () => changes;

export const spin = async (place: FlipPlace): Promise<SpinPlayed | SpinRefused> => {
  const multiplier = 'academyId' in place ? 1 : readState().common.multiplier;
  setOnTheWay(true);
  try {
    // The button goes down first: making a request takes a slow phone several frames.
    await new Promise(requestAnimationFrame);
    return await post(routeOf(place), { multiplier }, FLIP_PATIENCE);
  } finally {
    setOnTheWay(false);
  }
};
