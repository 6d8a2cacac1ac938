/** The boxes of the winter calendar, all seen straight from the front. */
import type { Drawing } from '../drawing';
import { bow } from './gifts';
import { enamel, gold, matt } from '../solid/materials';
import { box, cut, ellipsoid, melt, posed, type Vec } from '../solid/shapes';
import { type Material, type Paint, type Part, photo, place } from '../solid/studio';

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
const snow: Material = { colour: [0.82, 0.88, 1], rough: 0.62 };

/** Seen slightly from above and from the right, so that it shows its lid and a side. */
const fromAbove = (parts: readonly Part[], down = 13, aside = 12) =>
  place(place(parts, { turn: [0, -aside, 0] }), { turn: [down, 0, 0] });

/** Light falls off towards the foot of the front, and the side lies in the shade: the hall's lamps stand elsewhere. */
const folded = (paint: Material, wide: number) => (x: number, y: number, z: number) => {
  const isSide = x > wide / 2 - 0.025 && z < 0.5;
  const front = 1.1 - 0.34 * Math.max(0, 0.2 - y);
  const shade = isSide ? [0.1, 0.16, 0.26] : [front, front, front];
  return {
    ...paint,
    colour: paint.colour.map((c, i) => c * shade[i]) as unknown as Vec,
    rough: isSide ? 1 : paint.rough,
  };
};

/** Snow that came to rest on a lid, a little of it hanging over the edge. */
const snowOnLid = (y: number): Part => ({
  shape: melt(
    0.12,
    posed(ellipsoid(0.46, 0.09, 0.46), { at: [-0.28, y, 0] }),
    posed(ellipsoid(0.26, 0.1, 0.2), { at: [-0.46, y, 0.4] }),
    posed(ellipsoid(0.1, 0.15, 0.09), { at: [-0.62, y - 0.1, 0.56] }),
    posed(ellipsoid(0.08, 0.1, 0.08), { at: [-0.4, y - 0.06, 0.57] }),
  ),
  paint: snow,
  centre: [-0.36, y, 0.1],
  reach: 0.85,
});

/** Closed: a ribbon below the number, tied before it. */
export const closedBox = ({ card, edge }: Wrapping): Part[] =>
  fromAbove([
    { shape: posed(box(WIDE - 0.1, 1.1, 1.02, 0.03), { at: [0, -0.05, 0] }), paint: folded(card, WIDE - 0.1) },
    { shape: posed(box(WIDE, 0.26, 1.14, 0.05), { at: [0, 0.5, 0] }), paint: folded(edge, WIDE) },
    { shape: posed(box(WIDE - 0.07, 0.2, 1.06, 0.015), { at: [0, -0.34, 0] }), paint: folded(edge, WIDE - 0.07) },
    ...place(bow(edge), { at: [0, -0.3, 0.58], size: 0.44 }),
    snowOnLid(0.63),
  ]);

/** The one below the tree: twice as wide, lacquered and bound with gold. */
const BIG = 2.78;
const body = folded(lacquer, BIG - 0.1);
const band = folded(fitting, BIG);
export const bigBox = (): Part[] =>
  fromAbove(
    [
      { shape: posed(box(BIG - 0.1, 1.1, 1.02, 0.03), { at: [0, -0.05, 0] }), paint: body },
      { shape: posed(box(BIG, 0.26, 1.14, 0.05), { at: [0, 0.5, 0] }), paint: lacquer },
      ...[-0.84, 0.84].flatMap((x) => [
        { shape: posed(box(0.24, 1.12, 1.06, 0.01), { at: [x, -0.05, 0] }), paint: fitting },
        { shape: posed(box(0.24, 0.28, 1.17, 0.03), { at: [x, 0.5, 0] }), paint: fitting },
      ]),
      { shape: posed(box(BIG - 0.07, 0.2, 1.06, 0.015), { at: [0, -0.18, 0] }), paint: band },
      ...place(bow(fitting), { at: [0, -0.08, 0.62], size: 0.6 }),
      ...place([snowOnLid(0.63)], { at: [-0.64, 0, 0] }),
    ],
    13,
    5,
  );

