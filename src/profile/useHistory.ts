import { useEffect } from 'react';
import { dispatch, useLoad } from '../core';
import type { PlayerHistory } from '../protocol';
import { getHistory } from './api';
import {
  resetPlayerProfileReducer,
  setPlayerProfileClaimTrophyEvents,
  setPlayerProfileDeleteProcess,
  setPlayerProfilePlayerSeasons,
  setPlayerProfileUserData,
} from './playerProfile.slice';

const storeHistory = ({ playerSeasons, userEvents = [], deleteProcess, ...player }: PlayerHistory) => {
  dispatch(setPlayerProfileUserData(player));
  dispatch(setPlayerProfilePlayerSeasons(playerSeasons));
  dispatch(setPlayerProfileClaimTrophyEvents(userEvents));
  dispatch(setPlayerProfileDeleteProcess(deleteProcess ?? { endsIn: 0 }));
};

/** Keeps the player on show in the store while his profile is open. */
export const useHistory = (playerId: number) => {
  useEffect(
    () => () => {
      dispatch(resetPlayerProfileReducer());
    },
    [],
  );
  const { isLoading, hasFailed, loadAgain } = useLoad(playerId, {
    request: () => getHistory(playerId),
    onAnswer: storeHistory,
  });
  return { isLoaded: playerId > 0 && !isLoading && !hasFailed, hasFailed, loadAgain };
};
