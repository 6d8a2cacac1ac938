import { LUCKY_CARD_SEASON_NUMBER, MessageTypes } from '../src/protocol';
import { postMessage } from './chat/chatMessages';
import { Clock, DAY, HOUR, MINUTE, SECOND } from './core/clock';
import { logoIn, membersOf, type Club } from './teams/clubs';
import { createCompetitions } from './competitions/fixtures';
import { CLUBS, COUNTRIES, type Colours } from './core/names';
import { createBot, PLAYING_LEVEL, randomShirt } from './core/people';
import { Random } from './core/random';
import { idSequences, type World } from './world';

const NATIONS = 8;
const MATCHDAY = 10; // the transfer window has just opened, most competitions are running

/** Messages to begin a team's chat with. */
const TALK = [
  'Good game yesterday everyone!',
  'Who is online for the next play?',
  'Put your energy into play 4, we can still turn it',
  'Welcome to the new ones, ask if you need anything',
  'That last shot was crazy',
  'I have gifts left, who needs energy?',
  'Save some possession for the final plays',
  'Top 10 in the training tonight, let’s go',
];

/** Every fourth club has no captain: it is open to all, and a player can take it over. */
const isLeaderless = (index: number) => index % 4 === 3;

function createClub(
  world: World,
  { name, flag, symbol, colours }: (typeof CLUBS)[number],
  index: number,
  national: boolean,
): Club {
  const { random } = world;
  const id = world.nextId('team');
  const club: Club = {
    id,
    name,
    logo: logoIn(colours, symbol),
    flag,
    national,
    members: new Set(),
    captainId: 0,
    maxPlayers: 30,
    minRequiredLevel: national || index % 6 !== 5 ? 0 : random.pick([5, 10]),
    status: index % 3 === 2 && !isLeaderless(index) ? 'request' : 'open',
    shirt: randomShirt(random, colours),
    requests: new Map(),
    messages: [],
    importantAt: 0,
    nameChanges: 0,
  };
  world.clubs.set(id, club);
  return club;
}

function fillWithBots(world: World, club: Club, colours: Colours, index: number): void {
  const { random, clock } = world;
  const count = index % 8 === 6 ? club.maxPlayers : random.whole(9, 22);
  const strength = random.whole(5, 32);
  for (let player = 0; player < count; player++) {
    const bot = createBot(world.nextId('person'), random, clock.now(), random.chance(0.6) ? club.flag : undefined);
    bot.level = random.whole(Math.max(PLAYING_LEVEL, strength - 6), strength + 6);
    bot.avatar = { type: 'json', data: randomShirt(random, colours) };
    bot.clubId = club.id;
    club.members.add(bot.id);
    world.people.set(bot.id, bot);
  }
  const members = [...club.members];
  if (!isLeaderless(index)) club.captainId = members[0] ?? 0;
}

function fillNationalTeam(world: World, club: Club): void {
  const best = [...world.people.values()]
    .filter(({ flag, nationalTeamId }) => flag === club.flag && nationalTeamId === 0)
    .sort((one, other) => other.level - one.level)
    .slice(0, 16);
  best.forEach((person) => {
    person.nationalTeamId = club.id;
    club.members.add(person.id);
  });
  club.captainId = best[0]?.id ?? 0;
}

function talk(world: World, club: Club): void {
  const { random, clock } = world;
  const members = membersOf(world, club);
  const started = clock.now() - random.whole(20, 40) * HOUR;
  random.some(TALK, 6).forEach((content, index) => {
    postMessage(world, club, { type: MessageTypes.WRITTEN, user: random.pick(members), content });
    const message = club.messages.at(-1);
    if (message) message.at = started + index * 3 * HOUR + random.whole(0, 100) * MINUTE;
  });
}

export function createWorld(seed: number): World {
  const clock = new Clock();
  const random = new Random(seed);
  const world: World = {
    clock,
    random,
    crowd: new Random(seed + 1),
    // The first league match begins when the server starts. The next season is the lucky season.
    season: { number: LUCKY_CARD_SEASON_NUMBER - 1, startsAt: clock.now() - (MATCHDAY - 1) * DAY - 10 * SECOND },
    selectionDay: MATCHDAY,
    pace: { round: 10 * MINUTE, play: 3 * MINUTE },
    people: new Map(),
    humans: new Map(),
    sessions: new Map(),
    deviceCohorts: new Map(),
    clubs: new Map(),
    competitions: new Map(),
    matches: new Map(),
    lastSeasons: [],
    trainings: new Map(),
    connections: new Map(),
    announce: () => undefined,
    nextId: idSequences(),
  };
  CLUBS.forEach((draft, index) => fillWithBots(world, createClub(world, draft, index, false), draft.colours, index));
  COUNTRIES.slice(0, NATIONS).forEach(({ name, flag }, index) => {
    const look = CLUBS[index] ?? random.pick(CLUBS);
    fillNationalTeam(world, createClub(world, { ...look, name, flag }, index, true));
  });
  world.clubs.forEach((club) => talk(world, club));
  createCompetitions(world);
  return world;
}
