import {
  dispatch,
  mergeList,
  readState,
  reasonOf,
  serverNow,
  stamped,
  stateWhenAsked,
  unchangedSince,
} from '../../core';
import { getItem } from '../../platform/storage';
import { type ChatMessage, type Id, MessageTypes } from '../../protocol';
import { getChat } from '../api';
import type { ChatKind } from '../chatKinds';
import { CAPTAIN_TEAM_MESSAGE_TIMEOUT, type TeamChat } from '../teamChat';

/** The number of messages in one answer; a shorter answer is the last page. */
export const PAGE = 20;

type Messages = TeamChat['messages'];

/**
 * Merges the newest page into the list. Later messages have arrived since the request; earlier ones are only kept if there is no
 * gap between them and the page.
 */
export const mergeNewest = (held: Messages, page: Messages): { messages: Messages; reachesBack: boolean } => {
  const newest = page[0]?.id ?? 0;
  const oldest = page.at(-1)?.id ?? 0;
  const later = held.filter(({ id }) => id > newest);
  // Checked by the page's oldest message: newer ones may have arrived live, after a gap.
  const reachesBack = held.some(({ id }) => id === oldest);
  const earlier = reachesBack ? held.filter(({ id }) => id < oldest) : [];
  return { messages: [...later, ...page, ...earlier], reachesBack };
};

/** Seconds until the player may send the next important message as a captain. */
const cooldownOf = async ({ keys }: ChatKind, userId: Id, messages: ChatMessage[]) => {
  const last = messages.find(({ type, user }) => type === MessageTypes.IMPORTANT && user?.id === userId);
  const sentAt = Number(await getItem(`${keys.lastImportant}_${userId}`).catch(() => null));
  const now = serverNow();
  // If the page lacks the message, the time stored on the device counts, unless it is in the future.
  const remembered = sentAt && sentAt <= now ? Math.trunc((now - sentAt) / 1000) : Infinity;
  return Math.max(0, CAPTAIN_TEAM_MESSAGE_TIMEOUT - (last?.elapsed ?? remembered));
};

/** Loads the newest messages. The answer is ignored if the player has changed his team meanwhile. */
export const loadChat = async (kind: ChatKind) => {
  const { actions, chatOf, teamIdOf } = kind;
  const teamId = teamIdOf(readState());
  const isCurrent = () => teamIdOf(readState()) === teamId;
  if (!teamId) return;
  try {
    const answer = await getChat(teamId);
    const { messages: page, pinnedMessage, taggableUsers } = answer;
    const asked = chatOf(stateWhenAsked(answer));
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
        ...unchangedSince(asked, chat, { pinnedMessage }),
        suggestedTeamPlayers: mergeList(
          taggableUsers,
          asked.suggestedTeamPlayers,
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
