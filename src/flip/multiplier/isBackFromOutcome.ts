import { HomeNavigationScreens } from '../../core';
import type { RootState } from '../../store';

/** A flip has led the player away for a moment: nothing is new to him here. */
export const isBackFromOutcome = ({ navigation: { prevScreen } }: RootState) =>
  prevScreen === HomeNavigationScreens.Shooting || prevScreen === HomeNavigationScreens.Gifts;
