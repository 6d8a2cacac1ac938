import { type AnimatedItemType, type LayoutKey, MAX_SHIELDS, type PictureName } from '../../core';

interface Flight {
  target: LayoutKey;
  picture: PictureName;
}

/** Where each kind of reward lands. A kind that is missing here has no counter and does not fly. */
export const FLIGHTS: Partial<Record<AnimatedItemType, Flight>> = {
  hardCurrency: { target: 'hardCurrencyItemLayout', picture: 'gold' },
  energy: { target: 'energyItemLayout', picture: 'energy' },
  shield: { target: 'shieldsItemLayout', picture: 'shield' },
  skill: { target: 'skillItemLayout', picture: 'skill' },
  level: { target: 'levelItemLayout', picture: 'level' },
  levelUp: { target: 'levelItemLayout', picture: 'level' },
  possession: { target: 'homePossessionItemLayout', picture: 'home_possession' },
  homePossession: { target: 'homePossessionItemLayout', picture: 'home_possession' },
  awayPossession: { target: 'awayPossessionItemLayout', picture: 'away_possession' },
  block: { target: 'blockItemLayout', picture: 'block' },
};

export const pictureOf = (type: AnimatedItemType, maxShields: number): PictureName | undefined =>
  type === 'shield' && maxShields > MAX_SHIELDS ? 'special_shield' : FLIGHTS[type]?.picture;
