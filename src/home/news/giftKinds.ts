import type { NewsEvent, Reward } from '../../protocol';
import type { IconName } from '../../ui';

type Gift = NonNullable<NewsEvent['gift']>;

/** The icon for each type of gift, with its height in vertical units. */
export const GIFT_ICONS: Record<Gift['type'], { icon: IconName; height: number } | undefined> = {
  energy: { icon: 'ENERGY', height: 10 },
  skill: { icon: 'SKILL', height: 8 },
  hardCurrency: { icon: 'HARDCURRENCY', height: 9 },
  shield: { icon: 'SHIELD', height: 10 },
  specialShield: { icon: 'SPECIAL_SEASON_SHIELD', height: 10 },
  possession: { icon: 'POSSESSION', height: 7 },
  levelUp: { icon: 'LEVEL', height: 10 },
  mvpPoints: undefined,
};

/** The gift as a reward that can fly to the header. */
export const rewardOf = ({ type, amount }: Gift): Reward => ({
  type: type === 'specialShield' ? 'shield' : type,
  amount,
});
