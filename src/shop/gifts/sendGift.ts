import { addModal, carryOut, dispatch, reloadViews, ModalTypes, readState } from '../../core';
import { wonSince } from '../../frame';
import { getShop, sendPurchaseGift } from '../api';
import { decreasePurchaseGiftsNumber, setModalShopConfirmOpenGift } from '../shopModal.slice';
import { gainOwnGift, showOwnGift } from './ownGift';

const shop = () => readState().shopModal;

/** To another player, or to the player himself, who then unpacks it. Ends with whether it has gone to somebody else. */
export const sendGift = async (userId: number) => {
  const { numberOfGifts, updatedAt: countedAt } = shop().purchaseGifts;
  const { userAccount, userProfile } = readState();
  const done = await carryOut({
    name: `gift for ${userId}`,
    request: () => sendPurchaseGift(userId),
    hasHappened: async () => {
      const { purchaseGifts } = await getShop();
      return (purchaseGifts?.numberOfGifts ?? 0) < numberOfGifts;
    },
  });
  if (!done) return false;
  // What has been confirmed takes no further press.
  const isAsked = shop().confirmOpenGift;
  if (isAsked) dispatch(setModalShopConfirmOpenGift(false));
  const { answer } = done;
  if (!answer) {
    const isOwn = userId === userProfile.userId;
    // What was in the player's own gift can be seen in the account, if that has won nothing else.
    const [gift, another] = isOwn ? wonSince(userAccount) : [];
    if (gift && !another && isAsked) dispatch(addModal({ type: ModalTypes.OpenPurchaseGift, data: { gift } }));
    return !isOwn;
  }
  const { gift } = answer;
  if (gift) {
    gainOwnGift(gift, answer);
    if (isAsked) dispatch(addModal({ type: ModalTypes.OpenPurchaseGift, data: { gift } }));
    else showOwnGift();
  } else if (shop().purchaseGifts.updatedAt === countedAt) dispatch(decreasePurchaseGiftsNumber());
  // They were counted anew meanwhile, nobody knows whether with this one.
  else reloadViews();
  return !gift;
};
