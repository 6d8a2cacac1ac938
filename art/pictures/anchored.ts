/** Parts whose sizes and places their animated documents fix. */
import { icon } from '../compose';
import { basket, net } from '../courtside';
import type { Drawing, Drawings } from '../drawing';
import { emeraldBall, giftParts } from '../gifts';
import { ball } from '../props';
import { enamel } from '../solid/materials';
import { type Material, type Part, photo, place } from '../solid/studio';

// Basket and gift boxes of the animations: sizes and places are fixed by their documents.

const METRE = 244,
  RING = { ring: 0.27, height: 3.39, board: [1.8, 0.66], lift: 0.13 } as const;

const inNet =
  (thing: () => Part[]): Drawing =>
  (width, height) =>
    photo(
      place(
        [
          net(RING.ring, RING.height, 0.16),
          ...place(thing(), { at: [0, RING.height - 0.2, 0], size: 0.235, turn: [20, -30, 15] }),
        ],
        {
          at: [0, -3.16, 0],
        },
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
    photo(basket(undefined, RING), {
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
