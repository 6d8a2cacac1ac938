import { Linking } from 'react-native';
import { isSafeLink } from './isSafeLink';

/** A link whose setting is empty cannot be opened. */
export const canOpenLink = async (url: string): Promise<boolean> => isSafeLink(url) && Linking.canOpenURL(url);

/** Whether it could be opened. */
export const openLink = async (url: string): Promise<boolean> => {
  if (!isSafeLink(url)) return false;
  try {
    await Linking.openURL(url);
    return true;
  } catch {
    return false;
  }
};
