import { Platform } from 'react-native';
import { outsideService } from './outsideService';
import { ADS_ANDROID_APP_ID, ADS_IOS_APP_ID } from './settings';

export interface ConsentInfo {
  status: 'unknown' | 'required' | 'notRequired' | 'obtained';
  isFormAvailable: boolean;
}

/** The player's consent, with the keys that the outside services expect. */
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

/** Without the service the player cannot be asked, so he has not consented: this is a failure. */
const consentForm = async () => {
  const library = await ads();
  if (!library) throw new Error('The consent form is off');
  return library.AdsConsent;
};

export const requestConsentInfo = async (): Promise<ConsentInfo> => {
  const { status, isConsentFormAvailable } = await (await consentForm()).requestInfoUpdate();
  return { status: STATUS[status], isFormAvailable: isConsentFormAvailable };
};

/** Resolves when the player closes the form. */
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
