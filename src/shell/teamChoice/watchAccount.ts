import { dispatch, openUnasked, startAccountLoader, readState, updateUserAccountItems } from '../../core';
import { enterTeam } from '../../teams';
import { getAccount } from '../api';
import { tellTeamNews } from '../services/account/tellEvents';

/**
 * Watches the account while the player chooses a team: his level decides which teams accept him, and a captain may accept him
 * meanwhile. Returns a function that stops it.
 */
export const watchAccount = () =>
  startAccountLoader({
    request: getAccount,
    store: async ({ levelData, activeTeam, userEvents }) => {
      // The player may have joined a team himself by now.
      if (readState().userProfile.userTeamId > 0) return;
      dispatch(updateUserAccountItems({ levelData }, {}));
      if (activeTeam) await enterTeam({ activeTeam }, { restarts: true });
      else tellTeamNews(userEvents, false, openUnasked);
    },
  });
