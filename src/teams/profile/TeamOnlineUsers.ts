import { useAppSelector, useOnlineTeam } from '../../core';

/** Follows who of another team is online; the player's own team is followed throughout the game. */
export function TeamOnlineUsers() {
  const teamId = useAppSelector(({ teamProfile, userProfile }) => {
    const { id = 0 } = teamProfile.team;
    return id === userProfile.userTeamId ? 0 : id;
  });
  useOnlineTeam('teamProfile', teamId);
  return null;
}
