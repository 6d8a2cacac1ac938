import { useEffect } from 'react';
import { dispatch, updateNow } from '../../../core';
import { AppStateHandler } from '../../../ui';

/** Updates the shared clock of all countdowns. */
export function TimeUpdate() {
  useEffect(() => {
    const interval = setInterval(() => dispatch(updateNow()), 1000);
    return () => clearInterval(interval);
  }, []);
  // Timers stop in the background: answers that arrive after the return need the current time.
  return <AppStateHandler onAppResume={() => dispatch(updateNow())} />;
}
