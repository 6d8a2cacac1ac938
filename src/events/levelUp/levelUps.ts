import { energyAndGold } from '../../frame';
import type { LevelUp } from '../../protocol';
import type { RootState } from '../../store';

export type ShownLevelUp = Pick<LevelUp, 'level'> & Partial<LevelUp>;

/** The first new level whose rewards are not collected yet. */
export const shownLevelUp = ({ userAccount }: RootState): ShownLevelUp =>
  userAccount.reachedLevels[0] ?? userAccount.levelData;

export const rewardsOf = ({ energyReward, hardCurrencyReward }: Partial<LevelUp>) =>
  energyAndGold(energyReward, hardCurrencyReward);
