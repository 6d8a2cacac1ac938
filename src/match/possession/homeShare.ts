/** The home side's part of all possession, in percent. */
export const homeShareOf = (home: number, away: number) =>
  100 - (home + away > 0 ? Math.round((100 * away) / (home + away)) : 50);
