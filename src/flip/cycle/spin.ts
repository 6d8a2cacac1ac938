import { useSyncExternalStore } from 'react';
import { createListeners, type FlipPlace, noAnswer, post, readState, reloadAll, within } from '../../core';
import type { SpinPlayed, SpinRefused } from '../../protocol';

/** The server usually answers within a second. */
const ANSWER_TIMEOUT = 20_000;

const routeOf = (place: FlipPlace) => {
  if ('academyId' in place) return `academy-training/${place.academyId}` as const;
  if ('trainingId' in place) return `training/${place.trainingId}/spin` as const;
  return `matches/${place.matchId}/play/${place.playId}/spin` as const;
};

let spinning = false;
const { notify, subscribe } = createListeners();

const setSpinning = (value: boolean) => {
  spinning = value;
  notify();
};

/** Only one flip runs at a time, on whichever screen: so the last answer always has the newest balances. */
export const isSpinning = () => spinning;

export const useIsSpinning = () => useSyncExternalStore(subscribe, isSpinning, isSpinning);

let isSent = false;
let sent = 0;
let held: Promise<unknown> = Promise.resolve();

/** From the sending of the request to its answer. */
export const isFlipSent = () => isSent;
export const countFlips = () => sent;

/** Delays the next flip until `load` has ended. */
export const holdFlips = <Answer>(load: Promise<Answer>): Promise<Answer> => {
  held = load.catch(() => undefined);
  return load;
};

/** The request that is running. */
let flip: { route: string; answering: Promise<SpinPlayed | SpinRefused> } | undefined;

/** Pressed again while the server has not answered the last flip, the player gets that one instead of paying for another. */
const flipOnce = (route: ReturnType<typeof routeOf>, multiplier: number) => {
  if (flip?.route === route) return flip.answering;
  const own = { route, answering: post(route, { multiplier }) };
  const end = () => {
    if (flip === own) flip = undefined;
  };
  own.answering.then(end, end);
  flip = own;
  return own.answering;
};

export const spin = async (place: FlipPlace): Promise<SpinPlayed | SpinRefused> => {
  const multiplier = 'academyId' in place ? 1 : readState().common.multiplier;
  setSpinning(true);
  try {
    // Lets the button go down first: creating a request takes a slow phone several frames.
    await new Promise(requestAnimationFrame);
    await held;
    isSent = true;
    sent++;
    const answering = flipOnce(routeOf(place), multiplier);
    const answer = await within(ANSWER_TIMEOUT, answering);
    if (answer) return answer;
    answering.then(reloadAll, reloadAll);
    throw noAnswer();
  } finally {
    isSent = false;
    setSpinning(false);
  }
};
