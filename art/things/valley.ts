/** The game's sign: a ball that rises over a valley of rock and snow, with woods at its foot. */
import { chance, cloud, smooth } from '../brushes/noise';
import { enamel, matt } from '../solid/materials';
import { hypot, type Point, type Shape, type Vec } from '../solid/shapes';
import { type Material, type Part, place } from '../solid/studio';
import { normalOf } from './polish';
import { ball } from './props';

const { abs, floor, max, sin } = Math;

const FLOOR = -1.62;
/** Where the woods begin at the mountains' foot. */
const FRONT = 1.6;
const WIDE = 2.5;
const DEEP = 1.5;

/** Across, above the ball's middle, half the width at the foot. */
const peaks = [
  [-1.05, 0.3, 1.45],
  [1.05, 0.06, 1.45],
  [0.16, -0.56, 2.4],
] as const;

/** Outline of the mountains, for signs that are flat. */
export const crest: readonly Point[] = [
  [-1.56, -1.15],
  [-0.96, 0.12],
  [-0.46, -0.66],
  [0.42, -0.76],
  [0.96, -0.06],
  [1.54, -1.15],
];

/** The facets have their corners on a lattice that is turned until both peaks lie on it. */
const [ALONG, ASIDE] = [0.315, 0.105];
const SIDE = 32;
const corners = Float32Array.from({ length: SIDE * SIDE }, (_, k) => {
  const [i, j] = [(k % SIDE) - SIDE / 2, floor(k / SIDE) - SIDE / 2];
  const [x, z] = [i * ALONG + j * ASIDE, j * ALONG - i * ASIDE];
  const height = max(...peaks.map(([at, top, wide]) => top - (top - FLOOR) * (abs(x - at) / wide + abs(z) / DEEP)));
  return height - (i === 3 * j && abs(j) === 1 ? 0 : 0.34 * chance(i, j));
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

/** Fills what lies between the rocks; near the ball it has melted. */
const snowfall = (x: number, z: number) => {
  const r = 0.02;
  const height = (stone(x - r, z - r) + stone(x + r, z - r) + stone(x - r, z + r) + stone(x + r, z + r)) / 4;
  const line =
    smooth(0.85, 0.6, abs(x)) - 0.9 + 0.7 * jag(x * 1.7 + 0.5 * cloud(x * 2, z * 2)) + 0.3 * jag(x * 4.1 + z);
  return height + 0.15 * smooth(line - 0.02, line + 0.12, height) ** 0.5 - 0.05;
};

/** What is missing on the side away from the lamp. */
const SHADE: Vec = [0.78, 0.66, 0.4];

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
  const shape: Shape = (x, y, z) =>
    max((y - max(stone(x, z), snowfall(x, z))) * 0.5, foot - y, abs(x) - WIDE, abs(z) - DEEP);
  const normal = normalOf(shape, 0.02);
  return {
    shape,
    paint: (x, y, z) => {
      const own = snowfall(x, z) > stone(x, z) ? snow : rock;
      const [u, v, w] = normal(x, y, z);
      // The ball stands between the peaks, as far as its light is concerned.
      const far = hypot(x, y, z + 0.2);
      const lit = max(0, (-x * u - y * v - (z + 0.2) * w) / far) / far ** 3;
      const away = smooth(-0.15, 0.5, u);
      // Each facet has its own tone, as stone has.
      const tone = own === rock ? 1 + 0.35 * sin(9 * u + 14 * w) : 1;
      const warm = smooth(0.1, 0.9, lit);
      const colour = own.colour.map(
        (c, i) => tone * c * (1 + 0.9 * smooth(0.1, 0.7, -u) - away * SHADE[i]) * (1 - warm * (glow[0] - glow[i])),
      ) as unknown as Vec;
      return { ...own, colour, glow: glow.map((c) => c * warm * 0.9) as unknown as Vec };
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
        colour: rock.colour.map(
          (c, i) => (c * 1.2 + 0.05) * (1 - near) + wood.colour[i] * 0.4 * near,
        ) as unknown as Vec,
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
  snow: matt(186, 204, 240),
  rock: enamel(30, 42, 86, 0.6),
  wood: matt(10, 36, 48),
  glow: [1, 0.2, 0.005],
  foot: FLOOR - 0.4,
};

/** The ball rises behind the mountains. */
export const sunrise = (skin: readonly Part[] = ball(), land: Land = {}): Part[] => [
  ...place(skin, { at: [0, 0, -2.7], turn: [16, -26, 12] }),
  mountains({ ...defaults, ...land }),
];

/** The whole sign, for pictures that end it on all sides. */
export const valley = (skin?: readonly Part[], land?: Land): Part[] => [
  ...sunrise(skin, land),
  ...woods({ ...defaults, ...land }),
];
