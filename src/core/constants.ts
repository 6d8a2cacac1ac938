import { NewsTypes, type RewardType } from '../protocol';

export const HARD_CURRENCY = 'gold';
export const MAX_SHIELDS = 3;
/** What one refill gives. */
export const ENERGY_REFILL_UNITS = 5;
/** The academy level from which matches and bundle packs are open. */
export const MATCH_REQUIRED_ACADEMY_LEVEL = 4;
export const CHAT_MAX_ONLINE_PLAYERS = 24;
/** Seconds: a play of a match is live in its last three minutes. */
export const LIVE_PLAY_COUNTDOWN = 180;
/** Seconds after which a stored list of translations is fetched again. */
export const LOCALE_LAST_UPDATED_PERIOD = 21600;
export const DEFAULT_UUID = '00000000-0000-0000-0000-000000000000';
export const MAX_MATCHDAYS = 22;
export const TEAM_MERGE_MIN_PLAYERS = 12;
export const GUEST_LOGIN_SYNC_REMINDER_LEVEL = 36;

export const TransferWindowStatuses = { OPEN: 'open', CLOSED: 'closed' } as const;

export const BannerTypes = {
  DOUBLE_PACKS: 'doublePacks',
  MVP_PASS: 'mvpPass',
  SUPERCUP_PACKS: 'supercupPacks',
  TRAINING_PACKS: 'trainingPacks',
  EXTRA_ENERGY_PACKS: 'extraEnergyPacks',
  CONVERSION_PACK: 'conversionPack',
  SPECIAL_PACKS: 'specialPacks',
  TRAININGS_EVENT: 'trainingsEvent',
  SPECIAL_DOUBLE_PACKS: 'specialDoublePacks',
  LUCKY_SEASON: 'luckySeason',
} as const;

export const SOCIAL_PLATFORM_NAME: Record<number, string> = { 1: 'Facebook', 2: 'Google', 3: 'Apple', 4: 'Guest' };

export const ACTIVE_NEWS_EVENTS_TYPES: readonly number[] = Object.values(NewsTypes);
export const COLLECTABLE_NEWS_ITEMS: readonly number[] = [
  NewsTypes.GIFT,
  NewsTypes.LEVEL_10,
  NewsTypes.FACEBOOK,
  NewsTypes.MVP_PASS,
];

export const MVP_OFFER_TAG_REWARDS: readonly string[] = [
  'energy',
  'skill',
  'possession',
  'hardCurrency',
] satisfies RewardType[];

export const CUPS_ROUND_TITLES: Record<number, string> = {
  1: 'Round of 16',
  2: 'Quarter finals',
  3: 'Semi-finals',
  4: 'Finals',
};

export const REPORT_TYPES = { userName: 1, teamName: 2, chatMessage: 3 } as const;

/** In the order of the language page; any other device language counts as English. */
export const ACTIVE_LANGUAGES = {
  sr: 'Srpski',
  de: 'Deutsch',
  en: 'English',
  es: 'Español',
  mx: 'Español (Latinoamérica)',
  fr: 'Français',
  hr: 'Hrvatski',
  it: 'Italiano',
  nl: 'Nederlands',
  pl: 'Polski',
  pt: 'Português',
  br: 'Português (Brasil)',
  ro: 'Română',
  tr: 'Türkçe',
  cs: 'Čeština',
  el: 'Ελληνικά',
  ms: 'Malaysian',
  id: 'Indonesian',
  zh: 'Traditional Chinese',
  ph: 'Philipino',
} as const;

export const COLORS = { WHITE: 'rgb(255, 255, 255)', LIGHT_BLUE: 'rgba(223, 235, 246, 0.5)' } as const;

/** The ground of modals, cards and rows. */
export const COMMON_GRADIENT_COLORS = {
  colors: ['rgb(60,62,77)', 'rgb(27,28,36)', 'rgb(27,28,36)'],
  locations: [0, 0.6, 1],
} as const;
