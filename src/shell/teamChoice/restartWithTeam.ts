import { clearAllModals, dispatch, toggleAppLoading, updateUserAccountItems, updateUserProfileItems } from '../../core';
import { resetHomeScreenReducer } from '../../home/homeScreen.slice';
import { setItem } from '../../platform/storage';
import type { ActiveTeam } from '../../protocol';

/** A captain has taken the player in, or his team has become another: the game starts anew with it. */
export const restartWithTeam = async (team: ActiveTeam) => {
  const isStored = await setItem('userTeamId', String(team.id)).then(
    () => true,
    () => false,
  );
  dispatch(updateUserAccountItems({ activeTeam: team }));
  dispatch(updateUserProfileItems({ userTeamId: team.id }));
  dispatch(clearAllModals());
  dispatch(resetHomeScreenReducer());
  // The splash takes the team from the store; where it could not be written, the way into the game is open already.
  if (isStored) dispatch(toggleAppLoading(true));
};
