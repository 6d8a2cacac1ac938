import { createAction } from '@reduxjs/toolkit';

export type ShopTab = 'BUNDLE' | 'ENERGY' | 'GOLD';

/** Also sets the tab before the shop opens. */
export const changeModalShopActiveTab = createAction<ShopTab>('change_modal_shop_active_tab');
