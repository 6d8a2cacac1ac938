import type { RootState } from '../../store';

export type JoinObstacle = 'level' | 'transferWindow' | 'leftThisSeason' | 'full';

/** What keeps the player out of the team on show; of several things the one that he is told about. */
export const joinObstacle = ({ teamProfile, userAccount }: RootState): JoinObstacle | null => {
  const { team, joinTeamEnabled, rejoinBlocked } = teamProfile;
  if (!team.id) return null;
  // A level that is not known yet keeps nobody out; the server knows it.
  const { level } = userAccount.levelData;
  if (level > 0 && team.minRequiredLevel > level) return 'level';
  if (!joinTeamEnabled) return 'transferWindow';
  if (rejoinBlocked) return 'leftThisSeason';
  return team.players === team.maxPlayers ? 'full' : null;
};
