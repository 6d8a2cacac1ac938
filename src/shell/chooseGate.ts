import type { RootState } from '../store';

/** The first gate on the way that is closed to the player; "splash" while it is not known who he is. */
export const chooseGate = ({ navigation, userProfile }: Pick<RootState, 'navigation' | 'userProfile'>) => {
  if (navigation.appLoading) return 'splash';
  if (navigation.isMaintenance) return 'maintenance';
  if (navigation.isBanned) return 'ban';
  if (navigation.forceUpdate) return 'update';
  if (!navigation.isLoggedIn) return 'signIn';
  if (userProfile.userTeamId > 0) return 'game';
  return userProfile.userName ? 'teamChoice' : 'setUp';
};

export type Gate = ReturnType<typeof chooseGate>;
