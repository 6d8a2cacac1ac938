import {
  dispatch,
  mergeList,
  readState,
  reasonOf,
  serverNow,
  stamped,
  type TeamChat,
  unchangedSince,
} from '../../core';
import { getItem } from '../../platform/storage';
import type { ChatMessage, Id } from '../../protocol';
import { getChat } from '../api';
import type { ChatKind } from '../chatKinds';
import { MessageTypes } from '../messageTypes';
import { CAPTAIN_TEAM_MESSAGE_TIMEOUT } from '../teamChat';

/** Messages in one answer; fewer are the last ones. */
export const PAGE = 20;

type Messages = TeamChat['messages'];

/**
 * The newest page together with what is held: later messages have come while it was on its way, earlier ones stay only
 * where they follow without a gap.
 */
export const mergeNewest = (held: Messages, page: Messages): { messages: Messages; reachesBack: boolean } => {
  const newest = page[0]?.id ?? 0;
  const oldest = page.at(-1)?.id ?? 0;
  const later = held.filter(({ id }) => id > newest);
  // A newer one may have come on its own after a gap.
  const reachesBack = held.some(({ id }) => id === oldest);
  const earlier = reachesBack ? held.filter(({ id }) => id < oldest) : [];
  return { messages: [...later, ...page, ...earlier], reachesBack };
};

/** Seconds until the player may send the next important message, should he lead the team. */
const cooldownOf = async ({ keys }: ChatKind, userId: Id, messages: ChatMessage[]) => {
  const last = messages.find(({ type, user }) => type === MessageTypes.Important && user?.id === userId);
  const sentAt = Number(await getItem(`${keys.lastImportant}_${userId}`).catch(() => null));
  const now = serverNow();
  // What the phone remembers counts where the message is out of sight, and only if it can be true.
  const remembered = sentAt && sentAt <= now ? Math.trunc((now - sentAt) / 1000) : Infinity;
  return Math.max(0, CAPTAIN_TEAM_MESSAGE_TIMEOUT - (last?.elapsed ?? remembered));
};

/** Brings a chat up to date. What arrives for a team that the player has left meanwhile is dropped. */
export const loadChat = async (kind: ChatKind, timeout?: number) => {
  const { actions, chatOf, teamIdOf } = kind;
  const asked = readState();
  const teamId = teamIdOf(asked);
  const isCurrent = () => teamIdOf(readState()) === teamId;
  if (!teamId) return;
  try {
    const { messages: page, pinnedMessage, taggableUsers } = await getChat(teamId, timeout);
    const sendIn = await cooldownOf(kind, readState().userProfile.userId, page);
    if (!isCurrent()) return;
    const chat = chatOf(readState());
    const { messages, reachesBack } = mergeNewest(
      chat.messages,
      page.map((message) => stamped(message)),
    );
    dispatch(
      actions.updateTeamChatItems({
        teamId,
        failure: null,
        messages,
        endOfList: page.length < PAGE || (reachesBack && chat.endOfList),
        ...unchangedSince(chatOf(asked), chat, { pinnedMessage }),
        suggestedTeamPlayers: mergeList(
          taggableUsers,
          chatOf(asked).suggestedTeamPlayers,
          chat.suggestedTeamPlayers,
          ({ id }) => id,
        ),
      }),
    );
    dispatch(actions.updateTeamMessageCooldown(sendIn));
  } catch (error) {
    if (isCurrent()) dispatch(actions.updateTeamChatItems({ failure: { reason: reasonOf(error) } }));
  }
};
