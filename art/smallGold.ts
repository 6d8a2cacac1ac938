/** Gold and medals of few large planes, for sizes at which finer things are nothing but glitter. */
import { coin, edgedCoin, seam } from './coin';
import { star } from './outlines';
import { enamel } from './solid/materials';
import { box, cylinder, jewel, posed, type Vec } from './solid/shapes';
import { type Material, type Part, place } from './solid/studio';

const { abs } = Math;

/** Thick coins on each other, with dark gaps between them. */
export const smallStack = (count: number, at: Vec, size = 0.5): Part[] => [
  {
    shape: posed(cylinder(0.93 * size, (count - 0.5) * 0.36 * size), {
      at: [at[0], at[1] + count * 0.18 * size, at[2]],
    }),
    paint: seam,
  },
  ...Array.from({ length: count }, (_, i) =>
    place(coin(), {
      at: [at[0] + (((i * 7) % 3) - 1) * 0.05 * size, at[1] + (0.18 + i * 0.36) * size, at[2]],
      turn: [-90, i * 40, 0],
      size,
    }),
  ).flat(),
];

/** Leans on what is behind it. */
export const leaning = (at: Vec, size = 0.58): Part[] =>
  place(edgedCoin(), { at: [at[0], at[1] + size * 0.97, at[2]], turn: [-14, -16, 0], size });

/** Three high stacks, two coins before them. */
export const stacksOfGold = (): Part[] => [
  ...smallStack(4, [-1.16, 0, 0]),
  ...smallStack(6, [0, 0, -0.5]),
  ...smallStack(5, [1.14, 0, -0.1]),
  ...leaning([-0.46, 0, 0.66]),
  ...leaning([0.66, 0, 0.76], 0.5),
];

export const smallMedal = (metal: Material, band: Material, sign: Material): Part[] => [
  ...[-1, 1].flatMap((k) =>
    place([{ shape: box(0.62, 1.1, 0.1, 0.03), paint: (x) => (abs(x) < 0.11 ? enamel(236, 242, 255, 0.4) : band) }], {
      at: [k * 0.4, 0.96, k * 0.06 - 0.1],
      turn: [0, 0, -k * 26],
    }),
  ),
  { shape: posed(cylinder(0.96, 0.24, 0.06), { turn: [90, 0, 0] }), paint: metal },
  { shape: posed(cylinder(0.74, 0.28, 0.03), { turn: [90, 0, 0] }), paint: enamel(10, 26, 84, 0.5) },
  { shape: posed(jewel(star, 0.6, Infinity, 0.06, 0.02), { at: [0, -0.01, 0.14], size: 0.74 }), paint: sign },
];
