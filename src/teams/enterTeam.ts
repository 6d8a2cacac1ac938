import {
  clearAllModals,
  dispatch,
  updateUserAccountItems,
  type UserAccountItems,
  updateUserProfileItems,
} from '../core';
import { resetHomeScreenReducer } from '../home';
import { setItem } from '../platform/storage';
import type { Id } from '../protocol';

/** Makes this the player's team, and restarts the game with it. */
export const enterTeam = async (userTeamId: Id, account: UserAccountItems) => {
  // If this fails, the next start gets the team from the account.
  await setItem('userTeamId', String(userTeamId)).catch(() => undefined);
  dispatch(updateUserAccountItems(account));
  dispatch(clearAllModals());
  dispatch(updateUserProfileItems({ userTeamId }));
  dispatch(resetHomeScreenReducer());
};
