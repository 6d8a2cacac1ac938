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

/** For what follows each gain of a crowd. */
export const useDeferredPlay = () => useUnhurriedSelector(playOf, usePlayId());

/** The throws of the play that has just ended, whichever of the match's plays it is; its intro comes first. */
export const storyOf = ({ matchScreen }: RootState) => matchScreen.stories[0];

/** Nothing more can be won in it, though its throws may still be to come. */
export const isPlayOver = (state: RootState) => {
  const { isPlayClosed, matchPlay } = state.matchPlayScreen;
  return (
    isPlayClosed ||
    matchPlay.finished === true ||
    state.matchScreen.stories.some(({ playId }) => playId === matchPlay.id)
  );
};

/** The header makes room for what is told below it. */
export const useIsHeaderSmall = () =>
  useAppSelector(
    (state) => playOf(state).finished === true || (!!storyOf(state) && state.matchPlayScreen.isStoryIntroFinished),
  );
