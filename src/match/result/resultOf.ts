import { isUserTeam } from '../../core';
import type { Match } from '../../protocol';
import type { RootState } from '../../store';

/** What the match was to the player; nothing when it was drawn, or played by others. */
export const resultOf = (state: RootState, { homeTeam, awayTeam, homePoints, awayPoints }: Match) => {
  const isHome = isUserTeam(state, homeTeam.id);
  if (homePoints === awayPoints || (!isHome && !isUserTeam(state, awayTeam.id))) return undefined;
  return isHome === homePoints > awayPoints ? 'won' : 'lost';
};
