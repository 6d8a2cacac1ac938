import type { LevelData, LevelUp } from '../../protocol';
import type { RootState } from '../../store';
import type { UserAccount } from './userAccount';

type ShownLevel = Pick<LevelData, 'level' | 'levelSkill' | 'levelMaxSkill'>;

/** A level that waits to be collected, and the full bar of the level below it, which is shown until then. */
export interface ReachedLevel extends LevelUp {
  below: ShownLevel;
}

/** What an answer has changed while its rewards are still on their way to the counters. */
export interface UnseenGains {
  /** What has won them, such as "flip". */
  name: string;
  energy: number;
  gold: number;
  shields: number;
  /** As it was before, if the answer has changed it. */
  levelData?: LevelData;
}

const sumOf = <Item>(items: readonly Item[], amount: (item: Item) => number) =>
  items.reduce((total, item) => total + amount(item), 0);

/** The balances once everything has landed that is on its way; the rewards of levels wait for the player all the same. */
export const landedBalances = ({ energyData, hardCurrency, shieldsData, reachedLevels }: UserAccount) => ({
  energy: energyData.energy - sumOf(reachedLevels, ({ energyReward }) => energyReward),
  gold: hardCurrency - sumOf(reachedLevels, ({ hardCurrencyReward }) => hardCurrencyReward),
  shields: shieldsData.shields,
});

const shownBalance =
  (key: 'energy' | 'gold' | 'shields') =>
  ({ userAccount }: RootState) =>
    Math.max(0, landedBalances(userAccount)[key] - sumOf(userAccount.unseenGains, (gains) => gains[key]));

export const shownEnergy = shownBalance('energy');
export const shownGold = shownBalance('gold');
export const shownShields = shownBalance('shields');

const landedLevel = ({ levelData, unseenGains }: UserAccount) =>
  unseenGains.find((gains) => gains.levelData)?.levelData ?? levelData;

/** The next level to celebrate: the rewards that have reached it have landed. */
export const levelToCollect = ({ userAccount }: RootState): ReachedLevel | undefined => {
  const [next] = userAccount.reachedLevels;
  return next && next.level <= landedLevel(userAccount).level ? next : undefined;
};

export const shownLevel = (state: RootState): ShownLevel =>
  levelToCollect(state)?.below ?? landedLevel(state.userAccount);
