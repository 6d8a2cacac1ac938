import { useEffect, useEffectEvent } from 'react';

const views = new Set<() => void>();

/** What is on screen may no longer be so: every view that was loaded is loaded again. */
export const lookAgain = () => views.forEach((load) => load());

export const useLookAgain = (load: () => void) => {
  const loadLatest = useEffectEvent(load);
  useEffect(() => {
    const own = () => loadLatest();
    views.add(own);
    return () => {
      views.delete(own);
    };
  }, []);
};
