import { Text, View } from 'react-native';
import { createStyles, useScale } from '../../core';
import { amountText, rewardKind } from '../../frame';
import type { Reward } from '../../protocol';
import { hardTextShadow, ImageIcon } from '../../ui';

export function RewardAmount({ reward, isCollected }: { reward: Reward; isCollected: boolean }) {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <View style={styles.amount}>
      {isCollected ? (
        <ImageIcon type="CHECKED" height={vspt(12)} />
      ) : (
        <>
          <Text style={styles.number}>{`${amountText(reward)} `}</Text>
          <ImageIcon type={rewardKind(reward.type).icon} height={vspt(8)} />
        </>
      )}
    </View>
  );
}

const useStyles = createStyles(({ vspt, text }) => ({
  amount: { height: vspt(15), flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  number: { ...text.h7, ...hardTextShadow },
}));
