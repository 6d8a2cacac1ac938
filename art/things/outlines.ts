/** Flat outlines shared by props, masks and plates. */
import { type Point, polygon } from '../solid/shapes';

/**
 * Holds outlines as lists of points and turns the common ones into shapes with polygon. The lists
 * are computed at load, so flow and ngon must stand above the constants that call them.
 */
const { cos, sin, PI } = Math;

/** Smooth curve through the points; for lathe profiles and soft emblems. */
export const flow = (points: readonly Point[], closed = false, steps = 10): Point[] => {
  const n = points.length;
  // A closed curve wraps around. An open one repeats its end points, so the first and last stretch
  // have neighbours too.
  const at = (i: number) => (closed ? points[(i + n) % n] : points[Math.min(n - 1, Math.max(0, i))]);
  const out: Point[] = [];
  for (let i = 0; i < (closed ? n : n - 1); i++) {
    const [a, b, c, d] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
    // Stops short of t = 1, where the next stretch begins, so no point comes twice. Five open
    // points in 10 steps give 41, with the last one added below.
    for (let s = 0; s < steps; s++) {
      const t = s / steps;
      // Catmull-Rom: the curve passes through b at 0 and c at 1.
      const mix = (k: 0 | 1) =>
        0.5 *
        (2 * b[k] +
          (c[k] - a[k]) * t +
          (2 * a[k] - 5 * b[k] + 4 * c[k] - d[k]) * t * t +
          (3 * b[k] - a[k] - 3 * c[k] + d[k]) * t ** 3);
      out.push([mix(0), mix(1)]);
    }
  }
  if (!closed) out.push(points[n - 1]);
  return out;
};

export const starPoints = (n = 5, outer = 1, inner = 0.5, turn = 90): Point[] =>
  Array.from({ length: n * 2 }, (_, i) => {
    const a = ((turn + (i * 180) / n) * PI) / 180,
      r = i % 2 ? inner : outer;
    return [r * cos(a), r * sin(a)];
  });

const ngon = (n: number, r = 1, turn = 90): Point[] =>
  Array.from({ length: n }, (_, i) => {
    const a = ((turn + (i * 360) / n) * PI) / 180;
    return [r * cos(a), r * sin(a)];
  });

export const boltPoints: Point[] = [
  [-0.06, 1],
  [-0.66, -0.16],
  [-0.13, -0.16],
  [-0.34, -1],
  [0.66, 0.2],
  [0.14, 0.2],
  [0.5, 1],
];

/**
 * Right side only, ending on the axis. The mirrored copy drops that last point, so the foot occurs
 * once.
 */
const flank: Point[] = [
  [0.86, 0.82],
  [0.88, 0.2],
  [0.72, -0.34],
  [0.4, -0.76],
  [0, -1.04],
];
/** Straight shoulders under a small peak, flanks that run together in a soft curve. */
export const shieldPoints: Point[] = [
  [0, 1],
  [0.42, 0.88],
  ...flow(flank),
  ...flow(flank)
    .slice(0, -1)
    .reverse()
    .map(([x, y]): Point => [-x, y]),
  [-0.42, 0.88],
];

export const bolt = polygon(boltPoints);
export const shield = polygon(shieldPoints);
export const star = polygon(starPoints(5, 1, 0.47));
export const hexagon = polygon(ngon(6));
