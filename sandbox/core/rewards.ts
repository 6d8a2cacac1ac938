import type { LevelUp, Reward, RewardType } from '../../src/protocol';
import { changeEnergy, gainSkill, skillForLevel } from './balances';
import { giftPossession } from '../match/matchGains';
import { addMvpPoints } from '../mvp/mvpPoints';
import type { Human } from './people';
import type { World } from '../world';

/** How each kind of reward is paid. Kinds that bring skill return the levels reached. */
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

/** Pays the rewards of a gift or a prize. Returns the levels reached, or nothing if there was no skill among them. */
export function payRewards(world: World, human: Human, rewards: readonly Reward[]): LevelUp[] | undefined {
  const reached = rewards.flatMap(({ type, amount }) => {
    const levels = payments[type](world, human, amount);
    return levels ? [levels] : [];
  });
  return reached.length > 0 ? reached.flat() : undefined;
}
