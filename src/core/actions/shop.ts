import { createAction } from '@reduxjs/toolkit';

export type ShopTab = 'BUNDLE' | 'ENERGY' | 'GOLD';

/** Also from outside the shop, before it opens. */
export const changeModalShopActiveTab = createAction<ShopTab>('change_modal_shop_active_tab');
