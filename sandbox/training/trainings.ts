import {
  type CourtLevelUp,
  type Id,
  type Reward,
  TRAINING_TYPES,
  type TrainingPlayer,
  type TrainingType,
} from '../../src/protocol';
import { toTraining } from '../server/announcements';
import { advancePlaceMission } from '../events/missionProgress';
import { addMvpPoints } from '../mvp/mvpPoints';
import { createBot, rankedPlayer, type Human } from '../core/people';
import { found } from '../server/refused';
import type { World } from '../world';

export interface Entrant {
  bestCourt: number;
  courtLevelUp?: CourtLevelUp; // until the player collects it
  roundsUnpaid: number;
  played: boolean;
  rewardWaiting: boolean;
  mvpPoints: number;
}
export interface TrainingState {
  id: Id;
  type: TrainingType;
  number: number; // counted from the beginning of the season
  startsAt: number;
  round: number;
  roundEndsAt: number;
  finished: boolean;
  ladder: { id: Id; possession: number; eliminated: boolean }[]; // best first
  entrants: Map<Id, Entrant>; // the real players
  leadsTo?: Id; // the event training that a won qualifier opens
}

const PLACES = 50;
const SEATS_LEFT = 4; // for the first players; later ones replace computer players
const ROUNDS = 5;
const COURT_POINTS = 2;

export const trainingById = (world: World, id: Id) => found(world.trainings.get(id), 'Training');
export const placeOf = ({ ladder }: TrainingState, id: Id) => ladder.findIndex((entry) => entry.id === id) + 1;
export const courtAt = (place: number) => 6 - Math.ceil(place / 10);

function createRival(world: World, possession: number): TrainingState['ladder'][number] {
  const bot = createBot(world.nextId('person'), world.crowd, world.clock.now());
  world.people.set(bot.id, bot);
  return { id: bot.id, possession, eliminated: false };
}

export function createTraining(world: World, type: TrainingType, number: number, startsAt: number): TrainingState {
  const training: TrainingState = {
    id: world.nextId('training'),
    type,
    number,
    startsAt,
    round: 1,
    roundEndsAt: startsAt + world.pace.round,
    finished: false,
    ladder: Array.from({ length: PLACES - SEATS_LEFT }, (_, index) =>
      createRival(world, (PLACES - SEATS_LEFT - 1 - index) * 4),
    ),
    entrants: new Map(),
  };
  world.trainings.set(training.id, training);
  return training;
}

/** Adds a player at any time. If no place is free, he replaces the last computer player. */
export function enter(world: World, training: TrainingState, human: Human): Entrant | undefined {
  const { ladder, entrants, round } = training;
  const known = entrants.get(human.id);
  if (known || training.finished || training.type === TRAINING_TYPES.QUALIFIER) return known;
  const hasSeat = round === 1 && ladder.length < PLACES;
  if (hasSeat) ladder.push({ id: human.id, possession: 0, eliminated: false });
  const index = ladder.findLastIndex(({ id, eliminated }) => !eliminated && !entrants.has(id));
  const seat = ladder[index];
  if (!seat) return undefined;
  seat.id = human.id;
  const entrant = { bestCourt: courtAt(index + 1), roundsUnpaid: 0, played: false, rewardWaiting: false, mvpPoints: 0 };
  entrants.set(human.id, entrant);
  const trainingPlayer = playersOf(world, training)[index];
  if (hasSeat && trainingPlayer) toTraining(world, training.id, 'TrainingPlayerJoined', { trainingPlayer });
  return entrant;
}

export const playersOf = (world: World, { ladder, entrants }: TrainingState): TrainingPlayer[] =>
  ladder.flatMap(({ id, possession, eliminated }, index) => {
    const person = world.people.get(id);
    if (!person) return [];
    return { user: rankedPlayer(person), possession, position: index + 1, eliminated, isBot: !entrants.has(id) };
  });

/** Adds possession, sorts the ladder, and adds a reward if the player reaches a court for the first time. */
export function gainInTraining(world: World, training: TrainingState, userId: Id, possession: number): void {
  const entry = training.ladder.find(({ id }) => id === userId);
  if (!entry || entry.eliminated || training.finished) return;
  entry.possession += possession;
  training.ladder.sort((one, other) => other.possession - one.possession);
  toTraining(world, training.id, 'TrainingPossessionIncreased', { userId, possession });

  const entrant = training.entrants.get(userId);
  const court = courtAt(placeOf(training, userId));
  if (!entrant || training.type === TRAINING_TYPES.QUALIFIER || court <= entrant.bestCourt) return;
  const amount = COURT_POINTS * (court - entrant.bestCourt);
  entrant.bestCourt = court;
  entrant.mvpPoints += amount;
  entrant.courtLevelUp = { court: court as CourtLevelUp['court'], reward: { type: 'mvpPoints', amount } };
  const human = world.humans.get(userId);
  if (human) addMvpPoints(world, human, amount);
}

/** Gives a player possession in the running training. */
export function playRunningTraining(world: World, human: Human, possession: number): TrainingState | undefined {
  const running = [...world.trainings.values()].find(
    ({ type, finished }) => type === TRAINING_TYPES.REGULAR && !finished,
  );
  const entrant = running && enter(world, running, human);
  if (!entrant) return undefined;
  entrant.played = true;
  gainInTraining(world, running, human.id, possession);
  return running;
}

/** Ends a round. Round 1 closes court 1, and so on; after round 5 the places are final. */
export function endRound(world: World, training: TrainingState): void {
  // Nobody can take a free place after the first round.
  while (training.ladder.length < PLACES) training.ladder.push(createRival(world, 0));
  if (training.round < ROUNDS) {
    training.ladder.forEach((entry, index) => {
      if (courtAt(index + 1) <= training.round) entry.eliminated = true;
    });
    for (const [id, entrant] of training.entrants) {
      if (!training.ladder.find((entry) => entry.id === id)?.eliminated) entrant.roundsUnpaid += 1;
    }
    training.round += 1;
    training.roundEndsAt += world.pace.round;
  } else {
    training.finished = true;
    for (const [id, entrant] of training.entrants) {
      entrant.rewardWaiting = entrant.played;
      entrant.roundsUnpaid = 0;
      const human = world.humans.get(id);
      if (human && entrant.played) advancePlaceMission(world, human, placeOf(training, id));
    }
  }
  toTraining(world, training.id, 'TrainingRoundEnded', undefined);
}

const PRIZES: readonly (readonly [upTo: number, rewards: Reward[]])[] = [
  [
    1,
    [
      { type: 'energy', amount: 40 },
      { type: 'hardCurrency', amount: 10 },
      { type: 'skill', amount: 600 },
    ],
  ],
  [
    3,
    [
      { type: 'energy', amount: 25 },
      { type: 'hardCurrency', amount: 5 },
      { type: 'skill', amount: 400 },
    ],
  ],
  [
    10,
    [
      { type: 'energy', amount: 15 },
      { type: 'skill', amount: 250 },
    ],
  ],
  [PLACES, [{ type: 'skill', amount: 80 }]],
];

export const prizeFor = (place: number): Reward[] => PRIZES.find(([upTo]) => place <= upTo)?.[1] ?? [];
