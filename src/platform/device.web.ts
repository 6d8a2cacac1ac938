import Constants from 'expo-constants';
import type { PhonePlatform } from './device';
import { keepDeviceId } from './deviceId';
import { gameLanguage } from './gameLanguage';
import { answerOf } from './standIn';

export type { PhonePlatform };

export const platform: PhonePlatform = answerOf('platform') ?? 'android';
export const appVersion = Constants.expoConfig?.version ?? '';
export const buildNumber = String(Constants.expoConfig?.extra?.buildNumber ?? '');

export const getDeviceId = () => keepDeviceId(async () => `browser-${Math.random().toString(36).slice(2)}`);

export const getLocale = () => {
  const [, region] = window.navigator.language.split('-');
  return gameLanguage(window.navigator.language, region);
};

export const hasNotch = () => false;
export const getAdvertisingId = async (): Promise<string | null> => null;
