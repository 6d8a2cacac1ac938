import { startTransition, useEffect, useState } from 'react';
import { shallowEqual, useStore } from 'react-redux';
import type { RootState } from '../store';

/**
 * For what changes all the time, as a crowd's gains do: it is drawn bit by bit, between the frames of what moves. It listens by
 * itself, since React draws in one go whatever it is told by `useAppSelector` while it is still drawing the last change.
 *
 * `place` is what the value belongs to, such as a court: with another one the value is the new place's at once.
 */
export const useUnhurriedSelector = <Value>(select: (state: RootState) => Value, place: unknown): Value => {
  const { getState, subscribe } = useStore<RootState>();
  const look = () => ({ place, value: select(getState()) });
  const [seen, setSeen] = useState(look);
  if (seen.place !== place) setSeen(look);

  useEffect(() => {
    const follow = () => {
      const value = select(getState());
      if (!shallowEqual(value, seen.value)) startTransition(() => setSeen({ place, value }));
    };
    // Something may have changed since this was drawn.
    follow();
    return subscribe(follow);
  }, [select, place, seen, getState, subscribe]);

  return seen.value;
};