/** An open box without its lid. */
const walls = (card: Material, lining: Paint, wide: number, tall: number): Part => {
  const outside = folded(card, wide);
  const hollow = posed(box(wide - 0.2, 1, 0.86, 0.02), { at: [0, 0.62 - tall / 2, 0] });
  return {
    shape: cut(box(wide, tall, 1.06, 0.03), hollow),
    paint: (x, y, z) => {
      if (hollow(x, y, z) > 0.02) return outside(x, y, z);
      return typeof lining === 'function' ? lining(x, y, z) : lining;
    },
  };
};

/** Tipped forward on its bough, so that one sees what is in it; the lid leans behind. */
const tippedBox = ({ card, edge }: Wrapping, lining: Paint, content: readonly Part[] = [], wide = WIDE): Part[] => {
  const parts: Part[] = [
    walls(card, lining, wide - 0.1, 0.84),
    {
      shape: cut(posed(box(wide - 0.07, 0.18, 1.09, 0.015), { at: [0, -0.12, 0] }), box(wide - 0.3, 1, 0.86)),
      paint: folded(edge, wide - 0.07),
    },
    { shape: posed(box(wide, 1.1, 0.2, 0.05), { at: [0.02, 0.06, -0.72], turn: [-16, 0, 3] }), paint: edge },
    ...content,
  ];
  return place(fromAbove(parts, 34), { at: [-0.02, -0.24, 0], size: 0.92 });
};

/** Whoever did not come finds his box open and cold: nothing is in it but the snow of the night. */
export const forgottenBox = (wrapping: Wrapping): Part[] =>
  tippedBox(wrapping, matt(62, 82, 136), [
    {
      shape: melt(
        0.14,
        posed(ellipsoid(0.62, 0.2, 0.44), { at: [0, 0.3, 0] }),
        posed(ellipsoid(0.34, 0.26, 0.3), { at: [-0.2, 0.36, -0.06] }),
        posed(ellipsoid(0.18, 0.16, 0.14), { at: [0.36, 0.36, 0.46] }),
      ),
      paint: snow,
      centre: [0, 0.3, 0],
      reach: 0.85,
    },
    { shape: posed(ellipsoid(0.5, 0.08, 0.16), { at: [0.2, 0.6, -0.88] }), paint: snow },
  ]);

/** Collected: it glows from within. */
const aglow = (_x: number, y: number): Material => ({
  colour: [0.8, 0.3, 0.04],
  rough: 0.8,
  glow: [0.62 - 0.5 * y, 0.24 - 0.34 * y, 0.02],
});
export const openedBox = (wrapping: Wrapping) => tippedBox(wrapping, aglow);
export const openedBigBox = () => tippedBox({ card: lacquer, edge: fitting }, aglow, [], BIG);

/** The box that opens before the player: its goods stand in the light, their amount on its front. */
export const offeredBox = (wide: number) => (): Part[] => {
  const rim = cut(box(wide + 0.06, 0.1, 1.12, 0.03), box(wide - 0.2, 1, 0.86, 0.02));
  return fromAbove(
    [walls(lacquer, aglow, wide, 0.74), { shape: posed(rim, { at: [0, 0.35, 0] }), paint: fitting }],
    42,
    0,
  );
};

/** Its lid, as it lies before it. */
export const fallenLid =
  (wide: number, bands: readonly number[] = []) =>
  (): Part[] =>
    fromAbove(
      [
        { shape: box(wide, 0.16, 1.1, 0.04), paint: folded(lacquer, wide) },
        ...bands.map((x) => ({ shape: posed(box(0.26, 0.18, 1.13, 0.03), { at: [x, 0, 0] }), paint: fitting })),
      ],
      12,
      0,
    );
