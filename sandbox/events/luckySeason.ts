import {
  type CloverProgress,
  type CloverTier,
  type LevelUp,
  LUCKY_CARD_SEASON_NUMBER,
  type LuckyTier,
  type Reward,
} from '../../src/protocol';
import { changeEnergy, energyData, gainSkill } from '../core/balances';
import type { Gets, Posts } from '../server/handlers';
import type { Human } from '../core/people';
import { Refused } from '../server/refused';
import type { World } from '../world';

const TIERS: readonly Reward[] = [
  { type: 'energy', amount: 10 },
  { type: 'skill', amount: 100 },
  { type: 'energy', amount: 20 },
  { type: 'skill', amount: 250 },
  { type: 'energy', amount: 30 },
  { type: 'skill', amount: 500 },
  { type: 'energy', amount: 50 },
  { type: 'energy', amount: 300 }, // the grand prize, which players collect themselves
];
const CLOVER_WORTH = [0, 1, 2, 5];
const targetOf = (tier: number) => 5 + 5 * tier;
const rewardOf = (tier: number): Reward => TIERS[tier - 1] ?? { type: 'energy', amount: 0 };

export const isLuckySeason = ({ season }: World) => season.number === LUCKY_CARD_SEASON_NUMBER;

const tierRecord = (tier: number, earned: number, added: number, isCollected = false): CloverTier => ({
  tier: { current: tier, max: TIERS.length },
  clovers: { earned, target: targetOf(tier), added },
  rewards: isCollected ? [] : [rewardOf(tier)],
});

export const cloverProgressOf = (world: World, { clovers }: Human): CloverProgress | undefined =>
  isLuckySeason(world) ? { currentTier: tierRecord(clovers.tier, clovers.earned, 0, clovers.collected) } : undefined;

/** Adds the clovers of a flip. A full tier is paid at once, except the last one, which the player collects. */
export function addClovers(
  world: World,
  human: Human,
  cards: number,
): { progress: CloverProgress; levels?: LevelUp[] } {
  const { clovers } = human;
  const { tier } = clovers;
  const target = targetOf(tier);
  const added = Math.min(CLOVER_WORTH[cards] ?? 0, target - clovers.earned);
  clovers.earned += added;
  const currentTier = tierRecord(tier, clovers.earned, added, clovers.collected);
  if (clovers.earned < target || tier === TIERS.length) return { progress: { currentTier } };
  Object.assign(clovers, { tier: tier + 1, earned: 0 });
  const reward = rewardOf(tier);
  if (reward.type === 'energy') changeEnergy(world, human, reward.amount);
  const levels = reward.type === 'skill' ? gainSkill(world, human, reward.amount) : undefined;
  return { progress: { currentTier, nextTier: tierRecord(tier + 1, 0, 0) }, ...(levels ? { levels } : {}) };
}

export const luckyPrizeOf = (world: World, { clovers }: Human): Reward | undefined =>
  isLuckySeason(world) &&
  !clovers.collected &&
  clovers.tier === TIERS.length &&
  clovers.earned === targetOf(TIERS.length)
    ? rewardOf(TIERS.length)
    : undefined;

export const luckyGets: Gets<'lucky-season/rewards'> = {
  'lucky-season/rewards': ({ player }) => {
    const rows = TIERS.map((reward, index): LuckyTier => {
      const tier = index + 1;
      const last = tier === TIERS.length;
      return {
        reward,
        locked: tier > player.clovers.tier,
        isCurrent: tier === player.clovers.tier,
        collected: last ? player.clovers.collected : tier < player.clovers.tier,
      };
    });
    const grandReward = rows.pop();
    if (!grandReward) throw new Error('No tiers');
    return { grandReward, rewards: rows };
  },
};

export const luckyPosts: Posts<'lucky-season/collect'> = {
  'lucky-season/collect': ({ world, player }) => {
    const prize = luckyPrizeOf(world, player);
    if (!prize) throw new Refused('There is nothing to collect');
    player.clovers.collected = true;
    changeEnergy(world, player, prize.amount);
    return { energyData: energyData(world, player) };
  },
};
