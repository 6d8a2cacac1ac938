import { BannerTypes, MATCH_REQUIRED_ACADEMY_LEVEL, useAppSelector } from '../core';
import type { RootState } from '../store';

const PACK_BANNERS: readonly string[] = [BannerTypes.SUPERCUP_PACKS, BannerTypes.TRAINING_PACKS];

/** What the bundle tab shows; without it there is no such tab. */
export const packBanner = ({ userAccount: { academyLevel, banners } }: RootState) =>
  academyLevel >= MATCH_REQUIRED_ACADEMY_LEVEL ? banners.find(({ type }) => PACK_BANNERS.includes(type)) : undefined;

/** The chosen tab, or energy as soon as there are no bundles left to look at. */
export const shownTab = (state: RootState) => {
  const { activeTab } = state.shopModal;
  return activeTab === 'BUNDLE' && !packBanner(state) ? 'ENERGY' : activeTab;
};

export const useShownTab = () => useAppSelector(shownTab);
