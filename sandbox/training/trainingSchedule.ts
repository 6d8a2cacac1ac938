import { TRAINING_TYPES } from '../../src/protocol';
import { HOUR, SECOND } from '../core/clock';
import { createTraining, endRound, gainInTraining, type TrainingState } from './trainings';
import type { World } from '../world';

const BOT_MOVES_EVERY = 6 * SECOND;
const KEPT = 3 * HOUR;

/** A training begins every hour. The next one is there early, so that players can prepare for it. */
function keepSchedule(world: World): void {
  const { clock, season, trainings } = world;
  const current = Math.floor((clock.now() - season.startsAt) / HOUR);
  for (const number of [current, current + 1]) {
    const startsAt = season.startsAt + number * HOUR;
    const exists = [...trainings.values()].some(
      (each) => each.type === TRAINING_TYPES.REGULAR && each.startsAt === startsAt,
    );
    if (exists) continue;
    createTraining(world, TRAINING_TYPES.REGULAR, number + 1, startsAt);
  }
}

/** Deletes old trainings and their computer players, once all rewards are collected. */
function forgetOld(world: World): void {
  const before = world.clock.now() - KEPT;
  for (const training of world.trainings.values()) {
    const waiting = [...training.entrants.values()].some(({ rewardWaiting }) => rewardWaiting);
    if (!training.finished || waiting || training.startsAt > before) continue;
    training.ladder.forEach(({ id }) => training.entrants.has(id) || world.people.delete(id));
    world.trainings.delete(training.id);
  }
}

function moveOneBot(world: World, training: TrainingState): void {
  const { crowd: random } = world;
  const bots = training.ladder.filter(({ id, eliminated }) => !eliminated && !training.entrants.has(id));
  if (bots.length > 0) gainInTraining(world, training, random.pick(bots).id, random.whole(5, 30));
}

export function advanceTrainings(world: World, elapsed: number): void {
  const now = world.clock.now();
  keepSchedule(world);
  forgetOld(world);
  for (const training of world.trainings.values()) {
    if (training.type === TRAINING_TYPES.QUALIFIER || training.finished || training.startsAt > now) continue;
    while (!training.finished && training.roundEndsAt <= now) endRound(world, training);
    const moves = training.entrants.size > 0 && world.crowd.chance(Math.min(1, elapsed / BOT_MOVES_EVERY));
    if (moves && !training.finished) moveOneBot(world, training);
  }
}
