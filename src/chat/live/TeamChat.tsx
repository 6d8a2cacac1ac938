import { useEffect, useRef } from 'react';
import {
  dispatch,
  readState,
  retryLater,
  setTeamOnlineUsers,
  teamChannel,
  TesselWS,
  useAppSelector,
  useChannel,
  useOnlineTeam,
} from '../../core';
import { setItem } from '../../platform/storage';
import { type ChatKind, CHATS, frontChat } from '../chatKinds';
import { receiveMessage } from './addMessage';
import { loadChat } from './loadChat';

/** Milliseconds to wait for the live connection at the start; then the chat is loaded without it. */
const CONNECTION_TIMEOUT = 1000;

/** Loads the chat after every connect, since messages sent while disconnected cause no live events. */
const useMessages = (kind: ChatKind, teamId: number) => {
  const { actions } = kind;

  // Joined before the request, so that no message is missed between the two.
  useChannel(teamChannel, teamId, {
    TeamChatMessagePosted: ({ message }) => receiveMessage(kind, message),
    TeamChatMessagePinToggled: ({ message }) => dispatch(actions.updateChatPinnedMessage(message)),
    UserDetailsChanged: ({ user }) => user && dispatch(actions.updateSuggestedTeamPlayer(user)),
  });

  useEffect(() => {
    if (!teamId) return undefined;
    const load = () => void loadChat(kind);
    const timer = setTimeout(load, CONNECTION_TIMEOUT);
    const end = TesselWS.Echo?.onReady(() => {
      clearTimeout(timer);
      load();
    });
    return () => {
      clearTimeout(timer);
      end?.();
      dispatch(
        actions.updateTeamChatItems({
          teamId: 0,
          failure: null,
          messages: [],
          pinnedMessage: null,
          suggestedTeamPlayers: [],
          // What the player was writing or sending was for the former team. During a maintenance it stays.
          ...(kind.teamIdOf(readState()) !== teamId && { inputText: '', sending: null }),
        }),
      );
    };
  }, [actions, kind, teamId]);

  // A new object for each load that has failed.
  const failure = useAppSelector((state) => kind.chatOf(state).failure);
  const failures = useRef(0);
  useEffect(() => {
    failures.current = failure ? failures.current + 1 : 0;
    return failure ? retryLater(failures, () => void loadChat(kind), failures.current) : undefined;
  }, [failure, kind]);
};

const useOnlineMembers = (teamId: number) => {
  useOnlineTeam('UserTeam', teamId);
  useEffect(
    () => () => {
      if (teamId) dispatch(setTeamOnlineUsers({ teamId, onlineUsers: [] }));
    },
    [teamId],
  );
};

/** Marks the newest message as read when it is on screen, or is the player's own. */
const useSeenMarker = (kind: ChatKind) => {
  const userId = useAppSelector(({ userProfile }) => userProfile.userId);
  const seenId = useAppSelector((state) => {
    const { messages, hasScrollBtn } = kind.chatOf(state);
    const [newest] = messages;
    const isBeforeHim = state.chat.isChatVisible && frontChat(state) === kind && !hasScrollBtn;
    return newest && (isBeforeHim || newest.user?.id === userId) ? newest.id : 0;
  });
  useEffect(() => {
    if (!seenId) return;
    dispatch(kind.actions.updateChatLastSeenMessageId(seenId));
    setItem(`${kind.keys.lastSeen}_${userId}`, String(seenId)).catch(() => undefined);
  }, [kind, seenId, userId]);
};

function LiveChat({ kind }: { kind: ChatKind }) {
  const teamId = useAppSelector(kind.teamIdOf);
  useMessages(kind, teamId);
  useOnlineMembers(teamId);
  useSeenMarker(kind);
  return null;
}

/** Keeps both chats and who is online up to date, whether or not they are open. */
export function TeamChat() {
  return CHATS.map((kind) => <LiveChat key={kind.tab} kind={kind} />);
}
