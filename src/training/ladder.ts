import { createSelector } from '@reduxjs/toolkit';
import { inLadderOrder, useAppSelector } from '../core';
import { TRAINING_TYPES, type TrainingPlayer } from '../protocol';
import type { RootState } from '../store';
import { getCourtNumber, getCourtPosition, PLACES } from './places';

/**
 * Fills the qualifier up to fifty places with copies of the best other player, each a point ahead of him: whoever passes them has
 * won.
 */
export const fillQualifier = (players: readonly TrainingPlayer[], userId: number): readonly TrainingPlayer[] => {
  const [best] = inLadderOrder(players.filter(({ user }) => user.id !== userId));
  if (!best) return players;
  const copies = Array.from({ length: PLACES - players.length }, () => ({
    ...best,
    possession: best.possession + 1,
  }));
  return inLadderOrder([...copies, ...players]);
};

const userIdOf = ({ userProfile }: RootState) => userProfile.userId;

/** All players of the training in the order of their places, at most fifty. */
export const ladderOf = createSelector(
  [
    ({ trainingScreen }: RootState) => trainingScreen.trainingPlayers,
    ({ trainingScreen }) => trainingScreen.training.type,
    userIdOf,
  ],
  (players, type, userId) => {
    if (type === TRAINING_TYPES.QUALIFIER && players.length < PLACES) return fillQualifier(players, userId);
    return players.length > PLACES ? players.slice(0, PLACES) : players;
  },
);

export const ownEntryOf = createSelector([ladderOf, userIdOf], (ladder, userId) =>
  ladder.find(({ user }) => user.id === userId),
);

/** The player has passed everybody, including the copies of the best other one. */
export const isQualifierWon = (state: RootState) => {
  const [first, second] = ladderOf(state);
  return (
    state.trainingScreen.training.type === TRAINING_TYPES.QUALIFIER &&
    first?.user.id === userIdOf(state) &&
    first.possession > (second?.possession ?? 0)
  );
};

/** A player who is not on the ladder counts as the last one. */
const ownPositionOf = (state: RootState) => ownEntryOf(state)?.position ?? PLACES;
export const ownCourtOf = (state: RootState) => getCourtNumber(ownPositionOf(state));
export const ownStatusOf = (state: RootState) => ({
  courtNumber: ownCourtOf(state),
  courtPosition: getCourtPosition(ownPositionOf(state)),
});

export const useLadder = () => useAppSelector(ladderOf);
export const useOwnEntry = () => useAppSelector(ownEntryOf);
