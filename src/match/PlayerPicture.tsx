import { View } from 'react-native';
import { createStyles, useScale } from '../core';
import { UserAvatar } from '../emblems';
import type { Player } from '../protocol';
import { LiveBullet } from '../ui';
import { useIsOnline } from './sides';

interface PlayerPictureProps {
  user: Player;
  isAwayTeam: boolean;
  /** In vertical units. */
  height: number;
}

/** A player in a row of the list of plays, with a mark if he is online. */
export function PlayerPicture({ user, isAwayTeam, height }: PlayerPictureProps) {
  const styles = useStyles();
  const { vspt, boxShrink } = useScale();
  const isOnline = useIsOnline(user.id, isAwayTeam);
  return (
    <View>
      <UserAvatar avatar={user.avatar} height={vspt(height) * boxShrink} />
      {isOnline && <LiveBullet label="Online" size={5} hasShadow propStyles={styles.online} />}
    </View>
  );
}

const useStyles = createStyles(({ hspt }) => ({ online: { position: 'absolute', top: 0, right: -hspt(1) } }));
