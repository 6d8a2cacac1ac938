import { addModal, createStyles, dispatch, ModalTypes, openOnReturn, useScale } from '../../core';
import {
  CollectRewards,
  CommonModalBgContainer,
  CommonModalContainer,
  CommonModalFooterContainer,
  CommonModalHeader,
  useCollect,
  useCloseModal,
} from '../../frame';
import type { Id, Reward } from '../../protocol';
import { Picture, Translation } from '../../ui';
import { collectUserGift } from '../api';

const BALANCES_DELAY = 500;

/** A gift for a loyal player, who is then asked to rate the game. */
export function ModalRatingReward({ rateAppGift }: { rateAppGift: { id: Id; rewards: Reward[] } }) {
  const { id, rewards } = rateAppGift;
  const styles = useStyles();
  const closeOwn = useCloseModal();
  const { vspt } = useScale();
  const collecting = useCollect({
    name: `rating gift ${id}`,
    request: () => collectUserGift(id),
    rewards,
    pause: BALANCES_DELAY,
    onPaid: () => dispatch(addModal({ type: ModalTypes.RatingStars })),
    close: closeOwn,
  });
  const leave = () => {
    closeOwn();
    openOnReturn({ type: ModalTypes.RatingReward, data: { rateAppGift } });
  };
  return (
    <CommonModalContainer>
      <CommonModalHeader title="THANKS FOR PLAYING">
        <Translation textStyles={styles.text}>Here's a gift for being a loyal fan!</Translation>
      </CommonModalHeader>
      <CommonModalBgContainer bgUri="bg_edit_avatar">
        <Picture name="jackpot_energy" resizeMode="contain" style={{ height: vspt(48), aspectRatio: 636 / 381 }} />
      </CommonModalBgContainer>
      <CommonModalFooterContainer>
        <CollectRewards rewards={rewards} {...collecting} leave={collecting.leave && leave} />
      </CommonModalFooterContainer>
    </CommonModalContainer>
  );
}

const useStyles = createStyles(({ text }) => ({
  text: text.p7small,
}));
