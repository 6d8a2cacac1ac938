/** Gold and medals of few large planes, for sizes at which finer things are nothing but glitter. */
import { coin, edgedCoin, seam } from './coin';
import { star } from './outlines';
import { enamel } from '../solid/materials';
import { box, cylinder, jewel, posed, type Vec } from '../solid/shapes';
import { type Material, type Paint, type Part, place } from '../solid/studio';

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

/** A star cut to a ridge in a deep field, on two ends of ribbon. */
export const smallMedal = (metal: Paint, band: Material, sign: Material, field: Material): Part[] => [
  ...[-1, 1].flatMap((k) =>
    place([{ shape: box(0.66, 1.1, 0.12, 0.03), paint: (x) => (abs(x) < 0.12 ? enamel(236, 242, 255, 0.4) : band) }], {
      at: [k * 0.4, 0.96, k * 0.06 - 0.1],
      turn: [0, 0, -k * 26],
    }),
  ),
  { shape: posed(cylinder(1.06, 0.14, 0.03), { turn: [90, 0, 0] }), paint: seam },
  { shape: posed(cylinder(1, 0.3, 0.08), { turn: [90, 0, 0] }), paint: metal },
  { shape: posed(cylinder(0.78, 0.33, 0.03), { turn: [90, 0, 0] }), paint: field },
  { shape: posed(jewel(star, 0.5, Infinity, 0.06, 0.02), { at: [0, -0.01, 0.16], size: 0.8 }), paint: sign },
];
