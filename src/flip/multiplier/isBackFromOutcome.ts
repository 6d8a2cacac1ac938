import { HomeNavigationScreens } from '../../core';
import type { RootState } from '../../store';

/** The player returns from a jump shot or a gift that a flip has opened. */
export const isBackFromOutcome = ({ navigation: { prevScreen } }: RootState) =>
  prevScreen === HomeNavigationScreens.Shooting || prevScreen === HomeNavigationScreens.Gifts;
