import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { createStyles, formatTimeStatus, useScale, useTranslation } from '../../core';
import { UserAvatar } from '../../emblems';
import type { Player } from '../../protocol';
import { Flag, ImageIcon, LiveBullet, paleText, softTextShadow, Translation } from '../../ui';
import { CaptainTag } from './CaptainTag';
import { type Cell, rankingWidths } from './widths';

export function CountryFlag({ flag, propStyles }: Cell & { flag: string }) {
  const styles = useStyles();
  return (
    <View style={[styles.flagCell, propStyles]}>
      <Flag type={flag} propStyles={styles.flag} />
    </View>
  );
}

/** Empty for a player without points. */
export function PlayerPoints({ points = 0, propStyles }: Cell & { points?: number }) {
  const styles = useStyles();
  const name = useTranslation('Points');
  const { vspt } = useScale();
  return (
    <View style={[styles.points, propStyles]}>
      {points > 0 && (
        <View role="img" aria-label={`${name}: ${points}`} style={styles.row}>
          <ImageIcon type="BALL" height={vspt(6)} propStyles={styles.pointsIcon} />
          <Text style={styles.number}>{points}</Text>
        </View>
      )}
    </View>
  );
}

interface PlayerInfoProps {
  user: Pick<Player, 'avatar' | 'playerUsername'>;
  isCurrentPlayer?: boolean;
  /** Of the avatar. */
  height?: number;
  hasManagerTag?: boolean;
  /** Details under the name. */
  children?: ReactNode;
}

export function PlayerInfo({
  user,
  isCurrentPlayer = false,
  height,
  hasManagerTag = false,
  children,
}: PlayerInfoProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <View style={styles.player}>
      <UserAvatar avatar={user.avatar} height={height ?? vspt(30)} />
      <View style={styles.playerColumn}>
        <View style={styles.nameLine}>
          <Text numberOfLines={1} style={isCurrentPlayer ? styles.ownName : styles.name}>
            {user.playerUsername}
          </Text>
          {hasManagerTag && <CaptainTag height={6.5} />}
        </View>
        {children ? <View style={styles.details}>{children}</View> : null}
      </View>
    </View>
  );
}

interface PlayerLastSeenProps {
  /** Since he was last online. */
  seconds: number;
  isOnline: boolean;
}

/** A detail under a player's name. */
export function PlayerLastSeen({ seconds, isOnline }: PlayerLastSeenProps) {
  const styles = useStyles();
  const { status, time } = formatTimeStatus(seconds);
  return (
    <>
      {isOnline && <LiveBullet propStyles={styles.live} />}
      <Translation textStyles={styles.lastSeen} values={{ number: time }}>
        {isOnline ? 'Online' : status}
      </Translation>
    </>
  );
}

export function PlayerLevel({ level, propStyles }: Cell & { level: number }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const name = useTranslation('Level');
  return (
    <View role="img" aria-label={`${name}: ${level}`} style={[styles.level, propStyles]}>
      <ImageIcon type="LEVEL" height={vspt(8)} propStyles={styles.levelIcon} />
      <Text style={level < 1000 ? styles.number : styles.longNumber}>{level}</Text>
    </View>
  );
}

const useStyles = createStyles((scale) => {
  const { vspt, hspt, text } = scale;
  const widths = rankingWidths(scale);
  const row = { height: '100%', flexDirection: 'row', alignItems: 'center' } as const;
  return {
    flagCell: {
      height: '100%',
      width: widths.COUNTRY_FLAG_CONTAINER_WIDTH,
      alignItems: 'flex-start',
      justifyContent: 'center',
      paddingLeft: vspt(1),
    },
    flag: { height: vspt(10) },
    row,
    points: { width: widths.PLAYER_GOALS_CONTAINER_WIDTH },
    pointsIcon: { marginLeft: vspt(6), marginRight: hspt(2), marginTop: vspt(1) },
    number: { ...text.h7small, ...softTextShadow },
    longNumber: text.h8,
    player: { ...row, flex: 1, paddingLeft: hspt(4) },
    playerColumn: { flex: 1, marginLeft: hspt(10) },
    nameLine: { flexDirection: 'row', alignItems: 'center', gap: hspt(4), marginRight: hspt(5) },
    name: { ...text.p8, ...softTextShadow, flexShrink: 1 },
    ownName: { ...text.h8, flexShrink: 1 },
    details: { flexDirection: 'row', alignItems: 'center' },
    live: { marginRight: hspt(4) },
    lastSeen: { ...text.p8small, ...paleText },
    level: { ...row, justifyContent: 'center', width: widths.PLAYER_LEVEL_CONTAINER_WIDTH },
    levelIcon: { marginRight: hspt(3) },
  };
});
