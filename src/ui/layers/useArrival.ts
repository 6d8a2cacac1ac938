import { use, useEffect, useState } from 'react';
import { Covered } from './covered';

/** Milliseconds between the end of a tap and a second one that belongs to it. */
export const DOUBLE_TAP = 300;

/**
 * A press that was meant for what was there before does not count for what has come into reach since. What is new waits until the
 * presses have paused for as long as a double tap lasts; what was known, and is merely uncovered again, waits that long once.
 */
export function useArrival(isKnown = false) {
  const isBehind = use(Covered);
  const [state, setState] = useState<'new' | 'back' | 'here'>(isKnown ? 'back' : 'new');
  const [presses, setPresses] = useState(0);
  if (isBehind && state === 'here') setState('back');
  const isArriving = !isBehind && state !== 'here';
  useEffect(() => {
    if (!isArriving) return undefined;
    const timeout = setTimeout(() => setState('here'), DOUBLE_TAP);
    return () => clearTimeout(timeout);
  }, [isArriving, presses]);
  const notePress = () => {
    if (state === 'new') setPresses((count) => count + 1);
  };
  return { isArriving, notePress };
}
