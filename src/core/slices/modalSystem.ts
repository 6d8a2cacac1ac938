import { createAction } from '@reduxjs/toolkit';
import type { ReactNode } from 'react';
import { shallowEqual } from 'react-redux';
import type { modals } from '../../modals';
import { idsByTime } from '../utilities/ids';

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
  /** May be in the queue more than once. */
  repeats?: boolean;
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
}

type EntryOf<Kind extends ModalType> = { type: Kind } & Origin &
  (Kinds[Kind]['view'] extends (properties: infer Properties) => ReactNode ? DataOf<Properties> : never);

export type ModalEntry = { [Kind in ModalType]: EntryOf<Kind> }[ModalType];

export type QueuedModal = ModalEntry & { addedAt: number };

export const addModal = createAction<ModalEntry>('add_modal');
/** For a refusal that names the modal to open. */
export const addRefusal = createAction<{ type: ModalType; data: { message: string } }>('add_modal');
/** For a press: on top in any case. */
export const bringModal = createAction<ModalEntry>('bring_modal');
/** For what no press has opened: below whatever the player has opened himself. */
export const addUnasked = createAction<ModalEntry>('add_unasked');
export const unshiftModal = createAction<ModalEntry>('unshift_modal');
/** Removes the newest modal, whichever it is. */
export const removeModal = createAction('remove_modal');
/** Removes the modal with this `addedAt`. */
export const closeModal = createAction<number>('close_modal');
/** Puts the modal with this `addedAt` below all others. */
export const postponeModal = createAction<number>('postpone_modal');
/** Remounts the modal with this `addedAt`, which resets its state. */
export const renewModal = createAction<number>('renew_modal');
export const removeModalByType = createAction<ModalType>('remove_modal_by_type');
export const setModalViewZIndex = createAction<number>('set_modal_view_z_index');
export const clearAllModals = createAction('clear_all_modals');

export interface ModalSystem {
  /** Oldest first; the last one is on screen. */
  modals: QueuedModal[];
  modalViewZIndex: number;
}

const initialState: ModalSystem = { modals: [], modalViewZIndex: 1 };

/** Unique, so it also serves as the entry's key. */
const nextAddedAt = idsByTime();

const isMessage = ({ type }: QueuedModal) => type === ModalTypes.Error || type === ModalTypes.Generic;

const add = (state: ModalSystem, entry: ModalEntry, rules: ModalRules): ModalSystem => {
  const { modals } = state;
  const open = rules.repeats ? undefined : modals.find(({ type }) => type === entry.type);
  // A message that still waits below makes way for a new one.
  if (open && (!isMessage(open) || open === modals.at(-1))) return state;
  return { ...state, modals: [...modals.filter((other) => other !== open), { ...entry, addedAt: nextAddedAt() }] };
};

/** One of the same kind that is open already comes to the front as it is, or makes way for one with other data. */
const bring = (state: ModalSystem, entry: ModalEntry, rules: ModalRules): ModalSystem => {
  const { modals } = state;
  const open = rules.repeats ? undefined : modals.findLast(({ type }) => type === entry.type);
  if (!open) return add(state, entry, rules);
  const others = modals.filter((other) => other !== open);
  if (!shallowEqual(open.data, entry.data)) return add({ ...state, modals: others }, entry, rules);
  return open === modals.at(-1) ? state : { ...state, modals: [...others, open] };
};

const wait = (state: ModalSystem, entry: ModalEntry, rules: ModalRules): ModalSystem => {
  const open = topModal(state);
  const added = add(state, entry, rules);
  if (!open || open.isNews || added === state) return added;
  return { ...state, modals: [...added.modals.slice(-1), ...added.modals.slice(0, -1)] };
};

export const modalSystemReducer =
  (kinds: Record<ModalType, ModalRules & Record<string, unknown>>) =>
  (state: ModalSystem = initialState, action: { type: string; payload?: unknown }): ModalSystem => {
    const { modals } = state;
    if (addModal.match(action)) return add(state, action.payload, kinds[action.payload.type]);
    if (bringModal.match(action)) return bring(state, action.payload, kinds[action.payload.type]);
    if (addUnasked.match(action)) return wait(state, action.payload, kinds[action.payload.type]);
    if (unshiftModal.match(action)) {
      return { ...state, modals: [{ ...action.payload, addedAt: nextAddedAt() }, ...modals] };
    }
    if (removeModal.match(action)) return modals.length ? { ...state, modals: modals.slice(0, -1) } : state;
    if (closeModal.match(action)) {
      const kept = modals.filter(({ addedAt }) => addedAt !== action.payload);
      return kept.length === modals.length ? state : { ...state, modals: kept };
    }
    if (postponeModal.match(action)) {
      const isLate = ({ addedAt }: QueuedModal) => addedAt === action.payload;
      return { ...state, modals: [...modals.filter(isLate), ...modals.filter((entry) => !isLate(entry))] };
    }
    if (renewModal.match(action)) {
      const renewed = (entry: QueuedModal) =>
        entry.addedAt === action.payload ? { ...entry, addedAt: nextAddedAt() } : entry;
      return { ...state, modals: modals.map(renewed) };
    }
    if (removeModalByType.match(action)) {
      const kept = modals.filter(({ type }) => type !== action.payload);
      return kept.length === modals.length ? state : { ...state, modals: kept };
    }
    if (setModalViewZIndex.match(action)) return { ...state, modalViewZIndex: action.payload };
    if (clearAllModals.match(action)) return initialState;
    return state;
  };

/** The top modal, not counting messages, which only lie over it. */
export const topModal = ({ modals }: ModalSystem) => modals.findLast((entry) => !isMessage(entry));

export const shownMessage = ({ modals }: ModalSystem) => modals.slice(-1).find(isMessage);
