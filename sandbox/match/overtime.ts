import { membersOf } from '../teams/clubs';
import { addToPlay } from './matchGains';
import { possessionOf, type MatchState, type PlayState } from './matches';
import type { World } from '../world';

/**
 * The points of a play in a match that has to end level: one side takes the lead, in the next play the other one catches
 * up. A computer player wins the possession that this side needs to shoot; in a last play that begins level, nobody does.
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
  // No shot brings one point, and ten shots, which every lead allows, bring no more than thirty.
  return gap === 1 ? 3 : gap > 30 ? 28 : gap;
}

/** Shots that bring together from two to thirty points. */
export const shotsWorth = (points: number, shots: number): number[] => {
  let left = points;
  return Array.from({ length: shots }, () => {
    const scored = left <= 0 ? 0 : left === 3 || left > 4 ? 3 : 2;
    left -= scored;
    return scored;
  });
};
