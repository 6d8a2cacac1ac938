import type { Id, Sec, Percent } from './values';
import type { Reward } from './balances';
import type { EitherTeam, Logo, RankedPlayer, Trophy } from './people';
import type { BoosterType } from './account';

/** Listed by tier. */
export interface MvpReward {
  rewardTier: number; // 1 to 25; 0 is an extra reward that may be there
  targetPoints: number;
  passRequired: boolean;
  collected: boolean;
  reward:
    | Reward
    | { type: 'specialBall' | 'specialGifts' | 'specialCards' | 'extraShield' }
    // `time` is the full length; `expiresIn` is 0 while the booster does not run
    | { type: BoosterType; amountPercentage?: Percent; time: Sec; expiresIn: Sec };
}

/** In order of place. */
export interface MvpRank {
  user: RankedPlayer;
  team?: { logo?: Logo };
  points: number;
  giftType?: number; // 1 to 5; others bring no gift
}

export interface Mvp {
  mvp: { rewards: MvpReward[]; points: number };
  mvpPointsInfo: { playerScored: number; teamVictory: number; teamScored: number; teamConceded: number };
  rankings: MvpRank[]; // [] while the player is not qualified
  rankingsReward?: { id: Id; competition: { giftType: 1 | 2 | 3 | 4 | 5 }; rewards: Reward[] };
  previousSeason?: { mvpRewards: MvpReward[]; mvpRankings: MvpRank[]; rewardsExpireIn: Sec };
}

export interface LuckyTier {
  reward: Reward;
  locked: boolean;
  isCurrent: boolean;
  collected: boolean;
}

/** The current level of one mission. */
export interface Mission {
  id: Id;
  type: number;
  progress: number;
  target: number;
  targetPosition?: number;
  finished: boolean;
  collected: boolean;
  reward: Reward;
  earnedMedals: number;
  maxMedals: number;
}

/** Without id it cannot be opened; the track ends at 30 medals. */
export interface MedalGift {
  id?: Id;
  level: 1 | 2 | 3;
  requiredMedals: number;
  collected: boolean;
  rewards: Reward[];
}

export interface AdventGift {
  isCurrent: boolean;
  collected: boolean;
  rewards: Reward[] | null; // a list for the current and the collected days
}

export interface EnergyPack {
  id: Id;
  type: PackSize;
  amount: number;
  oldAmount?: number;
  price: number; // in gold
}

export interface GoldPack {
  id: Id;
  type: PackSize;
  amount: number;
  purchaseGiftsCount?: number;
}

type PackSize = 'mini' | 'small' | 'medium' | 'large' | 'super' | 'mega';

export interface PlayerSeason {
  seasonNumber: number;
  trophies: Trophy[];
  teams: { team: EitherTeam; points: number }[];
}

export interface DeleteProcess {
  endsIn: Sec; // 0: no deletion scheduled
}
