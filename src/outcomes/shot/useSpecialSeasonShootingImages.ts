import { MAX_SHIELDS, type PictureName, useAppSelector } from '../../core';
import type { RootState } from '../../store';

const hasSpecialBall = ({ trainingScreen, matchPlayScreen }: RootState) =>
  [trainingScreen, matchPlayScreen].some(({ bonuses }) => !!bonuses.possession?.specialBall);

const hasExtraShield = ({ shootingScreen: { shootingOutcome } }: RootState) =>
  (shootingOutcome?.opponentMaxShields ?? MAX_SHIELDS) > MAX_SHIELDS;

const SPECIAL = {
  shooting_ball: { name: 'shooting/special_season_shooting_ball', isDue: hasSpecialBall },
  ball_in_hoop: { name: 'special_season_ball_in_hoop', isDue: hasSpecialBall },
  shooting_blocked_outcome: { name: 'special_season_shooting_blocked_outcome', isDue: hasExtraShield },
} as const satisfies Partial<Record<PictureName, { name: PictureName; isDue: (state: RootState) => boolean }>>;

/** A picture of the jump shot, or the one that replaces it in a special season. */
export const useSpecialSeasonShootingImages = (name: keyof typeof SPECIAL): PictureName =>
  useAppSelector((state) => {
    const special = SPECIAL[name];
    return state.userAccount.hasSpecialSeason && special.isDue(state) ? special.name : name;
  });
