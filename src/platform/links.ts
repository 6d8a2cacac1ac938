import { Linking } from 'react-native';

/** A link whose setting is empty cannot be opened. */
export const canOpenLink = async (url: string): Promise<boolean> => url !== '' && Linking.canOpenURL(url);

/** Whether it could be opened. */
export const openLink = async (url: string): Promise<boolean> => {
  if (!url) return false;
  try {
    await Linking.openURL(url);
    return true;
  } catch {
    return false;
  }
};
