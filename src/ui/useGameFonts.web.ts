import { useEffect, useState } from 'react';
import { fonts } from '../core/scaling';
import { gameFonts } from './gameFonts';

/** A browser rounds the depth of a line to whole pixels, and would cut the letters that reach down. */
const DEEPER = { descentOverride: '27%' };
const depths: Partial<Record<string, FontFaceDescriptors>> = { [fonts.mainFF]: DEEPER, [fonts.mainFFB]: DEEPER };

/** For the browser the packager makes a file into its address. */
const load = async ([family, address]: [string, unknown]) => {
  const font = new FontFace(family, `url("${address}")`, depths[family]);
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
