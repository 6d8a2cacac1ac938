import { numberToStringWithSeparator, translate } from '../../core';
import type { Reward, RewardType } from '../../protocol';
import type { IconName } from '../../ui';

interface RewardKind {
  icon: IconName;
  /** Read out in place of the icon. */
  name: string;
}

export const REWARD_KINDS: Record<RewardType, RewardKind> = {
  skill: { icon: 'SKILL', name: 'Skill' },
  hardCurrency: { icon: 'HARDCURRENCY', name: 'Gold' },
  energy: { icon: 'ENERGY', name: 'Energy' },
  shield: { icon: 'SHIELD', name: 'Shields' },
  possession: { icon: 'POSSESSION', name: 'Possession' },
  levelUp: { icon: 'LEVELUP', name: 'Level' },
  mvpPoints: { icon: 'MVPPOINTS', name: 'MVP points' },
};

export const amountText = ({ amount }: Pick<Reward, 'amount'>) => `+${numberToStringWithSeparator(amount)}`;

/** "+20 Energy", for who hears what the others see. */
export const spokenReward = (reward: Reward) => `${amountText(reward)} ${translate(REWARD_KINDS[reward.type].name)}`;
