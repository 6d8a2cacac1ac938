import { SECOND } from './clock';
import { advanceKnockouts } from './fixtures';
import { advanceLiveMatches } from './liveMatches';
import { advanceMatches } from './matchResults';
import { advanceRequests, chatter } from './teamLife';
import { advanceTrainings } from './trainingSchedule';
import type { World } from './world';

/** Brings the world up to the present. Runs before each request and once a second in between. */
export function advanceWorld(world: World, elapsed = 0): void {
  advanceTrainings(world, elapsed);
  let played: number;
  do {
    played = world.matches.size;
    advanceMatches(world);
    advanceKnockouts(world);
  } while (world.matches.size > played);
  advanceRequests(world);
  if (elapsed > 0) {
    advanceLiveMatches(world, elapsed);
    chatter(world, elapsed);
  }
}

export function keepTime(context: { world: World }): () => void {
  const timer = setInterval(() => advanceWorld(context.world, SECOND), SECOND);
  return () => clearInterval(timer);
}
