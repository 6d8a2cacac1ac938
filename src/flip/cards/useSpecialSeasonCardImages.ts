import { type Loadable, MAX_SHIELDS, type PictureName, useAppSelector } from '../../core';
import type { Bonuses } from '../../protocol';
import { CARD_BACKGROUND_IMAGES, CARD_IMAGES, JACKPOT_IMAGES } from './cardImages';

type Pictures = Partial<Record<string, PictureName>>;

const CARDS: Pictures = {
  card_empty: 'special_season_card_empty',
  card_back: 'special_season_card_back',
  card_back_disabled: 'special_season_card_back_disabled',
};
const SHIELDS: Pictures = {
  card_shield: 'special_season_card_shield',
  jackpot_shield: 'special_season_jackpot_shield',
};
const GIFTS: Pictures = { card_gift: 'special_season_card_gift', jackpot_gift: 'special_season_jackpot_gift' };

/** The cards of a table whose player has earned special ones, as `FlipCards` takes them. */
export const useSpecialSeasonCardImages = (
  { skill, gift }: Loadable<Bonuses>,
  isDisabled = false,
  faces = CARD_IMAGES,
  jackpots = JACKPOT_IMAGES,
) => {
  const hasSpecialSeason = useAppSelector(({ userAccount }) => userAccount.hasSpecialSeason);
  const hasShield = useAppSelector(({ userAccount }) => userAccount.shieldsData.maxShields > MAX_SHIELDS);
  const special: Pictures = hasSpecialSeason
    ? { ...(skill?.specialCards && CARDS), ...(hasShield && SHIELDS), ...(gift?.specialGifts && GIFTS) }
    : {};
  const swap = (name: PictureName) => special[name] ?? name;
  const swapAll = (pictures: Record<number, PictureName>): Record<number, PictureName> =>
    Object.fromEntries(Object.entries(pictures).map(([card, name]) => [card, swap(name)]));
  return {
    faces: swapAll(faces),
    jackpots: swapAll(jackpots),
    back: swap(CARD_BACKGROUND_IMAGES[isDisabled ? 3 : 2]),
    empty: swap(CARD_BACKGROUND_IMAGES[1]),
  };
};
