import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { MATCH_REQUIRED_ACADEMY_LEVEL, useAppSelector, useLoad } from '../core';
import { loadHome } from './loadHome';

function ShownHome() {
  const isWaiting = useAppSelector(({ homeScreen }) => homeScreen.isLoading && !homeScreen.failure);
  // Loads again after each academy, which changes what is open to the player, and after a failure as soon as the account loads.
  const step = useAppSelector(({ userAccount: { academyLevel, initialized }, homeScreen: { failure } }) =>
    initialized && (academyLevel < MATCH_REQUIRED_ACADEMY_LEVEL || failure) ? academyLevel : undefined,
  );
  const former = useRef({ isWaiting, step });
  const { loadAgain } = useLoad('home', { request: loadHome });
  const load = useEffectEvent(loadAgain);
  useEffect(() => {
    const { current: before } = former;
    former.current = { isWaiting, step };
    const hasNewStep = step !== undefined && step !== before.step;
    if ((isWaiting && !before.isWaiting) || hasNewStep) load();
  }, [isWaiting, step]);
  return null;
}

/** Keeps Home up to date while it is focused. */
export function HomeScreenRequest() {
  return useIsFocused() && <ShownHome />;
}
