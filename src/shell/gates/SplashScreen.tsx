import { useEffect } from 'react';
import { hideStatusBar } from '../../platform/systemBars';
import { findPlayer } from '../findPlayer';
import { GateBackground } from './GateBackground';

/** Shown at the start until the stored session has been read. */
export function SplashScreen() {
  useEffect(() => {
    hideStatusBar();
    void findPlayer();
  }, []);
  return <GateBackground />;
}
