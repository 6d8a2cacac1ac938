import type { ReactNode } from 'react';
import type { modals } from '../../modals';

export const ModalTypes = {
  AcademyRanking: 'academy-ranking',
  AcademyRewards: 'academy-rewards',
  Announcements: 'announcements',
  BecameCaptain: 'became-captain',
  BetterPack: 'better-pack',
  Chat: 'chat',
  CompetitionReward: 'competition-reward',
  ConversionPackOffer: 'conversion-pack-offer',
  DailyRewards: 'daily-rewards',
  Error: 'error',
  ExitApp: 'exit-app',
  FacebookGroup: 'facebook-group',
  FacebookPage: 'facebook-page',
  Friends: 'friends',
  Generic: 'generic',
  GuestLoginSync: 'guest-login-sync',
  InviteFriends: 'invite-friends',
  KickedOut: 'kicked-out',
  KickedPlayer: 'kicked-player',
  LevelUp: 'level-up',
  LiveMatchReward: 'live-match-reward',
  LockedMatchInfo: 'locked-match-info',
  LuckyPick: 'lucky-pick',
  LuckySeasonSlider: 'lucky-season-slider',
  LuckySeasonRewards: 'lucky-season-rewards',
  LuckySeasonCollectLastTier: 'lucky-season-collect-last-tier',
  MatchPlayRanking: 'match-play-ranking',
  MatchRewards: 'match-rewards',
  Missions: 'missions',
  MissionsCompleted: 'missions-completed',
  MissionsMedalsGift: 'missions-medals-gift',
  MissionsRaffleWin: 'missions-raffle-win',
  Mvp: 'mvp',
  MvpPass: 'mvp-pass',
  MvpPassLockedRewards: 'mvp-pass-locked-rewards',
  MvpPassTotalRewards: 'mvp-pass-total-rewards',
  MvpReminder: 'mvp-reminder',
  NationalTeamProfile: 'national-team-profile',
  NationalTeamSelected: 'national-team-selected',
  News: 'news',
  NoEnergyOffer: 'no-energy-offer',
  NoHardCurrency: 'no-hard-currency',
  OpenPurchaseGift: 'open-purchase-gift',
  PlayerAppointedCaptain: 'player-appointed-captain',
  PlayerProfile: 'player-profile',
  PossessionMatchConfirmation: 'possession-match-confirmation',
  RatingReward: 'rating-reward',
  RatingStars: 'rating-stars',
  RecommendedUpdate: 'recommended-update',
  Shop: 'shop',
  SkillProtection: 'skill-protection',
  StarterPacks: 'starter-packs',
  SpecialDoublePacks: 'special-double-packs',
  TakeOverTeam: 'take-over-team',
  TeamProfile: 'team-profile',
  TeamMerged: 'team-merged',
  TeamRankings: 'team-rankings',
  TrainingRanking: 'training-ranking',
  TrainingCourtLevelUp: 'training-court-level-up',
  TrainingRoundReward: 'training-round-reward',
  TrainingRewards: 'training-rewards',
  TrainingsEvent: 'trainings-event',
  TrainingsEventClosed: 'trainings-event-closed',
  Transfers: 'transfers',
  TransferApproved: 'transfer-approved',
  UserNotice: 'user-notice',
  WebshopDailyStreak: 'webshop-daily-streak',
  WebshopPurchaseNotice: 'webshop-purchase-notice',
  WelcomeTeam: 'welcome-team',
  MVPRankingsQualified: 'mvp-rankings-qualified',
} as const;

export type ModalType = (typeof ModalTypes)[keyof typeof ModalTypes];

/** False for a type of a later version, which the server may name in a refusal. */
export const isModalType = (type: string): type is ModalType => Object.values<string>(ModalTypes).includes(type);

/** How the queue treats this type. */
export interface ModalRules {
  /**
   * It brings or tells something: each subject has an entry of its own, which goes only when the player has seen it. All other types
   * are pages, of which one at a time is open.
   */
  brings?: boolean;
}

type Kinds = typeof modals;

/** The data of an entry are the props of its view. */
type DataOf<Properties> = [keyof Properties] extends [never]
  ? { data?: undefined }
  : object extends Properties
    ? { data?: Properties }
    : { data: Properties };

interface Origin {
  /** The server has told it: other news may open over it. */
  isNews?: boolean;
  /** What it brings or tells, such as "event 5": each answer brings the same in new objects, so its data cannot tell. */
  name?: string;
}

type EntryOf<Kind extends ModalType> = { type: Kind } & Origin &
  (Kinds[Kind]['view'] extends (properties: infer Properties) => ReactNode ? DataOf<Properties> : never);

export type ModalEntry = { [Kind in ModalType]: EntryOf<Kind> }[ModalType];

/** For a refusal that names the modal to open: its only data is the text. */
export type RefusalEntry = { type: ModalType; data: { message: string } } & Origin;
