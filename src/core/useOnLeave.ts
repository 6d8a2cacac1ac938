import { useEffect, useEffectEvent } from 'react';

/** Calls back when the view goes. */
export const useOnLeave = (callback: () => unknown) => {
  const leave = useEffectEvent(callback);
  useEffect(() => () => void leave(), []);
};
