import { OUTCOME_TYPES } from '../protocol';

/** The name of a flip's gains in `gainBalances` and `showGains`. */
export const FLIP_GAINS = 'flip';

export const SHOT_OUTCOMES: readonly number[] = [
  OUTCOME_TYPES.OUTCOME_SHOOT,
  OUTCOME_TYPES.OUTCOME_CLOVER_2X_SHOOT,
  OUTCOME_TYPES.OUTCOME_2X_CLOVER_SHOOT,
];

export const HELP_OUTCOMES: readonly number[] = [
  OUTCOME_TYPES.OUTCOME_HELP_A_PLAYER,
  OUTCOME_TYPES.OUTCOME_CLOVER_2X_HELP,
  OUTCOME_TYPES.OUTCOME_2X_CLOVER_HELP,
];

/** Outcomes that add to the player's own possession. */
export const LUCKY_SEASON_POSSESSION_OUTCOMES: readonly number[] = [
  OUTCOME_TYPES.OUTCOME_POSSESSION,
  OUTCOME_TYPES.OUTCOME_CLOVER_2X_POSSESSION,
  OUTCOME_TYPES.OUTCOME_2X_CLOVER_POSSESSION,
];
