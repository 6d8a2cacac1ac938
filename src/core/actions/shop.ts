import { creator } from './creator';

export type ShopTab = 'BUNDLE' | 'ENERGY' | 'GOLD';

/** Also from outside the shop, before it opens. */
export const changeModalShopActiveTab = creator<ShopTab>('change_modal_shop_active_tab');
