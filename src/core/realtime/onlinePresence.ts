import type { Id, PresenceEvent } from '../../protocol';
import { client } from './client';

type Key = `user/${Id}` | `team/${Id}`;

const DEBOUNCE_TIME = 150;

/** Debounces calls; nothing is called once `isWanted` is false. */
const settled = (callback: () => void, isWanted: () => boolean) => {
  let timeout: ReturnType<typeof setTimeout> | undefined;
  return () => {
    clearTimeout(timeout);
    timeout = setTimeout(() => isWanted() && callback(), DEBOUNCE_TIME);
  };
};

const channelOf = (key: Key) => `online-presence/${key}`;

/** Keeps track of who is online among the players and teams that views follow. Each follower has an owner key. */
class OnlinePresence {
  private readonly data = { teams: new Map<Id, Set<Id>>(), users: new Set<Id>() };
  private readonly subscriptions = new Map<Key, Map<string, () => void>>();

  isOnline(userId: Id) {
    return this.getOnlineUsers().includes(userId);
  }

  /** All who are known to be online, or those of the list. */
  getOnlineUsers(userIds?: readonly Id[]): Id[] {
    const online = new Set(this.data.users);
    this.data.teams.forEach((members) => members.forEach((id) => online.add(id)));
    return userIds ? userIds.filter((id) => online.has(id)) : [...online];
  }

  getOnlineTeamUsers(teamId: Id): Id[] {
    return [...(this.data.teams.get(teamId) ?? [])];
  }

  subscribeToUser(owner: string, userId: Id, callback: () => void) {
    this.subscribeToMultipleUsers(owner, [userId], callback);
  }

  subscribeToMultipleUsers(owner: string, userIds: readonly Id[], callback: () => void) {
    const onChange = settled(callback, () => userIds.some((id) => this.isFollowed(`user/${id}`, owner)));
    userIds.forEach((id) => this._subscribe(`user/${id}`, owner, onChange));
    this.fetchUsers(userIds);
  }

  subscribeToTeam(owner: string, teamId: Id, callback: () => void) {
    const onChange = settled(callback, () => this.isFollowed(`team/${teamId}`, owner));
    if (this._subscribe(`team/${teamId}`, owner, onChange, teamId)) this.fetchTeam(teamId);
  }

  unsubscribeFromUser(owner: string, userId: Id) {
    if (this._unsubscribe(`user/${userId}`, owner)) this.data.users.delete(userId);
  }

  unsubscribeFromMultipleUsers(owner: string, userIds: readonly Id[]) {
    userIds.forEach((id) => this.unsubscribeFromUser(owner, id));
  }

  unsubscribeFromTeam(owner: string, teamId: Id) {
    if (this._unsubscribe(`team/${teamId}`, owner)) this.data.teams.delete(teamId);
  }

  /** For a player who has left the team: from now on the server tells only his new team when he goes offline. */
  removeTeamMember(teamId: Id, userId: Id) {
    this._onUpdate({ type: 'offline', id: userId }, teamId);
    this._runStateChangedCallbacks(`team/${teamId}`);
  }

  /** Changes during the disconnection were missed. */
  onResume() {
    this._refreshSubscriptions();
  }

  /** Without updates, nobody counts as online. */
  onPause() {
    this.data.teams.clear();
    this.data.users.clear();
  }

  private _onUpdate({ type, id }: PresenceEvent, teamId?: Id) {
    const online = teamId === undefined ? this.data.users : (this.data.teams.get(teamId) ?? new Set());
    if (teamId !== undefined) this.data.teams.set(teamId, online);
    if (type === 'online') online.add(Number(id));
    if (type === 'offline') online.delete(Number(id));
  }

  private isFollowed(key: Key, owner: string) {
    return this.subscriptions.get(key)?.has(owner) ?? false;
  }

  private _runStateChangedCallbacks(key: Key) {
    this.subscriptions.get(key)?.forEach((callback) => callback());
  }

  /** Returns whether this is the key's first follower. */
  private _subscribe(key: Key, owner: string, callback: () => void, teamId?: Id) {
    const owners = this.subscriptions.get(key);
    if (owners) {
      owners.set(owner, callback);
      callback();
      return false;
    }
    this.subscriptions.set(key, new Map([[owner, callback]]));
    client.joinRawChannel<{ 'online-presence': PresenceEvent }>(channelOf(key)).listen('online-presence', (event) => {
      this._onUpdate(event, teamId);
      this._runStateChangedCallbacks(key);
    });
    return true;
  }

  /** Returns whether this was the key's last follower. */
  private _unsubscribe(key: Key, owner: string) {
    const owners = this.subscriptions.get(key);
    if (!owners?.delete(owner) || owners.size > 0) return false;
    this.subscriptions.delete(key);
    client.leave(channelOf(key));
    return true;
  }

  private _refreshSubscriptions() {
    const idsOf = (kind: string) =>
      [...this.subscriptions.keys()].filter((key) => key.startsWith(kind)).map((key) => Number(key.slice(kind.length)));
    idsOf('team/').forEach((id) => this.fetchTeam(id));
    this.fetchUsers(idsOf('user/'));
  }

  // Both do nothing without a connection: `onResume` makes up for it.

  private fetchTeam(teamId: Id) {
    if (!client.isReady) return;
    client.getOnlineTeamUsers(teamId, (online) => {
      if (!this.subscriptions.has(`team/${teamId}`)) return;
      this.data.teams.set(teamId, new Set(online));
      this._runStateChangedCallbacks(`team/${teamId}`);
    });
  }

  private fetchUsers(userIds: readonly Id[]) {
    if (!client.isReady || userIds.length === 0) return;
    client.getOnlineUsers([...userIds], (online) => {
      if (!online) return;
      for (const id of userIds.filter((userId) => this.subscriptions.has(`user/${userId}`))) {
        this._onUpdate({ type: online.includes(id) ? 'online' : 'offline', id });
        this._runStateChangedCallbacks(`user/${id}`);
      }
    });
  }
}

export const OnlinePresenceSystem = new OnlinePresence();
