import { addModal, dispatch, ModalTypes, readState, showRefusal, tellFailure } from '../../core';
import { sendPurchaseGift } from '../api';
import { decreasePurchaseGiftsNumber } from '../shopModal.slice';
import { gainOwnGift, showOwnGift } from './ownGift';

/** Each visit to the shop counts the gifts anew. */
const visit = () => readState().shopModal.purchaseGifts.updatedAt;

/** To another player, or to the player himself, who then unpacks it. Ends with whether it has gone to somebody else. */
export const sendGift = async (userId: number) => {
  const thisVisit = visit();
  try {
    const answer = await sendPurchaseGift(userId);
    const isStillOpen = visit() === thisVisit;
    if (!answer.success) {
      showRefusal(answer);
      return false;
    }
    const { gift } = answer;
    if (gift) {
      gainOwnGift(gift, answer);
      if (isStillOpen) dispatch(addModal({ type: ModalTypes.OpenPurchaseGift, data: { gift } }));
      else showOwnGift();
    } else if (isStillOpen) dispatch(decreasePurchaseGiftsNumber());
    return !gift;
  } catch (error) {
    tellFailure(error, 'purchase-gifts/send');
    return false;
  }
};
