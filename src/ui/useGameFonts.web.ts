import { useEffect, useState } from 'react';
import { fonts } from '../core/scaling';
import { gameFonts } from './gameFonts';

/** Browsers round a line's descent to whole pixels, which would cut off letters such as "g". */
const DEEPER = { descentOverride: '27%' };
const depths: Partial<Record<string, FontFaceDescriptors>> = { [fonts.mainFF]: DEEPER, [fonts.mainFFB]: DEEPER };

/** In browsers the bundler turns a font file into its URL. */
const load = async ([family, address]: [string, unknown]) => {
  const font = new FontFace(family, `url("${address}")`, depths[family]);
  document.fonts.add(font);
  await font.load();
};

// Starts with this module, while the rest of the code is still loading.
const loaded = Promise.allSettled(Object.entries(gameFonts).map(load));

export const useGameFonts = () => {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    void loaded.then(() => setIsReady(true));
  }, []);
  return isReady;
};
