import { useEffect, useEffectEvent } from 'react';
import { onLineBack } from './line';

/** Loads one view again. With `onlyStale` it may keep an answer that is still fresh. */
type Reload = (onlyStale: boolean) => void;

const views = new Set<Reload>();

/** An answer older than this is stale in any case. */
const FRESH_TIME = 5000;

/** Answers to requests sent before this moment are stale. */
let staleUntil = 0;

/** The game was in the background or without its connection: live events were missed. */
export const markAllStale = () => {
  staleUntil = Date.now();
};

export const isFresh = (askedAt: number) => {
  const age = Date.now() - askedAt;
  // The age is negative when the phone's clock has been set back.
  return askedAt >= staleUntil && age >= 0 && age <= FRESH_TIME;
};

/** For an unknown change on the server: every view on screen loads again. */
export const reloadViews = () => views.forEach((reload) => reload(false));

/** For a return to the game. Called twice: when the game is in front again, and when it is connected again. */
export const reloadStaleViews = () => views.forEach((reload) => reload(true));

onLineBack(reloadStaleViews);

/** For a view that loads: `reload` is called whenever its answer may be out of date. */
export const useReload = (reload: Reload) => {
  const reloadLatest = useEffectEvent(reload);
  useEffect(() => {
    const own: Reload = (onlyStale) => reloadLatest(onlyStale);
    views.add(own);
    return () => {
      views.delete(own);
    };
  }, []);
};
