import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createStyles, gstyles, useAppSelector, usePlayerUsername, useScale } from '../../core';
import { UserAvatar } from '../../emblems';
import { Button, hairline, ModalGround, PaperPlaneIcon } from '../../ui';
import { useChat, useChatKind, useLeadsTeam } from '../chatKinds';
import { MentionField } from './MentionField';
import { MentionSuggestions } from './MentionSuggestions';
import { sendMessage } from './sendMessage';
import { TeamMessageBtn } from './TeamMessageBtn';
import { useDraft } from './useDraft';

function ChatInputAvatar() {
  const { vspt } = useScale();
  const { userAvatar, userId: id } = useAppSelector(({ userProfile }) => userProfile);
  const playerUsername = usePlayerUsername();
  return <UserAvatar avatar={userAvatar} height={vspt(18)} profileOf={{ id, playerUsername }} />;
}

function MessageButton({ isLoading, onPress }: { isLoading: boolean; onPress: () => unknown }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const hasText = useChat(({ inputText }) => inputText !== '');
  return (
    <Button label="Send" isLoading={isLoading} onPress={onPress} propStyles={[styles.send, !hasText && styles.dimmed]}>
      <PaperPlaneIcon propStyles={{ height: vspt(12) }} />
    </Button>
  );
}

interface ChatInputProps {
  /** The captain wants to send an important message. */
  onImportant: () => void;
  children: ReactNode;
}

/** The bar below a chat. Suggestions for a mention are rendered above it, over the list, since phones only scroll them there. */
export function ChatInput({ onImportant, children }: ChatInputProps) {
  const styles = useStyles();
  const kind = useChatKind();
  const sending = useChat((chat) => chat.sending);
  const isCaptain = useLeadsTeam();
  const draft = useDraft();
  const send = () => sendMessage(kind);
  return (
    <>
      <View style={gstyles.flex1}>
        {children}
        <MentionSuggestions keyword={draft.keyword} fits={draft.fits} onSuggestionPress={draft.mention} />
      </View>
      <View style={styles.bar}>
        <ModalGround at="bar" />
        <ChatInputAvatar />
        <View style={styles.field}>
          <MentionField draft={draft} onSubmit={send} />
        </View>
        {isCaptain && <TeamMessageBtn isLoading={sending === 'important'} onPress={onImportant} />}
        <MessageButton isLoading={sending === 'message'} onPress={send} />
      </View>
    </>
  );
}

const useStyles = createStyles(({ vspt, hspt }) => ({
  bar: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: hspt(8),
    paddingVertical: vspt(3),
    paddingHorizontal: hspt(8),
    borderTopWidth: hairline,
    borderTopColor: 'rgba(172, 172, 172, 0.25)',
  },
  field: {
    flex: 1,
    borderWidth: hairline,
    borderColor: 'rgba(172, 172, 172, 0.25)',
    borderRadius: vspt(2),
    backgroundColor: 'rgba(21, 22, 28, 0.9)',
  },
  send: { width: hspt(87), height: vspt(18) },
  dimmed: { opacity: 0.5 },
}));
