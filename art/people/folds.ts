/** Folds in cloth: few, long, each with a beginning and an end. */
import type { Point } from '../solid/shapes';

const { max, min } = Math;

export interface Fold {
  from: Point;
  to: Point;
  /** How far it stands out at both ends, and in the middle, in metres. */
  high: readonly [from: number, middle: number, to: number];
  wide: number;
}

/** How far cloth stands out at a point, in metres along and around the body. */
export const folded = (folds: readonly Fold[]) => {
  const lines = folds.map(({ from, to, high, wide }) => {
    const way = [to[0] - from[0], to[1] - from[1]] as const;
    return { from, way, high, wide: wide * wide, far: way[0] ** 2 + way[1] ** 2 };
  });
  return (u: number, v: number) => {
    let out = 0;
    for (const { from, way, high, wide, far } of lines) {
      const p = u - from[0],
        q = v - from[1];
      const t = min(1, max(0, (p * way[0] + q * way[1]) / far));
      const off = 1 - ((p - way[0] * t) ** 2 + (q - way[1] * t) ** 2) / wide;
      if (off <= 0) continue;
      const s = 1 - t;
      out += off * off * (high[0] * s * s + 2 * high[1] * s * t + high[2] * t * t);
    }
    return out;
  };
};
