import { clearAllModals, dispatch, toggleAppLoading, updateUserAccountItems, updateUserProfileItems } from '../../core';
import { resetHomeScreenReducer } from '../../home/homeScreen.slice';
import { setItem } from '../../platform/storage';
import type { ActiveTeam } from '../../protocol';

/** Restarts the game with a new team: a captain has accepted the player, or his team has changed. */
export const restartWithTeam = async (team: ActiveTeam) => {
  const isStored = await setItem('userTeamId', String(team.id)).then(
    () => true,
    () => false,
  );
  dispatch(updateUserAccountItems({ activeTeam: team }));
  dispatch(updateUserProfileItems({ userTeamId: team.id }));
  dispatch(clearAllModals());
  dispatch(resetHomeScreenReducer());
  // The splash screen reads the team from the storage. If it could not be stored, the game opens without it.
  if (isStored) dispatch(toggleAppLoading(true));
};
