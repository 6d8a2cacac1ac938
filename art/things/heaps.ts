/** Riches in quantity: stacks, heaps and what they are kept in. */
import { coin, edgedCoin } from './coin';
import { skill } from './crystal';
import { enamel, gold, matt } from '../solid/materials';
import {
  box,
  common,
  cut,
  cylinder,
  ellipsoid,
  hypot,
  limb,
  melt,
  posed,
  type Shape,
  union,
  type Vec,
} from '../solid/shapes';
import { type Material, type Part, place } from '../solid/studio';
import { dice } from '../brushes/svg';

/**
 * Arranges many copies of a coin or crystal and builds the vessels that hold them. Placement is
 * repeatable: `stack` and `heap` draw from seeded dice, and `hoard` uses fixed formulas. `coins`
 * works out row lengths for a wanted size and leaves the placing to `hoard`, which also fills
 * `goldenChest` and `goldenSack`.
 */
const { cos, sin, sqrt } = Math;

/** Coins lying on each other, none exactly above the other. */
export const stack = (count: number, at: Vec = [0, 0, 0], seed = 1, size = 0.3): Part[] => {
  // The same seed gives the same stack. Rolls are taken in a fixed order, so one more roll inside
  // the loop would change all coins after it.
  const roll = dice(seed * 77);
  return Array.from({ length: count }, (_, i) =>
    place(coin(), {
      at: [
        at[0] + (roll() - 0.5) * 0.09 * size,
        at[1] + size * (0.13 + i * 0.262),
        at[2] + (roll() - 0.5) * 0.09 * size,
      ],
      turn: [90, roll() * 360, 0],
      size,
    }),
  ).flat();
};

/** A mound of crystals: wide below, single ones on top, the nicest sides in front. */
export const heap = (
  count: number,
  { at = [0, 0, 0] as Vec, wide = 1, tall = 0.6, size = 0.26, seed = 1 } = {},
): Part[] => {
  const roll = dice(seed * 131);
  return Array.from({ length: count }, (_, i) => {
    // The square root spreads crystals evenly over the area instead of crowding the middle, and a
    // step of about 137.5° keeps them from forming spokes. The first crystal is the innermost and
    // highest: with a count of 4 it has t = 0.125, r ≈ 0.33 and y ≈ 0.6 at the default sizes.
    const t = (i + 0.5) / count,
      a = i * 2.39996,
      r = wide * sqrt(t) * 0.92;
    const y = tall * (1 - t) ** 0.85 + size * 0.25;
    return place(skill(), {
      at: [at[0] + r * cos(a), at[1] + y, at[2] + r * sin(a) * 0.62],
      turn: [(roll() - 0.5) * 60, roll() * 360, (roll() - 0.5) * 130],
      size: size * (0.92 + roll() * 0.16),
    });
  }).flat();
};

/** Large coins like scales, the front row first: each shows its face and none cuts into another. */
export const hoard = (rows: readonly number[], at: Vec, size: number): Part[] =>
  place(
    rows.flatMap((count, row) =>
      Array.from({ length: count }, (_, i) => {
        // Centres the row: three coins get −1, 0, 1 and two get −0.5, 0.5, so a row shorter by one
        // sits in the gaps of the row before it. The 0.25 added to x in the depth stops left and
        // right partners from lying equally deep: at −1 and 1 they go back 0.42 and 0.7.
        const x = i - (count - 1) / 2;
        return place(edgedCoin(1 - row * 0.14), {
          at: [x * 1.36, row * 0.86 - 0.14 * x * x, -0.6 * row - 0.56 * Math.abs(x + 0.25)],
          turn: [0, x * 7, -x * 16 + ((row * 5 + i * 3) % 4) * 7 - 10],
        });
      }).flat(),
    ),
    { at, turn: [-22, 0, 0], size },
  );

