import { dispatch, get, mergeList, readState, setCloverProgress, stateWhenAsked } from '../core';
import { betweenFlips, flyingPossession } from '../flip';
import { isUserTeamAway, updateMatchDetails, mergeGains, mergePlayers } from '../match';
import type { Id, MatchPlay } from '../protocol';
import type { RootState } from '../store';
import { setMatchBonuses, setMatchPlay, setMatchPlayEmojis } from './matchPlayScreen.slice';

/** The play without possession that is still flying: it is added when it lands. */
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
    // The player is only on one of the sides.
    homePlayers: lower(homePlayers),
    awayPlayers: lower(awayPlayers),
    rankings: { home: lower(rankings.home), away: lower(rankings.away) },
  };
};

type KnownPlay = RootState['matchPlayScreen']['matchPlay'];

const mergePlay = (play: MatchPlay, asked: KnownPlay): MatchPlay => {
  const now = readState().matchPlayScreen.matchPlay;
  if (now.id !== play.id || asked.id !== play.id || play.finished) return play;
  return {
    ...mergeGains(play, asked, now),
    rankings: {
      home: mergePlayers(play.rankings.home, asked.rankings.home, now.rankings.home),
      away: mergePlayers(play.rankings.away, asked.rankings.away, now.rankings.away),
    },
  };
};

export const getPlay = (matchId: Id, playId: Id) =>
  betweenFlips({ matchId, playId }, () => get(`matches/${matchId}/play/${playId}`));

export const storePlay = (answer: Awaited<ReturnType<typeof getPlay>>) => {
  const { matchPlay, emojis = [], bonuses, match, cloverProgress } = answer;
  const asked = stateWhenAsked(answer).matchPlayScreen;
  // While the throws of this play are being shown, it must not appear finished yet.
  const isShowingThrows =
    matchPlay.finished && readState().matchScreen.stories.some(({ playId }) => playId === matchPlay.id);
  if (match && !isShowingThrows) dispatch(updateMatchDetails({ match, play: matchPlay }));
  const shown = isShowingThrows ? { ...matchPlay, finished: false, endsIn: 0 } : matchPlay;
  const now = readState().matchPlayScreen.emojis;
  dispatch(setMatchPlay(mergePlay(withoutFlying(shown), asked.matchPlay)));
  dispatch(setMatchPlayEmojis(mergeList(emojis, asked.emojis, now, ({ userId }) => userId)));
  dispatch(setMatchBonuses(bonuses ?? {}));
  if (cloverProgress) dispatch(setCloverProgress(cloverProgress));
};
