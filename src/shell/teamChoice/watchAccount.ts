import { dispatch, startAccountLoader, readState, updateUserAccountItems } from '../../core';
import { getAccount } from '../api';
import { restartWithTeam } from './restartWithTeam';

/**
 * The level decides which teams take the player; a team means that a captain has taken him in meanwhile. Ends with the function
 * that it returns.
 */
export const watchAccount = () =>
  startAccountLoader({
    request: getAccount,
    store: async ({ levelData, activeTeam }) => {
      // The player may have joined a team himself.
      if (readState().userProfile.userTeamId > 0) return;
      dispatch(updateUserAccountItems({ levelData }));
      if (activeTeam) await restartWithTeam(activeTeam);
    },
  });
