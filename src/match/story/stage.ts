import type { DimensionValue } from 'react-native';

/**
 * Where things stand in the hall, in points of the documents that move them. The basket is at the left, as for a shooter of the
 * away side; for one of the home side all of it is mirrored.
 */
export const SIZE = [559, 116] as const;
export const THROWS_RATIO = SIZE[0] / SIZE[1];
export const RING = [70, 72] as const;

export type Side = 'blue' | 'red';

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
