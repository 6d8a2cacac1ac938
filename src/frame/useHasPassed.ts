import { useEffect, useState } from 'react';

/** Whether so many milliseconds have passed since the view has come. */
export const useHasPassed = (time: number) => {
  const [hasPassed, setHasPassed] = useState(time === 0);
  useEffect(() => {
    if (hasPassed) return undefined;
    const timer = setTimeout(() => setHasPassed(true), time);
    return () => clearTimeout(timer);
  }, [hasPassed, time]);
  return hasPassed;
};
