import type { LevelUp, Reward, RewardType } from '../../src/protocol';
import { changeEnergy, gainSkill, skillForLevel } from './balances';
import { giftPossession } from '../match/matchGains';
import { addMvpPoints } from '../mvp/mvpPoints';
import type { Human } from './people';
import type { World } from '../world';

/** What each kind does to a player; those that bring skill answer the levels reached. */
const payments: Record<RewardType, (world: World, human: Human, amount: number) => LevelUp[] | void> = {
  energy: changeEnergy,
  hardCurrency: (_, human, amount) => {
    human.gold += amount;
  },
  shield: (_, human, amount) => {
    human.shields = Math.min(human.maxShields, human.shields + amount);
  },
  possession: giftPossession,
  mvpPoints: addMvpPoints,
  skill: gainSkill,
  levelUp: (world, human, amount) =>
    Array.from({ length: amount }).flatMap(() => gainSkill(world, human, skillForLevel(human.level) - human.skill)),
};

/** Pays what a gift or a prize holds. Answers the levels reached when there was skill in it, else nothing. */
export function payRewards(world: World, human: Human, rewards: readonly Reward[]): LevelUp[] | undefined {
  const reached = rewards.flatMap(({ type, amount }) => {
    const levels = payments[type](world, human, amount);
    return levels ? [levels] : [];
  });
  return reached.length > 0 ? reached.flat() : undefined;
}
