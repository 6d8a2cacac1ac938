import { StyleSheet, Text, View } from 'react-native';
import { createStyles, numberToStringWithSeparator, shortNumber, useAppSelector, useScale } from '../../core';
import { spokenPossession } from '../../flip';
import { CountryFlag, Place, PlayerInfo, rewardKind, spokenReward } from '../../frame';
import type { Reward, TrainingPlayer } from '../../protocol';
import { hairline, ImageIcon, LiveBullet, PossessionIcon, RowHighlight, RowRelief } from '../../ui';
import { getCourtNumber } from '../places';
import { RANKING_ROW_HEIGHT } from './rankingRows';
import { isInDanger, useClosingCourt } from './useClosing';

function Rewards({ rewards }: { rewards: readonly Reward[] }) {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <View style={styles.rewards}>
      {rewards.map(({ type, amount }) => (
        <View key={type} accessible role="img" aria-label={spokenReward({ type, amount })} style={styles.reward}>
          <Text style={styles.amount}>{`+${shortNumber(amount)}`}</Text>
          <ImageIcon type={rewardKind(type).icon} height={vspt(10)} />
        </View>
      ))}
    </View>
  );
}

/** A player of the ranking, with the reward for his place. */
export function TrainingRankingRow({ player }: { player: TrainingPlayer }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const { user, position, possession, eliminated } = player;
  const isCurrentPlayer = useAppSelector(({ userProfile }) => userProfile.userId === user.id);
  const isOnline = useAppSelector(({ onlineUsers }) => onlineUsers.trainingOnlineUsers.includes(user.id));
  const rewards = useAppSelector(({ trainingScreen }) => trainingScreen.topPlayersRewards[position]);
  const hasDanger = isInDanger(getCourtNumber(position), useClosingCourt()) && !eliminated;
  return (
    <View style={[styles.row, !isCurrentPlayer && styles.plainRow]}>
      <RowRelief />
      {isCurrentPlayer && <RowHighlight />}
      {hasDanger && <View style={styles.danger} />}
      <View style={styles.position}>
        {eliminated ? (
          <View accessible role="img" aria-label={`${position}.`}>
            <ImageIcon type="ELIMINATED" height={vspt(10)} />
          </View>
        ) : (
          <Place position={position} hasMedals propStyles={styles.position} />
        )}
      </View>
      <View style={[styles.details, eliminated && styles.eliminated]}>
        <CountryFlag flag={user.flag} />
        <PlayerInfo user={user} isCurrentPlayer={isCurrentPlayer} height={vspt(18)}>
          {isOnline && <LiveBullet label="Online" hasShadow propStyles={styles.online} />}
          <PossessionIcon propStyles={styles.possessionIcon} />
          <Text role="img" aria-label={spokenPossession(possession)} style={styles.possession}>
            {numberToStringWithSeparator(possession)}
          </Text>
        </PlayerInfo>
      </View>
      {rewards && rewards.length > 0 && <Rewards rewards={rewards} />}
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text, aspectRatioScale }) => ({
  row: {
    flexDirection: 'row',
    height: vspt(RANKING_ROW_HEIGHT),
    paddingRight: hspt(5),
    backgroundColor: 'rgba(21, 22, 28, 0.9)',
  },
  plainRow: { borderWidth: hairline, borderColor: 'rgba(172, 172, 172, 0.25)' },
  danger: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(255, 0, 0, 0.1)' },
  position: { width: hspt(40), alignItems: 'center', justifyContent: 'center' },
  details: { flex: 1, flexDirection: 'row' },
  eliminated: { opacity: 0.5 },
  online: { position: 'absolute', top: -vspt(9) * aspectRatioScale, left: -hspt(15) },
  possessionIcon: { height: vspt(7), marginRight: hspt(3) },
  possession: text.p8small,
  rewards: { flexDirection: 'row', alignItems: 'center' },
  reward: { flexDirection: 'row', alignItems: 'center', marginLeft: hspt(5) },
  amount: { ...text.h8small, marginRight: hspt(2) },
}));
