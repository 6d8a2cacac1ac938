import { loadProjectEnv } from '@expo/env';

// Gradle and CocoaPods ask for this file by themselves, without the settings of the `.env` files.
loadProjectEnv(__dirname, { silent: true });

const {
  EXPO_PUBLIC_ADS_ANDROID_APP_ID: adsAndroidAppId,
  EXPO_PUBLIC_ADS_IOS_APP_ID: adsIosAppId,
  EXPO_PUBLIC_FIREBASE_ANDROID_FILE: firebaseAndroidFile,
  EXPO_PUBLIC_FIREBASE_IOS_FILE: firebaseIosFile,
} = process.env;

/** These libraries end the app at its start, or do not build, without their settings: then they stay out of it. */
const onlyWith = (android: string | undefined, ios: string | undefined) => ({
  platforms: { ...(!android && { android: null }), ...(!ios && { ios: null }) },
});

const firebase = onlyWith(firebaseAndroidFile, firebaseIosFile);

export default {
  dependencies: {
    'react-native-google-mobile-ads': onlyWith(adsAndroidAppId, adsIosAppId),
    '@react-native-firebase/app': firebase,
    '@react-native-firebase/analytics': firebase,
    '@react-native-firebase/messaging': firebase,
  },
};
