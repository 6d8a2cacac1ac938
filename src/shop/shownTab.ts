import { BannerTypes, MATCH_REQUIRED_ACADEMY_LEVEL, useAppSelector } from '../core';
import type { RootState } from '../store';

const PACK_BANNERS: readonly string[] = [BannerTypes.SUPERCUP_PACKS, BannerTypes.TRAINING_PACKS];

/** The banner that the bundle tab shows; without one the tab is hidden. */
export const packBanner = ({ userAccount: { academyLevel, banners } }: RootState) =>
  academyLevel >= MATCH_REQUIRED_ACADEMY_LEVEL ? banners.find(({ type }) => PACK_BANNERS.includes(type)) : undefined;

/** The chosen tab; energy if that is the bundle tab and it is hidden. */
export const shownTab = (state: RootState) => {
  const { activeTab } = state.shopModal;
  return activeTab === 'BUNDLE' && !packBanner(state) ? 'ENERGY' : activeTab;
};

export const useShownTab = () => useAppSelector(shownTab);
