import {
  canLinkAccount,
  isCaptainOf,
  isTeamMergeTime,
  MATCH_REQUIRED_ACADEMY_LEVEL,
  TEAM_MERGE_MIN_PLAYERS,
} from '../../core';
import type { RootState } from '../../store';
import type { MenuItemName } from './menuItems';

type Chat = Pick<RootState['chat'], 'messages' | 'lastSeenMessageId'>;

export const hasNewMessage = ({ messages: [newest], lastSeenMessageId }: Chat) =>
  !!newest && newest.id > lastSeenMessageId;

const hasTransferRequests = ({ alerts, userAccount, userProfile }: RootState) =>
  alerts.pendingTransferRequests > 0 && isCaptainOf(userAccount.activeTeam, userProfile.userId);

const isTeamTooSmall = (state: RootState) =>
  isTeamMergeTime(state) && (state.userAccount.activeTeam?.players ?? 1) < TEAM_MERGE_MIN_PLAYERS;

const ALERTS: Record<MenuItemName, (state: RootState) => boolean> = {
  Profile: (state) => state.alerts.hasPlayerProfileAlert || canLinkAccount(state),
  Team: (state) => hasTransferRequests(state) || isTeamTooSmall(state),
  Friends: () => false,
  News: ({ alerts }) => alerts.hasNewsEventsAlert,
  Chat: ({ chat, wncChat }) => hasNewMessage(chat) || hasNewMessage(wncChat),
};

/** Whether this item shows an alert. */
export const needsAttention = (name: MenuItemName) => (state: RootState) =>
  state.userAccount.academyLevel >= MATCH_REQUIRED_ACADEMY_LEVEL && ALERTS[name](state);
