import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { CHAT_MAX_ONLINE_PLAYERS, createStyles, useAppSelector, useTranslation } from '../../core';
import { LiveBullet } from '../../ui';

interface TeamOnlinePlayersCountProps {
  teamId: number;
  /** Its position, if not the lower right corner. */
  propStyles?: StyleProp<ViewStyle>;
}

/** How many players of a team are online. */
export function TeamOnlinePlayersCount({ teamId, propStyles }: TeamOnlinePlayersCountProps) {
  const styles = useStyles();
  const online = useTranslation('Online');
  const count = useAppSelector(({ onlineUsers }) => onlineUsers.teamOnlineUsers[teamId]?.length ?? 0);
  if (count === 0) return null;
  const shown = Math.min(count, CHAT_MAX_ONLINE_PLAYERS);
  return (
    <View accessible aria-label={`${online}: ${shown}`} style={[styles.pill, propStyles]}>
      <LiveBullet />
      <Text style={styles.count}>{shown}</Text>
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  pill: {
    position: 'absolute',
    right: vspt(2),
    bottom: vspt(2),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: hspt(3),
    borderRadius: vspt(4),
    backgroundColor: 'rgba(0, 0, 0, 0.65)',
  },
  count: { ...text.p8, marginLeft: hspt(2) },
}));
