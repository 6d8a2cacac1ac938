import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { createStyles, useScale } from '../../core';
import type { Reward } from '../../protocol';
import { ImageIcon } from '../../ui';
import { RewardAmountContainer } from '../modal/plates';
import { amountText, rewardKind, spokenReward } from './rewardKinds';
import { useCountUp } from './useCountUp';

export interface RewardRowProps {
  rewards: readonly Reward[];
  propStyles?: StyleProp<ViewStyle>;
  /** The amounts count up between these moments, in milliseconds. */
  counts?: readonly [from: number, to: number];
}

function Amount({ reward, counts }: { reward: Reward; counts: RewardRowProps['counts'] }) {
  const amount = useCountUp(reward.amount, counts);
  return <Text style={useStyles().amount}>{amountText({ amount })}</Text>;
}

/** "+N" and an icon for each reward. */
export function RewardRow({ rewards, propStyles, counts }: RewardRowProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <View style={[styles.row, propStyles]}>
      {rewards.map((reward, index) => (
        <View key={index} accessible role="img" aria-label={spokenReward(reward)}>
          <RewardAmountContainer>
            <Amount reward={reward} counts={counts} />
            <ImageIcon type={rewardKind(reward.type).icon} height={vspt(11)} />
          </RewardAmountContainer>
        </View>
      ))}
    </View>
  );
}

const useStyles = createStyles(({ hspt, text }) => ({
  row: { flexDirection: 'row', justifyContent: 'center' },
  amount: { ...text.h6small, marginRight: hspt(4) },
}));
