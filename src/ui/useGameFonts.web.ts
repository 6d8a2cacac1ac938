import { useEffect, useState } from 'react';
import { gameFonts } from './gameFonts';
import { addressOf } from './pictureUri';

const load = async ([family, file]: [string, number]) => {
  const font = new FontFace(family, `url("${addressOf(file)}")`);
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
