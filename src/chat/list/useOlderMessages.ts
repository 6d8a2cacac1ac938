import { useState } from 'react';
import { dispatch, readState, useBusy } from '../../core';
import { getOlderMessages } from '../api';
import { type ChatKind, useChatKind } from '../chatKinds';
import { PAGE } from '../live/loadChat';

const loadOlder = async ({ actions, chatOf }: ChatKind) => {
  const { messages, teamId, endOfList } = chatOf(readState());
  const oldest = messages.at(-1);
  if (!oldest || !teamId || endOfList) return;
  const { messages: older } = await getOlderMessages(teamId, oldest.id);
  // The list may have been loaded anew meanwhile, or be another team's.
  if (chatOf(readState()).messages.at(-1)?.id !== oldest.id) return;
  dispatch(actions.addChatOldMessages(older));
  dispatch(actions.toggleChatEndOfList(older.length < PAGE));
};

/** The way back through the chat, a page at a time. A page that has failed can be asked for again. */
export const useOlderMessages = () => {
  const kind = useChatKind();
  const [hasFailed, setHasFailed] = useState(false);
  const { isBusy, run } = useBusy(async () => {
    setHasFailed(false);
    await loadOlder(kind).catch(() => setHasFailed(true));
  });
  return { isLoading: isBusy, hasFailed, load: run };
};
