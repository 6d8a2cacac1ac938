import { dispatch, playerUsername, readState, secondsLeft } from '../core';
import type { FlipTable } from '../flip';
import { isOwnMatch, isUserTeamAway } from '../match';
import type { Id } from '../protocol';
import type { RootState } from '../store';
import { addPlayPossession, setFlipAnimationStep, setOutcomeCards, setOutcomeInfo } from './matchPlayScreen.slice';
import { isPlayOver } from './usePlay';

/** The player as a new supporter on the court. */
const ownPlayer = (state: RootState) => ({
  id: state.userProfile.userId,
  playerUsername: playerUsername(state),
  avatar: state.userProfile.userAvatar,
});

export const playTable = (matchId: Id, playId: Id, reload: () => unknown): FlipTable => ({
  raceId: () => ({ matchId, playId }),

  read: ({ matchPlayScreen }) => matchPlayScreen,
  setCards: setOutcomeCards,
  setOutcome: setOutcomeInfo,
  setStep: setFlipAnimationStep,

  isDisabled: (state) => !isOwnMatch(state) || isPlayOver(state),
  // `isDisabled` covers the end of a play.
  isOver: () => false,

  timeLeft: ({ matchPlayScreen: { matchPlay, updatedAt }, time }) =>
    matchPlay.id === playId ? secondsLeft(matchPlay.endsIn, updatedAt, time.now) : 0,

  addPossession: (possession) => {
    const state = readState();
    dispatch(addPlayPossession({ isAwayTeam: isUserTeamAway(state), user: ownPlayer(state), possession }));
  },
  reload,

  rest: 350,
  possessionCounter: () => (isUserTeamAway(readState()) ? 'awayPossession' : 'homePossession'),
});
