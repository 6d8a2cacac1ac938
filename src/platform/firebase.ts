import { Platform } from 'react-native';
import { outsideService } from './outsideService';
import { FIREBASE_ANDROID_FILE, FIREBASE_IOS_FILE } from './settings';

const needs: Record<string, string> =
  Platform.OS === 'ios'
    ? { EXPO_PUBLIC_FIREBASE_IOS_FILE: FIREBASE_IOS_FILE }
    : { EXPO_PUBLIC_FIREBASE_ANDROID_FILE: FIREBASE_ANDROID_FILE };

export const firebaseMessaging = outsideService({
  name: 'Firebase (push messages)',
  needs,
  nativeModule: 'NativeRNFBTurboMessaging',
  load: () => import('@react-native-firebase/messaging'),
});

export const firebaseAnalytics = outsideService({
  name: 'Firebase (analytics)',
  needs,
  nativeModule: 'NativeRNFBTurboAnalytics',
  load: () => import('@react-native-firebase/analytics'),
});
