import { Text, View } from 'react-native';
import {
  createStyles,
  formatTimeStatus,
  useAppSelector,
  usePlayerUsername,
  useScale,
  useTranslation,
} from '../../core';
import { UserAvatar } from '../../emblems';
import { CaptainTag } from '../../frame';
import type { ChatMessage, Player } from '../../protocol';
import { ImageIcon, LinearGradient, LiveBullet, Translation } from '../../ui';
import { CHATS } from '../chatKinds';

export const useIsOwn = (user: Player | null) => useAppSelector(({ userProfile }) => user?.id === userProfile.userId);

/** Whether a player is online in one of the player's teams. */
const useIsOnline = (userId: number) =>
  useAppSelector((state) =>
    CHATS.some(({ teamIdOf }) => state.onlineUsers.teamOnlineUsers[teamIdOf(state)]?.includes(userId)),
  );

/** Vertical design units. */
const AVATAR_HEIGHT = 18;

function MessageAvatar({ user, height }: { user: Player; height: number }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const isOwn = useIsOwn(user);
  const isOnline = useIsOnline(user.id);
  const ownAvatar = useAppSelector(({ userProfile }) => userProfile.userAvatar);
  return (
    <View>
      <UserAvatar avatar={isOwn ? ownAvatar : user.avatar} height={vspt(height)} profileOf={isOwn ? undefined : user} />
      {isOnline && <LiveBullet label="Online" size={5} propStyles={styles.online} />}
    </View>
  );
}

export function ChatMessageAvatar({ user, height = AVATAR_HEIGHT }: { user: Player | null; height?: number }) {
  return user && <MessageAvatar user={user} height={height} />;
}

export function ChatMessageAuthor({ user, hasCaptainTag }: { user: Player | null; hasCaptainTag: boolean }) {
  const styles = useStyles();
  const isOwn = useIsOwn(user);
  const ownName = usePlayerUsername();
  if (!user) return null;
  return (
    <View style={styles.author}>
      <Text style={styles.name} numberOfLines={1}>
        {isOwn ? ownName : user.playerUsername}
      </Text>
      {hasCaptainTag && <CaptainTag height={6} />}
    </View>
  );
}

/** The age of a message. Without `updatedAt`, as for one that was not loaded with the list, it does not advance. */
export function ChatMessageTime({ message }: { message: ChatMessage & { updatedAt?: number } }) {
  const styles = useStyles();
  const { elapsed, updatedAt } = message;
  const minutes = useAppSelector(({ time }) => {
    const sinceArrival = updatedAt ? Math.trunc((time.now - updatedAt) / 1000) : 0;
    return Math.floor((elapsed + sinceArrival) / 60);
  });
  const { time, status } = formatTimeStatus(60 * minutes);
  return (
    <Translation textStyles={styles.time} values={{ number: String(time) }}>
      {minutes < 1 ? 'Now' : status}
    </Translation>
  );
}

interface ChatMessageTagProps {
  isTeamMessage?: boolean;
  isPinned?: boolean;
}

/** Marks a message to the whole team, or a pinned one. */
export function ChatMessageTag({ isTeamMessage = false, isPinned = false }: ChatMessageTagProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  const label = useTranslation(isPinned ? 'Pinned message' : 'Important message');
  if (!isTeamMessage && !isPinned) return null;
  return (
    <View style={styles.tag} role="img" aria-label={label}>
      <LinearGradient colors={['transparent', 'rgba(255, 255, 255, 0.6)', 'transparent']} style={styles.line} />
      <ImageIcon type={isPinned ? 'PIN' : 'SPEAKER'} height={vspt(isPinned ? 9 : 10)} />
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  online: { position: 'absolute', top: -vspt(1), right: -vspt(1) },
  author: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: hspt(4) },
  name: { ...text.h7small, flexShrink: 1 },
  time: { ...text.p8, color: 'rgba(255, 255, 255, 0.6)' },
  tag: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: hspt(8), paddingLeft: hspt(6) },
  line: { width: 1, height: '100%' },
}));
