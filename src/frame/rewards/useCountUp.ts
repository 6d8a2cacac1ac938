import { useEffect, useState } from 'react';

const STEP = 40;

/** Counts from 0 to the amount between two moments, in milliseconds; without them it returns the amount. */
export const useCountUp = (amount: number, span?: readonly [from: number, to: number]) => {
  const [from, to] = span ?? [0, 0];
  const [time, setTime] = useState(0);
  useEffect(() => {
    if (!to) return undefined;
    const begun = performance.now();
    const timer = setInterval(() => {
      const passed = performance.now() - begun;
      if (passed > from) setTime(passed);
      if (passed >= to) clearInterval(timer);
    }, STEP);
    return () => clearInterval(timer);
  }, [from, to]);
  return time >= to ? amount : Math.floor(amount * Math.max(0, (time - from) / (to - from)) ** 0.7);
};
