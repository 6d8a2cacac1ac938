import { useRef, useState } from 'react';

/** What a press begins is done once: until it has ended, further presses do not count. */
export const useOneAtATime = <Details extends unknown[]>(work?: (...details: Details) => unknown) => {
  const isWorking = useRef(false);
  return async (...details: Details) => {
    if (isWorking.current) return;
    isWorking.current = true;
    try {
      await work?.(...details);
    } finally {
      isWorking.current = false;
    }
  };
};

/** Tells whether the work that a press has begun still goes on. */
export const useBusy = <Details extends unknown[]>(work: (...details: Details) => Promise<unknown>) => {
  const [isBusy, setIsBusy] = useState(false);
  const run = useOneAtATime(async (...details: Details) => {
    setIsBusy(true);
    try {
      await work(...details);
    } finally {
      setIsBusy(false);
    }
  });
  return { isBusy, run };
};
