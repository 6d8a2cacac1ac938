import { IMAGES } from './images';
import type { PictureName } from './pictures';

interface StarterPack {
  title: string;
  banner: PictureName;
  /** In its own modal. */
  picture: PictureName;
}

/** By the level of the offer, from 1. */
const STARTER_PACKS: readonly StarterPack[] = [
  { title: 'STARTER PACK', banner: IMAGES.STARTER_PACK_1_BANNER_BG, picture: IMAGES.STARTER_PACK_1_BG },
  { title: 'STARTER PACK', banner: IMAGES.STARTER_PACK_2_BANNER_BG, picture: IMAGES.STARTER_PACK_2_BG },
  { title: 'STARTER PACK', banner: IMAGES.STARTER_PACK_3_BANNER_BG, picture: IMAGES.STARTER_PACK_3_BG },
  { title: 'STARTER PACK', banner: IMAGES.STARTER_PACK_4_BANNER_BG, picture: IMAGES.STARTER_PACK_4_BG },
  { title: 'STARTER PACK', banner: IMAGES.STARTER_PACK_5_BANNER_BG, picture: IMAGES.STARTER_PACK_5_BG },
  { title: 'BUNDLE PACK', banner: IMAGES.STARTER_PACK_3_BANNER_BG, picture: IMAGES.STARTER_PACK_3_BG },
  { title: 'CHAMPIONS CHOICE', banner: IMAGES.STARTER_PACK_5_BANNER_BG, picture: IMAGES.STARTER_PACK_5_BG },
  { title: 'BUNDLE PACK', banner: IMAGES.STARTER_PACK_4_BANNER_BG, picture: IMAGES.STARTER_PACK_4_BG },
  { title: 'FAN FAVOURITE', banner: IMAGES.STARTER_PACK_5_BANNER_BG, picture: IMAGES.STARTER_PACK_5_BG },
];

const [FIRST] = STARTER_PACKS as [StarterPack];

export const starterPackOf = (level = 1) => STARTER_PACKS[level - 1] ?? FIRST;
