import { Platform } from 'react-native';
import { outsideService } from './outsideService';
import { ADS_ANDROID_APP_ID, ADS_IOS_APP_ID } from './settings';

export interface ConsentInfo {
  status: 'unknown' | 'required' | 'notRequired' | 'obtained';
  isFormAvailable: boolean;
}

/** What the player allows, by the names of the outside services' consent mode. */
export type ConsentMap = Record<'ad_personalization' | 'analytics_storage' | 'ad_storage' | 'ad_user_data', boolean>;

const STATUS = {
  UNKNOWN: 'unknown',
  REQUIRED: 'required',
  NOT_REQUIRED: 'notRequired',
  OBTAINED: 'obtained',
} as const;

const ads = outsideService({
  name: 'The consent form',
  needs:
    Platform.OS === 'ios'
      ? { EXPO_PUBLIC_ADS_IOS_APP_ID: ADS_IOS_APP_ID }
      : { EXPO_PUBLIC_ADS_ANDROID_APP_ID: ADS_ANDROID_APP_ID },
  nativeModule: 'RNGoogleMobileAdsConsentModule',
  load: () => import('react-native-google-mobile-ads'),
});

/** A player who cannot be asked has consented to nothing, so being off counts as a failure. */
const consentForm = async () => {
  const library = await ads();
  if (!library) throw new Error('The consent form is off');
  return library.AdsConsent;
};

export const requestConsentInfo = async (): Promise<ConsentInfo> => {
  const { status, isConsentFormAvailable } = await (await consentForm()).requestInfoUpdate();
  return { status: STATUS[status], isFormAvailable: isConsentFormAvailable };
};

/** Ends when the player closes the form. */
export const showConsentForm = async (): Promise<void> => {
  await (await consentForm()).showForm();
};

export const getUserConsentMap = async (): Promise<ConsentMap> => {
  const choices = await (await consentForm()).getUserChoices();
  return {
    ad_personalization: choices.selectPersonalisedAds && choices.createAPersonalisedAdsProfile,
    analytics_storage: choices.storeAndAccessInformationOnDevice,
    ad_storage: choices.storeAndAccessInformationOnDevice,
    ad_user_data:
      choices.selectBasicAds && choices.measureAdPerformance && choices.applyMarketResearchToGenerateAudienceInsights,
  };
};
