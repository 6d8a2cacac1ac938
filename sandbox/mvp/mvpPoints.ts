import { toUser } from '../server/announcements';
import type { Human } from '../core/people';
import { matchdayOf } from '../core/season';
import type { World } from '../world';

export const TIER_POINTS = 10;
const TIERS = 25;
const QUALIFIED = 260;

export const tierOf = (points: number) => Math.min(TIERS, Math.floor(points / TIER_POINTS));

export function addMvpPoints(world: World, human: Human, points: number): void {
  human.mvp.points += points;
  if (human.mvp.qualified || human.mvp.points < QUALIFIED || matchdayOf(world) > 21) return;
  human.mvp.qualified = true;
  toUser(world, human.id, 'MvpRankingsQualifiedEventCreated', undefined);
}
