import { stamped } from '../../core/slices/stamped';
import type { MvpReward } from '../../protocol';
import type { MvpTier } from '../mvpModal.slice';
import { MVP_REWARD_CONTAINER_HEIGHT } from './sizes';

/** Above the last reward: from here on the player may enter the rankings. */
export const MVP_RANKINGS_TIER_POINTS = 260;

/** Halfway to the next tier. */
const half = (points: number) => Math.round(points / 2);

/** The top tier first, each with the points between which the player stands on its row. */
export const setRewardsContainerPointsRange = (rewards: readonly MvpReward[]): MvpTier[] =>
  rewards
    .map((reward, index): MvpTier => {
      const { rewardTier, targetPoints } = reward;
      const below = rewards[index - 1]?.targetPoints ?? 0;
      const above = rewards[index + 1]?.targetPoints ?? MVP_RANKINGS_TIER_POINTS;
      const from = rewardTier === 1 ? 0 : targetPoints - half(targetPoints - below);
      const to = targetPoints + half(above - targetPoints);
      return { ...stamped(reward), range: rewardTier === 0 ? [0, 0] : [from, to] };
    })
    .reverse();

export const holds = ([from, to]: MvpTier['range'], points: number) => from <= points && points < to;

/** How many rows the ladder scrolls down to show where the player stands; nothing where it stays at its top. */
export const stepOf = (tiers: readonly MvpTier[], points: number) => {
  const [top] = tiers;
  if (!top || top.targetPoints <= points) return undefined;
  const current = tiers.find(({ range }) => holds(range, points));
  const step = current && tiers.length - current.rewardTier - 2;
  return step !== undefined && step >= 0 ? step : undefined;
};

const percent = (part: number, whole: number) => (whole > 0 ? Math.round((100 * part) / whole) : 0);

/** How much of its row's bar the player has filled. */
export const fillOf = ([from, to]: MvpTier['range'], points: number) =>
  percent(Math.min(Math.max(points, from), to) - from, to - from);

/** How high the player's marker stands on its row, which has its milestone in the middle. */
export const markerOf = (
  { range: [from, to], targetPoints }: Pick<MvpTier, 'range' | 'targetPoints'>,
  points: number,
) => {
  if (from === 0) return percent(points, to);
  if (points <= targetPoints) return percent(points - from, 2 * (targetPoints - from));
  return percent(to - targetPoints + points - targetPoints, 2 * (to - targetPoints));
};

/** Vertical units between the middles of two plaques of which both can be read. */
const PLAQUE_ROOM = 11;

/**
 * How far the player's plaque moves away from a goal's that it would cover, upwards in vertical units. On a goal it stands
 * alone.
 */
export const plaqueShift = (tier: Pick<MvpTier, 'range' | 'targetPoints'>, points: number) => {
  if (points === tier.targetPoints || points === 0) return 0;
  const row = MVP_REWARD_CONTAINER_HEIGHT;
  const isFirst = tier.range[0] === 0;
  const place = (markerOf(tier, points) / 100) * (isFirst ? 1.5 * row : row);
  const goal = (isFirst ? [0, row] : [row / 2]).find((height) => Math.abs(place - height) < PLAQUE_ROOM);
  return goal === undefined ? 0 : goal + (points < tier.targetPoints && goal > 0 ? -PLAQUE_ROOM : PLAQUE_ROOM) - place;
};
