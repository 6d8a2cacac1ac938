import { changeModalShopActiveTab, type ShopTab } from './actions/shop';
import { addModal, ModalTypes, openModal, removeModalByType } from './slices/modalSystem';
import { dispatch, readState } from './state';

export const openShop = (tab: ShopTab) => {
  // A shop below another modal moves to the top.
  if (openModal(readState().modalSystem)?.type !== ModalTypes.Shop) dispatch(removeModalByType(ModalTypes.Shop));
  dispatch(changeModalShopActiveTab(tab));
  dispatch(addModal({ type: ModalTypes.Shop }));
};
