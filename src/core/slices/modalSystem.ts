import { creator } from '../actions/creator';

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

/** A refusal of the server may name a kind that only a later version of the game has. */
export const isModalType = (type: string): type is ModalType => Object.values<string>(ModalTypes).includes(type);

export interface ModalEntry {
  /** One of `ModalTypes`, or whatever a refusal of the server names. */
  type: string;
  data?: object;
  priority?: number;
}

export interface QueuedModal extends ModalEntry {
  addedAt: number;
}

const PRIORITIES: Record<string, number> = {
  news: 80,
  'user-notice': 81,
  'competition-reward': 82,
  'daily-rewards': 84,
  'no-hard-currency': 90,
  generic: 101,
  error: 103,
  'kicked-out': 104,
  'no-energy-offer': 1,
  'better-pack': 1,
  'welcome-team': 1,
  'transfer-approved': 1,
};

/** Kinds that may wait in the queue more than once. */
const REPEATABLE: readonly string[] = ['competition-reward', 'user-notice', 'webshop-purchase-notice'];

export const addModal = creator<ModalEntry>('add_modal');
export const unshiftModal = creator<ModalEntry>('unshift_modal');
export const removeModal = creator('remove_modal');
export const removeModalByType = creator<string>('remove_modal_by_type');
export const setModalViewZIndex = creator<number>('set_modal_view_z_index');
export const clearAllModals = creator('clear_all_modals');

export interface ModalSystem {
  /** Oldest first; the last one is on screen. */
  modals: QueuedModal[];
  modalViewZIndex: number;
}

const initialState: ModalSystem = { modals: [], modalViewZIndex: 1 };

let lastAddedAt = 0;
/** Also tells two entries of one kind apart, so that each is drawn anew. */
const nextAddedAt = () => (lastAddedAt = Math.max(Date.now(), lastAddedAt + 1));

const add = (state: ModalSystem, entry: ModalEntry): ModalSystem => {
  const { modals } = state;
  if (!REPEATABLE.includes(entry.type) && modals.some(({ type }) => type === entry.type)) return state;
  const priority = entry.priority || PRIORITIES[entry.type] || 0;
  return { ...state, modals: [...modals, { ...entry, priority, addedAt: nextAddedAt() }] };
};

export const modalSystemReducer = (
  state: ModalSystem = initialState,
  action: { type: string; payload?: unknown },
): ModalSystem => {
  const { modals } = state;
  if (addModal.match(action)) return add(state, action.payload);
  if (unshiftModal.match(action)) {
    return { ...state, modals: [{ ...action.payload, addedAt: nextAddedAt() }, ...modals] };
  }
  if (removeModal.match(action)) return modals.length ? { ...state, modals: modals.slice(0, -1) } : state;
  if (removeModalByType.match(action)) {
    const kept = modals.filter(({ type }) => type !== action.payload);
    return kept.length === modals.length ? state : { ...state, modals: kept };
  }
  if (setModalViewZIndex.match(action)) return { ...state, modalViewZIndex: action.payload };
  if (clearAllModals.match(action)) return initialState;
  return state;
};