/** Dark lacquer with gold bands; the lid leans back, so whatever is inside shows. */
export const chest = (lacquer: Material = enamel(26, 44, 96, 0.25), open = 62): Part[] => {
  // The hollow is as tall as the block but raised by 0.14, which leaves a floor of that thickness
  // and no top.
  const body = cut(box(1.7, 0.8, 1.05, 0.05), posed(box(1.52, 0.8, 0.87, 0.02), { at: [0, 0.14, 0] }));
  const barrel = posed(cylinder(0.52, 1.7, 0.05), { turn: [0, 0, 90] });
  // The last function is negative for y above 0, so just the upper half of the hollow barrel
  // remains.
  const half = common(cut(barrel, posed(cylinder(0.43, 1.5), { turn: [0, 0, 90] })), (_, y) => -y);
  // Slightly wider than the barrel, 0.55 against 0.52, and reaching inside its surface, so the
  // strap stands out with no gap beneath.
  const strap = (x: number): Shape =>
    common(
      cut(
        posed(cylinder(0.55, 0.16, 0.02), { at: [x, 0, 0], turn: [0, 0, 90] }),
        posed(cylinder(0.48, 2), { turn: [0, 0, 90] }),
      ),
      (_, y) => -y,
    );
  // Moved forward by its radius so that the rear edge lies on the turning axis. The final
  // placement moves it back by the same 0.52, so with `open` at 0 the lid sits squarely on the
  // chest.
  const lid = place(
    [
      { shape: half, paint: lacquer },
      ...[-0.6, 0.6].map((x) => ({ shape: strap(x), paint: gold })),
      { shape: posed(box(1.74, 0.07, 1.08, 0.02), { at: [0, 0.02, 0] }), paint: gold },
    ].slice(0, 3),
    { at: [0, 0, 0.52] },
  );
  return [
    ...place(
      [
        { shape: body, paint: lacquer },
        ...[-0.6, 0.6].map((x) => ({
          shape: cut(
            posed(box(0.16, 0.84, 1.1, 0.02), { at: [x, 0, 0] }),
            posed(box(2, 0.8, 0.87), { at: [0, 0.14, 0] }),
          ),
          paint: gold,
        })),
        { shape: cut(posed(box(1.76, 0.09, 1.11, 0.02), { at: [0, 0.36, 0] }), box(1.5, 2, 0.85)), paint: gold },
        { shape: posed(box(0.28, 0.3, 0.08, 0.03), { at: [0, 0.22, 0.56] }), paint: gold },
      ],
      { at: [0, 0.4, 0] },
    ),
    ...place(lid, { at: [0, 0.82, -0.52], turn: [-open, 0, 0] }),
  ];
};

export const crate = (wood: Material = matt(150, 96, 52)): Part[] => {
  const hollow = posed(box(1.36, 1, 0.86), { at: [0, 0.12, 0] });
  // Whole slabs 0.25 high at steps of 0.28 leave slits of 0.03. The hollow turns them into walls
  // but starts at −0.38, above the lowest slab's underside at −0.415, so a thin floor remains.
  const boards = [0, 1, 2].map((i) => cut(posed(box(1.5, 0.25, 1, 0.025), { at: [0, -0.29 + i * 0.28, 0] }), hollow));
  const posts = [-1, 1].flatMap((x) =>
    [-1, 1].map((z) => posed(box(0.17, 0.9, 0.1, 0.02), { at: [x * 0.66, 0, z * 0.52] })),
  );
  return place(
    [
      { shape: union(...boards), paint: wood },
      { shape: union(...posts), paint: { ...wood, colour: wood.colour.map((c) => c * 0.6) as unknown as Vec } },
    ],
    { at: [0, 0.45, 0] },
  );
};

