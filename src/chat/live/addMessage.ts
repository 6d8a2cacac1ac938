import { dispatch, OnlinePresenceSystem, readState, reloadViews, requestAccount, stamped } from '../../core';
import { type ChatMessage, MessageTypes } from '../../protocol';
import type { ChatKind } from '../chatKinds';

/** Adds a message unless the list already has it. Returns whether it was added. */
export const addMessage = ({ actions, chatOf }: ChatKind, message: ChatMessage) => {
  const { messages } = chatOf(readState());
  if (messages.some(({ id }) => id === message.id)) return false;
  const newest = messages[0]?.id ?? 0;
  dispatch(
    message.id > newest
      ? actions.addChatNewMessages([message])
      : // The answer to the player's own message may arrive after newer messages.
        actions.updateTeamChatItems({
          messages: [...messages, stamped(message)].sort((one, other) => other.id - one.id),
        }),
  );
  return true;
};

/** Messages about changes of the team, after which the account has to be reloaded. */
const TEAM_CHANGES: readonly number[] = [
  MessageTypes.NEW_CAPTAIN,
  MessageTypes.NATIONALITY_CHANGED,
  MessageTypes.DETAILS_CHANGED,
  MessageTypes.MERGED,
];

const JOINING: readonly number[] = [MessageTypes.JOINED, MessageTypes.TRANSFERRED];
const LEAVING: readonly number[] = [MessageTypes.LEFT, MessageTypes.KICKED_OUT, MessageTypes.KICKED_OUT_INACTIVE];

/** Handles a message from the live channel. The player's own ones are added by the answers to their requests. */
export const receiveMessage = (kind: ChatKind, message: ChatMessage) => {
  const { actions, teamIdOf } = kind;
  const { type, user } = message;
  const state = readState();
  const isLeaving = LEAVING.includes(type);
  const isMove = isLeaving || JOINING.includes(type);
  if (type === MessageTypes.WRITTEN && user?.id === state.userProfile.userId) return;
  if (user && isMove) {
    dispatch(actions.removeSuggestedTeamPlayer(user.id));
    if (isLeaving) OnlinePresenceSystem.removeTeamMember(teamIdOf(state), user.id);
    else dispatch(actions.addSuggestedTeamPlayer(user));
  }
  if (!addMessage(kind, message)) return;
  if (TEAM_CHANGES.includes(type)) requestAccount();
  // The team's profile, its matches and their plays may be open.
  if (isMove || TEAM_CHANGES.includes(type)) reloadViews();
  if (type === MessageTypes.WRITTEN && !state.chat.isChatVisible) dispatch(actions.setLastChatMessage(message));
};
