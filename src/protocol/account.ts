import type { Id, Sec, DateTime, Percent } from './values';
import type { Reward, EnergyData, ShieldsData, LevelData } from './balances';
import type { ActiveNationalTeam, ActiveTeam } from './people';
import type { UserEvent, UserNotice, Announcement } from './events';
import type { AnyOfferType } from './kinds';

/** The game fills in what the server may leave out here (`completeAnswer`). */
export interface Account {
  activeTeam: ActiveTeam | null; // null: the client leaves the game for the team list
  activeNationalTeam: ActiveNationalTeam | null;
  userData: { id: Id; countryId: number; testCohort: number };
  hardCurrency: number;
  academyLevel: 1 | 2 | 3 | 4; // 4: academy done, matches and trainings open
  levelData: LevelData;
  energyData: EnergyData;
  shieldsData: ShieldsData;
  skillProtectionEndsIn: Sec; // 0: none
  dailyRewards: DailyRewards;
  userOffers: Offer[];
  banners: Banner[];
  activeBooster: ActiveBooster | null;
  transferWindow: { status: 'open' | 'closed'; startsIn: Sec; endsIn: Sec }; // startsIn counts while closed, endsIn while open
  season: { number: number; matchday: number }; // matchday 1 to 22
  friendsInvites: FriendsInvites;
  isAdmin: boolean;
  hasSpecialSeason: boolean;
  hasMissions: boolean;
  giftsOnPurchasesSeasonNumber: number; // 0: none
  scheduledNotifications: Record<
    'boosterExpires' | 'newSeason' | 'midTransferWindow' | 'goldOfferStart' | 'goldOfferEnd' | 'energyOfferStart',
    DateTime | number | null // a number: the moment in milliseconds
  >;
  recommendedAppVersion: { android: number; ios: number }; // build numbers; above the client's own: update prompt
  alerts: {
    lastNewsEventId: number;
    hasExpiringNewsEvents: boolean;
    hasUncollectedTrophies: boolean;
    hasCalendarRewardAlert: boolean;
    hasMissionsAlert: boolean;
    pendingTransferRequests: number; // for the captain only
  };
  userEvents: UserEvent[];
  userNotices: UserNotice[]; // listed until acknowledged, queued anew with every load
  announcements: Announcement[]; // newest first; shown from level 10 on
  luckySeasonLastTierReward?: Reward; // energy; the grand prize waits
}

export interface FriendsInvites {
  current: number;
  max: number;
  energyRewardAmount: number;
}

export interface DailyRewards {
  hardCurrency: { amount: number; collectIn: Sec }; // free daily gold in the shop
  calendar: { day: number; collectIn: Sec; rewards: Reward[][] }; // day 1 to 7; exactly seven lists; collectIn 0 opens the calendar
}

export type BoosterType = 'boosterPossession' | 'boosterEnergy' | 'boosterSkill';

export interface ActiveBooster {
  type: BoosterType;
  expiresIn: Sec;
}

export interface Offer {
  offerType: AnyOfferType;
  currencyType: 'energy' | 'hardCurrency';
  productId?: Id; // the shop pack that the offer improves
  pack: {
    id: Id;
    amount?: number;
    oldAmount?: number;
    price?: number;
    purchaseGiftsCount?: number;
    energyAmount?: number;
    hardCurrencyAmount?: number;
  };
  level?: number; // of a starter pack: 1 to 9 (pictures exist for 1 to 5)
  bonusValue?: Percent;
  expiresIn: Sec;
}

export interface Banner {
  type:
    | 'doublePacks'
    | 'mvpPass'
    | 'supercupPacks'
    | 'trainingPacks'
    | 'extraEnergyPacks'
    | 'conversionPack'
    | 'specialPacks'
    | 'trainingsEvent'
    | 'specialDoublePacks'
    | 'luckySeason';
  currencyType?: 'energy' | 'hardCurrency'; // doublePacks: hardCurrency; extraEnergyPacks: energy
  expiresIn: Sec; // when it runs out, every banner of that type goes
  bundlePacks?: BundlePack[]; // supercupPacks, trainingPacks, conversionPack (its first entry; needs an offer of type 7 beside it)
}

export interface BundlePack {
  id: Id;
  type: 'small' | 'medium' | 'large' | 'super';
  energyAmount: number;
  hardCurrencyAmount: number;
  purchaseGiftsCount?: number;
  purchased: boolean;
  freeCollected: boolean;
}
