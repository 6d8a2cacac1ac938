import type { LevelData } from '../../protocol';
import { levelRewards, type ReachedLevel } from './balances';
import type { UserAccount, UserAccountItems } from './userAccount';

/**
 * The server has paid the rewards of a reached level before the player collects them. Balances that come with the answer include
 * these rewards; balances that do not come with it are increased here.
 */
export const storeLevel = (
  state: UserAccount,
  levelData: LevelData,
  { energyData, hardCurrency }: UserAccountItems,
) => {
  const { levelUpData = [] } = levelData;
  if (!levelUpData.length) return { ...state, levelData };
  const reachedLevels = levelUpData.map((entry, index): ReachedLevel => {
    const { levelMaxSkill } = levelUpData[index - 1] ?? state.levelData;
    return { ...entry, below: { level: entry.level - 1, levelSkill: levelMaxSkill, levelMaxSkill } };
  });
  // The account may have shown some of them before, with their rewards.
  const unpaid = levelUpData.filter(({ level }) => level > state.levelData.level);
  return {
    ...state,
    levelData,
    reachedLevels: [...state.reachedLevels, ...reachedLevels],
    energyData: energyData
      ? state.energyData
      : { ...state.energyData, energy: state.energyData.energy + levelRewards('energy', unpaid) },
    hardCurrency:
      hardCurrency === undefined ? state.hardCurrency + levelRewards('hardCurrency', unpaid) : state.hardCurrency,
  };
};
