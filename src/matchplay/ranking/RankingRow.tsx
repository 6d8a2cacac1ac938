import { Text, View } from 'react-native';
import { createStyles, shortNumber, useAppSelector } from '../../core';
import { PlayerInfo, TeamStats } from '../../frame';
import { useIsOnline } from '../../match';
import type { Supporter } from '../../protocol';
import { EmojiIcon, hairline, LiveBullet, PossessionIcon, RowHighlight } from '../../ui';
import { useEmoji } from '../emojis/useEmoji';

export interface RankingSide {
  isAwayTeam: boolean;
  isUserTeamAway: boolean;
}

/** Vertical design units. */
export const RANKING_ROW_HEIGHT = 24;

interface RankingRowProps extends RankingSide {
  player: Supporter;
  /** From 0, counted through both lists. */
  index: number;
}

export function RankingRow({ player: { user, possession }, index, isAwayTeam, isUserTeamAway }: RankingRowProps) {
  const styles = useStyles();
  const isOwn = useAppSelector(({ userProfile }) => userProfile.userId === user.id);
  const isOnline = useIsOnline(user.id, isAwayTeam);
  const emoji = useEmoji(user.id);
  return (
    <View style={[styles.row, !isOwn && styles.plainRow]}>
      {isOwn && <RowHighlight />}
      <TeamStats stat={`${index + 1}.`} propStyles={[styles.position, index > 0 && styles.dim]} />
      <View style={styles.emoji}>{emoji > 0 && <EmojiIcon emoji={emoji} />}</View>
      <PlayerInfo user={user} isCurrentPlayer={isOwn} height={styles.avatar.height} />
      {isOnline && <LiveBullet label="Online" hasShadow propStyles={styles.online} />}
      <PossessionIcon isAwayTeam={isAwayTeam} isUserTeamAway={isUserTeamAway} propStyles={styles.possessionIcon} />
      <Text style={styles.possession}>{shortNumber(possession)}</Text>
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text, boxShrink }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: vspt(RANKING_ROW_HEIGHT),
    paddingRight: hspt(12),
    backgroundColor: 'rgba(21, 22, 28, 0.9)',
  },
  plainRow: { borderWidth: hairline, borderColor: 'rgba(172, 172, 172, 0.25)' },
  position: { width: hspt(40) },
  dim: { opacity: 0.5 },
  emoji: { width: hspt(28), height: vspt(10), alignItems: 'center', justifyContent: 'center' },
  avatar: { height: vspt(18) * boxShrink },
  online: { position: 'absolute', top: vspt(3), left: hspt(92) },
  possessionIcon: { height: vspt(7), marginRight: hspt(4) },
  possession: text.h7small,
}));
