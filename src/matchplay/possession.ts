const share = (part: number, whole: number) => (whole > 0 ? (100 * part) / whole : 50);

/** A side's share of possession in percent. It is never 50: with equal possession, the home side has 51. */
export const getPossessionRatio = (home: number, away: number, isAway = false) => {
  const ratio = share(isAway ? away : home, home + away);
  if (ratio <= 49 || ratio >= 51) return Math.round(ratio);
  return home >= away === isAway ? 49 : 51;
};

/** The home side's share for the picture of the court: 50 only for equal possession. */
export const getHomePossessionRatio = (home: number, away: number) => {
  const ratio = share(home, home + away);
  if (home === away) return 50;
  if (ratio >= 49 && ratio < 50) return 49;
  if (ratio > 50 && ratio <= 51) return 51;
  return Math.round(ratio);
};

/** How far the court's picture is moved, from 0 to 100: most of the way as soon as one side leads. */
export const getAnimationValue = (ratio: number) => {
  if (ratio <= 40) return 0;
  if (ratio >= 60) return 100;
  if (ratio === 50) return 50;
  return Math.round(ratio < 50 ? ((ratio - 40) / 10) * 15 : 84 + ((ratio - 50) / 10) * 16);
};
