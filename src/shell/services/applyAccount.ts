import {
  dispatch,
  readState,
  setUserAccountData,
  updateAppAlerts,
  updateUserAccountItems,
  updateUserProfileItems,
} from '../../core';
import { setItem } from '../../platform/storage';
import type { Account } from '../../protocol';
import { queueArrivals } from './arrivals';
import { queueModals, teamNews } from './userEvents';

/** Keeps for the next start what has changed; the game goes on where it cannot be written. */
const updateProfile = async (items: { userTeamId: number; testCohort?: number; userCountryId?: number }) => {
  const { userProfile } = readState();
  const stored = (['userTeamId', 'testCohort'] as const).map(async (key) => {
    const value = items[key];
    if (value !== undefined && value !== userProfile[key]) await setItem(key, String(value));
  });
  await Promise.allSettled(stored);
  dispatch(updateUserProfileItems(items));
};

/** Puts a fresh account into the store, and what it has to tell into the queue. */
export const applyAccount = async (account: Account, isArrival: boolean) => {
  const { activeTeam, userData } = account;
  if (!activeTeam) {
    // Without a team there is no game to go on with, only the choice of a new one.
    queueModals(...teamNews(account.userEvents, false));
    dispatch(updateUserAccountItems({ activeTeam: null }));
    return updateProfile({ userTeamId: 0 });
  }
  dispatch(setUserAccountData({ ...account, skillProtection: { endsIn: account.skillProtectionEndsIn } }));
  dispatch(updateAppAlerts(account.alerts));
  await updateProfile({
    userTeamId: activeTeam.id,
    testCohort: userData.testCohort,
    userCountryId: userData.countryId,
  });
  await queueArrivals(account, isArrival);
};
