import { Play_400Regular } from '@expo-google-fonts/play/400Regular';
import { Play_700Bold } from '@expo-google-fonts/play/700Bold';
import { SairaCondensed_700Bold } from '@expo-google-fonts/saira-condensed/700Bold';
import { fonts } from '../core/scaling';

/** Font files by the names used in text styles. */
export const gameFonts = {
  [fonts.mainFF]: Play_400Regular,
  [fonts.mainFFB]: Play_700Bold,
  [fonts.shirtNumberFFB]: SairaCondensed_700Bold,
};
