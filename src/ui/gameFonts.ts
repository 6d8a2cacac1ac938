import { Play_400Regular } from '@expo-google-fonts/play/400Regular';
import { Play_700Bold } from '@expo-google-fonts/play/700Bold';
import { SairaCondensed_700Bold } from '@expo-google-fonts/saira-condensed/700Bold';
import { fonts } from '../core/scaling';

/** The files by the names that text styles use. */
export const gameFonts = {
  [fonts.mainFF]: Play_400Regular,
  [fonts.mainFFB]: Play_700Bold,
  [fonts.shirtNumberFFB]: SairaCondensed_700Bold,
};
