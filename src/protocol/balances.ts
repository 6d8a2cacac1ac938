import type { Sec } from './values';

/** Gold goes by the name of "hardCurrency". */
export type RewardType = 'skill' | 'hardCurrency' | 'energy' | 'shield' | 'possession' | 'levelUp' | 'mvpPoints';

export interface Reward {
  type: RewardType;
  amount: number;
}

/** Five units come each `refillTime`, below `maxEnergy` only; when full, `nextEnergyIn` is the whole period. */
export interface EnergyData {
  energy: number;
  maxEnergy: number;
  nextEnergyIn: Sec;
  refillTime?: Sec; // an hour when absent
}

export interface ShieldsData {
  shields: number;
  maxShields: number; // 3, or 4 with the extra shield
}

export interface LevelData {
  level: number;
  levelSkill: number;
  levelMaxSkill: number; // skill gathered in this level / needed for the next
  levelUp?: boolean; // this very action reached a level: stops auto-attack
  levelUpData?: LevelUp[]; // only the levels this action reached, oldest first
  energyReward?: number; // of the present level
  hardCurrencyReward?: number;
}

export interface LevelUp {
  level: number;
  levelMaxSkill: number;
  energyReward: number; // 0 for none
  hardCurrencyReward: number;
}
