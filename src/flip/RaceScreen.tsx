import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { dispatch, type GameScreen, resetFlipButtonState, setShootingOutcome, updateScreen } from '../core';
import { CommonScreenBackground, LoadFailure } from '../frame';
import { AppStateHandler, BackButton, FocusListeners, LoadingContainer } from '../ui';

export interface RaceScreenProps {
  screen: GameScreen;
  loader: {
    /** Resolves to false when there is nothing to be shown. */
    load: () => Promise<boolean>;
    stop: () => void;
  };
  isLoading: boolean;
  /** What was seen is old when the player comes back from a shot or a gift. */
  onLeave: () => void;
  /** Ends with the screen. */
  reset: () => void;
  /** The race, once it has loaded. */
  children: ReactNode;
}

/** A race of flips: loaded on each arrival and when the app comes back, and left as if it had never been. */
export function RaceScreen({ screen, loader, isLoading, onLeave, reset, children }: RaceScreenProps) {
  const isFocused = useIsFocused();
  const [hasFailed, setHasFailed] = useState(false);

  const load = async () => {
    setHasFailed(false);
    setHasFailed(!(await loader.load()));
  };
  const arrive = () => {
    dispatch(updateScreen(screen));
    void load();
  };
  const end = useEffectEvent(() => {
    loader.stop();
    reset();
    dispatch(resetFlipButtonState());
    dispatch(setShootingOutcome(null));
  });
  useEffect(() => () => end(), []);

  return (
    <CommonScreenBackground>
      <FocusListeners onDidFocus={arrive} onDidBlur={onLeave} />
      <AppStateHandler onAppResume={() => isFocused && void load()} />
      {isLoading ? (
        <View style={fixed.wait}>
          <BackButton />
          {hasFailed ? <LoadFailure onRetry={load} /> : <LoadingContainer />}
        </View>
      ) : (
        children
      )}
    </CommonScreenBackground>
  );
}

const fixed = StyleSheet.create({ wait: { flex: 1, justifyContent: 'center' } });
