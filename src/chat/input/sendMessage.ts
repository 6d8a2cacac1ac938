import { dispatch, mayHaveCounted, readState, serverNow, showMessage, tellFailure } from '../../core';
import { setItem } from '../../platform/storage';
import type { Id } from '../../protocol';
import { postMessage } from '../api';
import type { ChatKind } from '../chatKinds';
import { addMessage } from '../live/addMessage';
import { loadChat } from '../live/loadChat';
import { copiedText } from '../menu/copiedText';
import { CAPTAIN_TEAM_MESSAGE_TIMEOUT } from '../teamChat';
import { plainText } from './mentions';

const startCooldown = ({ actions, keys }: ChatKind) => {
  const { userId } = readState().userProfile;
  dispatch(actions.updateTeamMessageCooldown(CAPTAIN_TEAM_MESSAGE_TIMEOUT));
  setItem(`${keys.lastImportant}_${userId}`, String(serverNow())).catch(() => undefined);
};

/** Milliseconds: who has no connection is told so soon. */
const PATIENCE = 3000;

/** Whether the team has the message, though its answer got lost. */
const hasArrived = async (kind: ChatKind, text: string, newestBefore: Id) => {
  await loadChat(kind, PATIENCE);
  const { userId } = readState().userProfile;
  return kind
    .chatOf(readState())
    .messages.some(({ id, user, content }) => id > newestBefore && user?.id === userId && copiedText(content) === text);
};

/** Posts what stands in the field, which shows it until the answer comes. */
export const sendMessage = async (kind: ChatKind, isImportant = false) => {
  const { actions, chatOf, teamIdOf } = kind;
  const teamId = teamIdOf(readState());
  const { inputText, messages, sending } = chatOf(readState());
  if (!teamId || !inputText || sending) return;
  const text = plainText(inputText);
  dispatch(actions.updateTeamChatItems({ sending: isImportant ? 'important' : 'message' }));
  dispatch(actions.setChatInputText(text));
  try {
    const answer = await postMessage(teamId, inputText, isImportant);
    dispatch(actions.setChatInputText(''));
    if (!answer.success) showMessage(answer.error);
    else if (teamIdOf(readState()) === teamId) addMessage(kind, answer.message);
    if (answer.success && isImportant) startCooldown(kind);
  } catch (error) {
    if (mayHaveCounted(error) && (await hasArrived(kind, text, messages[0]?.id ?? Infinity))) {
      dispatch(actions.setChatInputText(''));
      if (isImportant) startCooldown(kind);
    } else tellFailure(error, `teams/${teamId}/chat`);
  } finally {
    dispatch(actions.updateTeamChatItems({ sending: null }));
  }
};
