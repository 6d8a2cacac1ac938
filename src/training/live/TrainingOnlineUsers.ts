import { createSelector } from '@reduxjs/toolkit';
import { useEffect } from 'react';
import { shallowEqual } from 'react-redux';
import { dispatch, setTrainingOnlineUsers, useAppSelector, useOnlineUsers } from '../../core';
import type { RootState } from '../../store';

/** In an order that no gain changes. */
const peopleOf = createSelector([({ trainingScreen }: RootState) => trainingScreen.trainingPlayers], (players) =>
  players.flatMap(({ user, isBot }) => (isBot ? [] : user.id)).sort((one, other) => one - other),
);

/** Who of the training's people is there. */
export function TrainingOnlineUsers() {
  const people = useAppSelector(peopleOf, shallowEqual);
  useOnlineUsers('trainingScreen', people, (online) => dispatch(setTrainingOnlineUsers(online)));
  useEffect(
    () => () => {
      dispatch(setTrainingOnlineUsers([]));
    },
    [],
  );
  return null;
}
