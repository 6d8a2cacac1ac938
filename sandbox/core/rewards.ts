import type { LevelUp, Reward } from '../../src/protocol';
import { changeEnergy, gainSkill, skillForLevel } from './balances';
import { giftPossession } from '../match/matchGains';
import { addMvpPoints } from '../mvp/mvpPoints';
import type { Human } from './people';
import type { World } from '../world';

/** Pays what a gift or a prize holds. Answers the levels reached when there was skill in it, else nothing. */
export function payRewards(world: World, human: Human, rewards: readonly Reward[]): LevelUp[] | undefined {
  let levels: LevelUp[] | undefined;
  for (const { type, amount } of rewards) {
    if (type === 'energy') changeEnergy(world, human, amount);
    else if (type === 'hardCurrency') human.gold += amount;
    else if (type === 'shield') human.shields = Math.min(human.maxShields, human.shields + amount);
    else if (type === 'possession') giftPossession(world, human, amount);
    else if (type === 'mvpPoints') addMvpPoints(world, human, amount);
    else {
      const skill = type === 'skill' ? amount : skillForLevel(human.level) - human.skill;
      levels = [...(levels ?? []), ...gainSkill(world, human, skill)];
    }
  }
  return levels;
}
