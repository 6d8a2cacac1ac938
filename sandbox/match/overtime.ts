import { membersOf } from '../teams/clubs';
import { addToPlay } from './matchGains';
import { possessionOf, type MatchState, type PlayState } from './matches';
import type { World } from '../world';

/**
 * Decides the points of a play in a match that must end level. From a level score one team takes the lead, and in the
 * next play the other one catches up: a computer player wins the possession that it needs to shoot. If the last play
 * begins level, nobody shoots.
 */
export function pointsOnTheWayToOvertime(world: World, match: MatchState, play: PlayState): number {
  const gap = Math.abs(match.homePoints - match.awayPoints);
  const isLast = play === match.plays.at(-1);
  if (gap === 0 && !isLast) return world.crowd.whole(12, 28);

  const [home, away] = [possessionOf(play.home), possessionOf(play.away)];
  const isHomeBehind = gap === 0 ? home < away : match.homePoints < match.awayPoints;
  const side = isHomeBehind ? play.home : play.away;
  const needed = (isHomeBehind ? away - home : home - away) + (gap === 0 ? 0 : 1);
  const team = world.clubs.get(side.teamId);
  const helper = team && membersOf(world, team).find(({ bot }) => bot);
  if (helper && needed > 0) addToPlay(world, match, play, helper, needed);
  // No shot brings a single point, and ten shots, the fewest in a play, bring at most thirty.
  return gap === 1 ? 3 : gap > 30 ? 28 : gap;
}

/** The points of each shot, for a total between two and thirty. */
export const shotsWorth = (points: number, shots: number): number[] => {
  let left = points;
  return Array.from({ length: shots }, () => {
    const scored = left <= 0 ? 0 : left === 3 || left > 4 ? 3 : 2;
    left -= scored;
    return scored;
  });
};
