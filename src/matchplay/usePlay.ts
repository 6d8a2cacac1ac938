import { type Loadable, useAppSelector, useUnhurriedSelector } from '../core';
import type { MatchPlay, PlayPlayer, Supporter } from '../protocol';
import type { RootState } from '../store';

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
const usePlayId = () => useAppSelector((state) => playOf(state).id);

/** For views that show every gain of a crowd. */
export const useDeferredPlay = () => useUnhurriedSelector(playOf, usePlayId());

/** The finished play whose throws are shown now, after an intro. It may be any play of the match. */
export const storyOf = ({ matchScreen }: RootState) => matchScreen.stories[0];

/** No more possession can be won, though the throws may not have been shown yet. */
export const isPlayOver = (state: RootState) => {
  const { isPlayClosed, matchPlay } = state.matchPlayScreen;
  return (
    isPlayClosed ||
    matchPlay.finished === true ||
    state.matchScreen.stories.some(({ playId }) => playId === matchPlay.id)
  );
};

/** The header shrinks to leave room for the throws below it. */
export const useIsHeaderSmall = () =>
  useAppSelector(
    (state) => playOf(state).finished === true || (!!storyOf(state) && state.matchPlayScreen.isStoryIntroFinished),
  );
