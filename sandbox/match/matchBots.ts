import { SECOND } from '../core/clock';
import { clubById, membersOf } from '../teams/clubs';
import { addToPlay } from './matchGains';
import { playsOf } from './matchRosters';
import type { World } from '../world';

const BOT_MOVES_EVERY = 5 * SECOND;

/** Computer players flip cards too, in matches of teams with real players. */
export function moveMatchBots(world: World, elapsed: number): void {
  const { crowd: random, clock } = world;
  const involved = new Set(
    [...world.humans.values()].flatMap(({ clubId, nationalTeamId }) => [clubId, nationalTeamId]),
  );
  for (const match of world.matches.values()) {
    if (match.finished || match.kickoff > clock.now()) continue;
    if (!involved.has(match.homeId) && !involved.has(match.awayId)) continue;
    if (!random.chance(elapsed / BOT_MOVES_EVERY)) continue;
    const play = playsOf(world, match).find(({ finished }) => !finished);
    const team = clubById(world, random.pick([match.homeId, match.awayId]));
    const bots = membersOf(world, team).filter(({ bot }) => bot);
    if (play && bots.length > 0) addToPlay(world, match, play, random.pick(bots), random.whole(1, 10));
  }
}
