import { dispatch, readState, requestAccount, stamped } from '../../core';
import type { ChatMessage } from '../../protocol';
import type { ChatKind } from '../chatKinds';
import { MessageTypes } from '../messageTypes';

/** Puts a message in its place, unless it is there already. */
export const addMessage = ({ actions, chatOf }: ChatKind, message: ChatMessage) => {
  const { messages } = chatOf(readState());
  if (messages.some(({ id }) => id === message.id)) return false;
  const newest = messages[0]?.id ?? 0;
  dispatch(
    message.id > newest
      ? actions.addChatNewMessages([message])
      : // The answer to what the player has written may come after what others wrote later.
        actions.updateTeamChatItems({
          messages: [...messages, stamped(message)].sort((one, other) => other.id - one.id),
        }),
  );
  return true;
};

/** The team is no longer as the account has told it. */
const TEAM_CHANGES: readonly number[] = [
  MessageTypes.NewCaptain,
  MessageTypes.NationalityChanged,
  MessageTypes.DetailsChanged,
];

const COMING: readonly number[] = [MessageTypes.Joined, MessageTypes.Transferred];
const GOING: readonly number[] = [MessageTypes.Left, MessageTypes.KickedOut, MessageTypes.KickedOutInactive];

/** What the team's channel brings. The player's own words are added by the answer to them. */
export const receiveMessage = (kind: ChatKind, message: ChatMessage) => {
  const { actions } = kind;
  const { type, user } = message;
  const { userProfile, chat } = readState();
  if (type === MessageTypes.Written && user?.id === userProfile.userId) return;
  if (user && [...COMING, ...GOING].includes(type)) {
    dispatch(actions.removeSuggestedTeamPlayer(user.id));
    if (COMING.includes(type)) dispatch(actions.addSuggestedTeamPlayer(user));
  }
  if (!addMessage(kind, message)) return;
  if (TEAM_CHANGES.includes(type)) requestAccount();
  if (type === MessageTypes.Written && !chat.isChatVisible) dispatch(actions.setLastChatMessage(message));
};
