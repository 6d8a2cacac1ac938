import { Play_400Regular } from '@expo-google-fonts/play/400Regular';
import { Play_700Bold } from '@expo-google-fonts/play/700Bold';
import { SairaCondensed_700Bold } from '@expo-google-fonts/saira-condensed/700Bold';
import { useFonts } from 'expo-font';
import { fonts } from '../core';

const files = {
  [fonts.mainFF]: Play_400Regular,
  [fonts.mainFFB]: Play_700Bold,
  [fonts.shirtNumberFFB]: SairaCondensed_700Bold,
};

/** True once texts can be drawn; a font that fails to load leaves the game readable in the system's own. */
export const useGameFonts = () => {
  const [loaded, error] = useFonts(files);
  return loaded || error !== null;
};
