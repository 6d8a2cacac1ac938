import { HomeNavigationScreens } from '../../core';
import type { RootState } from '../../store';
import { SHOT_OUTCOMES } from '../outcomes';

/** A jump shot waits for the player's throw, in any race. */
export const isAiming = ({ navigation, shootingScreen, academyScreen, trainingScreen, matchPlayScreen }: RootState) =>
  (navigation.screen === HomeNavigationScreens.Shooting && !shootingScreen.shootingOutcome) ||
  [academyScreen, trainingScreen, matchPlayScreen].some(
    ({ outcomeInfo }) => !!outcomeInfo && SHOT_OUTCOMES.includes(outcomeInfo.outcome),
  );
