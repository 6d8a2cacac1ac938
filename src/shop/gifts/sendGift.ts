import { carryOut, dispatch, type Done, ModalTypes, openModal, readState, reloadViews } from '../../core';
import { wonSince } from '../../frame';
import type { PostAnswer, Reward } from '../../protocol';
import { getShop, sendPurchaseGift } from '../api';
import { decreasePurchaseGiftsNumber, setModalShopConfirmOpenGift, setModalShopSendGifts } from '../shopModal.slice';
import { gainOwnGift, showOwnGift } from './ownGift';

const shop = () => readState().shopModal;

/** The gift lies over the page for sending gifts, which ends with the last one. */
const openGift = (gift: Reward, isLast: boolean) => {
  if (isLast) dispatch(setModalShopSendGifts(false));
  openModal({ type: ModalTypes.OpenPurchaseGift, data: { gift } });
};

/** Sends a gift to another player, or to the player himself, who then opens it. Resolves to whether another player got it. */
export const sendGift = async (userId: number) => {
  const { numberOfGifts, updatedAt: countedAt } = shop().purchaseGifts;
  const { userAccount, userProfile } = readState();
  const finish = (answer?: Done<PostAnswer<'purchase-gifts/send'>>) => {
    const isOwn = userId === userProfile.userId;
    // Closes the confirmation, which is open if the player opens the gift himself.
    const isAsked = isOwn && shop().confirmOpenGift;
    if (isAsked) dispatch(setModalShopConfirmOpenGift(false));
    if (!answer) {
      // Without an answer, the gift's content is derived from the account's balances, if only one of them has grown.
      const [gift, another] = isOwn ? wonSince(userAccount) : [];
      if (gift && !another && isAsked) openGift(gift, numberOfGifts === 1);
      return !isOwn;
    }
    const { gift } = answer;
    if (gift) {
      gainOwnGift(gift, answer);
      if (isAsked) openGift(gift, numberOfGifts === 1);
      else showOwnGift();
    } else if (shop().purchaseGifts.updatedAt === countedAt) dispatch(decreasePurchaseGiftsNumber());
    // The number was reloaded since the request, with or without this gift, so it has to be loaded again.
    else reloadViews();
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
