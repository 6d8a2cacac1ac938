/** @jest-environment node */
import { DAY } from '../core/clock';
import { createWorld } from '../createWorld';
import { signIn } from '../namedStates';
import { advanceWorld } from '../progress';

test("a player who flips no card in his club's matches scores no points", () => {
  const world = createWorld(1);
  const clubs = [...world.clubs.values()].filter(({ national }) => !national);
  const idle = clubs.flatMap(({ id }) =>
    (['player', 'academy'] as const).map(
      (state) => signIn(world, state, `${state} of ${id}`, { clubId: id }).login.user,
    ),
  );
  world.clock.move(2 * DAY);
  advanceWorld(world);
  expect(idle.filter(({ id }) => world.humans.get(id)?.seasonPoints)).toEqual([]);
});

test.each([1, 2, 3, 4])('matches that a test sends into overtime are level after twelve plays (world %i)', (seed) => {
  const world = createWorld(seed);
  advanceWorld(world);
  const now = world.clock.now();
  const running = [...world.matches.values()].filter(({ finished, kickoff }) => !finished && kickoff <= now);
  expect(running).toHaveLength(12);
  running.forEach((match) => (match.endsLevel = true));
  world.clock.move(12 * world.pace.play);
  advanceWorld(world);
  expect(running.filter(({ homePoints, awayPoints }) => homePoints !== awayPoints)).toEqual([]);
});
