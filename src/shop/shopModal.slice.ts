import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { changeModalShopActiveTab, setterOf, type ShopTab, stamped, type Stamped } from '../core';
import type { EnergyPack, GetRoutes, GoldPack } from '../protocol';

type PurchaseGifts = NonNullable<GetRoutes['shop']['purchaseGifts']>;

interface ShopModal {
  activeTab: ShopTab;
  energyPacks: EnergyPack[];
  hardCurrencyPacks: GoldPack[];
  /** The bonus gifts that the player may send or open. */
  purchaseGifts: Stamped<PurchaseGifts>;
  /** The page for sending them is open. */
  sendGifts: boolean;
  confirmOpenGift: boolean;
}

const initialState: ShopModal = {
  activeTab: 'ENERGY',
  energyPacks: [],
  hardCurrencyPacks: [],
  purchaseGifts: { numberOfGifts: 0, expiresIn: 0, updatedAt: 0 },
  sendGifts: false,
  confirmOpenGift: false,
};

const set = setterOf<ShopModal>();

const shopModal = createSlice({
  name: 'shopModal',
  initialState,
  reducers: {
    setModalShopEnergyPacks: set('energyPacks'),
    setModalShopHardCurrencyPacks: set('hardCurrencyPacks'),
    setModalShopPurchaseGifts(state, { payload }: PayloadAction<PurchaseGifts>) {
      state.purchaseGifts = stamped(payload);
    },
    setModalShopPurchaseGiftsNumber(state, { payload }: PayloadAction<number>) {
      state.purchaseGifts.numberOfGifts = payload;
    },
    decreasePurchaseGiftsNumber(state) {
      state.purchaseGifts.numberOfGifts -= 1;
    },
    setModalShopSendGifts: set('sendGifts'),
    setModalShopConfirmOpenGift: set('confirmOpenGift'),
    /** The bundles have gone: otherwise the shop would switch back to them by itself when others come. */
    leaveModalShopBundles(state) {
      if (state.activeTab === 'BUNDLE') state.activeTab = 'ENERGY';
    },
    resetModalShopReducer: () => initialState,
  },
  extraReducers: (cases) =>
    cases.addCase(changeModalShopActiveTab, (state, { payload }) => {
      state.activeTab = payload;
      // Whoever chooses a tab, perhaps in the game's header, wants to see it.
      state.sendGifts = false;
      state.confirmOpenGift = false;
    }),
});

export const shopModalReducer = shopModal.reducer;
export const {
  setModalShopEnergyPacks,
  setModalShopHardCurrencyPacks,
  setModalShopPurchaseGifts,
  setModalShopPurchaseGiftsNumber,
  decreasePurchaseGiftsNumber,
  setModalShopSendGifts,
  setModalShopConfirmOpenGift,
  leaveModalShopBundles,
  resetModalShopReducer,
} = shopModal.actions;
