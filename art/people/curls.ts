/** Hair that curls: small masses beside each other, each a lock of its own. */
import { chance } from '../brushes/noise';
import type { Shape } from '../solid/shapes';

const { cos, floor, max, sin } = Math;

/** How far a head of curls, `size` of them per unit, rises at a point: 1 on top of one, 0 between them. */
export const curls =
  (size: number, grooves = 0.09): Shape =>
  (x, y, z) => {
    const [u, v, w] = [x * size, y * size, z * size];
    const i = floor(u - 0.5),
      j = floor(v - 0.5),
      k = floor(w - 0.5);
    let nearest = 9,
      strand = 0;
    for (let a = i; a < i + 2; a++)
      for (let b = j; b < j + 2; b++)
        for (let c = k; c < k + 2; c++) {
          const [e, f, g] = [chance(a + 31 * c, b), chance(b + 31 * a, c), chance(c + 31 * b, a)];
          const p = u - a - 0.25 - 0.5 * e,
            q = v - b - 0.25 - 0.5 * f,
            r = w - c - 0.25 - 0.5 * g;
          const far = p * p + q * q + r * r;
          if (far < nearest) {
            nearest = far;
            // Each is combed in a direction of its own, and bent.
            strand = (f - 0.5) * p + (g - 0.5) * q + (e - 0.5) * r + 0.5 * far;
          }
        }
    return max(0, 1 - nearest) + grooves * cos(strand * 15);
  };

/** Locks that fray into smaller ones: no curl is as large as the next. */
export const frizz = (size: number): Shape => {
  const locks = curls(size, 0.04),
    fine = curls(size * 2.3, 0.12);
  return (x, y, z) => {
    // Turned against each other and bent, so that no rows show.
    const [u, v, w] = [x + 0.07 * sin(9 * y + 4 * z), y + 0.07 * sin(8 * x - 3 * z), z + 0.07 * sin(7 * x + 6 * y)];
    return (
      0.5 * locks(0.8 * u + 0.6 * v, 0.8 * v - 0.6 * u, w) + 0.5 * fine(0.6 * u - 0.8 * w, v + 0.3, 0.8 * u + 0.6 * w)
    );
  };
};
