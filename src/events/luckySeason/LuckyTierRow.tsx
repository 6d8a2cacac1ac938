import { Text, View } from 'react-native';
import { createStyles, useScale } from '../../core';
import { amountText, rewardKind } from '../../frame';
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
  const { icon } = rewardKind(reward.type);
  const ground = locked ? 'bg_lucky_reward_locked' : 'bg_lucky_reward_active';
  return (
    <PictureBackground name={collected ? 'bg_lucky_reward_collected' : ground} resizeMode="stretch" style={styles.card}>
      <ImageIcon type={icon} height="45%" />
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
  /** The grand prize, to which the highest tier leads. */
  above?: LuckyTier;
}

export function LuckyTierRow({ tier, above }: LuckyTierRowProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View style={styles.track}>
        <View style={[styles.segment, styles.down, isReached(tier) && styles.filled]} />
        {above && <View style={[styles.segment, styles.up, isReached(above) && styles.filled]} />}
        <RewardsMilestone tier={tier} />
      </View>
      <RewardCard tier={tier} />
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  row: { flex: 1, flexDirection: 'row', paddingRight: hspt(8) },
  track: { width: '25%', alignItems: 'center', justifyContent: 'center' },
  segment: { position: 'absolute', width: hspt(8), height: '100%', backgroundColor: 'black' },
  down: { top: '50%' },
  up: { bottom: '50%' },
  filled: { backgroundColor: 'rgb(64, 190, 62)' },
  lock: { height: vspt(12), aspectRatio: 1 },
  passed: { width: vspt(8), height: vspt(8), borderRadius: vspt(4), backgroundColor: 'rgb(64, 190, 62)' },
  card: { flex: 1, alignItems: 'center', justifyContent: 'center', marginVertical: vspt(1) },
  amount: { flexDirection: 'row', alignItems: 'center' },
  number: { ...text.h8, ...hardTextShadow, marginRight: hspt(3) },
}));
