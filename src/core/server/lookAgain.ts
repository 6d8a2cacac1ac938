import { useEffect, useEffectEvent } from 'react';

/** A return is told of more than once: first the game is in front again, then it is connected again. */
type Look = (isReturn: boolean) => void;

const views = new Set<Look>();

/** Later than this it is a new question in any case. */
const FRESH_TIME = 5000;

/** Until then the game was away or without its connection, and nobody told it what happened. */
let unheardUntil = 0;
export const hearNothing = () => {
  unheardUntil = Date.now();
};

/** Whether an answer is as good as new: asked for since the game is back, and just now. */
export const isFresh = (askedAt: number) => {
  const age = Date.now() - askedAt;
  // A clock that was set back tells nothing.
  return askedAt >= unheardUntil && age >= 0 && age <= FRESH_TIME;
};

/** What is on screen may no longer be so: every view that was loaded is loaded again. */
export const lookAgain = () => views.forEach((look) => look(false));

/** The player has come back to the game, or the game to its server: nobody has told it what happened meanwhile. */
export const lookAfterReturn = () => views.forEach((look) => look(true));

export const useLookAgain = (look: Look) => {
  const lookLatest = useEffectEvent(look);
  useEffect(() => {
    const own: Look = (isReturn) => lookLatest(isReturn);
    views.add(own);
    return () => {
      views.delete(own);
    };
  }, []);
};
