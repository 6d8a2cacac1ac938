/** Friends on their court at sundown: one has scored, and we see from behind how they rejoice. */
import { basket } from '../things/courtside';
import type { Drawing, Drawings } from '../drawing';
import { evening } from '../courts/evening';
import { cast, type Person } from '../people/cast';
import { figure } from '../people/figure';
import { upright } from '../people/joys';
import { whiteKit } from '../people/kits';
import { portrait } from '../people/portraits';
import type { Stance } from '../people/stances';
import { enamel, matt } from '../solid/materials';
import { ball } from '../things/props';
import type { Vec } from '../solid/shapes';
import { type Part, place, rgb } from '../solid/studio';
import { at, css, glow, light, line, n, path, type Rgb, stop } from '../brushes/svg';

/** What an arm at our left does; the other one mirrors it. */
type Gesture = readonly [elbow: Vec, hand: Vec, palm: Vec | undefined, curl: number];

const gestures = {
  /** Round the neighbour's shoulders. */
  embrace: [[0.34, 0.58, -0.14], [0.58, 0.6, -0.12], [0, -0.3, 1], 0.5],
  /** Palm against a friend's palm; the elbow lies far in front, so that both forearms stand upright beside each other. */
  highFive: [[0.34, 0.5, 0.5], [0.325, 0.96, 0.16], [1, 0, 0], 0.05],
  fist: [[0.3, 0.74, 0], [0.27, 1.06, 0], undefined, 1.35],
  /** Behind the neighbour's back or before the own chest: out of sight. */
  rest: [[0.3, 0.14, 0.12], [0.2, 0.1, 0.3], undefined, 0.6],
} satisfies Record<string, Gesture>;

const fromBehind = (left: Gesture, right: Gesture): Stance => {
  const mirror = ([x, y, z]: Vec): Vec => [-x, y, z];
  return {
    ...upright,
    elbows: [mirror(right[0]), left[0]],
    hands: [mirror(right[1]), left[1]],
    palms: [right[2] && mirror(right[2]), left[2]],
    curl: [right[3], left[3]],
  };
};

const { embrace, highFive, fist, rest } = gestures;

/** Who stands where, in metres from the middle, and what his arms do. Phones show the four in the middle. */
const FRIENDS: readonly (readonly [who: Person, shirt: Rgb, number: string, at: number, arms: Stance])[] = [
  [cast.holm, [30, 150, 90], '23', -1.42, fromBehind(fist, rest)],
  [cast.reya, [240, 120, 20], '8', -0.73, fromBehind(fist, rest)],
  [cast.adou, [20, 110, 220], '12', -0.37, fromBehind(embrace, highFive)],
  [cast.lind, [232, 236, 244], '4', 0.37, fromBehind(highFive, embrace)],
  [cast.okoro, [214, 40, 50], '15', 0.73, fromBehind(rest, fist)],
  [cast.tavi, [120, 70, 200], '9', 1.42, fromBehind(rest, fist)],
];

const friends = (): Part[] =>
  FRIENDS.flatMap(([who, shirt, number, x, stance], i) =>
    place(
      figure({
        who,
        kit: { ...whiteKit, shirt: matt(...shirt), trim: i === 3 ? matt(230, 120, 30) : matt(244, 244, 248), number },
        stance,
        turn: [0, 180, 0],
        // They look at each other.
        nod: [0, x < 0 ? -28 : 28, 0],
      }),
      { at: [x, [0.02, -0.05, 0.04, -0.02, 0.02, 0.02][i], 0] },
    ),
  );

