import type { GetRoutes } from '../protocol';

/** What stands for the parts of an answer that were left out; `[item]` also completes what is in a list. */
type Blank<Value> = Value extends readonly (infer Item)[]
  ? [] | [Blank<Item>]
  : Value extends object
    ? { [Key in keyof Value]?: Blank<Value[Key]> }
    : Value;

const NOTHING: [] = [];
const NO_RANKINGS = { rankings: NOTHING };
const EMPTY_PLAY = {
  rankings: { home: NOTHING, away: NOTHING },
  homePlayers: NOTHING,
  awayPlayers: NOTHING,
  throws: NOTHING,
};

/** No view asks whether a list is there. What a view cannot do without is not listed: such an answer has failed. */
const BLANKS: { [Route in keyof GetRoutes]?: Blank<GetRoutes[Route]> } = {
  'user/account': {
    userData: {},
    alerts: {},
    userOffers: [],
    banners: [],
    userEvents: [],
    userNotices: [],
    announcements: [],
    recommendedAppVersion: { android: 0, ios: 0 },
  },
  'user/account/webshop-event': { userOffers: [], banners: [], userNotices: [] },
  'user/details': { changeUsernameCost: 0 },
  news: { events: [] },
  'academy-training/:id': { academy: { players: [] } },
  'training/:id': { players: [], bonuses: { possession: {}, skill: {} }, topPlayersRewards: {} },
  'training/:id/training-reward': { rewards: [] },
  'matches/:id': { matchPlays: [EMPTY_PLAY] },
  'matches/:id/reward': { rewards: {} },
  'matches/:id/play/:play': { matchPlay: EMPTY_PLAY, emojis: [] },
  competitions: { competitions: [{ details: { status: 'not-qualified' } }], trainings: [] },
  'competitions/:id/rankings': NO_RANKINGS,
  'competitions/national-rankings': NO_RANKINGS,
  'competitions/global-rankings': NO_RANKINGS,
  'competitions/:id/matches': { teams: {} },
  teams: { teams: [], searchFilters: { 1: [], 2: [], 3: [], 4: [], 5: [] } },
  'teams/search': { teams: [] },
  'teams/:id/squad': { squadPlayers: [], transferRequests: [] },
  'teams/:id/history': { teamSeasons: [{ trophies: [] }] },
  'teams/:id/hall-of-fame': { trophies: [], legendPlayers: [] },
  'teams/:id/chat': { messages: [], taggableUsers: [] },
  'teams/:id/chat/older/:message': { messages: [] },
  mvp: { mvp: { rewards: [], points: 0 }, rankings: [] },
  'lucky-season/rewards': { rewards: [] },
  missions: { missions: [], gifts: [], medalsCount: 0 },
  shop: { energyPacks: [], hardCurrencyPacks: [], userOffers: [] },
  'purchase-gifts/friends-and-teammates': [],
  'users/:id/history': { playerSeasons: [{ trophies: [], teams: [] }], userEvents: [] },
  'users/:id/career': { trophies: [], topPerformances: [] },
  friends: { rankings: [] },
};

const placesOf = (path: string) => path.replace(/\/(:\w+|\d+)/g, '/:');

const blankOf = new Map(Object.entries(BLANKS).map(([route, blank]) => [placesOf(route), blank as unknown]));

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;

const fill = (value: unknown, blank: unknown): unknown => {
  if (Array.isArray(blank)) {
    const list: unknown[] = Array.isArray(value) ? value : [];
    return blank.length ? list.filter(isRecord).map((item) => fill(item, blank[0])) : list;
  }
  if (!isRecord(blank)) return value ?? blank;
  const record = isRecord(value) ? value : {};
  const parts = Object.entries(blank).map(([key, part]) => [key, fill(record[key], part)] as const);
  return { ...record, ...Object.fromEntries(parts) };
};

/** The answer to a question, with all that may have been left out. */
export const completeAnswer = <Answer>(path: string, answer: Answer): Answer => {
  const blank = blankOf.get(placesOf(path));
  return (blank ? fill(answer, blank) : answer) as Answer;
};
