import { SECOND } from './clock';
import { advanceKnockouts } from './fixtures';
import { selectPlayers } from './nationalTeams';
import { matchdayOf } from './season';
import { changeSeasonWhenOver } from './seasonChange';
import { advanceLiveMatches } from './liveMatches';
import { advanceMatches } from './matchResults';
import { advanceRequests, chatter } from './teamLife';
import { advanceTrainings } from './trainingSchedule';
import type { World } from './world';

/** A finished round draws the next one, which may be due as well. */
function playDueMatches(world: World): void {
  let drawn: number;
  do {
    drawn = world.matches.size;
    advanceMatches(world);
    advanceKnockouts(world);
  } while (world.matches.size > drawn);
}

/** Brings the world up to the present. Runs before each request and once a second in between. */
export function advanceWorld(world: World, elapsed = 0): void {
  advanceTrainings(world, elapsed);
  do playDueMatches(world);
  while (changeSeasonWhenOver(world));
  advanceRequests(world);
  if (matchdayOf(world) !== world.selectionDay) {
    world.selectionDay = matchdayOf(world);
    selectPlayers(world);
  }
  if (elapsed > 0) {
    advanceLiveMatches(world, elapsed);
    chatter(world, elapsed);
  }
}

export function keepTime(context: { world: World }): () => void {
  const timer = setInterval(() => advanceWorld(context.world, SECOND), SECOND);
  return () => clearInterval(timer);
}