/** Cloth sack with its mouth open: drawn together by a cord, folds run down from there into a heavy belly. */
export const sack = (cloth: Material = matt(52, 82, 150)): Part[] => {
  const NECK = 0.86;
  // Half the sack's width at a height: widest, 0.73, at about a third of the way to the neck, 0.4
  // at the cord, and flaring again above it.
  const wide = (y: number) => {
    const t = Math.max(0, Math.min(1, y / NECK));
    const belly = 0.73 * sqrt(Math.max(0, 1 - ((t - 0.36) / 0.74) ** 2));
    const neck = y > NECK ? 0.4 + (y - NECK) * 0.62 : 0.4;
    return t < 0.36 ? Math.max(0.58, belly) : Math.max(neck, belly);
  };
  const skin: Shape = (x, y, z) => {
    const a = Math.atan2(z, x);
    // Zero up to y = 0.22 and one from 0.84, so folds deepen towards the cord while the irregular
    // bulge of `lean` fades. The angle is multiplied by whole numbers, which lets the pattern
    // close around the sack.
    const k = Math.max(0, Math.min(1, (y - 0.22) / 0.62)) ** 1.6;
    const folds = 0.05 * k * (sin(a * 11 + sin(a * 4) * 0.8) + 0.5 * sin(a * 23 + 1)) * (y > NECK ? 0.8 : 1);
    const lean = 0.03 * sin(a * 2 + 0.6) * (1 - k);
    return hypot(x, z * 1.1) - wide(y) - folds - lean;
  };
  const top = 1.1;
  const body: Shape = (x, y, z) => {
    const edge = top + 0.035 * sin(Math.atan2(z, x) * 6);
    const d = Math.max(skin(x, y, z), y - edge, -y);
    // Carves the inside 0.05 behind the cloth, but only above 0.82; below that the sack stays
    // solid.
    const hollow = Math.max(skin(x, y, z) + 0.05, NECK - 0.04 - y);
    return Math.max(d, -hollow) * 0.6;
  };
  const rope =
    (y: number): Shape =>
    (x, v, z) => {
      const a = Math.atan2(z, x);
      // Flattened by the same 1.1 as the skin, so the cord lies evenly around the neck.
      const r = hypot(x, z * 1.1) - 0.43;
      return (hypot(r, v - y - 0.012 * sin(a * 26)) - 0.036) * 0.8;
    };
  const cord = { ...gold, rough: 0.3 };
  return [
    { shape: body, paint: cloth, centre: [0, 0.55, 0], reach: 1.05 },
    { shape: rope(NECK), paint: cord, centre: [0, NECK, 0], reach: 0.55 },
    { shape: rope(NECK - 0.07), paint: cord, centre: [0, NECK, 0], reach: 0.55 },
    ...([-1, 1] as const).map((k) => ({
      shape: limb([0.1, NECK - 0.03, 0.42], [0.1 + k * 0.12, NECK - 0.32, 0.56 + k * 0.02], 0.032, 0.028),
      paint: cord,
    })),
    { shape: posed(ellipsoid(0.075, 0.07, 0.06), { at: [0.1, NECK - 0.03, 0.43] }), paint: cord },
  ];
};

/** Filled with gold; a coin is its lock. */
export const goldenChest = (lacquer?: Material): Part[] => [
  ...chest(lacquer),
  ...hoard([3, 2], [0, 1.02, 0.18], 0.37),
  ...place(edgedCoin(), { at: [0, 0.4, 0.6], size: 0.27 }),
];
/**
 * The coins start at 1.2, just above the sack's rim at about 1.1.
 */
export const goldenSack = (cloth?: Material): Part[] => [...sack(cloth), ...hoard([2, 1], [0, 1.2, 0.1], 0.36)];

/**
 * The bowl is the lower half of one ellipsoid minus a smaller one set a little higher, which
 * leaves the bottom thicker than the rim.
 */
export const dish = (): Part[] => [
  {
    shape: cut(
      common(posed(ellipsoid(1, 0.45, 0.72), { at: [0, 0.45, 0] }), (_, y) => y - 0.44),
      posed(ellipsoid(0.94, 0.4, 0.66), { at: [0, 0.47, 0] }),
    ),
    paint: gold,
  },
  { shape: posed(cylinder(0.36, 0.08, 0.02), { at: [0, 0.02, 0] }), paint: gold },
];

export const bottle = (): Part[] => [
  {
    shape: melt(0.12, posed(cylinder(0.42, 0.9, 0.14), { at: [0, 0.5, 0] }), limb([0, 0.9, 0], [0, 1, 0], 0.16)),
    paint: { colour: [0.5, 0.85, 0.75], rough: 0.05, clear: 0.9 },
  },
  { shape: posed(cylinder(0.3, 0.2, 0.04), { at: [0, 1.08, 0] }), paint: matt(10, 104, 206) },
  { shape: posed(cylinder(0.2, 0.1, 0.03), { at: [0, 1.21, 0] }), paint: matt(10, 104, 206) },
  { shape: posed(cylinder(0.12, 0.16, 0.02), { at: [0, 1.3, 0] }), paint: matt(34, 38, 56) },
];

/** Large coins as wide and as tall as a heap would be; `at` is the middle of its foot. */
export const coins = (at: Vec, wide: number, tall: number, size = 0.3): Part[] => {
  // Inverts the spacing in `hoard`: a row of n coins, each taken as 2 across, measures 1.36n +
  // 0.64 times the size. `wide` is half the width. For 1 wide, 0.6 tall and size 0.3 this gives 4
  // across and 3 rows: 4, 3, 2.
  const across = Math.max(1, Math.round(((2 * wide) / size - 0.64) / 1.36));
  // Rows shrink by one coin, so having no more rows than `across` keeps at least one coin in the
  // last.
  const rows = Math.min(across, 1 + Math.round(tall / (0.86 * size)));
  return hoard(
    Array.from({ length: rows }, (_, row) => across - row),
    [at[0], at[1] + size * 0.9, at[2]],
    size,
  );
};
