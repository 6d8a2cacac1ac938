import { SECOND } from './core/clock';
import type { World } from './world';

/** Changes how long rounds and plays last. Those that are running start again with the new length. */
export function setPace(world: World, { round, play }: { round?: number; play?: number }): void {
  const { pace, clock, trainings, matches } = world;
  const now = clock.now();
  if (round !== undefined) {
    pace.round = round * SECOND;
    trainings.forEach((training) => (training.roundEndsAt = Math.max(now, training.startsAt) + pace.round));
  }
  if (play === undefined) return;
  pace.play = play * SECOND;
  for (const match of matches.values()) {
    const closed = match.plays.filter(({ finished }) => finished).length;
    if (!match.finished && match.kickoff < now) match.kickoff = now - closed * pace.play;
    match.plays.forEach((each) => (each.endsAt = match.kickoff + each.number * pace.play));
  }
}
