import type { GetRoutes, PostRoutes } from '../../protocol';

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
    userEvents: [{ rewards: [] }],
    userNotices: [{ details: { rewards: [] } }],
    announcements: [],
    recommendedAppVersion: { android: 0, ios: 0 },
  },
  'user/account/webshop-event': { userOffers: [], banners: [], userNotices: [{ details: { rewards: [] } }] },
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
  'users/:id/history': { playerSeasons: [{ trophies: [], teams: [{ team: {} }] }], userEvents: [{ rewards: [] }] },
  'users/:id/career': { trophies: [], topPerformances: [{ team: {} }] },
  friends: { rankings: [] },
};

const PLAIN_FLIP = { cards: NOTHING, cost: 0 } as const;
const PLAIN_SHOT = { reward: { type: 'skill', amount: 0 }, addedPossession: 0, opponentShields: 0 } as const;

/** The same for what comes of a deed. */
const DEED_BLANKS: { [Route in keyof PostRoutes]?: Blank<PostRoutes[Route][1]> } = {
  'academy-training/:id': PLAIN_FLIP,
  'training/:id/spin': PLAIN_FLIP,
  'matches/:id/play/:play/spin': PLAIN_FLIP,
  'academy-training/:id/shoot': PLAIN_SHOT,
  'training/:id/shoot': PLAIN_SHOT,
  'matches/:id/play/:play/shoot': PLAIN_SHOT,
};

const placesOf = (path: string) => path.replace(/\/(:\w+|\d+)/g, '/:');

const byPlaces = (blanks: object) =>
  new Map(Object.entries(blanks).map(([route, blank]) => [placesOf(route), blank as unknown]));
const blankOf = byPlaces(BLANKS);
const deedBlankOf = byPlaces(DEED_BLANKS);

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

const complete = <Answer>(answer: Answer, blank: unknown): Answer => (blank ? fill(answer, blank) : answer) as Answer;

/** The answer to a question, with all that may have been left out. */
export const completeAnswer = <Answer>(path: string, answer: Answer) => complete(answer, blankOf.get(placesOf(path)));

/** The same for the answer to a deed that was done. */
export const completeDeed = <Answer>(path: string, answer: Answer) => complete(answer, deedBlankOf.get(placesOf(path)));
