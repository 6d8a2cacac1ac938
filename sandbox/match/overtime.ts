import { membersOf } from '../teams/clubs';
import { addToPlay } from './matchGains';
import { possessionOf, type MatchState, type PlayState } from './matches';
import type { World } from '../world';

/**
 * Lets the side that lies behind shoot, and says how many points it needs to draw level: every second play makes up for
 * the one before it.
 */
export function catchUp(world: World, match: MatchState, play: PlayState): number | undefined {
  const behind = match.homePoints < match.awayPoints ? 'home' : 'away';
  const missing = Math.abs(match.homePoints - match.awayPoints);
  if (missing === 0) return undefined;
  const needed = possessionOf(play.home) + possessionOf(play.away) - 2 * possessionOf(play[behind]) + 1;
  const team = world.clubs.get(play[behind].teamId);
  const helper = team && membersOf(world, team).find(({ bot }) => bot);
  if (helper && needed > 0) addToPlay(world, match, play, helper, needed);
  return missing;
}

/** Shots that bring this many points together, one point more where it cannot be had. */
export const shotsWorth = (points: number, shots: number): number[] => {
  let left = points;
  return Array.from({ length: shots }, () => {
    const scored = left <= 0 ? 0 : left === 3 || left > 4 ? 3 : 2;
    left -= scored;
    return scored;
  });
};
