import { use, useState } from 'react';
import { useTimeout } from '../../core';
import { Covered } from './covered';

/** The longest pause between the taps of a double tap, in milliseconds. */
export const DOUBLE_TAP = 300;

/**
 * Something has just appeared under the finger: a press meant for what was there before must not count for it. The guard ends
 * after a pause as long as a double tap, which each press starts anew. Where the same content is only uncovered again, presses do
 * not prolong it.
 */
export function usePressGuard(isKnown = false) {
  const isBehind = use(Covered);
  const [state, setState] = useState<'new' | 'uncovered' | 'ready'>(isKnown ? 'uncovered' : 'new');
  const [presses, setPresses] = useState(0);
  if (isBehind && state === 'ready') setState('uncovered');
  const isGuarded = !isBehind && state !== 'ready';
  useTimeout(() => setState('ready'), isGuarded && DOUBLE_TAP, presses);
  const notePress = () => {
    if (state === 'new') setPresses((count) => count + 1);
  };
  return { isGuarded, notePress };
}
