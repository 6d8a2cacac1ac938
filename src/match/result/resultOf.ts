import { isUserTeam } from '../../core';
import type { MatchOf, NamedTeam } from '../../protocol';
import type { RootState } from '../../store';

/** The result for the player; undefined for a draw or a match of other teams. */
export const resultOf = (state: RootState, { homeTeam, awayTeam, homePoints, awayPoints }: MatchOf<NamedTeam>) => {
  const isHome = isUserTeam(state, homeTeam.id);
  if (homePoints === awayPoints || (!isHome && !isUserTeam(state, awayTeam.id))) return undefined;
  return isHome === homePoints > awayPoints ? 'won' : 'lost';
};
