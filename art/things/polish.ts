/** Polished metal: what it shows of the place around it. */
import { smooth } from './goldsmith';
import { bronze, gold, silver } from '../solid/materials';
import { hypot, type Shape, type Vec } from '../solid/shapes';
import type { Part } from '../solid/studio';

/** Where a surface looks: to the right, up, at the viewer. Fine grain does not count. */
export const normalOf =
  (shape: Shape, e = 0.012) =>
  (x: number, y: number, z: number): Vec => {
    const a = shape(x + e, y - e, z - e),
      b = shape(x - e, y - e, z + e),
      c = shape(x - e, y + e, z - e),
      d = shape(x + e, y + e, z + e);
    const [right, up, front] = [a - b - c + d, -a - b + c + d, -a + b - c + d];
    const l = hypot(right, up, front) || 1;
    return [right / l, up / l, front / l];
  };

/** What each metal adds where it shows the lamps, and how deep its colour is where it shows the dark. */
const tones = new Map<Vec, { hot: Vec; warm: Vec; deep: Vec }>([
  [gold.colour, { hot: [2.2, 1.4, 0.36], warm: [0.42, 0.19, 0.01], deep: [0.36, 0.1, 0.002] }],
  [silver.colour, { hot: [2, 2.2, 2.5], warm: [0.2, 0.24, 0.32], deep: [0.08, 0.11, 0.22] }],
  [bronze.colour, { hot: [2, 0.95, 0.42], warm: [0.26, 0.085, 0.03], deep: [0.22, 0.04, 0.01] }],
]);

/** Metal as a hall shows in it: a bright window on the left, the dark stands, a lamp behind. Evenly lit it would be plastic. */
export const polished = (parts: readonly Part[]): Part[] =>
  parts.map((part) => {
    const { shape, paint } = part,
      normal = normalOf(shape);
    return {
      ...part,
      paint: (x, y, z) => {
        const own = typeof paint === 'function' ? paint(x, y, z) : paint;
        const tone = tones.get(own.colour);
        if (!tone) return own;
        const [right, v] = normal(x, y, z);
        // A plane shows a little more of the room at its one end than at the other.
        const u = right + 0.16 * (x - 0.6 * y);
        const window = smooth(-0.68, -0.56, u) * smooth(-0.3, -0.4, u) * smooth(-0.4, 0, v);
        const lamp = Math.max(smooth(0.72, 0.86, u), 0.5 * smooth(0.6, 0.85, v));
        const stands = Math.max(
          smooth(0.12, 0.3, u) * smooth(0.8, 0.62, u),
          smooth(-0.74, -0.86, u),
          smooth(-0.34, -0.66, v),
        );
        const dark = stands * (1 - lamp),
          clear = Math.min(1, 1.64 - 4 * (own.rough ?? 0));
        return {
          ...own,
          colour: own.colour.map((c, i) => c * (1 - dark) + tone.deep[i] * dark) as unknown as Vec,
          glow: tone.hot.map(
            (c, i) => c * clear * (0.8 * window + 0.3 * lamp) + tone.warm[i] * (1 - dark),
          ) as unknown as Vec,
        };
      },
    };
  });
