import { CommonActions, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { FlipCycle } from './FlipCycle';
import type { FlipTable } from './FlipTable';
import type { OpenScreen } from './showOutcome';

/** Creates the flip cycle of a screen and runs it while the screen is mounted. */
export const useFlipCycle = (makeTable: () => FlipTable) => {
  const navigation = useNavigation();
  const openScreen: OpenScreen = (screen, params) => navigation.dispatch(CommonActions.navigate(screen, params));
  const [cycle] = useState(() => new FlipCycle(makeTable(), openScreen));
  useEffect(() => {
    cycle.enter();
    return () => cycle.leave();
  }, [cycle]);
  return cycle;
};
