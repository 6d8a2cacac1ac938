import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { GameRoutes } from '../../core';
import { FlipCycle } from './FlipCycle';
import type { FlipTable } from './FlipTable';

/** The flips of the view that calls it, from when it is drawn until it goes. */
export const useFlipCycle = (makeTable: () => FlipTable) => {
  const navigation = useNavigation<NavigationProp<GameRoutes>>();
  const [cycle] = useState(() => new FlipCycle(makeTable(), navigation));
  useEffect(() => {
    cycle.enter();
    return () => cycle.leave();
  }, [cycle]);
  return cycle;
};
