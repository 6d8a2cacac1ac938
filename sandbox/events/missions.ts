import { type MedalGift, type Mission, type Reward, UserEventTypes } from '../../src/protocol';
import { balancesBeforeLevels, changeEnergy, energyData, levelData } from '../core/balances';
import { addEvent } from '../home/inbox';
import type { Gets, Posts } from '../server/handlers';
import { MISSIONS } from './missionProgress';
import type { Human } from '../core/people';
import { Refused, found } from '../server/refused';
import { payRewards } from '../core/rewards';

const LAST_MEDAL = MISSIONS.reduce((sum, { medals }) => sum + medals, 0);

const GIFTS: readonly Omit<MedalGift, 'collected'>[] = [
  { id: 1, level: 1, requiredMedals: 6, rewards: [{ type: 'energy', amount: 30 }] },
  {
    id: 2,
    level: 2,
    requiredMedals: 24,
    rewards: [
      { type: 'energy', amount: 60 },
      { type: 'skill', amount: 500 },
    ],
  },
  {
    id: 3,
    level: 3,
    requiredMedals: LAST_MEDAL,
    rewards: [
      { type: 'energy', amount: 150 },
      { type: 'hardCurrency', amount: 30 },
    ],
  },
];

const rewardFor = (level: number): Reward => ({ type: 'energy', amount: 5 * level });

function missionsOf({ missions }: Human): Mission[] {
  return MISSIONS.map(({ type, medals, target, targetPosition }) => {
    const { level, done } = missions.progress.get(type) ?? { level: 1, done: 0 };
    const complete = level > medals;
    const shown = Math.min(level, medals);
    const position = targetPosition?.(shown);
    return {
      id: type,
      type,
      progress: complete ? target(shown) : done,
      target: target(shown),
      ...(position ? { targetPosition: position } : {}),
      finished: complete || done >= target(shown),
      collected: complete,
      reward: rewardFor(shown),
      earnedMedals: level - 1,
      maxMedals: medals,
    };
  });
}

const medalsOf = (human: Human) => missionsOf(human).reduce((sum, { earnedMedals }) => sum + earnedMedals, 0);

/** A gift that needs more medals has no id, so the client cannot open it. */
const giftsOf = (human: Human): MedalGift[] =>
  GIFTS.map(({ id, ...gift }) => ({
    ...gift,
    ...(id && gift.requiredMedals <= medalsOf(human) ? { id } : {}),
    collected: human.missions.openedGifts.has(id ?? 0),
  }));

export const hasFinishedMission = (human: Human) =>
  missionsOf(human).some(({ finished, collected }) => finished && !collected) ||
  giftsOf(human).some(({ id, collected }) => id !== undefined && !collected);

export const missionGets: Gets<'missions'> = {
  missions: ({ player }) => ({
    missions: missionsOf(player),
    missionsEndsIn: 0,
    gifts: giftsOf(player),
    medalsCount: medalsOf(player),
  }),
};

export const missionPosts: Posts<'missions/collect' | 'missions/collect-gift'> = {
  'missions/collect': ({ world, player }, { missionId }) => {
    const mission = found(
      missionsOf(player).find(({ id }) => id === missionId),
      'Mission',
    );
    if (!mission.finished || mission.collected) throw new Refused('This mission is not finished');
    player.missions.progress.set(mission.type, { level: mission.earnedMedals + 2, done: 0 });
    changeEnergy(world, player, mission.reward.amount);
    if (medalsOf(player) === LAST_MEDAL) addEvent(world, player, { type: UserEventTypes.MISSIONS_COMPLETED });
    return {
      missions: missionsOf(player),
      energyData: energyData(world, player),
      gifts: giftsOf(player),
      medalsCount: medalsOf(player),
    };
  },

  'missions/collect-gift': ({ world, player }, { id }) => {
    const gift = giftsOf(player).find((each) => each.id === id);
    if (!gift || gift.collected) throw new Refused('This gift cannot be opened');
    player.missions.openedGifts.add(id);
    const levels = payRewards(world, player, gift.rewards);
    return {
      ...balancesBeforeLevels(world, player, []),
      ...(levels ? { levelData: levelData(player, levels) } : {}),
      gifts: giftsOf(player),
    };
  },
};
