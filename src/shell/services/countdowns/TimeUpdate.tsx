import { useEffect } from 'react';
import { dispatch, readState, requestAccountUnlessRecent, updateNow } from '../../../core';
import { AppStateHandler } from '../../../ui';

const LONGEST_TICK = 5000;

/** If somebody has set the phone's clock, the next answer tells the server's time, and the account what has really changed. */
const tick = () => {
  const before = readState().time.now;
  dispatch(updateNow());
  if (Math.abs(readState().time.now - before) > LONGEST_TICK) requestAccountUnlessRecent();
};

/** Updates the shared clock of all countdowns. */
export function TimeUpdate() {
  useEffect(() => {
    const interval = setInterval(tick, 1000);
    return () => clearInterval(interval);
  }, []);
  // Timers stop in the background: answers that arrive after the return need the current time.
  return <AppStateHandler onAppResume={() => dispatch(updateNow())} />;
}
