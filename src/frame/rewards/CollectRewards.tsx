import { createStyles } from '../../core';
import type { Reward } from '../../protocol';
import { Translation } from '../../ui';
import { CollectButton, type CollectButtonProps } from './CollectButton';
import { RewardRow } from './RewardRow';

interface CollectRewardsProps extends CollectButtonProps {
  rewards: readonly Reward[];
}

/** The lower part of a modal that gives rewards: `<CollectRewards rewards={rewards} {...useCollect(prize)} />`. */
export function CollectRewards({ rewards, ...collecting }: CollectRewardsProps) {
  const styles = useStyles();
  return (
    <>
      {rewards.length > 0 && <Translation textStyles={styles.title}>Reward:</Translation>}
      <RewardRow rewards={rewards} />
      <CollectButton {...collecting} propStyles={styles.collect} />
    </>
  );
}

const useStyles = createStyles(({ vspt, text }) => ({
  title: text.p7,
  collect: { marginTop: vspt(6) },
}));
