import { useIsFocused } from '@react-navigation/native';
import { type PropsWithChildren, type ReactNode, useEffect, useEffectEvent } from 'react';
import { dispatch, type GameScreen, resetFlipButtonState, setShootingOutcome, updateScreen } from '../core';
import { CommonScreenBackground } from '../frame';

function Arrival({ screen, children }: PropsWithChildren<{ screen: GameScreen }>) {
  useEffect(() => {
    dispatch(updateScreen(screen));
  }, [screen]);
  return children;
}

interface RaceScreenProps {
  screen: GameScreen;
  /** Ends with the screen. */
  reset: () => void;
  children: ReactNode;
}

/**
 * A race of flips, left as if it had never been. Only what is in front plays: behind a jump shot or a gift there is nothing of it
 * but the store, and whoever comes back sees it loaded anew.
 */
export function RaceScreen({ screen, reset, children }: RaceScreenProps) {
  const isFocused = useIsFocused();
  const end = useEffectEvent(() => {
    reset();
    dispatch(resetFlipButtonState());
    dispatch(setShootingOutcome(null));
  });
  useEffect(() => () => end(), []);
  return <CommonScreenBackground>{isFocused && <Arrival screen={screen}>{children}</Arrival>}</CommonScreenBackground>;
}
