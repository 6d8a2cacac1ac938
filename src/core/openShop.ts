import { changeModalShopActiveTab, type ShopTab } from './actions/shop';
import { openModal } from './openModal';
import { ModalTypes, removeModalByType, topModal } from './slices/modalSystem';
import { dispatch, readState } from './state';

export const openShop = (tab: ShopTab) => {
  // A shop below another modal moves to the top.
  if (topModal(readState().modalSystem)?.type !== ModalTypes.Shop) dispatch(removeModalByType(ModalTypes.Shop));
  dispatch(changeModalShopActiveTab(tab));
  openModal({ type: ModalTypes.Shop });
};
