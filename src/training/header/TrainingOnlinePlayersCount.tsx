import { Text, View } from 'react-native';
import { createStyles, useAppSelector, useTranslation } from '../../core';
import { LiveBullet } from '../../ui';

export function TrainingOnlinePlayersCount() {
  const styles = useStyles();
  const count = useAppSelector(({ onlineUsers }) => onlineUsers.trainingOnlineUsers.length);
  const label = useTranslation('Online');
  return (
    <View accessible accessibilityLabel={`${label}: ${count}`} style={styles.pill}>
      <LiveBullet propStyles={styles.live} />
      <Text style={styles.count}>{count}</Text>
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  pill: {
    position: 'absolute',
    top: vspt(19),
    right: hspt(14),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: vspt(14),
    height: vspt(8),
    borderRadius: vspt(3),
    backgroundColor: 'rgba(21, 22, 28, 0.6)',
  },
  live: { marginRight: vspt(2) },
  count: text.p8,
}));
