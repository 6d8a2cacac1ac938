import { dispatch, readState, tellFailure, updateUserAccountItems } from '../../core';
import { getAccount } from '../api';
import { enterTeam } from './enterTeam';

/** The level decides which teams take the player; a team means that a captain has taken him in meanwhile. */
export const askAccount = async () => {
  const { userId } = readState().userProfile;
  try {
    const { levelData, activeTeam } = await getAccount();
    // A late answer finds the player gone, or in a team that he has joined himself.
    const { userProfile } = readState();
    if (userProfile.userId !== userId || userProfile.userTeamId > 0) return;
    dispatch(updateUserAccountItems({ levelData }));
    if (activeTeam) await enterTeam(activeTeam);
  } catch (error) {
    tellFailure(error, 'user/account');
  }
};
