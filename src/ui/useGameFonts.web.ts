import { useEffect, useState } from 'react';
import { gameFonts } from './gameFonts';

/** For the browser the packager makes a file into its address. */
const load = async ([family, address]: [string, unknown]) => {
  const font = new FontFace(family, `url("${address}")`);
  document.fonts.add(font);
  await font.load();
};

// Begins while the rest of the game's code is still being read.
const loaded = Promise.allSettled(Object.entries(gameFonts).map(load));

export const useGameFonts = () => {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    void loaded.then(() => setIsReady(true));
  }, []);
  return isReady;
};
