import type { PictureName } from '../../core';
import { CARD_TYPES } from '../../protocol';

/** The face of each card. */
export const CARD_IMAGES: Record<number, PictureName> = {
  [CARD_TYPES.SKILL]: 'card_skill',
  [CARD_TYPES.SKILL_BAG]: 'card_skill_bag',
  [CARD_TYPES.ENERGY]: 'card_energy',
  [CARD_TYPES.SHOOT]: 'card_shoot',
  [CARD_TYPES.SHIELD]: 'card_shield',
  [CARD_TYPES.GIFT]: 'card_gift',
  [CARD_TYPES.POSSESSION]: 'card_possession',
  [CARD_TYPES.CLOVER]: 'card_clover',
};

/** What three equal cards turn into. */
export const JACKPOT_IMAGES: Record<number, PictureName> = {
  [CARD_TYPES.SKILL]: 'jackpot_skill',
  [CARD_TYPES.SKILL_BAG]: 'jackpot_skill_bag',
  [CARD_TYPES.ENERGY]: 'jackpot_energy',
  [CARD_TYPES.SHOOT]: 'jackpot_shoot',
  [CARD_TYPES.SHIELD]: 'jackpot_shield',
  [CARD_TYPES.GIFT]: 'jackpot_gift',
  [CARD_TYPES.POSSESSION]: 'jackpot_possession',
  [CARD_TYPES.CLOVER]: 'jackpot_clover',
};

export const CARD_IMAGES_AWAY: typeof CARD_IMAGES = {
  ...CARD_IMAGES,
  [CARD_TYPES.POSSESSION]: 'card_possession_away',
};

export const JACKPOT_IMAGES_AWAY: typeof JACKPOT_IMAGES = {
  ...JACKPOT_IMAGES,
  [CARD_TYPES.POSSESSION]: 'jackpot_possession_away',
};

/** 1 an empty place, 2 a back, 3 a back while flips are not allowed. */
export const CARD_BACKGROUND_IMAGES = {
  1: 'card_empty',
  2: 'card_back',
  3: 'card_back_disabled',
} as const satisfies Record<number, PictureName>;
