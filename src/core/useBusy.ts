import { useRef, useState } from 'react';

/** Tells whether the work that a press has begun still goes on; until it has ended, further presses do not count. */
export const useBusy = <Details extends unknown[]>(work: (...details: Details) => Promise<unknown>) => {
  const [isBusy, setIsBusy] = useState(false);
  const isWorking = useRef(false);
  const run = async (...details: Details) => {
    if (isWorking.current) return;
    isWorking.current = true;
    setIsBusy(true);
    try {
      await work(...details);
    } finally {
      isWorking.current = false;
      setIsBusy(false);
    }
  };
  return { isBusy, run };
};
