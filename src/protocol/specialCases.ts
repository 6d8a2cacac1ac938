/** Seasons and groups of players for which the game is different. */

/** The first in which the league is won with a trophy. */
export const FIRST_LEAGUE_TROPHY_SEASON = 14;
export const ANNIVERSARY_SEASON = 40;
export const VALENTINES_SEASON_NUMBER = 45;
export const MVP_SEASON_WITH_GOLD_PASS_BOOSTER = 50;
/** The first in which small teams are merged. */
export const FIRST_MERGE_SEASON = 51;
export const LUCKY_CARD_SEASON_NUMBER = 54;

/** `testCohort` of players whose academy has a locked menu, a plain flip button and no energy but what they win. */
export const PLAIN_ACADEMY_COHORT = 9;
/** `socialCohort` of phones that offer to play as a guest. */
export const GUEST_COHORT = 17;
