import {
  carryOut,
  dispatch,
  type Done,
  ModalTypes,
  openModal,
  openUnasked,
  readState,
  reloadViews,
  thisPage,
  wonSince,
} from '../../core';
import type { PostAnswer, Reward } from '../../protocol';
import { getShop, sendPurchaseGift } from '../api';
import { decreasePurchaseGiftsNumber, setModalShopConfirmOpenGift, setModalShopSendGifts } from '../shopModal.slice';
import { gainOwnGift } from './ownGift';

const shop = () => readState().shopModal;

/** Sends a gift to another player, or to the player himself, who then opens it. Resolves to whether another player got it. */
export const sendGift = async (userId: number) => {
  const { numberOfGifts, updatedAt: countedAt } = shop().purchaseGifts;
  const { userAccount, userProfile } = readState();
  const page = thisPage();
  const finish = (answer?: Done<PostAnswer<'purchase-gifts/send'>>) => {
    const isOwn = userId === userProfile.userId;
    // Once he has gone on, his gift waits until he has closed all pages.
    const open = page.isInFront() ? openModal : openUnasked;
    const unpack = (data: { gift: Reward; gains?: string }) => open({ type: ModalTypes.OpenPurchaseGift, data });
    if (isOwn) {
      page.finish(() => {
        dispatch(setModalShopConfirmOpenGift(false));
        // Behind the last gift there is nothing left to send.
        if (numberOfGifts <= 1) dispatch(setModalShopSendGifts(false));
      });
    }
    if (!answer) {
      // Without an answer, the gift's content is derived from the account's balances, if only one of them has grown.
      const [gift, another] = isOwn ? wonSince(userAccount) : [];
      if (gift && !another) unpack({ gift });
      return !isOwn;
    }
    const { gift } = answer;
    if (shop().purchaseGifts.updatedAt === countedAt) dispatch(decreasePurchaseGiftsNumber());
    // The number was reloaded since the request, with or without this gift, so it has to be loaded again.
    else reloadViews();
    if (gift) unpack({ gift, gains: gainOwnGift(gift, answer) });
    return !gift;
  };
  const done = await carryOut({
    name: `gift for ${userId}`,
    addsUp: 'costly',
    request: () => sendPurchaseGift(userId),
    hasHappened: async () => {
      const { purchaseGifts } = await getShop();
      return (purchaseGifts?.numberOfGifts ?? 0) < numberOfGifts;
    },
    onLate: finish,
  });
  return !!done && finish(done.answer);
};
