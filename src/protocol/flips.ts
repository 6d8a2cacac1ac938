import type { Refusal } from './envelope';
import type { Id, Percent } from './values';
import type { Reward, EnergyData, ShieldsData, LevelData } from './balances';
import type { Player, TeamBadge } from './people';
import type { Offer, Banner } from './account';
import type { CourtLevelUp } from './play';

/** Each part may be absent. */
export interface Bonuses {
  possession?: { live?: Percent; home?: Percent; specialBall?: Percent; booster?: Percent; anniversary?: Percent }; // home: match plays only
  skill?: { specialCards?: Percent; booster?: Percent; anniversary?: Percent }; // a training's own +100 % is not in here
  gift?: { specialGifts?: Percent };
}

export interface CloverTier {
  tier: { current: number; max: number };
  clovers: { earned: number; target: number; added: number };
  rewards: Reward[];
}

/** Of season 54, else absent or empty; a filled tier below the last needs nextTier. */
export interface CloverProgress {
  currentTier?: CloverTier;
  nextTier?: CloverTier;
}

export interface Opponent {
  user: Player;
  team?: TeamBadge;
}

export interface Candidate extends Opponent {
  rewardType: 'skill' | 'energy' | 'possession';
  jackpot: boolean;
}

export interface SpinPlayed {
  success: true;
  cards: [number, number, number];
  outcome: number; // one of the 26 outcomes
  reward?: Reward; // absent exactly for jump shot, help and lucky pick: a reward here hides the shot
  cost: number; // energy taken; the client splits a shield reward by it
  energyData: EnergyData;
  shieldsData: ShieldsData; // after the flip, its reward and the shield overflow
  levelData?: LevelData; // when skill was won
  opponent?: Opponent; // jump shot
  players?: Candidate[] | null; // help: exactly three; do not draw a help outcome without them
  cloverProgress?: CloverProgress; // training and match play
  newTrainingId?: Id; // qualifier won
  courtLevelUp?: CourtLevelUp; // training
  stadiumLevelUp?: boolean;
  ftueDeal?: number; // academy: step finished; number of the scripted deal
}

export interface SpinRefused extends Refusal {
  type?: 'no-energy' | 'play-finished' | 'training-finished' | 'event-finished' | 'error';
  userOffers?: Offer[]; // always with "no-energy", may be []
  banners?: Banner[];
  mvpPassRewards?: { tier: number; promotedRewards: Reward[] }; // "no-energy"
}

/** The answer of every ".../shoot". */
export interface Shot {
  success: true;
  levelData?: LevelData; // when skill was won
  scored: boolean;
  reward: Reward; // a reward also when blocked
  addedPossession: number; // 0 when blocked, above 0 when scored
  opponentShields: number;
  opponentMaxShields?: number; // at the moment of the shot; 3 when absent
  newTrainingId?: Id;
}

export interface LuckyPick {
  success: true;
  reward?: Reward;
  levelData?: LevelData;
  energyData: EnergyData;
  shieldsData: ShieldsData;
  players?: Candidate[];
  opponent?: Opponent;
}
