import { useEffect, useState } from 'react';

/** Whether the view was mounted at least `time` milliseconds ago. */
export const useHasPassed = (time: number) => {
  const [hasPassed, setHasPassed] = useState(time === 0);
  useEffect(() => {
    if (hasPassed) return undefined;
    const timer = setTimeout(() => setHasPassed(true), time);
    return () => clearTimeout(timer);
  }, [hasPassed, time]);
  return hasPassed;
};
