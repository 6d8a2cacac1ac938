import { numberToStringWithSeparator, translate } from '../../core';
import type { Reward, RewardType } from '../../protocol';
import type { IconName } from '../../ui';

interface RewardKind {
  icon?: IconName;
  /** Read out in place of the icon. */
  name: string;
}

const KINDS: Record<RewardType, RewardKind> = {
  skill: { icon: 'SKILL', name: 'Skill' },
  hardCurrency: { icon: 'HARDCURRENCY', name: 'Gold' },
  energy: { icon: 'ENERGY', name: 'Energy' },
  shield: { icon: 'SHIELD', name: 'Shields' },
  possession: { icon: 'POSSESSION', name: 'Possession' },
  levelUp: { icon: 'LEVELUP', name: 'Level' },
  mvpPoints: { icon: 'MVPPOINTS', name: 'MVP points' },
};

const known: Partial<Record<string, RewardKind>> = KINDS;

/** The server may give what this game does not know: that has neither icon nor name, and is shown by its amount alone. */
export const rewardKind = (type: string): RewardKind => known[type] ?? { name: '' };

export const amountText = ({ amount }: Pick<Reward, 'amount'>) => `+${numberToStringWithSeparator(amount)}`;

/** "+20 Energy", for who hears what the others see. */
export const spokenReward = (reward: Reward) =>
  `${amountText(reward)} ${translate(rewardKind(reward.type).name)}`.trimEnd();
