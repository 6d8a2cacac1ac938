import { createSelector } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { dispatch, setTrainingOnlineUsers, useAppSelector, useOnLeave, useOnlineUsers } from '../../core';
import type { RootState } from '../../store';

/** Sorted, so that a change of places does not change the list. */
const peopleOf = createSelector([({ trainingScreen }: RootState) => trainingScreen.trainingPlayers], (players) =>
  players.flatMap(({ user, isBot }) => (isBot ? [] : user.id)).sort((one, other) => one - other),
);

/** Keeps track of which players of the training are online. */
export function TrainingOnlineUsers() {
  const people = useAppSelector(peopleOf, shallowEqual);
  useOnlineUsers('trainingScreen', people, (online) => dispatch(setTrainingOnlineUsers(online)));
  useOnLeave(() => dispatch(setTrainingOnlineUsers([])));
  return null;
}
