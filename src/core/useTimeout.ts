import { useEffect, useEffectEvent } from 'react';

/**
 * Calls back once, `delay` milliseconds after the view has appeared or `subject` has changed; with a delay of `false` not at all.
 * Nothing is called once the view has gone.
 */
export const useTimeout = (callback: () => unknown, delay: number | false, subject?: unknown) => {
  const end = useEffectEvent(callback);
  useEffect(() => {
    if (delay === false) return undefined;
    const timer = setTimeout(() => end(), delay);
    return () => clearTimeout(timer);
  }, [delay, subject]);
};
