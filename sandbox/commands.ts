import type { BanData, Banner, Id, Login, Offer, Reward, TrophyClaim, UserEvent, UserNotice } from '../src/protocol';
import type { Force } from './server/forced';
import type { LoggedMessage, LoggedRequest } from './server/log';

/**
 * newcomer: a guest without a name; academy: named, with a club, before the first academy; teamless: academy done, no club;
 * player: in the middle of the game; captain: leads the club, with applications; rich, broke: a player's purse;
 * collector: rewards, news and notices of every kind wait.
 */
export type NamedState = 'newcomer' | 'academy' | 'teamless' | 'player' | 'captain' | 'rich' | 'broke' | 'collector';

/** What a test can change on a player. A list replaces the old one; events and notices get their ids here. */
export interface AccountPatch {
  name?: string;
  energy?: number;
  nextEnergyIn?: number;
  gold?: number;
  level?: number;
  skill?: number;
  shields?: number;
  careerPoints?: number; // each 400 are a past season
  academyLevel?: 1 | 2 | 3 | 4;
  clubId?: Id | 0;
  opponentOf?: Id; // joins the club that is playing against this player's club
  captain?: boolean;
  nationalTeam?: boolean;
  cohort?: number;
  admin?: boolean;
  facebook?: boolean; // players who are connected to Facebook are friends
  ban?: BanData | null;
  protectedFor?: number; // seconds
  calendarOpensIn?: number;
  calendarDay?: number;
  freeGoldIn?: number;
  trainingPossession?: number; // won in the running training
  chatMessages?: number; // number of old messages to add to the club's chat
  adventDay?: number; // of the winter calendar, 1 to 25
  winterGifts?: number[]; // days whose gifts have been collected
  medals?: Record<number, number>; // won in the missions, by type
  missions?: Record<number, number>; // progress on the current level, by type
  mvpPoints?: number;
  mvpPass?: boolean;
  purchaseGifts?: number;
  clovers?: { tier: number; earned: number };
  offers?: Offer[];
  banners?: Banner[];
  news?: { type: number; gift?: Reward; damage?: Reward }[]; // sent by a team-mate
  events?: Unnumbered<UserEvent>[];
  notices?: Unnumbered<UserNotice>[];
  claims?: Unnumbered<TrophyClaim>[];
  nextOutcomes?: number[]; // of the next flips
  nextShots?: boolean[]; // whether the next shots score
}

type Unnumbered<T> = T extends unknown ? Omit<T, 'id'> : never;

export interface SignedIn {
  token: string;
  deviceId: string;
  login: Login;
}

export interface SandboxLog {
  requests: LoggedRequest[];
  messages: LoggedMessage[];
  subscriptions: { player: Id; channels: string[] }[];
}

/** For each control: [what it takes, what it returns]. */
export interface Commands {
  reset: [{ seed?: number }, void];
  signIn: [{ state: NamedState; deviceId?: string; patch?: AccountPatch }, SignedIn];
  patch: [{ player: Id; patch: AccountPatch }, void];
  force: [{ method: 'GET' | 'POST' | '*'; path: string; force: Force }, void];
  clearForced: [Record<never, never>, void];
  maintenance: [{ on: boolean }, void];
  lowestBuild: [{ build: number }, void];
  lean: [{ on: boolean }, void];
  season: [{ number: number }, void];
  moveClock: [{ seconds: number }, void];
  matchday: [{ day: number }, void];
  pace: [{ round?: number; play?: number }, void];
  overtime: [Record<never, never>, void];
  purchase: [{ player: Id; packId?: Id; mvpPass?: boolean }, void];
  send: [{ channel: string; events: { event: string; data?: unknown }[] }, void];
  late: [{ ms: number }, void];
  cut: [{ player?: Id }, void];
  refuseConnections: [{ retry: boolean | 'later' | null }, void];
  holdReady: [{ hold: boolean }, void];
  log: [Record<never, never>, SandboxLog];
  clearLog: [Record<never, never>, void];
}
