import {
  type EnergyData,
  type LevelData,
  type LevelUp,
  MissionTypes,
  NewsTypes,
  PLAIN_ACADEMY_COHORT,
  type ShieldsData,
} from '../../src/protocol';
import { HOUR, SECOND } from './clock';
import { tellFriends } from '../profile/friends';
import { advanceMission } from '../events/missionProgress';
import type { Human } from './people';
import type { World } from '../world';

export const MAX_ENERGY = 50;
const REFILL_UNITS = 5;
const LEVEL_ENERGY = 5;
const LEVEL_GOLD = 1;
const NEWSWORTHY_LEVEL = 10;

const refillPeriod = (human: Human) => (human.mvp.pass ? HOUR / 2 : HOUR);
const refills = (human: Human) => !(human.cohort === PLAIN_ACADEMY_COHORT && human.academy.level < 3);

/** Adds the energy refilled since the last change. It is calculated when somebody asks; no timer runs for it. */
export function energyOf(world: World, human: Human): number {
  const now = world.clock.now();
  const { energy } = human;
  if (energy.amount >= MAX_ENERGY || !refills(human)) {
    energy.since = now;
    return energy.amount;
  }
  const period = refillPeriod(human);
  const periods = Math.floor((now - energy.since) / period);
  energy.amount = Math.min(MAX_ENERGY, energy.amount + periods * REFILL_UNITS);
  energy.since += periods * period;
  return energy.amount;
}

export function changeEnergy(world: World, human: Human, by: number): void {
  energyOf(world, human);
  human.energy.amount = Math.max(0, human.energy.amount + by);
}

export function energyData(world: World, human: Human): EnergyData {
  const energy = energyOf(world, human);
  const period = refillPeriod(human);
  return {
    energy,
    maxEnergy: MAX_ENERGY,
    nextEnergyIn: world.clock.secondsTo(human.energy.since + period),
    refillTime: period / SECOND,
  };
}

export const shieldsData = ({ shields, maxShields }: Human): ShieldsData => ({ shields, maxShields });

export const skillForLevel = (level: number) => 100 + 25 * (level - 1);

export function levelData(human: Human, levelUpData: LevelUp[] = []): LevelData {
  return {
    level: human.level,
    levelSkill: human.skill,
    levelMaxSkill: skillForLevel(human.level),
    ...(levelUpData.length > 0 ? { levelUp: true } : {}),
    levelUpData,
  };
}

/** Adds skill and pays for each level reached. Returns these levels. */
export function gainSkill(world: World, human: Human, amount: number): LevelUp[] {
  const reached: LevelUp[] = [];
  human.skill += amount;
  while (human.skill >= skillForLevel(human.level)) {
    human.skill -= skillForLevel(human.level);
    human.level += 1;
    changeEnergy(world, human, LEVEL_ENERGY);
    human.gold += LEVEL_GOLD;
    reached.push({
      level: human.level,
      levelMaxSkill: skillForLevel(human.level),
      energyReward: LEVEL_ENERGY,
      hardCurrencyReward: LEVEL_GOLD,
    });
  }
  if (reached.length > 0) advanceMission(world, human, MissionTypes.LEVELS, reached.length);
  if (reached.some(({ level }) => level === NEWSWORTHY_LEVEL)) tellFriends(world, human, NewsTypes.LEVEL_10);
  return reached;
}

/** Energy and gold without the rewards of the new levels: some requests let the client show these separately. */
export function balancesBeforeLevels(world: World, human: Human, levels: LevelUp[]) {
  const energy = energyData(world, human);
  return {
    energyData: { ...energy, energy: energy.energy - levels.reduce((sum, level) => sum + level.energyReward, 0) },
    hardCurrency: human.gold - levels.reduce((sum, level) => sum + level.hardCurrencyReward, 0),
  };
}
