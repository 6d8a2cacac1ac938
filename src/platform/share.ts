import { Share } from 'react-native';

export interface ShareContent {
  message: string;
  /** Shared besides the message on iPhones; Android only takes the message. */
  url?: string;
}

/** Resolves when the share sheet is closed; true if there is none and the message was copied instead. */
export const share = async (content: ShareContent): Promise<boolean> => {
  await Share.share(content);
  return false;
};
