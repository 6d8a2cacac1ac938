import { changeModalShopActiveTab, type ShopTab } from './actions/shop';
import { addModal, ModalTypes, openModal, removeModalByType } from './slices/modalSystem';
import { dispatch, readState } from './state';

export const openShop = (tab: ShopTab) => {
  // One that lies under another modal comes to the top.
  if (openModal(readState().modalSystem)?.type !== ModalTypes.Shop) dispatch(removeModalByType(ModalTypes.Shop));
  dispatch(changeModalShopActiveTab(tab));
  dispatch(addModal({ type: ModalTypes.Shop }));
};
