import { numberToStringWithSeparator, translate } from '../../core';
import type { Reward, RewardType } from '../../protocol';
import type { IconName } from '../../ui';

interface RewardKind {
  icon?: IconName;
  /** In the middle of a card, and beside a total; by default the same. */
  largeIcon?: IconName;
  /** Read out in place of the icon. */
  name: string;
  /** The colour of its light. */
  light?: string;
}

const KINDS: Record<RewardType, RewardKind> = {
  skill: { icon: 'SKILL', name: 'Skill', light: 'rgb(255, 104, 40)' },
  hardCurrency: { icon: 'HARDCURRENCY', name: 'Gold', light: 'rgb(255, 190, 50)' },
  energy: { icon: 'ENERGY', name: 'Energy', light: 'rgb(90, 255, 90)' },
  shield: { icon: 'SHIELD', name: 'Shields', light: 'rgb(60, 160, 255)' },
  possession: {
    icon: 'POSSESSION',
    largeIcon: 'GIFT_POSSESSION',
    name: 'Possession',
    light: 'rgb(40, 170, 255)',
  },
  levelUp: { icon: 'LEVELUP', largeIcon: 'LEVEL', name: 'Level', light: 'rgb(180, 90, 255)' },
  mvpPoints: { icon: 'MVPPOINTS', name: 'MVP points', light: 'rgb(255, 190, 50)' },
};

const known: Partial<Record<string, RewardKind>> = KINDS;

/** Of a reward that this version of the game does not know, only the amount is shown. */
export const rewardKind = (type: string): RewardKind => known[type] ?? { name: '' };

export const largeRewardIcon = (type: string) => {
  const { icon, largeIcon = icon } = rewardKind(type);
  return largeIcon;
};

export const amountText = ({ amount }: Pick<Reward, 'amount'>) => `+${numberToStringWithSeparator(amount)}`;

/** The energy and the gold of a pack or a level, without what it does not have. */
export const energyAndGold = (energy = 0, gold = 0) =>
  [
    { type: 'energy' as const, amount: energy },
    { type: 'hardCurrency' as const, amount: gold },
  ].filter(({ amount }) => amount !== 0);

/** "+20 Energy", for screen readers. */
export const spokenReward = (reward: Reward) =>
  `${amountText(reward)} ${translate(rewardKind(reward.type).name)}`.trimEnd();
