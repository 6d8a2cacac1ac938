import { pageOrigin } from './pageOrigin';

// The bundler replaces each `process.env.EXPO_PUBLIC_…` by its value, so the names must be written in full.
const text = (value: string | undefined) => value?.trim() ?? '';

export const ENV_NAME = text(process.env.EXPO_PUBLIC_ENV_NAME);
export const DEV_MODE = process.env.EXPO_PUBLIC_DEV_MODE === 'true';
export const BASE_URL = text(process.env.EXPO_PUBLIC_BASE_URL) || pageOrigin;
export const SOCKET_URL = text(process.env.EXPO_PUBLIC_SOCKET_URL) || pageOrigin;

export const TOS_URL = text(process.env.EXPO_PUBLIC_TOS_URL) || pageOrigin;
export const PP_URL = text(process.env.EXPO_PUBLIC_PP_URL) || pageOrigin;
export const ZENDESK_URL = text(process.env.EXPO_PUBLIC_ZENDESK_URL) || pageOrigin;
/** The link for inviting friends. */
export const SHARE_URL = text(process.env.EXPO_PUBLIC_SHARE_URL) || pageOrigin;
/** The web shop's login page, up to and including its query key "countryId=". */
export const WEBSHOP_URL = text(
  ENV_NAME === 'Staging' ? process.env.EXPO_PUBLIC_WEBSHOP_STAGING_URL : process.env.EXPO_PUBLIC_WEBSHOP_URL,
);
export const TESTFLIGHT_URL = text(process.env.EXPO_PUBLIC_TESTFLIGHT_URL) || 'itms-beta://';

export const APPLE_APP_ID = text(process.env.EXPO_PUBLIC_APPLE_APP_ID);
export const ANDROID_APP_ID = text(process.env.EXPO_PUBLIC_ANDROID_APP_ID);

export const GOOGLE_LOGIN_CONFIG = {
  iosClientId: text(process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID),
  webClientId: text(process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID),
};

export const SHARE_LINKS = {
  facebookPage: text(process.env.EXPO_PUBLIC_FACEBOOK_PAGE_URL),
  facebookGroup: text(process.env.EXPO_PUBLIC_FACEBOOK_GROUP_URL),
  androidMarket: ANDROID_APP_ID && `market://details?id=${ANDROID_APP_ID}`,
  /** For phones without Google Play. */
  androidMarketSite: ANDROID_APP_ID && `https://play.google.com/store/apps/details?id=${ANDROID_APP_ID}`,
  iosMarket: APPLE_APP_ID && `itms-apps://apps.apple.com/app/id${APPLE_APP_ID}`,
  tos: TOS_URL,
  privacy: PP_URL,
};

/** External services; one without keys is off. */
export const BUGSNAG_API_KEY = text(process.env.EXPO_PUBLIC_BUGSNAG_API_KEY);
export const APPSFLYER_DEV_KEY = text(process.env.EXPO_PUBLIC_APPSFLYER_DEV_KEY);
export const FACEBOOK_APP_ID = text(process.env.EXPO_PUBLIC_FACEBOOK_APP_ID);
export const FACEBOOK_CLIENT_TOKEN = text(process.env.EXPO_PUBLIC_FACEBOOK_CLIENT_TOKEN);
export const ADS_ANDROID_APP_ID = text(process.env.EXPO_PUBLIC_ADS_ANDROID_APP_ID);
export const ADS_IOS_APP_ID = text(process.env.EXPO_PUBLIC_ADS_IOS_APP_ID);
/** Paths of Firebase's own settings files, which go into the native projects. */
export const FIREBASE_ANDROID_FILE = text(process.env.EXPO_PUBLIC_FIREBASE_ANDROID_FILE);
export const FIREBASE_IOS_FILE = text(process.env.EXPO_PUBLIC_FIREBASE_IOS_FILE);
