/** A player's locker: what he wears and carries, under a warm lamp; his cards hang before the upper half. */
import type { Drawing, Drawings } from '../drawing';
import { sportsBag } from '../gear';
import { cloud } from '../noise';
import { painting } from '../painting';
import { shoeOf } from '../people/clothes';
import { joints } from '../people/joints';
import { upright } from '../people/joys';
import { blueKit } from '../people/kits';
import { shirt } from '../people/shirt';
import { ball, medal } from '../props';
import { enamel, gold, matt, silver } from '../solid/materials';
import { box, cylinder, limb, posed, ring } from '../solid/shapes';
import { type Part, photo, place } from '../solid/studio';
import { black, glow, light, mix, type Rgb, stop, wash } from '../svg';

const wood: Rgb = [150, 88, 48];
const lamp: Rgb = [255, 208, 140];

/** Shares of the height: the rail, and the board on which things stand. */
const RAIL = 0.61;
const BOARD = 0.905;

/** Vertical boards, each from its own tree. */
const boards = (w: number, h: number) => {
  const wide = w / 7;
  return painting(w, 0, h, (x, y) => {
    const i = Math.floor(x / wide),
      u = x / wide - i;
    const grain =
      0.74 + 0.16 * cloud(i * 9 + u * 14, y / (h * 0.22) + i * 5) + 0.12 * cloud(i * 5 + u * 50, y / (h * 0.1));
    const joint = Math.min(u, 1 - u) < 0.018 ? 0.45 : 1;
    return mix(black, wood, grain * joint * (0.9 + 0.1 * ((i * 7) % 3)));
  });
};

const shoes = (): Part[] => {
  const kit = { ...blueKit, shoes: matt(236, 84, 16), sole: matt(242, 244, 248) };
  // Without the socks.
  return joints(upright).legs.flatMap((leg, i) =>
    place(
      shoeOf(leg, kit)
        .slice(1)
        .flatMap((part) => place([part], { at: [-leg.ankle[0], -leg.ankle[1], -leg.ankle[2]] })),
      { at: [i * 0.2, 0.13, i * 0.1], turn: [0, 58 + i * 16, 0], size: 1.25 },
    ),
  );
};

/** In metres; the board lies at 0, the rail hangs above it. */
const belongings = (tall: number): Part[] => [
  { shape: posed(cylinder(0.018, 2.6), { at: [0, tall, 0], turn: [0, 0, 90] }), paint: silver },
  ...[-0.42, 0.5].flatMap((x): Part[] => [
    { shape: posed(ring(0.03, 0.008), { at: [x, tall, 0], turn: [0, 0, 90] }), paint: silver },
    { shape: limb([x, tall - 0.03, 0], [x, tall - 0.1, 0], 0.008), paint: silver },
  ]),
  ...[-1, 1].map((k): Part => ({
    shape: limb([-0.42, tall - 0.08, 0], [-0.42 + k * 0.17, tall - 0.15, 0], 0.013),
    paint: matt(214, 150, 90),
  })),
  ...place(shirt({ ...blueKit, number: '7' }), { at: [-0.42, tall - 0.67, 0], size: 0.9, turn: [0, 12, 0] }),
  // A towel over the rail.
  {
    shape: posed(box(0.3, 0.52, 0.07, 0.03), { at: [0.08, tall - 0.22, 0.02] }),
    paint: (_x, y) => (Math.abs(y - tall + 0.38) < 0.025 ? matt(240, 110, 20) : matt(232, 234, 240)),
  },
  ...place(medal(gold, enamel(200, 30, 40, 0.5)), { at: [0.5, tall - 0.26, 0.03], size: 0.17 }),
  ...place(sportsBag(), { at: [0.56, 0, -0.02], size: 0.32, turn: [0, -12, 0] }),
  ...place(ball(), { at: [0, 0.14, 0.1], size: 0.14, turn: [20, -30, 15] }),
  ...place(shoes(), { at: [-0.62, 0, 0.1] }),
];

const ownLocker: Drawing = (w, h) => {
  const metre = w / 2.05,
    board = h * BOARD;
  const span = h / metre;
  return (
    boards(w, h) +
    wash(0, 0, w, h, [
      stop(0, [14, 10, 14], 0.82),
      stop(RAIL - 0.06, [14, 10, 14], 0.62),
      stop(0.76, [14, 10, 14], 0.24),
      stop(1, [14, 10, 14], 0.3),
    ]) +
    light(glow(w / 2, h * 0.7, w * 0.75, h * 0.36, lamp, 0.85)) +
    wash(0, board - h * 0.012, w, h * 0.07, [
      stop(0, [226, 156, 92]),
      stop(0.3, [176, 108, 60]),
      stop(1, [92, 52, 30]),
    ]) +
    wash(0, board + h * 0.058, w, h * 0.2, [stop(0, [20, 12, 12]), stop(0.4, [46, 28, 22]), stop(1, [24, 16, 18])]) +
    [-0.56, 0, 0.56]
      .map((x, i) => glow(w / 2 + x * metre, board + h * 0.008, metre * [0.42, 0.24, 0.52][i], h * 0.014, black, 1))
      .join('') +
    photo(place(belongings((h * (BOARD - RAIL)) / metre), { turn: [5, 0, 0] }), {
      width: w,
      height: h,
      span,
      look: [0, span * (BOARD + 0.006 - 0.5)],
      distance: 7,
    }) +
    wash(0, 0, w, h, [stop(0, [14, 10, 14], 0), stop(0.9, [14, 10, 14], 0), stop(1, [14, 10, 14], 0.6)])
  );
};

export const pictures: Drawings = { bg_trophy_wall: ownLocker };
