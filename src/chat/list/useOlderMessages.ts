import { useState } from 'react';
import { dispatch, type Failure, readState, reasonOf, useBusy } from '../../core';
import { getOlderMessages } from '../api';
import { type ChatKind, useChatKind } from '../chatKinds';
import { PAGE } from '../live/loadChat';

const loadOlder = async ({ actions, chatOf }: ChatKind) => {
  const { messages, teamId, endOfList } = chatOf(readState());
  const oldest = messages.at(-1);
  if (!oldest || !teamId || endOfList) return;
  const { messages: older } = await getOlderMessages(teamId, oldest.id);
  // Meanwhile the list may have been reloaded, or belong to another team.
  if (chatOf(readState()).messages.at(-1)?.id !== oldest.id) return;
  dispatch(actions.addChatOldMessages(older));
  dispatch(actions.toggleChatEndOfList(older.length < PAGE));
};

/** Loads older messages page by page; a failed page can be retried. */
export const useOlderMessages = () => {
  const kind = useChatKind();
  const [failure, setFailure] = useState<Pick<Failure, 'reason'>>();
  const { isBusy, run } = useBusy(async () => {
    setFailure(undefined);
    await loadOlder(kind).catch((error: unknown) => setFailure({ reason: reasonOf(error) }));
  });
  return { isLoading: isBusy, failure, load: run };
};
