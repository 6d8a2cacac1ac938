/** A player's locker: what he carries stands on its bench, under a warm lamp; his cards hang before the boards above. */
import type { Drawing, Drawings } from '../drawing';
import { sportsBag } from '../things/gear';
import { cloud } from '../brushes/noise';
import { painting } from '../brushes/painting';
import { shoeOf } from '../people/clothes';
import { joints } from '../people/joints';
import { upright } from '../people/joys';
import { blueKit } from '../people/kits';
import { ball } from '../things/props';
import { matt } from '../solid/materials';
import { type Part, photo, place } from '../solid/studio';
import { black, glow, light, mix, type Rgb, stop, wash } from '../brushes/svg';

const wood: Rgb = [150, 88, 48];
const lamp: Rgb = [255, 208, 140];

/** Shares of the height: where things stand on the bench, and a metre. The cards end at 0.72. */
const BENCH = 0.905;
const METRE = 0.355;

/** Vertical boards, each from its own tree. */
const boards = (w: number, h: number) => {
  const wide = h / 8.2;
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

/** In metres above the bench. */
const belongings = (): Part[] => [
  ...place(sportsBag(), { at: [0.5, 0, -0.02], size: 0.32, turn: [0, -12, 0] }),
  ...place(ball(), { at: [-0.06, 0.14, 0.1], size: 0.14, turn: [20, -30, 15] }),
  ...place(shoes(), { at: [-0.68, 0, 0.1] }),
];

const ownLocker: Drawing = (w, h) => {
  const metre = h * METRE,
    bench = h * BENCH;
  const span = h / metre;
  return (
    boards(w, h) +
    wash(0, 0, w, h, [
      stop(0, [14, 10, 14], 0.82),
      stop(0.55, [14, 10, 14], 0.62),
      stop(0.76, [14, 10, 14], 0.24),
      stop(1, [14, 10, 14], 0.3),
    ]) +
    light(glow(w / 2, h * 0.78, w * 0.7, h * 0.3, lamp, 0.7)) +
    wash(0, bench - h * 0.022, w, h * 0.067, [stop(0, [150, 92, 52]), stop(1, [226, 156, 92])]) +
    wash(0, bench + h * 0.045, w, h * 0.05, [stop(0, [176, 108, 60]), stop(1, [92, 52, 30])]) +
    [-0.62, -0.06, 0.5]
      .map((x, i) => glow(w / 2 + x * metre, bench + h * 0.008, metre * [0.42, 0.24, 0.52][i], h * 0.014, black, 1))
      .join('') +
    photo(place(belongings(), { turn: [5, 0, 0] }), {
      width: w,
      height: h,
      span,
      look: [0, span * (BENCH + 0.006 - 0.5)],
      distance: 7,
    })
  );
};

export const pictures: Drawings = { bg_trophy_wall: ownLocker };
