import type { DimensionValue } from 'react-native';
import type { Scale } from '../../core';

/**
 * Where things stand in the hall, in points of the documents that move them. The basket is at the left, as for a shooter of the
 * away side; for one of the home side all of it is mirrored.
 */
export const SIZE = [559, 116] as const;
export const THROWS_RATIO = SIZE[0] / SIZE[1];
export const RING = [70, 72] as const;
/** The hall's picture: how wide, and where its middle is; it reaches farther towards the shooter. */
export const HALL = { width: 1420, middle: 450 } as const;

export type Side = 'blue' | 'red';

/** In vertical units. */
export const STAGE_HEIGHT = 22;
/** What a shooter has with him, his badge and his balls, stands on a stage of its own; he himself is here on it. */
export const SHOOTER = 114;
/** From the edge of the strip that is his to that stage, and to where the strip itself begins, in horizontal units. */
export const STAGE_MARGIN = 55;
export const STRIP_MARGIN = 10;
/** The basket needs so much room behind its ring. */
const BASKET = 98;

/**
 * Points from the ring to the shooter, a third of the strip where the basket still has its room, and by how many pixels the hall
 * lies farther out than his stage.
 */
export const roomOf = ({ vspt, hspt, viewportWidth }: Pick<Scale, 'vspt' | 'hspt' | 'viewportWidth'>) => {
  const point = vspt(STAGE_HEIGHT) / SIZE[1];
  const strip = (viewportWidth - 2 * hspt(STRIP_MARGIN)) / point;
  const behindShooter = SIZE[0] - SHOOTER + hspt(STAGE_MARGIN) / point;
  const distance = Math.round(Math.min(strip / 3, strip - behindShooter - BASKET));
  return { distance, offset: (distance - SHOOTER + RING[0]) * point };
};

/** The same place for a view within the stage, by its middle. */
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
