import { startTransition, useEffect, useState } from 'react';
import { shallowEqual, useStore } from 'react-redux';
import type { RootState } from '../store';

/**
 * A selector for values that change all the time, such as the possession of a crowd: their views render with low priority,
 * between the frames of animations. It subscribes to the store itself, since `useAppSelector` always renders at once. `subject` is
 * what the value belongs to, such as a court: when it changes, the new value is returned at once.
 */
export const useUnhurriedSelector = <Value>(select: (state: RootState) => Value, subject: unknown): Value => {
  const { getState, subscribe } = useStore<RootState>();
  const look = () => ({ subject, value: select(getState()) });
  const [seen, setSeen] = useState(look);
  if (seen.subject !== subject) setSeen(look);

  useEffect(() => {
    const follow = () => {
      const value = select(getState());
      if (!shallowEqual(value, seen.value)) startTransition(() => setSeen({ subject, value }));
    };
    // The store may have changed between render and effect.
    follow();
    return subscribe(follow);
  }, [select, subject, seen, getState, subscribe]);

  return seen.value;
};
