import { View } from 'react-native';
import { createStyles, useAppSelector } from '../../core';
import { COUNTED, LANDING, RewardRow } from '../../frame';
import { Translation } from '../../ui';
import { rewardsOf, shownLevelUp } from './levelUps';

export function RewardsInfo() {
  const styles = useStyles();
  const rewards = rewardsOf(useAppSelector(shownLevelUp));
  return (
    <View style={styles.info}>
      {rewards.length > 0 && <Translation textStyles={styles.label}>Rewards:</Translation>}
      <RewardRow rewards={rewards} counts={[LANDING, COUNTED]} propStyles={styles.rewards} />
    </View>
  );
}

const useStyles = createStyles(({ vspt, text }) => ({
  info: { alignItems: 'center', marginTop: vspt(10) },
  label: text.p7,
  rewards: { marginTop: vspt(4) },
}));
