import { closeAllPages, dispatch, toggleAppLoading, updateUserAccountItems, updateUserProfileItems } from '../core';
import { resetHomeScreenReducer } from '../home';
import { setItem } from '../platform/storage';
import type { ActiveTeam, Banner } from '../protocol';

interface Entry {
  activeTeam: ActiveTeam;
  banners?: Banner[];
}

/** Makes this the player's team. With `restarts`, for a team that he has not entered himself, the game starts again with it. */
export const enterTeam = async ({ activeTeam, banners }: Entry, { restarts = false } = {}) => {
  const userTeamId = activeTeam.id;
  const isStored = await setItem('userTeamId', String(userTeamId)).then(
    () => true,
    () => false,
  );
  dispatch(updateUserAccountItems({ activeTeam, banners }));
  dispatch(closeAllPages());
  dispatch(updateUserProfileItems({ userTeamId }));
  dispatch(resetHomeScreenReducer());
  // The splash screen reads the team from the storage. If it could not be stored, the game goes on without a restart.
  if (restarts && isStored) dispatch(toggleAppLoading(true));
};
