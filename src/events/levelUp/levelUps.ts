import { secondsLeft, type UserAccountItems } from '../../core';
import type { LevelUp, Reward } from '../../protocol';
import type { RootState } from '../../store';

type Account = RootState['userAccount'];

/** The first level that waits to be collected. */
export const shownLevelUp = ({ userAccount: { levelData } }: RootState): Pick<LevelUp, 'level'> & Partial<LevelUp> =>
  levelData.levelUpData[0] ?? levelData;

export const rewardsOf = ({ energyReward = 0, hardCurrencyReward = 0 }: Partial<LevelUp>): Reward[] =>
  [
    { type: 'energy' as const, amount: energyReward },
    { type: 'hardCurrency' as const, amount: hardCurrencyReward },
  ].filter(({ amount }) => amount !== 0);

/**
 * What brings the header on by one level. A balance that already holds the rewards of all waiting levels is written
 * again with the shortened list, which tells the account so.
 */
export const afterLevelUp = (account: Account): UserAccountItems => {
  const { levelData, hardCurrency, energyData, fakeHardCurrency, fakeLevelUpEnergyData } = account;
  const [collected, ...waiting] = levelData.levelUpData;
  if (!collected || !waiting.length) {
    return { fakeLevelUpLevelData: null, fakeLevelUpEnergyData: null, fakeHardCurrency: -1 };
  }
  const hasAllGold = hardCurrency - collected.hardCurrencyReward > fakeHardCurrency;
  const hasAllEnergy = energyData.energy - collected.energyReward > (fakeLevelUpEnergyData?.energy ?? 0);
  // Its arrival is stamped anew, while the next refill comes when it was due.
  const nextEnergyIn = secondsLeft(energyData.nextEnergyIn, energyData.updatedAt, Date.now());
  return {
    ...(hasAllGold && { hardCurrency }),
    ...(hasAllEnergy && { energyData: { ...energyData, nextEnergyIn } }),
    levelData: { ...levelData, levelUpData: waiting },
  };
};
