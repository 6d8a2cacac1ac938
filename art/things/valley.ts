/** The game's sign: a ball that rises over a valley of rock and snow, with woods at its foot. */
import { chance, smooth } from '../brushes/noise';
import { matt } from '../solid/materials';
import { hypot, type Point, type Shape, type Vec } from '../solid/shapes';
import { type Material, type Part, place } from '../solid/studio';
import { normalOf } from './polish';
import { ball } from './props';

const { abs, floor, max, sin } = Math;

const FLOOR = -1.62;
/** How far behind the peaks the ball rises. */
export const BEHIND = 2.7;
/** Where the woods begin at the mountains' foot. */
const FRONT = 1.6;
const WIDE = 2.5;
const DEEP = 1.5;

/**
 * Across, above the ball's middle, half the width at the foot. Steeper ones beside the ball would be its tusks. The third is
 * the saddle: it falls to the right all the way, or a single facet of it would lie in the shade, like a cave.
 */
const peaks = [
  [-0.98, -0.02, 1.75],
  [1.14, -0.3, 1.6],
  [-0.8, -1, 2.6],
] as const;

/** Outline of the mountains, for signs that are flat. */
export const crest: readonly Point[] = [
  [-1.56, -1.15],
  [-0.84, -0.12],
  [-0.12, -0.92],
  [0.16, -0.92],
  [0.82, -0.38],
  [1.56, -1.15],
];

/** The facets have their corners on a lattice, turned a little, beside which the peaks lie: they end bluntly. */
const [ALONG, ASIDE] = [0.34, 0.12];
const SIDE = 32;
const corners = Float32Array.from({ length: SIDE * SIDE }, (_, k) => {
  const [i, j] = [(k % SIDE) - SIDE / 2, floor(k / SIDE) - SIDE / 2];
  const [x, z] = [i * ALONG + j * ASIDE, j * ALONG - i * ASIDE];
  const height = max(...peaks.map(([at, top, wide]) => top - (top - FLOOR) * (abs(x - at) / wide + abs(z) / DEEP)));
  // The farther down, the rougher, but no facet turns away from the lamp on the side that it lights.
  return height - 0.18 * chance(i, j) * smooth(0, -0.8, height);
});

const stone = (x: number, z: number) => {
  const area = ALONG ** 2 + ASIDE ** 2;
  const [p, q] = [(x * ALONG - z * ASIDE) / area + SIDE / 2, (x * ASIDE + z * ALONG) / area + SIDE / 2];
  const [i, j] = [floor(p), floor(q)],
    [u, v] = [p - i, q - j],
    k = j * SIDE + i;
  const [a, b, c, d] = [corners[k], corners[k + 1], corners[k + SIDE], corners[k + SIDE + 1]];
  if (chance(i, j) < 0.5) return u + v < 1 ? a + u * (b - a) + v * (c - a) : d + (1 - u) * (c - d) + (1 - v) * (b - d);
  return u > v ? a + u * (b - a) + v * (d - b) : a + v * (c - a) + u * (d - c);
};

const jag = (t: number) => abs(t - floor(t) - 0.5);

/** How far the snow comes down from a peak, and how deep its lower edge is notched. */
const SNOW = 0.48,
  NOTCH = 0.3;

/** What is left of the light on the side away from the lamp: on snow, and on rock. */
const SHADE: readonly [Vec, Vec] = [
  [0.2, 0.24, 0.5],
  [0.04, 0.06, 0.11],
];

export interface Land {
  snow?: Material;
  rock?: Material;
  wood?: Material;
  /** Light of the ball. */
  glow?: Vec;
  /** Where the mountains end below. */
  foot?: number;
}

