import Constants from 'expo-constants';
import type { PhonePlatform } from './device';
import { gameLanguage } from './gameLanguage';
import { getSecret, setSecret } from './secureStore';
import { answerOf } from './standIn';

export type { PhonePlatform };

export const platform: PhonePlatform = answerOf('platform') ?? 'android';
export const appVersion = Constants.expoConfig?.version ?? '';
export const buildNumber = String(Constants.expoConfig?.extra?.buildNumber ?? '');

// Stored with the secrets, since a log-out clears the other storage, but the device stays the same.
const DEVICE_ID = 'deviceId';

export const getDeviceId = async (): Promise<string> => {
  const known = await getSecret(DEVICE_ID);
  if (known) return known;
  const id = `browser-${Math.random().toString(36).slice(2)}`;
  await setSecret(DEVICE_ID, id);
  return id;
};

export const getLocale = () => {
  const [, region] = window.navigator.language.split('-');
  return gameLanguage(window.navigator.language, region);
};

export const hasNotch = () => false;
export const getAdvertisingId = async (): Promise<string | null> => null;
