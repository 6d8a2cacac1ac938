import type { LevelUp, Reward } from '../../protocol';
import type { RootState } from '../../store';

export type ShownLevelUp = Pick<LevelUp, 'level'> & Partial<LevelUp>;

/** The first new level whose rewards are not collected yet. */
export const shownLevelUp = ({ userAccount }: RootState): ShownLevelUp =>
  userAccount.reachedLevels[0] ?? userAccount.levelData;

export const rewardsOf = ({ energyReward = 0, hardCurrencyReward = 0 }: Partial<LevelUp>): Reward[] =>
  [
    { type: 'energy' as const, amount: energyReward },
    { type: 'hardCurrency' as const, amount: hardCurrencyReward },
  ].filter(({ amount }) => amount !== 0);
