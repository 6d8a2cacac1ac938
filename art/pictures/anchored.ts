/** Parts whose sizes and places their animated documents fix. */
import { icon } from '../compose';
import { net } from '../things/courtside';
import type { Drawing, Drawings } from '../drawing';
import { emeraldBall, giftParts } from '../things/gifts';
import { ball } from '../things/props';
import { enamel, matt } from '../solid/materials';
import { box, cut, cylinder, posed, ring } from '../solid/shapes';
import { type Material, type Paint, type Part, photo, place } from '../solid/studio';

// Basket and gift boxes of the animations: sizes and places are fixed by their documents.

const METRE = 244,
  RING = { size: 0.27, height: 3.39 } as const;
const red = enamel(222, 34, 10, 0.22);

const ringOf = (size: number) => ring(size, 0.024);

/** Glass with the hall in it: its lamps above, dark stands below, two slanting reflections. */
const glassBoard: Paint = (x, y) => {
  const slant = x + (y - 3.5) * 0.55;
  const streak =
    Math.abs(slant + 0.42) < 0.13
      ? 0.2
      : Math.abs(slant + 0.2) < 0.035
        ? 0.26
        : Math.abs(slant - 0.62) < 0.06
          ? 0.12
          : 0;
  const up = Math.max(0, (y - 3.06) / 0.86) ** 1.6;
  return {
    colour: [0.09 + up * 0.2, 0.14 + up * 0.26, 0.26 + up * 0.36],
    rough: 0.1,
    glow: [streak, streak * 1.05, streak * 1.15],
  };
};

const BOARD = { wide: 1.84, high: 0.88, middle: 3.5 } as const;

/** The basket of the jump shot from the front: a wide board, a heavy ring, a padded post on a low foot. */
const frontBasket = (): Part[] => {
  const board = (less: number, deep: number, round = 0.04) =>
    posed(box(BOARD.wide - less, BOARD.high - less, deep, round), { at: [0, BOARD.middle, -0.46] });
  const square = (less: number, deep: number) =>
    posed(box(0.62 - less, 0.42 - less, deep, 0.01), { at: [0, 3.63, -0.43] });
  const pad = posed(box(0.38, 2.1, 0.36, 0.1), { at: [0, 1.32, -0.82] });
  const seam = (y: number) => Math.abs(((y + 0.1) % 0.74) - 0.37) > 0.356;
  const navy = enamel(28, 36, 66, 0.5);
  return [
    { shape: board(0.05, 0.03, 0.03), paint: glassBoard },
    { shape: cut(board(0, 0.07), board(0.1, 0.3)), paint: enamel(232, 236, 246, 0.25) },
    // Soft, for heads and hands that come too near.
    {
      shape: cut(board(-0.03, 0.13, 0.05), board(0.1, 0.4), posed(box(3, 1, 1), { at: [0, 3.76, -0.46] })),
      paint: red,
    },
    { shape: cut(square(0, 0.03), square(0.075, 0.2)), paint: enamel(244, 246, 252, 0.3) },
    { shape: posed(ringOf(RING.size), { at: [0, RING.height, 0] }), paint: red },
    { shape: posed(box(0.2, 0.07, 0.2, 0.015), { at: [0, RING.height - 0.01, -RING.size - 0.08] }), paint: red },
    net(RING.size, RING.height),
    {
      shape: posed(cylinder(0.09, 1.4), { at: [0, 2.9, -0.8] }),
      paint: { colour: [0.3, 0.33, 0.42], metal: 1, rough: 0.3 },
    },
    {
      shape: (x, y, z) => pad(x, y, z) + (seam(y) ? 0.012 : 0),
      paint: (_x, y) => (seam(y) ? matt(8, 14, 36) : navy),
    },
    { shape: posed(box(1.24, 0.3, 0.9, 0.09), { at: [0, 0.15, -0.76] }), paint: enamel(30, 36, 62, 0.35) },
    { shape: posed(box(1.06, 0.06, 0.04, 0.015), { at: [0, 0.16, -0.31] }), paint: enamel(234, 96, 14, 0.3) },
  ];
};

/** Seen as the hoop is: from below. Its ring covers the one of the basket, and the net hangs from it. */
const inNet =
  (thing: () => Part[]): Drawing =>
  (width, height) =>
    photo(
      place(
        [
          { shape: cut(ringOf(RING.size), (_x, _y, z) => z + 0.02), paint: red },
          net(RING.size, 0, 0.16),
          ...place(thing(), { at: [0, -0.2, 0], size: 0.235, turn: [20, -30, 15] }),
        ],
        { at: [0, 0.1975, 0], turn: [-6, 0, 0] },
      ),
      { width, height, span: height / METRE, look: [0, 0], distance: 14 },
    );

const giftLid =
  (card: Material): Drawing =>
  (width, height) =>
    photo(place(giftParts(card).lid, { turn: [10, 0, 0] }), { width, height, stands: true, margin: 0.01 });

const giftBody =
  (card: Material): Drawing =>
  (width, height) =>
    photo(place(giftParts(card).box, { turn: [10, 0, 0] }), { width, height, stands: true, margin: 0.01 });

const animationParts: Drawings = {
  hoop: (width, height) =>
    photo(frontBasket(), {
      width,
      height,
      span: height / METRE,
      look: [0, height / METRE / 2],
      distance: 14,
    }),
  ball_in_hoop: inNet(ball),
  special_season_ball_in_hoop: inNet(emeraldBall),
  img_2: giftLid(enamel(14, 92, 214, 0.3)),
  img_3: giftBody(enamel(14, 92, 214, 0.3)),
  img_2_1: giftLid(enamel(14, 92, 214, 0.3)),
  img_3_1: giftBody(enamel(14, 92, 214, 0.3)),
  img_2_2: giftLid(enamel(20, 142, 52, 0.3)),
  img_3_2: giftBody(enamel(20, 142, 52, 0.3)),
  img_2_3: giftLid(enamel(206, 24, 20, 0.3)),
  img_3_3: giftBody(enamel(206, 24, 20, 0.3)),
  shooting_ball: icon(ball, [20, -30, 15], 0.004),
  'shooting/special_season_shooting_ball': icon(emeraldBall, [20, -30, 15], 0.004),
};

export const pictures: Drawings = {
  ...animationParts,
};
