import type { Id, Reward } from '../../src/protocol';
import { createBot, type Human } from '../core/people';
import type { World } from '../world';

export interface AcademyRace {
  id: Id;
  level: 1 | 2 | 3;
  ladder: { id: Id; possession: number }[]; // best first
  finished: boolean;
  collected: boolean;
}

export const ACADEMY_REWARDS: Record<AcademyRace['level'], Reward> = {
  1: { type: 'skill', amount: 100 },
  2: { type: 'skill', amount: 300 },
  3: { type: 'skill', amount: 1500 },
};

/** The player starts with nothing behind nine computer players. Their lead grows with the level. */
export function createRaces(world: World, playerId: Id): AcademyRace[] {
  return ([1, 2, 3] as const).map((level) => ({
    id: world.nextId('academy'),
    level,
    ladder: [
      ...Array.from({ length: 9 }, (_, index) => {
        const bot = createBot(world.nextId('person'), world.random, world.clock.now());
        bot.level = world.random.whole(1, 3 * level);
        world.people.set(bot.id, bot);
        return { id: bot.id, possession: (9 - index) * (4 + level) };
      }),
      { id: playerId, possession: 0 },
    ],
    finished: false,
    collected: false,
  }));
}

/** Adds possession and sorts the ladder. Of two with equal possession, the one who was ahead stays ahead. */
export function gainInRace(race: AcademyRace, id: Id, possession: number): void {
  const entry = race.ladder.find((each) => each.id === id);
  if (!entry) return;
  entry.possession += possession;
  race.ladder.sort((one, other) => other.possession - one.possession);
}

/** Closes the race if the player is first. Returns true only when this call has closed it. */
export function closeRaceWhenWon(race: AcademyRace, human: Human): boolean {
  if (race.finished || race.ladder[0]?.id !== human.id) return false;
  race.finished = true;
  return true;
}
