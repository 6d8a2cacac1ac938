import type { RootState } from '../store';

/**
 * Chooses what the player sees: the first of the screens on the way into the game that applies to him. "splash" until the stored
 * session has been read.
 */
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
