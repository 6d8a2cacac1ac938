import { createStyles, ModalTypes, openUnasked, settle, settledBy, useScale } from '../../core';
import { CollectRewards, Dialog, useCloseModal, useCollect } from '../../frame';
import { Picture, Translation } from '../../ui';
import { collectUserGift } from '../api';
import { nameOfRatingGift, type RatingGift } from './ratingGift';

const BALANCES_DELAY = 500;

/** A gift for a loyal player, who is then asked to rate the game. */
export function ModalRatingReward({ rateAppGift }: { rateAppGift: RatingGift }) {
  const { id, rewards } = rateAppGift;
  const name = nameOfRatingGift(rateAppGift);
  const styles = useStyles();
  const { vspt } = useScale();
  const collecting = useCollect({
    name,
    request: () => settledBy(name, collectUserGift(id)),
    rewards,
    pause: BALANCES_DELAY,
    onPaid: () => {
      // The answer may have been lost.
      settle(name);
      openUnasked({ type: ModalTypes.RatingStars });
    },
    close: useCloseModal(),
  });
  return (
    <Dialog
      title="THANKS FOR PLAYING"
      header={<Translation textStyles={styles.text}>Here's a gift for being a loyal fan!</Translation>}
      picture="bg_edit_avatar"
      scene={
        <Picture name="jackpot_energy" resizeMode="contain" style={{ height: vspt(48), aspectRatio: 636 / 381 }} />
      }
    >
      <CollectRewards rewards={rewards} {...collecting} />
    </Dialog>
  );
}

const useStyles = createStyles(({ text }) => ({
  text: text.p7small,
}));
