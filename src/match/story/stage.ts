import type { DimensionValue } from 'react-native';
import type { Scale } from '../../core';

/**
 * Sizes and positions in the hall, in points of the animation documents. The basket is on the left, as for the away side; for the
 * home side everything is mirrored.
 */
export const SIZE = [559, 116] as const;
export const THROWS_RATIO = SIZE[0] / SIZE[1];
export const RING = [70, 72] as const;
/** The width and the middle of the rows of spectators, who fill the widest screen from edge to edge. */
export const STANDS = { width: 1100, middle: 320 } as const;

export type Side = 'blue' | 'red';

/** In vertical units. */
export const STAGE_HEIGHT = 22;
/** Where the shooter stands on his stage, which also holds his badge and his balls. */
export const SHOOTER = 92;
/** From the screen's edge on the shooter's side to his stage, in horizontal units. */
export const STAGE_MARGIN = 30;
/** The room that the basket needs behind its ring. */
const BASKET = 110;

/** How near we are to a throw. */
export interface Nearness {
  zoom: number;
  /** How much nearer than the basket the shooter is, in whose size this shows. */
  shooter: number;
}

/**
 * We see the shooter from the waist up, and the basket as near: most in a row of the list, which is higher than the stage. There
 * his hands and the ball end below the numbers of the row above.
 */
export const nearnessOf = (inMatchScreen: boolean): Nearness =>
  inMatchScreen ? { zoom: 1.9, shooter: 0.86 } : { zoom: 1.3, shooter: 1 };
/** The height in points that stays where it is when we see the stage from nearer. */
const LEVEL = 46;

/** From where a throw is seen. */
export interface Sight extends Nearness {
  /** Points from the ring to the shooter. */
  distance: number;
}

/** The height in points from which the shooter grows when he is nearer. */
const FOOT = 108;
export const enlargedShooter = (shooter: number) => ({
  transform: [{ scale: shooter }],
  transformOrigin: `${(100 * SHOOTER) / SIZE[0]}% ${(100 * FOOT) / SIZE[1]}%`,
});
/** A place on his body, from his middle. */
export const onShooter = (shooter: number, besides: number, y: number) =>
  [shooter * besides, FOOT + shooter * (y - FOOT)] as const;

/** How large the stage is drawn; `x` is where the shooter stands on it. */
export const enlarged = (zoom: number, x: number) => ({
  transform: [{ scale: zoom }],
  transformOrigin: `${(100 * x) / SIZE[0]}% ${(100 * LEVEL) / SIZE[1]}%`,
});

/** A place that keeps its distance from the shooter on the screen, however large the stage is drawn. */
export const unenlarged = (zoom: number, besides: number, y: number) =>
  [besides / zoom, LEVEL + (y - LEVEL) / zoom] as const;

/**
 * The ring is a third of the strip away from the shooter if the basket still fits. `offset`: pixels by which the hall is moved
 * outwards from the shooter's stage.
 */
export const roomOf = (
  { vspt, hspt, viewportWidth }: Pick<Scale, 'vspt' | 'hspt' | 'viewportWidth'>,
  nearness: Nearness,
) => {
  const point = vspt(STAGE_HEIGHT) / SIZE[1];
  const strip = viewportWidth / point;
  const behindShooter = SIZE[0] - SHOOTER + hspt(STAGE_MARGIN) / point;
  const distance = Math.round(Math.min(strip / 3, strip - behindShooter - BASKET) / nearness.zoom);
  const sight: Sight = { ...nearness, distance };
  return { sight, offset: (distance - SHOOTER + RING[0]) * point };
};

/** Styles for a view within the stage, from its middle and its size in points. */
export const placed = ([x, y]: readonly [number, number], [width, height]: readonly [number, number]) => {
  const share = (points: number, whole: number): DimensionValue => `${(100 * points) / whole}%`;
  return {
    position: 'absolute',
    left: share(x - width / 2, SIZE[0]),
    top: share(y - height / 2, SIZE[1]),
    width: share(width, SIZE[0]),
    height: share(height, SIZE[1]),
  } as const;
};
