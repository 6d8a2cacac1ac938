import { Text, View } from 'react-native';
import { createStyles, useScale } from '../../core';
import { amountText, LitReward, rewardKind } from '../../frame';
import type { LuckyTier } from '../../protocol';
import { hardTextShadow, ImageIcon, Picture, PictureBackground } from '../../ui';

const isReached = ({ isCurrent, locked }: LuckyTier) => isCurrent || !locked;

function RewardsMilestone({ tier: { isCurrent, locked } }: { tier: LuckyTier }) {
  const styles = useStyles();
  const { vspt } = useScale();
  if (isCurrent) return <ImageIcon type="ICON_CLOVER_CHECKPOINT" height={vspt(17)} />;
  return locked ? <Picture name="btn_locked" style={styles.lock} /> : <View style={styles.passed} />;
}

function RewardCard({ tier: { collected, locked, reward } }: { tier: LuckyTier }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const { icon, light } = rewardKind(reward.type);
  const ground = locked ? 'bg_lucky_reward_locked' : 'bg_lucky_reward_active';
  return (
    <PictureBackground name={collected ? 'bg_lucky_reward_collected' : ground} resizeMode="stretch" style={styles.card}>
      <LitReward light={light} hasRays isDim={collected} style={styles.reward}>
        <ImageIcon isSilent={!collected} type={icon} height="100%" />
      </LitReward>
      {collected ? (
        <ImageIcon type="CHECKED" height={vspt(8)} />
      ) : (
        <View style={styles.amount}>
          <Text style={styles.number}>{amountText(reward)}</Text>
          <ImageIcon type={icon} height={vspt(6)} />
        </View>
      )}
    </PictureBackground>
  );
}

interface LuckyTierRowProps {
  tier: LuckyTier;
  /** The grand prize, only for the highest tier. */
  above?: LuckyTier;
}

export function LuckyTierRow({ tier, above }: LuckyTierRowProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View style={styles.track}>
        <View style={[styles.segment, isReached(tier) && styles.filled]} />
        {above && <View style={[styles.way, isReached(above) && styles.filledWay]} />}
        <RewardsMilestone tier={tier} />
      </View>
      <RewardCard tier={tier} />
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  row: { flex: 1, flexDirection: 'row', paddingRight: hspt(8) },
  track: { width: '25%', alignItems: 'center', justifyContent: 'center' },
  segment: { position: 'absolute', top: '50%', width: hspt(8), height: '100%', backgroundColor: 'black' },
  filled: { backgroundColor: 'rgb(64, 190, 62)' },
  // The line from the highest tier up and around the corner to the grand prize.
  way: {
    position: 'absolute',
    top: -vspt(6),
    right: 0,
    bottom: '50%',
    left: '50%',
    marginLeft: -hspt(4),
    borderTopWidth: hspt(8),
    borderLeftWidth: hspt(8),
    borderTopLeftRadius: hspt(14),
    borderColor: 'black',
  },
  filledWay: { borderColor: 'rgb(64, 190, 62)' },
  lock: { height: vspt(12), aspectRatio: 1 },
  passed: { width: vspt(8), height: vspt(8), borderRadius: vspt(4), backgroundColor: 'rgb(64, 190, 62)' },
  card: { flex: 1, alignItems: 'center', justifyContent: 'center', marginVertical: vspt(1), overflow: 'hidden' },
  reward: { height: '45%' },
  amount: { flexDirection: 'row', alignItems: 'center' },
  number: { ...text.h8, ...hardTextShadow, marginRight: hspt(3) },
}));
