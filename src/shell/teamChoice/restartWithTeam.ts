import { clearAllModals, dispatch, toggleAppLoading, updateUserAccountItems, updateUserProfileItems } from '../../core';
import { setItem } from '../../platform/storage';
import type { ActiveTeam } from '../../protocol';

/** The captain has taken the player in: the game starts anew, now with a team. */
export const restartWithTeam = async (team: ActiveTeam) => {
  const isStored = await setItem('userTeamId', String(team.id)).then(
    () => true,
    () => false,
  );
  dispatch(updateUserAccountItems({ activeTeam: team }));
  dispatch(updateUserProfileItems({ userTeamId: team.id }));
  dispatch(clearAllModals());
  // The splash takes the team from the store; where it could not be written, the way into the game is open already.
  if (isStored) dispatch(toggleAppLoading(true));
};
