import type { LevelData, LevelUp } from '../../protocol';
import type { RootState } from '../../store';
import type { UserAccount } from './userAccount';

type ShownLevel = Pick<LevelData, 'level' | 'levelSkill' | 'levelMaxSkill'>;

/** A reached level whose reward is not collected yet. Until then the header shows `below`, the full bar of the level before. */
export interface ReachedLevel extends LevelUp {
  below: ShownLevel;
}

/** Gains of an answer whose rewards are still flying to the counters. */
export interface UnseenGains {
  /** The source of the gains, such as "flip". */
  name: string;
  energy: number;
  gold: number;
  shields: number;
  /** Before the answer, if that has changed it. */
  levelData?: LevelData;
}

const sumOf = <Item>(items: readonly Item[], amount: (item: Item) => number) =>
  items.reduce((total, item) => total + amount(item), 0);

/** The balances as the header will show them when all rewards have landed; those of uncollected levels are not included. */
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

/** The next level to celebrate, once the rewards that reached it have landed. */
export const levelToCollect = ({ userAccount }: RootState): ReachedLevel | undefined => {
  const [next] = userAccount.reachedLevels;
  return next && next.level <= landedLevel(userAccount).level ? next : undefined;
};

export const shownLevel = (state: RootState): ShownLevel =>
  levelToCollect(state)?.below ?? landedLevel(state.userAccount);
