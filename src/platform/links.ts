import { Linking } from 'react-native';
import { isSafeLink } from './isSafeLink';

/** False for an empty link, whose build setting is missing. */
export const canOpenLink = async (url: string): Promise<boolean> => isSafeLink(url) && Linking.canOpenURL(url);

/** Resolves to whether it could be opened. */
export const openLink = async (url: string): Promise<boolean> => {
  if (!isSafeLink(url)) return false;
  try {
    await Linking.openURL(url);
    return true;
  } catch {
    return false;
  }
};
