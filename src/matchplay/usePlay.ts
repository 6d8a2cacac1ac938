import { isUserTeam, type Loadable, useAppSelector } from '../core';
import type { MatchPlay, PlayPlayer, Supporter } from '../protocol';
import type { RootState } from '../store';

const isOwnTeam = (state: RootState, side: 'homeTeam' | 'awayTeam') =>
  isUserTeam(state, state.matchScreen.match[side]?.id ?? 0);

export const isUserTeamAway = (state: RootState) => isOwnTeam(state, 'awayTeam');
export const isOwnMatch = (state: RootState) => isOwnTeam(state, 'homeTeam') || isOwnTeam(state, 'awayTeam');

/** The player's own side is blue on every view, home or away. */
export const useIsUserTeamAway = () => useAppSelector(isUserTeamAway);
export const useIsOwnMatch = () => useAppSelector(isOwnMatch);

const NOBODY: never[] = [];

interface Side {
  players: readonly PlayPlayer[];
  supporters: readonly Supporter[];
}

export const sideOf = (play: Loadable<MatchPlay>, isAwayTeam: boolean): Side => {
  if (play.id === undefined) return { players: NOBODY, supporters: NOBODY };
  return isAwayTeam
    ? { players: play.awayPlayers, supporters: play.rankings.away }
    : { players: play.homePlayers, supporters: play.rankings.home };
};

export const playOf = ({ matchPlayScreen }: RootState) => matchPlayScreen.matchPlay;

export const usePlay = () => useAppSelector(playOf);

export const byPossession = <Each extends { possession: number }>(players: readonly Each[]) =>
  [...players].sort((one, other) => other.possession - one.possession);
