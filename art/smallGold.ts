/** Gold of few large planes, for sizes at which a finer thing is nothing but glitter. */
import { star } from './outlines';
import { enamel, gold } from './solid/materials';
import { box, cylinder, jewel, posed, type Vec } from './solid/shapes';
import { type Material, type Part, place } from './solid/studio';

const { abs, hypot } = Math;

const upright: { turn: Vec } = { turn: [90, 0, 0] };

const seam: Material = { colour: [0.15, 0.035, 0], rough: 0.5 };

/** A broad rim around the seams of a ball. `power` dims those farther away. */
export const plainCoin = (power = 1): Part[] => {
  const toned = (r: number, g: number, b: number): Vec => [r * power, g * power, b * power];
  const [lit, shaded] = [toned(1, 0.5, 0.06), toned(0.78, 0.2, 0.002)].map((colour, i): Material => ({
    colour,
    rough: 0.45,
    glow: i ? undefined : toned(0.2, 0.1, 0),
  }));
  return [
    {
      shape: posed(cylinder(1, 0.26, 0.08), upright),
      paint: { ...gold, colour: toned(1, 0.5, 0.05), rough: 0.24, glow: toned(0.14, 0.06, 0) },
    },
    {
      shape: posed(cylinder(0.74, 0.28, 0.02), upright),
      paint: (x, y) => {
        const line = abs(hypot(abs(x) - 0.98, y) - 0.62);
        return abs(x) < 0.05 || abs(y) < 0.05 || line < 0.055 || hypot(x, y) > 0.69 ? seam : y > 0.5 * x ? lit : shaded;
      },
    },
  ];
};

/** A dark edge parts it from what lies behind it. */
export const smallCoin = (power = 1): Part[] => [
  { shape: posed(cylinder(1.05, 0.12, 0.03), upright), paint: seam },
  ...plainCoin(power),
];

/** Thick coins on each other, with dark gaps between them. */
export const smallStack = (count: number, at: Vec, size = 0.5): Part[] => [
  {
    shape: posed(cylinder(0.93 * size, (count - 0.5) * 0.36 * size), {
      at: [at[0], at[1] + count * 0.18 * size, at[2]],
    }),
    paint: seam,
  },
  ...Array.from({ length: count }, (_, i) =>
    place(plainCoin(), {
      at: [at[0] + (((i * 7) % 3) - 1) * 0.05 * size, at[1] + (0.18 + i * 0.36) * size, at[2]],
      turn: [-90, i * 40, 0],
      size,
    }),
  ).flat(),
];

/** Leans on what is behind it. */
export const leaning = (at: Vec, size = 0.58): Part[] =>
  place(smallCoin(), { at: [at[0], at[1] + size * 0.97, at[2]], turn: [-14, -16, 0], size });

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
