import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Loadable } from '../core/slices/loadable';
import { setterOf } from '../core/slices/setters';
import type { LuckyTier } from '../protocol';

export interface LuckyRewardsModal {
  grandReward: Loadable<LuckyTier>;
  /** The other tiers, the highest first. */
  rewards: LuckyTier[];
  luckyInfo: boolean;
}

const initialState: LuckyRewardsModal = { grandReward: {}, rewards: [], luckyInfo: false };

const luckyRewardsModal = createSlice({
  name: 'luckyRewardsModal',
  initialState,
  reducers: {
    setLuckySeasonModalData(state, { payload }: PayloadAction<{ grandReward: LuckyTier; rewards: LuckyTier[] }>) {
      state.grandReward = payload.grandReward;
      state.rewards = payload.rewards;
    },
    toggleLuckyInfo: setterOf<LuckyRewardsModal>()('luckyInfo'),
    resetLuckySeasonModalReducer: () => initialState,
  },
});

export const luckyRewardsModalReducer = luckyRewardsModal.reducer;
export const { setLuckySeasonModalData, toggleLuckyInfo, resetLuckySeasonModalReducer } = luckyRewardsModal.actions;
