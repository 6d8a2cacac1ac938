import { useState } from 'react';
import { useTimeout } from '../core';

/** Whether the view was mounted at least `time` milliseconds ago. */
export const useHasPassed = (time: number) => {
  const [hasPassed, setHasPassed] = useState(time === 0);
  useTimeout(() => setHasPassed(true), !hasPassed && time);
  return hasPassed;
};
