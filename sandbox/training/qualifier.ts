import { type Id, TRAINING_TYPES } from '../../src/protocol';
import { createBot, type Human } from '../core/people';
import { createTraining, enter, gainInTraining, type TrainingState } from './trainings';
import type { World } from '../world';

const RIVALS = [18, 34, 52];
const LEAD = 2; // the client adds players to the ladder who are one point ahead of the best rival

/** The player's running qualifier, created if he has none, or the event training that he has reached with it. */
export function qualifierOf(world: World, human: Human): TrainingState {
  const own = [...world.trainings.values()].findLast(
    ({ type, entrants }) => type === TRAINING_TYPES.QUALIFIER && entrants.has(human.id),
  );
  const led = own?.leadsTo === undefined ? undefined : world.trainings.get(own.leadsTo);
  if (led && !led.finished) return led;
  return own && !led ? own : createQualifier(world, human);
}

function createQualifier(world: World, human: Human): TrainingState {
  const { clock, random } = world;
  const rivals = RIVALS.map((possession) => {
    const bot = createBot(world.nextId('person'), random, clock.now());
    world.people.set(bot.id, bot);
    return { id: bot.id, possession, eliminated: false };
  });
  const training: TrainingState = {
    id: world.nextId('training'),
    type: TRAINING_TYPES.QUALIFIER,
    number: 1,
    startsAt: clock.now(),
    round: 1,
    roundEndsAt: clock.now() + world.pace.round,
    finished: false,
    ladder: [...rivals.reverse(), { id: human.id, possession: 0, eliminated: false }],
    entrants: new Map([
      [human.id, { bestCourt: 1, roundsUnpaid: 0, played: false, rewardWaiting: false, mvpPoints: 0 }],
    ]),
  };
  world.trainings.set(training.id, training);
  return training;
}

export function moveOneRival(world: World, training: TrainingState): void {
  const rivals = training.ladder.filter(({ id }) => !training.entrants.has(id));
  if (training.leadsTo === undefined) gainInTraining(world, training, world.random.pick(rivals).id, 1);
}

/** Moves a player who has won with a clear lead on to a training of the event. */
export function qualifyWhenWon(world: World, training: TrainingState, human: Human): Id | undefined {
  const [first, second] = training.ladder;
  if (training.type !== TRAINING_TYPES.QUALIFIER || training.leadsTo !== undefined) return undefined;
  if (first?.id !== human.id || first.possession < (second?.possession ?? 0) + LEAD) return undefined;
  const open = [...world.trainings.values()].find(
    ({ type, round, finished }) => type === TRAINING_TYPES.EVENT && round === 1 && !finished,
  );
  const next = open ?? createTraining(world, TRAINING_TYPES.EVENT, 1, world.clock.now());
  enter(world, next, human);
  training.leadsTo = next.id;
  return next.id;
}
