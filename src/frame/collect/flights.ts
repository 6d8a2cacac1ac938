import { type AnimatedItemType, type LayoutKey, MAX_SHIELDS, type PictureName } from '../../core';

interface Flight {
  target: LayoutKey;
  picture: PictureName;
}

/** The counter that each kind of reward flies to; kinds without one do not fly. */
export const FLIGHTS: Record<AnimatedItemType, Flight | undefined> = {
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
  mvpPoints: undefined,
};

export const pictureOf = (type: AnimatedItemType, maxShields: number): PictureName | undefined =>
  type === 'shield' && maxShields > MAX_SHIELDS ? 'special_shield' : FLIGHTS[type]?.picture;
