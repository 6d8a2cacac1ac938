import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { MATCH_REQUIRED_ACADEMY_LEVEL, useAppSelector, useLookAgain } from '../core';
import { createHomeLoader } from './loader';

/** Keeps Home fresh while the player looks at it. */
export function HomeScreenRequest() {
  const [loader] = useState(createHomeLoader);
  const isFocused = useIsFocused();
  const isWaiting = useAppSelector(({ homeScreen }) => homeScreen.isLoading && !homeScreen.failure);
  // Each academy that a new player finishes changes what is open to him; after a failure the account shows that the server
  // is back.
  const step = useAppSelector(({ userAccount: { academyLevel, initialized }, homeScreen: { failure } }) =>
    initialized && (academyLevel < MATCH_REQUIRED_ACADEMY_LEVEL || failure) ? academyLevel : undefined,
  );
  const former = useRef({ isFocused: false, isWaiting: false, step });

  useEffect(() => () => loader.end(), [loader]);

  useEffect(() => {
    const { current: before } = former;
    former.current = { isFocused, isWaiting, step };
    if (!isFocused) return;
    const hasNewStep = step !== undefined && step !== before.step;
    if (!before.isFocused || (isWaiting && !before.isWaiting) || hasNewStep) loader.ask();
  }, [loader, isFocused, isWaiting, step]);

  useLookAgain((isReturn) => isFocused && loader.askAgain(isReturn));
  return null;
}
