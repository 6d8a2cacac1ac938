import { createStyles, dispatch, endCloverTiers } from '../../core';
import {
  CollectRewards,
  CommonModalBgContainer,
  CommonModalContainer,
  CommonModalFooterContainer,
  CommonModalHeader,
  useCollect,
  useCloseModal,
} from '../../frame';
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
    <CommonModalContainer>
      <CommonModalHeader title="CONGRATULATIONS!" mood="reward">
        <Translation textStyles={styles.text} numberOfLines={1} adjustsFontSizeToFit>
          You completed the Lucky Season challenge!
        </Translation>
      </CommonModalHeader>
      <CommonModalBgContainer bgUri="bg_clover_last_tier_modal" />
      <CommonModalFooterContainer>
        <CollectRewards rewards={[reward]} {...collecting} />
      </CommonModalFooterContainer>
    </CommonModalContainer>
  );
}

const useStyles = createStyles(({ text }) => ({
  // Between the header's brackets.
  text: { ...text.p7, maxWidth: '80%', textAlign: 'center' },
}));
