import type { Id } from '../../src/protocol';
import { createRaces } from '../flip/academyRace';
import { MAX_ENERGY } from './balances';
import { DAY } from './clock';
import { COUNTRIES } from './names';
import type { Human } from './people';
import type { World } from '../world';

/** Creates a player who has just opened the game for the first time. */
export function createHuman(world: World, deviceId: string): Human {
  const id: Id = world.nextId('person');
  const now = world.clock.now();
  const human: Human = {
    id,
    bot: false,
    name: '',
    avatar: { type: 'uri', data: 'avatar_default' },
    flag: COUNTRIES[0]?.flag ?? 'us',
    level: 1,
    shields: 0,
    clubId: 0,
    nationalTeamId: 0,
    lastSeen: now,
    seasonPoints: 0,
    careerPoints: 0,
    deviceId,
    linked: null,
    language: 'en',
    cohort: 0,
    admin: false,
    welcomed: false,
    named: false,
    energy: { amount: MAX_ENERGY, since: now },
    gold: 25,
    skill: 0,
    maxShields: 3,
    protectedUntil: 0,
    losses: [],
    academy: { level: 1, races: [], guidedDeals: 0 },
    pending: {},
    script: { outcomes: [], shots: [] },
    calendar: { day: 1, opensAt: now + DAY, streak: 0 },
    freeGoldAt: now,
    offers: [],
    energyOffersMade: 0,
    banners: [],
    purchaseGifts: 0,
    giftsSentTo: new Set(),
    news: [],
    events: [],
    claims: [],
    notices: [],
    mvp: { points: 0, pass: false, perks: new Set(), collected: new Set(), tierSeen: 0, qualified: false },
    missions: { progress: new Map(), openedGifts: new Set() },
    advent: { collected: new Set() },
    clovers: { tier: 1, earned: 0, collected: false },
    leftTeams: new Set(),
    reports: [],
    deletionAt: 0,
  };
  human.academy.races = createRaces(world, id);
  world.people.set(id, human);
  world.humans.set(id, human);
  return human;
}
