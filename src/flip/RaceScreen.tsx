import { useIsFocused } from '@react-navigation/native';
import { type PropsWithChildren, type ReactNode, useEffect } from 'react';
import { dispatch, type GameScreen, resetFlipButtonState, setShootingOutcome, updateScreen, useOnLeave } from '../core';
import { CommonScreenBackground } from '../frame';

function Arrival({ screen, children }: PropsWithChildren<{ screen: GameScreen }>) {
  useEffect(() => {
    dispatch(updateScreen(screen));
  }, [screen]);
  return children;
}

interface RaceScreenProps {
  screen: GameScreen;
  /** Clears the race's state in the store when the screen closes. */
  reset: () => void;
  children: ReactNode;
}

/**
 * A screen with a race of flips. Its state is cleared when the player leaves. Behind a jump shot or a gift nothing is rendered,
 * so that nothing plays there; on the way back the race is loaded again.
 */
export function RaceScreen({ screen, reset, children }: RaceScreenProps) {
  const isFocused = useIsFocused();
  useOnLeave(() => {
    reset();
    dispatch(resetFlipButtonState());
    dispatch(setShootingOutcome(null));
  });
  return <CommonScreenBackground>{isFocused && <Arrival screen={screen}>{children}</Arrival>}</CommonScreenBackground>;
}
