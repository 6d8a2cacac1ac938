import { View } from 'react-native';
import { createStyles, useScale } from '../../core';
import { type ChatMessage, MessageTypes } from '../../protocol';
import { BoldedText, type IconName, ImageIcon, Touchable, Translation } from '../../ui';
import { isForAll, isWritten } from '../messageTypes';
import { ChatMessageAuthor, ChatMessageAvatar, ChatMessageTag, ChatMessageTime, useIsOwn } from './parts';

/** Bright enough to be read on the player's own blue messages, too. */
const GREEN = 'rgb(48, 199, 18)';
const RED = 'rgb(255, 135, 128)';
const BLUE = 'rgb(114, 175, 241)';

/** Events about a member, by message type. */
const EVENTS: Record<number, { icon: IconName; text: string; color: string }> = {
  [MessageTypes.JOINED]: { icon: 'ENTER', text: 'Joined the team', color: GREEN },
  [MessageTypes.LEFT]: { icon: 'EXIT', text: 'Left the team', color: RED },
  [MessageTypes.KICKED_OUT]: { icon: 'EXIT', text: 'Has been kicked out', color: RED },
  [MessageTypes.KICKED_OUT_INACTIVE]: { icon: 'EXIT', text: 'Has been kicked out due to inactivity', color: RED },
  [MessageTypes.TRANSFERRED]: { icon: 'TRANSFER', text: 'Was transferred to the team', color: BLUE },
};

function MessageBody({ message }: { message: ChatMessage }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const event = EVENTS[message.type];
  if (isWritten(message)) return <BoldedText message={message.content} />;
  if (message.type === MessageTypes.NEW_CAPTAIN) {
    return (
      <Translation
        textStyles={styles.text}
        containerStyles={styles.event}
        icons={[{ type: 'CAPTAIN_TAG', propStyles: { height: vspt(6) } }]}
      >
        Is the new #icon# Captain
      </Translation>
    );
  }
  return (
    event && (
      <View style={styles.event}>
        <ImageIcon type={event.icon} height={vspt(7)} />
        <Translation textStyles={[styles.text, { color: event.color }]}>{event.text}</Translation>
      </View>
    )
  );
}

export interface MessageFlags {
  /** By the current captain, not the one at the time of the message. */
  hasCaptainTag: boolean;
  isPinned: boolean;
  isHighlighted: boolean;
}

interface PlayerMessageProps extends MessageFlags {
  message: ChatMessage;
  onLongPress?: () => void;
}

/** A message by or about a player. His own are on the right, unless they address the whole team. */
export function PlayerMessage({ message, hasCaptainTag, isPinned, isHighlighted, onLongPress }: PlayerMessageProps) {
  const styles = useStyles();
  const isOwn = useIsOwn(message.user);
  const backgroundColor = isOwn || isHighlighted ? 'rgb(0, 65, 115)' : 'rgb(41, 42, 52)';
  const standsRight = isOwn && !isForAll(message.type, { hasCaptainTag, isPinned });
  const bubble = [
    styles.bubble,
    standsRight ? styles.fromRight : styles.fromLeft,
    isHighlighted && styles.wide,
    { backgroundColor },
  ];
  const content = (
    <>
      <View style={styles.content}>
        <View style={styles.title}>
          <ChatMessageAuthor user={message.user} hasCaptainTag={hasCaptainTag} />
          <ChatMessageTime message={message} />
        </View>
        <MessageBody message={message} />
      </View>
      <ChatMessageTag isTeamMessage={hasCaptainTag && message.type === MessageTypes.IMPORTANT} isPinned={isPinned} />
    </>
  );
  return (
    <View style={[styles.row, standsRight && styles.mirrored]}>
      <ChatMessageAvatar user={message.user} />
      <View style={[styles.tail, standsRight && styles.mirroredTail, { borderTopColor: backgroundColor }]} />
      {onLongPress ? (
        <Touchable activeOpacity={1} delayLongPress={500} onLongPress={onLongPress} style={bubble}>
          {content}
        </Touchable>
      ) : (
        <View style={bubble}>{content}</View>
      )}
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: hspt(6) },
  mirrored: { flexDirection: 'row-reverse' },
  bubble: {
    flexShrink: 1,
    maxWidth: '91%',
    flexDirection: 'row',
    overflow: 'hidden',
    paddingVertical: vspt(3),
    paddingHorizontal: hspt(8),
    borderRadius: vspt(5),
    boxShadow: 'inset 0 1.5px 0 rgba(255, 255, 255, 0.2), 0 2px 0 rgba(0, 0, 0, 0.35)',
  },
  // The corner that points at the speaker.
  fromLeft: { borderTopLeftRadius: vspt(1) },
  fromRight: { borderTopRightRadius: vspt(1) },
  // Fills the gap between avatar and bubble.
  tail: {
    marginHorizontal: -hspt(6),
    borderTopWidth: vspt(4),
    borderLeftWidth: hspt(6),
    borderLeftColor: 'transparent',
  },
  mirroredTail: { transform: [{ scaleX: -1 }] },
  wide: { flexGrow: 1 },
  content: { flexShrink: 1, flexGrow: 1, gap: vspt(1) },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: hspt(14) },
  text: text.p7small,
  event: {
    flexDirection: 'row',
    // Phones may round the bubble a hair too narrow for it: the last word would go to a second line, which has no room.
    flexWrap: 'nowrap',
    alignItems: 'center',
    justifyContent: 'flex-start',
    gap: hspt(5),
  },
}));
