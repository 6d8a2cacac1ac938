import type { Scale } from '../../core';
import { COURT_AVATAR_WIDTH } from '../../emblems';

/** 1 and 2 for the main players, 3 to 5 for the supporters. */
export type Slot = 1 | 2 | 3 | 4 | 5;

/** For the best supporters; the others are only counted. */
export const SUPPORTER_SLOTS: readonly Slot[] = [3, 4, 5];

/** Below this share of possession, a side's supporters are hidden behind their number. */
export const FAR_BEHIND_RATIO = 30;

export const cardWidth = ({ vspt }: Pick<Scale, 'vspt'>) => vspt(COURT_AVATAR_WIDTH);

/** Distances from the centre line in horizontal units, heights above the court's lower edge in vertical ones. */
const SLOTS: Record<Slot, { distance: number; height: number; behindPlayers?: true }> = {
  1: { distance: 16, height: 53 },
  2: { distance: 20, height: 17 },
  3: { distance: 30, height: 70, behindPlayers: true },
  4: { distance: 30, height: 35, behindPlayers: true },
  5: { distance: 30, height: 1, behindPlayers: true },
};

interface Point {
  /** Distance from the centre line. */
  x: number;
  y: number;
}

export const pointOf = (slot: Slot, scale: Scale): Point => {
  const { distance, height, behindPlayers } = SLOTS[slot];
  return { x: scale.hspt(distance) + (behindPlayers ? cardWidth(scale) : 0), y: -scale.vspt(height) };
};

export const foldedPoint = (scale: Scale): Point => ({ x: cardWidth(scale) + scale.hspt(32), y: 0 });

/** How far a side has moved towards the other half, by its share of possession. */
export const sideShift = (ratio: number, scale: Scale) => {
  const { viewportWidth, hspt } = scale;
  const far = 0.33 * viewportWidth - hspt(30) - cardWidth(scale);
  const near = 0.33 * viewportWidth - hspt(40) - 2 * cardWidth(scale);
  const points: [number, number][] = [
    [20, -far],
    [30, -near],
    [40, 0],
    [60, 0],
    [70, near],
    [80, far],
  ];
  const next = points.findIndex(([at]) => ratio <= at);
  const [toRatio, to] = points.at(next) ?? [0, 0];
  const [fromRatio, from] = points[next - 1] ?? [toRatio, to];
  return toRatio === fromRatio ? to : from + ((ratio - fromRatio) / (toRatio - fromRatio)) * (to - from);
};
