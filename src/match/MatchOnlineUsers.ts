import { dispatch, removeTeamOnlineUsers, useAppSelector, useOnlineTeam } from '../core';
import { WORLD_NATIONS_CUP_TYPE } from '../protocol';
import { useEffect } from 'react';

/** Follows who is online in a team while the match is open. For the player's own team the game always does. */
function useTeamPresence(teamId: number) {
  const isOwn = useAppSelector(({ matchScreen: { match }, userAccount, userProfile }) =>
    match.competition?.type === WORLD_NATIONS_CUP_TYPE
      ? userAccount.activeNationalTeam?.id === teamId
      : userProfile.userTeamId === teamId,
  );
  const followedId = isOwn ? 0 : teamId;
  useOnlineTeam('Match', followedId);
  useEffect(() => {
    if (!followedId) return;
    return () => {
      dispatch(removeTeamOnlineUsers(followedId));
    };
  }, [followedId]);
}

export function MatchOnlineUsers() {
  const homeTeamId = useAppSelector(({ matchScreen }) => matchScreen.match.homeTeam?.id ?? 0);
  const awayTeamId = useAppSelector(({ matchScreen }) => matchScreen.match.awayTeam?.id ?? 0);
  useTeamPresence(homeTeamId);
  useTeamPresence(awayTeamId);
  return null;
}
