import { useEffect } from 'react';
import { setTrainingOnlineUsers, useAppDispatch, useAppSelector, useOnlineUsers } from '../../core';

/** Who of the training's people is there. */
export function TrainingOnlineUsers() {
  const dispatch = useAppDispatch();
  const people = useAppSelector(({ trainingScreen }) =>
    trainingScreen.trainingPlayers
      .flatMap(({ user, isBot }) => (isBot ? [] : user.id))
      .sort((one, other) => one - other)
      .join(),
  );
  useOnlineUsers('trainingScreen', people.split(',').filter(Boolean).map(Number), (online) =>
    dispatch(setTrainingOnlineUsers(online)),
  );
  useEffect(
    () => () => {
      dispatch(setTrainingOnlineUsers([]));
    },
    [dispatch],
  );
  return null;
}
