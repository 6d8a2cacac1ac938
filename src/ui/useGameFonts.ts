import { useFonts } from 'expo-font';
import { gameFonts } from './gameFonts';

/** True once texts can be rendered; if a font fails to load, the system's font replaces it. */
export const useGameFonts = () => {
  const [loaded, error] = useFonts(gameFonts);
  return loaded || error !== null;
};
