import { useEffect } from 'react';
import { hideStatusBar } from '../../platform/systemBars';
import { findPlayer } from '../findPlayer';
import { GateBackground } from './GateBackground';

/** Stands at the start of every session, until the game knows whose it is. */
export function SplashScreen() {
  useEffect(() => {
    hideStatusBar();
    void findPlayer();
  }, []);
  return <GateBackground />;
}
