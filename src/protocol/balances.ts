import type { Sec } from './values';

export type RewardType = 'skill' | 'hardCurrency' | 'energy' | 'shield' | 'possession' | 'levelUp' | 'mvpPoints';

/** HardCurrency is gold. */
export interface Reward {
  type: RewardType;
  amount: number;
}

/** +5 each refillTime, below maxEnergy only; when full, nextEnergyIn is the whole period. */
export interface EnergyData {
  energy: number;
  maxEnergy: number;
  nextEnergyIn: Sec;
  refillTime: Sec;
}

/** MaxShields 3; 4 turns on the extra-shield art. Never 0. */
export interface ShieldsData {
  shields: number;
  maxShields: number;
}

export interface LevelData {
  level: number;
  levelSkill: number;
  levelMaxSkill: number; // skill gathered in this level / needed for the next
  levelUp?: boolean; // this very action reached a level: stops auto-attack
  levelUpData: LevelUp[]; // only the levels this action reached, oldest first; else []
}

/** Numbers always, 0 for none. */
export interface LevelUp {
  level: number;
  levelMaxSkill: number;
  energyReward: number;
  hardCurrencyReward: number;
}
