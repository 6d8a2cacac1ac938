/** A great fir in deep snow: boughs of solid needles, photographed from all sides and hung into tiers. */
import { ellipsoid, type Shape, type Vec } from '../solid/shapes';
import { type Material, type Part, photo, place, rgb } from '../solid/studio';
import { at, dice, glow, light, n, type Rgb } from '../brushes/svg';

const { abs, cos, max, min, PI, round, sin } = Math;

const snow: Material = { colour: [0.74, 0.83, 1], rough: 0.62 };

/** As long as wide, pointing to the right; needles run out from its middle in grooves. */
const needles = (x: number, z: number) => sin((x * 1.1 - abs(z) * 1.5) * 46);
const leaf = ellipsoid(0.56, 0.13, 0.36);
const bough: Shape = (x, y, z) => {
  const t = x - 0.5;
  return (leaf(t, y + 0.34 * t * t, z * (1 + 0.35 * t + 1.6 * max(0, t) ** 2)) + 0.02 * needles(x, z)) * 0.62;
};
const load =
  (long: number, aside: number): Shape =>
  (x, y, z) =>
    (ellipsoid(long, 0.08, 0.15)(x - 0.62, y - 0.1 + 0.5 * (x - 0.5) ** 2, z - aside) +
      0.024 * sin(x * 19 + 1 + aside * 30) * cos(z * 17)) *
    0.7;

const green = rgb(8, 58, 46);
const tip = rgb(48, 138, 78);
const needlePaint = (x: number, _y: number, z: number): Material => {
  const light = (0.25 + 0.75 * min(1, max(0, x + 0.3 * abs(z)))) * (1.1 - 0.6 * needles(x, z));
  const young = max(0, x - 0.5) * 1.5;
  return { colour: green.map((c, i) => (c + (tip[i] - c) * young) * light) as unknown as Vec, rough: 0.75 };
};

const SIDES = 9;
const LOADS: readonly (readonly [long: number, aside: number])[] = [
  [0.33, 0.03],
  [0.24, -0.1],
  [0, 0],
];

/** One bough for each side it can grow to, from the left to the right, with much, little and no snow. */
const boughs = (size: number) =>
  Array.from({ length: SIDES }, (_, side) =>
    LOADS.map(([long, aside]) => {
      const parts: Part[] = [{ shape: bough, paint: needlePaint, centre: [0.5, 0, 0], reach: 0.62 }];
      if (long) parts.push({ shape: load(long, aside), paint: snow, centre: [0.62, 0.08, 0], reach: 0.45 });
      const turn: Vec = [0, 180 + (180 * side) / (SIDES - 1), 0];
      return photo(place(place(parts, { turn: [0, 0, -38] }), { turn }), {
        width: size,
        height: size,
        span: 2.1,
        look: [0, -0.3],
        distance: 14,
      });
    }),
  );

export interface Tier {
  /** Where its boughs end, and how far they reach. */
  y: number;
  reach: number;
}

/** Tiers from the top. `size` is the length of a bough. */
export const fir = (x: number, tiers: readonly Tier[], size: number) => {
  const roll = dice(7);
  const side = round(size * 2.1);
  const grown = boughs(side);
  let tree = '',
    lamps = '';
  for (const { y, reach } of [...tiers].reverse()) {
    // It keeps the lamps' light from the tier below.
    tree += glow(x, y, reach * 0.95, size * 0.75, [2, 14, 22], 0.9);
    const scale = min(1, (reach / size) * 0.9);
    const long = size * scale;
    const count = max(4, round((PI * reach) / (long * 0.5)));
    const angles = Array.from({ length: count + 1 }, (_, i) => (i + 0.3 * (roll() - 0.5)) / count);
    // Those in the middle come towards us and hide the others.
    for (const share of angles.sort((a, b) => abs(b - 0.5) - abs(a - 0.5))) {
      const out = -cos(min(1, max(0, share)) * PI);
      const k = scale * (0.92 + 0.16 * roll());
      const [left, up] = [x + (reach - long * 0.85) * out, y - long * (0.68 + 0.1 * abs(out))];
      const picture =
        grown[min(SIDES - 1, max(0, round(share * (SIDES - 1))))][[0, 0, 1, 1, 2][Math.floor(roll() * 5)]];
      tree += at(left - (side * k) / 2, up - side * k * (0.5 - 0.3 / 2.1), picture, k);
      if (roll() < 0.5) {
        const [lx, ly] = [left + long * 0.8 * out, y - long * 0.06];
        const hue = (
          [
            [255, 184, 76],
            [255, 104, 56],
            [255, 214, 130],
          ] satisfies Rgb[]
        )[Math.floor(roll() * 3)];
        lamps +=
          glow(lx, ly, size * 0.22, size * 0.22, hue, 0.9) +
          `<circle cx="${n(lx)}" cy="${n(ly)}" r="${n(size * 0.035)}" fill="#fff4d6"/>`;
      }
    }
  }
  return tree + light(lamps);
};