/** Bulbs on a wire that hangs between two points. */
const bulbs = (w: number, from: readonly [number, number], to: readonly [number, number], sag: number) => {
  const count = 9;
  const warm: Rgb = [255, 206, 120];
  const [x, y] = [(from[0] + to[0]) / 2, (from[1] + to[1]) / 2 + 2 * sag];
  const bulb = (i: number) => {
    const t = (i + 0.5) / count,
      u = 1 - t;
    const [cx, cy] = [0, 1].map((k) => u * u * from[k] + 2 * u * t * [x, y][k] + t * t * to[k]);
    const r = w * 0.0065;
    return (
      light(glow(cx, cy + r * 1.6, r * 7, r * 7, warm, 0.6)) +
      line(`M${n(cx)} ${n(cy)}v${n(r * 0.9)}`, [40, 26, 60], r * 0.9) +
      `<circle cx="${n(cx)}" cy="${n(cy + r * 1.7)}" r="${n(r)}" fill="${css([255, 240, 200])}"/>`
    );
  };
  return (
    line(`M${n(from[0])} ${n(from[1])}Q${n(x)} ${n(y)} ${n(to[0])} ${n(to[1])}`, [40, 26, 60], w * 0.003) +
    Array.from({ length: count }, (_, i) => bulb(i)).join('')
  );
};

/** What has the sun behind it looks at us in the colours of the evening sky. */
const dusky = (parts: readonly Part[]): Part[] =>
  parts.map((part) => ({
    ...part,
    paint: (x, y, z) => {
      const material = typeof part.paint === 'function' ? part.paint(x, y, z) : part.paint;
      // Metal would bring the hall's lamps along.
      const [r, g, b] = material.colour.map((c) => (material.metal ? c * 0.4 : c));
      return { ...material, colour: [r * 0.8, g * 0.46, b * 0.62], glow: [r * 0.06, g * 0.02, b * 0.06] };
    },
  }));

/** How high the ring hangs, and the ball above its middle, in metres. */
const RING = 6.5;
const BALL = { aside: 0.1, above: 0.36, size: 0.19 };

/** The basket of their court and a ball that falls into it; where it comes from fades. */
const shot = (w: number, h: number) => {
  const metre = h * 0.12;
  const [x, y] = [w * 0.34, h * 0.185];
  const [bx, by, r] = [x + metre * BALL.aside, y - metre * BALL.above, metre * BALL.size];
  const width = w * 0.36;
  const hoop = basket(enamel(255, 110, 30, 0.3), { ring: 0.27, height: RING, board: [1.65, 0.95], lift: 0.36 });
  return (
    path(
      `M${n(bx - r * 0.8)} ${n(by - r * 0.5)}C${n(w * 0.47)} ${n(h * 0.015)} ${n(w * 0.7)} ${n(h * 0.02)} ${n(w * 0.8)} ${n(h * 0.3)}C${n(w * 0.69)} ${n(h * 0.07)} ${n(w * 0.5)} ${n(h * 0.07)} ${n(bx + r * 0.8)} ${n(by + r * 0.5)}Z`,
      [stop(0, [255, 206, 130], 0.95), stop(1, [255, 150, 110], 0)],
      [0, 0, 1, 0],
    ) +
    at(
      Math.round(x - width * 0.7),
      0,
      portrait(
        [
          ...place(dusky(hoop), { turn: [0, 48, 0] }),
          ...place(ball(), { at: [BALL.aside, RING + BALL.above, 0], size: BALL.size, turn: [20, 30, 10] }),
        ],
        rgb(255, 150, 60),
        {
          width,
          height: h,
          span: h / metre,
          look: [(width * -0.2) / metre, RING + (y - h / 2) / metre],
          distance: 14,
        },
        { right: 2.6, left: 1.6, front: 0.9 },
      ),
    )
  );
};

const sundown: Drawing = (w, h) => {
  return (
    evening(w, h) +
    bulbs(w, [w * 0.1, h * 0.02], [w * 0.5, h * 0.015], h * 0.04) +
    bulbs(w, [w * 0.5, h * 0.015], [w * 0.9, h * 0.02], h * 0.04) +
    shot(w, h) +
    portrait(
      friends(),
      rgb(255, 150, 60),
      { width: w, height: h, span: 2.96, look: [0, 1.48 + 0.38], distance: 7 },
      { right: 2.6, left: 2.6, front: 0.8 },
    )
  );
};

export const pictures: Drawings = { bg_no_friends: sundown };
