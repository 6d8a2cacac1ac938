import type { UserAccount } from '../../core';
import type { FlyingReward } from './flyRewards';

type Balance = (account: UserAccount) => number;

const BALANCES: Partial<Record<FlyingReward['type'], Balance>> = {
  energy: ({ energyData }) => energyData.energy,
  hardCurrency: ({ hardCurrency }) => hardCurrency,
  shield: ({ shieldsData }) => shieldsData.shields,
  // Whoever has reached a level begins its skill anew.
  skill: ({ levelData }) => levelData.level * 1e6 + levelData.levelSkill,
};

/** Whether the account has grown by these rewards, whatever the answer said. Nothing where no balance can tell. */
export const hasBeenPaid = (rewards: readonly FlyingReward[], before: UserAccount, now: UserAccount) => {
  const counted = rewards.filter(({ type, amount = 0 }) => BALANCES[type] && amount > 0);
  if (counted.length === 0) return undefined;
  return counted.every(({ type, amount = 0 }) => {
    const balance = BALANCES[type];
    return !!balance && balance(now) - balance(before) >= amount;
  });
};
