import { useState } from 'react';

/** Tells whether the work that a press has begun still goes on. */
export const useBusy = (work: () => Promise<unknown>) => {
  const [isBusy, setIsBusy] = useState(false);
  const run = async () => {
    setIsBusy(true);
    await work();
    setIsBusy(false);
  };
  return { isBusy, run };
};
