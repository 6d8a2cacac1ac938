import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppSelector, useLoad } from '../core';
import { loadHome } from './loadHome';

function ShownHome() {
  const { loadAgain } = useLoad('home', { request: loadHome });
  const load = useEffectEvent(loadAgain);
  const isWaiting = useAppSelector(({ homeScreen }) => homeScreen.isLoading && !homeScreen.failure);
  const isKnown = useAppSelector(({ userAccount }) => userAccount.initialized);
  const hasFailed = useAppSelector(({ homeScreen }) => !!homeScreen.failure);
  // Each academy changes what is open to the player.
  const academyLevel = useAppSelector(({ userAccount }) => userAccount.academyLevel);
  const former = useRef({ isWaiting, isKnown, canRetry: false, academyLevel });
  useEffect(() => {
    const { current: before } = former;
    // What failed while the connection was bad is loaded again as soon as the account is there.
    const canRetry = isKnown && hasFailed;
    former.current = { isWaiting, isKnown, canRetry, academyLevel };
    const isPromoted = before.isKnown && academyLevel !== before.academyLevel;
    if ((isWaiting && !before.isWaiting) || (canRetry && !before.canRetry) || isPromoted) load();
  }, [isWaiting, isKnown, hasFailed, academyLevel]);
  return null;
}

/** Keeps Home up to date while it is focused. */
export function HomeScreenRequest() {
  return useIsFocused() && <ShownHome />;
}
