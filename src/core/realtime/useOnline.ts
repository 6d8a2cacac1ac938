import { useEffect, useEffectEvent } from 'react';
import type { Id } from '../../protocol';
import { setTeamOnlineUsers } from '../slices/onlineUsers';
import { dispatch } from '../state';
import { OnlinePresenceSystem } from './onlinePresence';

/** Keeps `teamOnlineUsers` up to date for a team. An id of 0 follows nobody. */
export const useOnlineTeam = (owner: string, teamId: Id) =>
  useEffect(() => {
    if (!teamId) return undefined;
    OnlinePresenceSystem.subscribeToTeam(owner, teamId, () => {
      dispatch(setTeamOnlineUsers({ teamId, onlineUsers: OnlinePresenceSystem.getOnlineTeamUsers(teamId) }));
    });
    return () => OnlinePresenceSystem.unsubscribeFromTeam(owner, teamId);
  }, [owner, teamId]);

/** Reports which of these players are online, at first and after each change. */
export const useOnlineUsers = (owner: string, userIds: readonly Id[], onChange: (online: Id[]) => void) => {
  const tell = useEffectEvent(onChange);
  const list = userIds.join();
  useEffect(() => {
    const ids = list.split(',').filter(Boolean).map(Number);
    OnlinePresenceSystem.subscribeToMultipleUsers(owner, ids, () => tell(OnlinePresenceSystem.getOnlineUsers(ids)));
    return () => OnlinePresenceSystem.unsubscribeFromMultipleUsers(owner, ids);
  }, [owner, list]);
};
