import { useEffect } from 'react';
import { dispatch, updateNow } from '../../../core';
import { AppStateHandler } from '../../../ui';

/** The game's one clock: every countdown follows it. */
export function TimeUpdate() {
  useEffect(() => {
    const interval = setInterval(() => dispatch(updateNow()), 1000);
    return () => clearInterval(interval);
  }, []);
  // Timers stand still in the background, and what arrives on the return must not be measured by an old time.
  return <AppStateHandler onAppResume={() => dispatch(updateNow())} />;
}
