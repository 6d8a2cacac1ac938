import { createStyles, dispatch, endCloverTiers } from '../../core';
import { CollectRewards, Dialog, useCloseModal, useCollect } from '../../frame';
import type { Reward } from '../../protocol';
import { Translation } from '../../ui';
import { collectLuckySeason } from '../api';

/** The grand prize of the lucky season, after its last tier. */
export function ModalLuckySeasonCollectLastTier({ reward }: { reward: Reward }) {
  const styles = useStyles();
  const close = useCloseModal();
  const collecting = useCollect({
    name: 'lucky season',
    request: collectLuckySeason,
    rewards: [{ type: 'energy', amount: reward.amount }],
    pause: 500,
    onPaid: () => dispatch(endCloverTiers()),
    close,
    isOffered: true,
  });
  return (
    <Dialog
      title="CONGRATULATIONS!"
      mood="reward"
      header={
        <Translation textStyles={styles.text} numberOfLines={1} adjustsFontSizeToFit>
          You completed the Lucky Season challenge!
        </Translation>
      }
      picture="bg_clover_last_tier_modal"
    >
      <CollectRewards rewards={[reward]} {...collecting} />
    </Dialog>
  );
}

const useStyles = createStyles(({ text }) => ({
  // Between the header's brackets.
  text: { ...text.p7, maxWidth: '80%', textAlign: 'center' },
}));
