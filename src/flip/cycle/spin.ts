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
const listeners = new Set<() => void>();

const setOnTheWay = (value: boolean) => {
  onTheWay = value;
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

let isSent = false;
let sent = 0;
let held: Promise<unknown> = Promise.resolve();

/** From when the server may know of the flip until it has answered. */
export const isFlipSent = () => isSent;
export const countFlips = () => sent;

/** No flip is sent before this has ended. */
export const holdFlips = <Answer>(load: Promise<Answer>): Promise<Answer> => {
  held = load.catch(() => undefined);
  return load;
};

export const spin = async (place: FlipPlace): Promise<SpinPlayed | SpinRefused> => {
  const multiplier = 'academyId' in place ? 1 : readState().common.multiplier;
  setOnTheWay(true);
  try {
    // The button goes down first: making a request takes a slow phone several frames.
    await new Promise(requestAnimationFrame);
    await held;
    isSent = true;
    sent++;
    return await post(routeOf(place), { multiplier }, FLIP_PATIENCE);
  } finally {
    isSent = false;
    setOnTheWay(false);
  }
};
