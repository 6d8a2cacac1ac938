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

/** The player belongs to the team from now on, and the game starts anew with it. */
export const enterTeam = async (userTeamId: Id, account: UserAccountItems) => {
  // The account brings the team to the next start in any case.
  await setItem('userTeamId', String(userTeamId)).catch(() => undefined);
  dispatch(updateUserAccountItems(account));
  dispatch(clearAllModals());
  dispatch(updateUserProfileItems({ userTeamId }));
  dispatch(resetHomeScreenReducer());
};
