import type { AdventGift, Reward } from '../../src/protocol';
import { balancesBeforeLevels, levelData } from '../core/balances';
import type { Gets, Posts } from '../server/handlers';
import type { Human } from '../core/people';
import { Refused } from '../server/refused';
import { payRewards } from '../core/rewards';
import { matchdayOf } from '../core/season';
import type { World } from '../world';

const DAYS = 25;
const today = (world: World, { advent }: Human) => advent.day ?? Math.min(DAYS, matchdayOf(world));

const rewardsOn = (day: number): Reward[] =>
  day === DAYS
    ? [
        { type: 'energy', amount: 100 },
        { type: 'hardCurrency', amount: 20 },
      ]
    : [
        day % 5 === 0
          ? { type: 'hardCurrency', amount: 3 }
          : day % 2 === 0
            ? { type: 'skill', amount: 20 * day }
            : { type: 'energy', amount: 10 + day },
      ];

const giftsOf = (world: World, human: Human): Record<string, AdventGift> =>
  Object.fromEntries(
    Array.from({ length: DAYS }, (_, index): [string, AdventGift] => {
      const day = index + 1;
      const isCurrent = day === today(world, human);
      const collected = human.advent.collected.has(day);
      return [String(day), { isCurrent, collected, rewards: isCurrent || collected ? rewardsOn(day) : null }];
    }),
  );

export const adventIsWaiting = (world: World, human: Human) =>
  human.academy.level === 4 && !human.advent.collected.has(today(world, human));

export const adventGets: Gets<'calendar-reward/calendar-gifts/winter'> = {
  'calendar-reward/calendar-gifts/winter': ({ world, player }) => ({
    gifts: giftsOf(world, player),
    currentDay: today(world, player),
  }),
};

export const adventPosts: Posts<'calendar-reward/collect-gift/winter'> = {
  'calendar-reward/collect-gift/winter': ({ world, player }) => {
    const day = today(world, player);
    if (player.advent.collected.has(day)) throw new Refused("Today's gift is already collected");
    player.advent.collected.add(day);
    const levels = payRewards(world, player, rewardsOn(day));
    return {
      gifts: giftsOf(world, player),
      ...balancesBeforeLevels(world, player, []),
      ...(levels ? { levelData: levelData(player, levels) } : {}),
    };
  },
};
