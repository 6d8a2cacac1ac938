import { useFonts } from 'expo-font';
import { gameFonts } from './gameFonts';

/** True once texts can be drawn; a font that fails to load leaves the game readable in the system's own. */
export const useGameFonts = () => {
  const [loaded, error] = useFonts(gameFonts);
  return loaded || error !== null;
};
