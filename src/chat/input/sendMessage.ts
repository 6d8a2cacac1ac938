import { dispatch, readState, showMessage, tellFailure } from '../../core';
import { setItem } from '../../platform/storage';
import { postMessage } from '../api';
import type { ChatKind } from '../chatKinds';
import { addMessage } from '../live/addMessage';
import { CAPTAIN_TEAM_MESSAGE_TIMEOUT } from '../teamChat';
import { plainText } from './mentions';

const startCooldown = ({ actions, keys }: ChatKind) => {
  const { userId } = readState().userProfile;
  dispatch(actions.updateTeamMessageCooldown(CAPTAIN_TEAM_MESSAGE_TIMEOUT));
  setItem(`${keys.lastImportant}_${userId}`, String(Date.now())).catch(() => undefined);
};

/** Posts what stands in the field, which shows it until the answer comes. */
export const sendMessage = async (kind: ChatKind, isImportant = false) => {
  const { actions, chatOf, teamIdOf } = kind;
  const teamId = teamIdOf(readState());
  const { inputText, sending } = chatOf(readState());
  if (!teamId || !inputText || sending) return;
  dispatch(actions.updateTeamChatItems({ sending: isImportant ? 'important' : 'message' }));
  dispatch(actions.setChatInputText(plainText(inputText)));
  try {
    const answer = await postMessage(teamId, inputText, isImportant);
    dispatch(actions.setChatInputText(''));
    if (!answer.success) showMessage(answer.error);
    else if (teamIdOf(readState()) === teamId) addMessage(kind, answer.message);
    if (answer.success && isImportant) startCooldown(kind);
  } catch (error) {
    tellFailure(error, `teams/${teamId}/chat`);
  } finally {
    dispatch(actions.updateTeamChatItems({ sending: null }));
  }
};
