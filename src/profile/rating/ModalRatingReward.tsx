import { createStyles, ModalTypes, openOnReturn, openUnasked, useScale } from '../../core';
import { CollectRewards, Dialog, useCloseModal, useCollect } from '../../frame';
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
    onPaid: () => openUnasked({ type: ModalTypes.RatingStars }),
    close: closeOwn,
  });
  const leave = () => {
    closeOwn();
    openOnReturn({ type: ModalTypes.RatingReward, data: { rateAppGift } });
  };
  return (
    <Dialog
      title="THANKS FOR PLAYING"
      header={<Translation textStyles={styles.text}>Here's a gift for being a loyal fan!</Translation>}
      picture="bg_edit_avatar"
      scene={
        <Picture name="jackpot_energy" resizeMode="contain" style={{ height: vspt(48), aspectRatio: 636 / 381 }} />
      }
    >
      <CollectRewards rewards={rewards} {...collecting} leave={collecting.leave && leave} />
    </Dialog>
  );
}

const useStyles = createStyles(({ text }) => ({
  text: text.p7small,
}));
