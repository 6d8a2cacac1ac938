import { changeModalShopActiveTab, type ShopTab } from './actions/shop';
import { addModal, ModalTypes } from './slices/modalSystem';
import { dispatch } from './state';

export const openShop = (tab: ShopTab) => {
  dispatch(changeModalShopActiveTab(tab));
  dispatch(addModal({ type: ModalTypes.Shop }));
};
