import { carryOut, dispatch, readState, serverNow } from '../../core';
import { setItem } from '../../platform/storage';
import type { Id } from '../../protocol';
import { postMessage } from '../api';
import type { ChatKind } from '../chatKinds';
import { addMessage } from '../live/addMessage';
import { loadChat } from '../live/loadChat';
import { isWritten } from '../messageTypes';
import { CAPTAIN_TEAM_MESSAGE_TIMEOUT } from '../teamChat';
import { plainText } from './mentions';

const startCooldown = ({ actions, keys }: ChatKind) => {
  const { userId } = readState().userProfile;
  dispatch(actions.updateTeamMessageCooldown(CAPTAIN_TEAM_MESSAGE_TIMEOUT));
  setItem(`${keys.lastImportant}_${userId}`, String(serverNow())).catch(() => undefined);
};

/** Milliseconds for checking whether an unanswered message was sent: short, so that the player soon knows. */
const PATIENCE = 3000;

/** Whether the chat has a new message by the player. It must be this one, since he plays on one device at a time. */
const hasArrived = ({ chatOf }: ChatKind, newestBefore: Id) => {
  const { messages, failure } = chatOf(readState());
  const { userId } = readState().userProfile;
  const isNew = messages.some(
    (message) => message.id > newestBefore && isWritten(message) && message.user?.id === userId,
  );
  return isNew || (failure ? undefined : false);
};

/** Sends the text of the input, which keeps it until the answer arrives. */
export const sendMessage = async (kind: ChatKind, isImportant = false) => {
  const { actions, chatOf, teamIdOf } = kind;
  const teamId = teamIdOf(readState());
  const { inputText, messages, sending } = chatOf(readState());
  if (!teamId || !inputText || sending) return;
  const newestBefore = messages[0]?.id ?? 0;
  const clear = () => dispatch(actions.setChatInputText(''));
  dispatch(actions.updateTeamChatItems({ sending: isImportant ? 'important' : 'message' }));
  dispatch(actions.setChatInputText(plainText(inputText)));
  const done = await carryOut({
    name: `write to team ${teamId}: ${inputText}`,
    request: async () => {
      const answer = await postMessage(teamId, inputText, isImportant);
      // A refused message would be refused again.
      clear();
      return answer;
    },
    hasHappened: async () => {
      await loadChat(kind, PATIENCE);
      return hasArrived(kind, newestBefore);
    },
  });
  if (done) {
    clear();
    if (done.answer && teamIdOf(readState()) === teamId) addMessage(kind, done.answer.message);
    if (isImportant) startCooldown(kind);
  }
  dispatch(actions.updateTeamChatItems({ sending: null }));
};
