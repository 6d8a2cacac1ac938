import { BannerTypes, MATCH_REQUIRED_ACADEMY_LEVEL, OfferType, useAppSelector } from '../../core';

const BUNDLE_BANNERS: readonly string[] = [BannerTypes.SUPERCUP_PACKS, BannerTypes.TRAINING_PACKS];

/** Whether the first bundle on offer still has a pack to buy. */
export const useAvailabeBundlePacks = () =>
  useAppSelector(({ userAccount: { academyLevel, banners } }) => {
    if (academyLevel < MATCH_REQUIRED_ACADEMY_LEVEL) return false;
    const bundle = banners.find(({ type }) => BUNDLE_BANNERS.includes(type));
    return !!bundle && 'bundlePacks' in bundle && !!bundle.bundlePacks?.some(({ purchased }) => !purchased);
  });

export const useHasOffer = (currency: 'energy' | 'hardCurrency') => {
  const hasBundle = useAvailabeBundlePacks();
  const hasOffer = useAppSelector(({ userAccount }) =>
    userAccount.userOffers.some(
      ({ offerType, currencyType }) => offerType !== OfferType.STARTER_PACK && currencyType === currency,
    ),
  );
  return hasOffer || (currency === 'energy' && hasBundle);
};
