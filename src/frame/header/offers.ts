import { BannerTypes, MATCH_REQUIRED_ACADEMY_LEVEL, useAppSelector } from '../../core';

const BUNDLE_BANNERS: readonly string[] = [BannerTypes.SUPERCUP_PACKS, BannerTypes.TRAINING_PACKS];

/** Whether the first bundle on offer still has a pack to buy. */
export const useAvailabeBundlePacks = () =>
  useAppSelector(({ userAccount: { academyLevel, banners } }) => {
    if (academyLevel < MATCH_REQUIRED_ACADEMY_LEVEL) return false;
    const bundle = banners.find(({ type }) => BUNDLE_BANNERS.includes(type));
    return !!bundle && 'bundlePacks' in bundle && !!bundle.bundlePacks?.some(({ purchased }) => !purchased);
  });

/** An offer of this type is shown elsewhere. */
const HIDDEN_OFFER = 3;

export const useHasOffer = (currency: 'energy' | 'hardCurrency') => {
  const hasBundle = useAvailabeBundlePacks();
  const hasOffer = useAppSelector(({ userAccount }) =>
    userAccount.userOffers.some(
      ({ offerType, currencyType }) => offerType !== HIDDEN_OFFER && currencyType === currency,
    ),
  );
  return hasOffer || (currency === 'energy' && hasBundle);
};
