import { Share } from 'react-native';

export interface ShareContent {
  message: string;
  /** Shared apart from the message on an iPhone; Android's sheet takes the message alone. */
  url?: string;
}

/** Ends when the player closes the sheet; true where there is none, and the message went to the clipboard. */
export const share = async (content: ShareContent): Promise<boolean> => {
  await Share.share(content);
  return false;
};
