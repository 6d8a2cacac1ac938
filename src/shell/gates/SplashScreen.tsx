import { useEffect } from 'react';
import { toggleAppLoading, useAppDispatch } from '../../core';
import { hideStatusBar } from '../../platform/systemBars';
import { GateBackground } from './GateBackground';
import { restoreSession } from '../storedSession';

/** Stands at the start of every session, until the game knows whose it is. */
export function SplashScreen() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    hideStatusBar();
    void restoreSession().then(() => dispatch(toggleAppLoading(false)));
  }, [dispatch]);
  return <GateBackground />;
}
