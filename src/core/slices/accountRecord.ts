import type { Account, DailyRewards } from '../../protocol';
import { stamped } from './stamped';
import type { SkillProtection, UserAccount } from './userAccount';

/** The part of "user/account" that is stored; fields missing in the answer keep their value. */
export type AccountRecord = Pick<Account, Exclude<keyof Account & keyof UserAccount, 'announcements'>> & {
  skillProtection: SkillProtection;
};

export type AnsweredField = keyof AccountRecord & keyof UserAccount;

const asItComes = <Value>(value: Value) => value;
const eachStamped = <Item extends object>(items: Item[], now: number) => items.map((item) => stamped(item, now));

export const NO_REWARDS: DailyRewards = {
  hardCurrency: { collectIn: 1000, amount: 0 },
  calendar: { day: 1, collectIn: 1000, rewards: [] },
};

/** Converts each field of an account answer for the store. */
const KEPT: { [Field in AnsweredField]: (value: AccountRecord[Field], now: number) => UserAccount[Field] } = {
  hardCurrency: asItComes,
  academyLevel: asItComes,
  activeTeam: asItComes,
  activeNationalTeam: asItComes,
  levelData: asItComes,
  energyData: stamped,
  shieldsData: stamped,
  skillProtection: stamped,
  dailyRewards: (rewards, now) => stamped({ ...NO_REWARDS, ...rewards }, now),
  userOffers: eachStamped,
  isAdmin: asItComes,
  friendsInvites: asItComes,
  transferWindow: stamped,
  banners: eachStamped,
  hasSpecialSeason: asItComes,
  giftsOnPurchasesSeasonNumber: asItComes,
  scheduledNotifications: asItComes,
  hasMissions: asItComes,
  activeBooster: (booster, now) => booster && stamped(booster, now),
  season: asItComes,
};

export const ANSWERED = Object.keys(KEPT) as AnsweredField[];

export const kept = <Field extends AnsweredField>(field: Field, value: AccountRecord[Field], now: number) =>
  KEPT[field](value, now);