const mountains = ({ snow, rock, glow, foot }: Required<Land>): Part => {
  const shape: Shape = (x, y, z) => max((y - stone(x, z)) * 0.5, foot - y, abs(x) - WIDE, abs(z) - DEEP);
  const normal = normalOf(shape, 0.02);
  return {
    shape,
    paint: (x, y, z) => {
      const below = peaks[x < 0 ? 0 : 1][1] - y;
      const isSnow = below < SNOW - NOTCH * jag(x * 2.6 + 0.2);
      const [own, shade] = isSnow ? [snow, SHADE[0]] : [rock, SHADE[1]];
      const [u, v, w] = normal(x, y, z);
      // The ball stands between the peaks, as far as its light is concerned.
      const far = hypot(x, y, z + 0.2);
      const warm = smooth(0.15, 0.9, max(0, (-x * u - y * v - (z + 0.2) * w) / far) / far ** 3);
      const away = smooth(-0.08, 0.12, u);
      // Each facet has its own tone, as stone has; the foot lies in the dusk.
      const tone = (1 + 0.22 * sin(9 * u + 14 * w)) * (isSnow ? 1 : 1 - 0.45 * smooth(0.3, 1.4, below));
      const colour = own.colour.map(
        (c, i) => tone * c * (1 - away * (1 - shade[i])) * (1 - warm * (glow[0] - glow[i])),
      ) as unknown as Vec;
      return { ...own, colour, glow: glow.map((c) => c * warm * 0.7) as unknown as Vec };
    },
    centre: [0, (FLOOR - 0.4) / 2, 0],
    reach: hypot(WIDE, 1.1, DEEP),
  };
};

/** One unit high, its boughs in four tiers. */
const pine: Shape = (x, y, z) => {
  const t = 1 - y,
    reach = 0.02 + 0.19 * t * (0.7 + 0.5 * abs(((t * 4) % 1) - 0.05));
  return max(hypot(x, z) - reach, -y, y - 1) * 0.6;
};

/** The wood comes down towards the viewer, and up at both sides. */
const ground = (x: number, z: number) => FLOOR - 0.6 * (z - FRONT) + 0.05 * x * x;

/** Rows of pines, the nearest dark and tall; between them lies mist. */
const woods = ({ wood, rock }: Required<Land>): Part[] => [
  {
    shape: (x, y, z) => max((y - ground(x, z)) * 0.8, abs(x) - WIDE, abs(z - FRONT - 1) - 1, -4 - y),
    paint: (_x, _y, z) => {
      const near = smooth(0, 1.3, z - FRONT);
      return {
        ...rock,
        rough: 1,
        colour: rock.colour.map((c, i) => c * 0.09 * (1 - near) + wood.colour[i] * 0.4 * near) as unknown as Vec,
      };
    },
    centre: [0, -2.4, FRONT + 1],
    reach: 4,
  },
  ...[0.1, 0.6, 1.2].flatMap((near, row) => {
    const size = 0.3 + 0.3 * near;
    const shaded = { ...wood, colour: wood.colour.map((c) => c * (1.6 - near)) as unknown as Vec };
    const apart = size * 0.5;
    return Array.from({ length: floor((2 * WIDE) / apart) }, (_, i) => {
      const [x, z] = [(i + 0.5 + 0.6 * (chance(i, row + 7) - 0.5)) * apart - WIDE, FRONT + near];
      return place([{ shape: pine, paint: shaded, centre: [0, 0.5, 0], reach: 0.56 }], {
        at: [x, ground(x, z) - 0.03, z],
        size: size * (0.6 + 0.8 * chance(i, row + 20)),
      });
    }).flat();
  }),
];

const defaults: Required<Land> = {
  snow: matt(232, 232, 252),
  rock: matt(106, 108, 216),
  wood: matt(10, 36, 48),
  glow: [1, 0.2, 0.005],
  foot: FLOOR - 0.4,
};

/** The ball rises behind the mountains. */
export const sunrise = (skin: readonly Part[] = ball(), land: Land = {}): Part[] => [
  ...place(skin, { at: [0, 0, -BEHIND], turn: [16, -26, 12] }),
  mountains({ ...defaults, ...land }),
];

/** The whole sign, for pictures that end it on all sides. */
export const valley = (skin?: readonly Part[], land?: Land): Part[] => [
  ...sunrise(skin, land),
  ...woods({ ...defaults, ...land }),
];
