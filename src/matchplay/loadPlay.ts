import { dispatch, get, readState, setCloverProgress } from '../core';
import { betweenFlips, flyingPossession } from '../flip';
import { isUserTeamAway, updateMatchDetails, withHeardGains, withMorePossession } from '../match';
import type { Id, MatchPlay } from '../protocol';
import { setMatchBonuses, setMatchPlay, setMatchPlayEmojis } from './matchPlayScreen.slice';

/** The play as it was before the player's last gain, which is added again when it lands. */
const withoutFlying = (play: MatchPlay): MatchPlay => {
  const state = readState();
  const flying = flyingPossession(state, state.matchPlayScreen.outcomeInfo);
  if (flying <= 0 || play.finished) return play;
  const { userId } = state.userProfile;
  const lower = <Each extends { user: { id: Id }; possession: number }>(players: Each[]) =>
    players.map((player) =>
      player.user.id === userId ? { ...player, possession: player.possession - flying } : player,
    );
  const { homePossession, awayPossession, homePlayers, awayPlayers, rankings } = play;
  const isAway = isUserTeamAway(state);
  return {
    ...play,
    homePossession: homePossession - (isAway ? 0 : flying),
    awayPossession: awayPossession - (isAway ? flying : 0),
    // He stands on one side only.
    homePlayers: lower(homePlayers),
    awayPlayers: lower(awayPlayers),
    rankings: { home: lower(rankings.home), away: lower(rankings.away) },
  };
};

const withHeard = (play: MatchPlay): MatchPlay => {
  const shown = readState().matchPlayScreen.matchPlay;
  if (shown.id !== play.id || play.finished) return play;
  const { home, away } = shown.rankings;
  return {
    ...withHeardGains(play, shown),
    rankings: {
      home: withMorePossession(play.rankings.home, home),
      away: withMorePossession(play.rankings.away, away),
    },
  };
};

export const getPlay = (matchId: Id, playId: Id) => betweenFlips(() => get(`matches/${matchId}/play/${playId}`));

export const storePlay = ({
  matchPlay,
  emojis = [],
  bonuses,
  match,
  cloverProgress,
}: Awaited<ReturnType<typeof getPlay>>) => {
  if (match) dispatch(updateMatchDetails({ match, play: matchPlay }));
  dispatch(setMatchPlay(withHeard(withoutFlying(matchPlay))));
  dispatch(setMatchPlayEmojis(emojis));
  dispatch(setMatchBonuses(bonuses ?? {}));
  if (cloverProgress) dispatch(setCloverProgress(cloverProgress));
};
