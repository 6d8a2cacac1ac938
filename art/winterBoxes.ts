/** The boxes of the winter calendar, all seen straight from the front. */
import type { Drawing } from './drawing';
import { bow } from './gifts';
import { ball } from './props';
import { enamel, gold, matt } from './solid/materials';
import { box, cut, ellipsoid, melt, posed, type Vec } from './solid/shapes';
import { type Material, type Part, photo, place } from './solid/studio';
import { clipped, frame, glow, light, rays, sparks, stop, wash } from './svg';

export const lacquer = enamel(196, 18, 16, 0.3);
export const fitting: Material = { ...gold, rough: 0.28 };

interface Wrapping {
  card: Material;
  edge: Material;
}
export const orange: Wrapping = { card: enamel(238, 92, 8, 0.35), edge: matt(252, 200, 140) };
export const white: Wrapping = { card: matt(238, 240, 246), edge: enamel(206, 24, 20, 0.35) };

/** Straight from the front, standing on the picture's lower edge. */
export const front =
  (parts: () => Part[]): Drawing =>
  (width, height) =>
    photo(parts(), { width, height, stands: true, margin: 0.006, distance: 16 });

/** Width of a box on the tree, in the units of the studio. */
const WIDE = 1.5;

/** Closed, a ribbon with a golden ball around it. */
export const closedBox = ({ card, edge }: Wrapping, wide = WIDE, clasp = 0.2): Part[] => {
  const toned = (m: Material, k: number): Material => ({ ...m, colour: m.colour.map((c) => c * k) as unknown as Vec });
  // Light falls off towards the corners, else a front seen straight on is flat.
  const lit = (paint: Material) => (x: number, y: number) =>
    toned(paint, Math.max(0.3, 1.14 - 1.36 * ((x + 0.2) / wide) ** 2 - 0.62 * Math.max(0, 0.3 - y)));
  return [
    { shape: posed(box(wide - 0.07, 1.14, 1, 0.03), { at: [0, -0.13, 0] }), paint: lit(card) },
    { shape: posed(box(wide, 0.3, 1.1, 0.05), { at: [0, 0.55, 0] }), paint: lit(edge) },
    { shape: posed(box(wide - 0.02, 0.05, 1.06, 0.02), { at: [0, 0.38, 0] }), paint: { ...gold, rough: 0.28 } },
    { shape: posed(box(wide - 0.05, 0.15, 1.03, 0.01), { at: [0, -0.44, 0] }), paint: lit(edge) },
    ...place(ball({ ...gold, rough: 0.3 }, { colour: [0.2, 0.08, 0.01], rough: 0.5 }), {
      at: [0, -0.44, 0.46],
      size: clasp,
      turn: [20, -30, 15],
    }),
  ];
};

/** The one below the tree, twice as wide and bound with gold. */
const BIG = 2.78;
const wealth: Wrapping = { card: lacquer, edge: fitting };
export const bigBox = (): Part[] => [
  ...closedBox(wealth, BIG, 0.34),
  ...[-0.86, 0.86].map((x) => ({ shape: posed(box(0.16, 1.13, 1.02, 0.01), { at: [x, -0.13, 0] }), paint: fitting })),
];

const snow: Material = { colour: [0.82, 0.88, 1], rough: 0.62 };

/** Whoever did not come finds his box open and cold: nothing is in it but the snow of the night. */
export const forgottenBox = ({ card, edge }: Wrapping): Part[] => [
  {
    shape: cut(
      posed(box(WIDE - 0.07, 1.3, 1, 0.03), { at: [0, -0.05, 0] }),
      posed(box(WIDE - 0.3, 1.02, 1, 0.04), { at: [0, -0.08, 0.14] }),
    ),
    paint: (_x, _y, z) => (z > 0.42 ? card : matt(62, 82, 136)),
  },
  { shape: posed(box(WIDE, 0.2, 1.1, 0.05), { at: [0, 0.55, 0] }), paint: edge },
  {
    shape: melt(
      0.14,
      posed(ellipsoid(0.6, 0.13, 0.36), { at: [0, -0.54, 0.1] }),
      posed(ellipsoid(0.34, 0.24, 0.3), { at: [-0.26, -0.47, 0] }),
      posed(ellipsoid(0.2, 0.14, 0.24), { at: [0.36, -0.5, 0.16] }),
    ),
    paint: snow,
    centre: [0, -0.55, 0.1],
    reach: 0.75,
  },
  {
    shape: melt(
      0.12,
      posed(ellipsoid(0.74, 0.08, 0.5), { at: [0, 0.66, 0] }),
      posed(ellipsoid(0.34, 0.11, 0.3), { at: [-0.3, 0.67, 0.22] }),
      posed(ellipsoid(0.26, 0.09, 0.26), { at: [0.36, 0.66, 0.26] }),
    ),
    paint: snow,
    centre: [0, 0.66, 0],
    reach: 0.95,
  },
];

/** An opened box: its front is gone, warm light fills it, the bow still sits on its upper edge. */
export const openedBox =
  ({ card, edge }: Wrapping, wide = WIDE, tall = 1.4): Drawing =>
  (w, h) => {
    const metre = w / wide,
      top = h / 2 - (metre * tall) / 2,
      wall = 0.1;
    const inside = frame(
      metre * wall * 0.6,
      top + metre * wall * 0.6,
      metre * (wide - wall * 1.2),
      metre * (tall - wall * 1.2),
      metre * 0.03,
    );
    return (
      clipped(
        wash(0, top, w, metre * tall, [
          stop(0, [60, 18, 8]),
          stop(0.36, [112, 44, 12]),
          stop(0.7, [216, 120, 28]),
          stop(1, [255, 206, 110]),
        ]) +
          light(
            glow(w / 2, top + metre * tall * 0.9, w * 0.56, metre * tall * 0.5, [255, 220, 130], 0.9) +
              rays(w / 2, top + metre * tall, metre * tall * 0.9, [255, 228, 160], 0.5, 18),
          ) +
          sparks(w * 0.14, top + metre * 0.2, w * 0.72, metre * 0.7, 9, [255, 220, 140], metre * 0.03, 5),
        inside,
      ) +
      photo(
        [
          { shape: cut(box(wide, tall, 0.5, 0.04), box(wide - 2 * wall, tall - 2 * wall, 2, 0.03)), paint: card },
          { shape: posed(box(wide + 0.01, 0.06, 0.54, 0.01), { at: [0, tall / 2 - 0.13, 0] }), paint: fitting },
          ...place(bow(edge), { at: [0, tall / 2 - 0.14, 0.34], size: 0.34 }),
        ],
        { width: w, height: h, span: h / metre, distance: 14 },
      )
    );
  };

export const openedBigBox = openedBox(wealth, BIG);
