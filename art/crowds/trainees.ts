/** People who train on a court. */
import { basket } from '../things/courtside';
import type { Drawing } from '../drawing';
import { type Hero, heroic } from './heroic';
import { cast } from '../people/cast';
import { BALL } from '../people/joints';
import { portrait } from '../people/portraits';
import { mirrored, type Stance, stances } from '../people/stances';
import { ball } from '../things/props';
import { enamel, matt, silver } from '../solid/materials';
import { box, limb, posed, type Vec } from '../solid/shapes';
import { type Material, type Part, place, rgb } from '../solid/studio';
import { outOfFocus } from '../brushes/lens';
import { black, glow, masked, n, stop, wash, white } from '../brushes/svg';

const { standing } = stances;

/** The ball is above the ring, the legs swing below the net. */
const flies: Stance = {
  ...standing,
  hip: [-0.04, 0, 0],
  chest: [0.03, 0.44, 0.04],
  head: [0.11, 0.78, 0.12],
  twist: -8,
  look: 4,
  elbows: [
    [-0.2, 0.92, -0.02],
    [0.4, 0.2, 0.06],
  ],
  hands: [
    [-0.47, 0.98, 0],
    [0.26, 0.12, 0.34],
  ],
  palms: [
    [0, -1, 0.3],
    [0, -1, 0.2],
  ],
  curl: [0.3, 0.2],
  knees: [
    [-0.34, -0.26, 0.3],
    [0.14, -0.3, 0.3],
  ],
  feet: [
    [-0.46, -0.58, -0.1],
    [-0.06, -0.66, -0.06],
  ],
};

/** On the ring, by one hand. */
const hangs: Stance = {
  ...flies,
  hip: [-0.04, 0, 0],
  chest: [0, 0.44, 0.02],
  head: [0.07, 0.8, 0.08],
  elbows: [
    [-0.36, 0.86, 0.1],
    [0.46, 0.56, 0.04],
  ],
  hands: [
    [-0.22, 1.15, 0.12],
    [0.46, 0.95, 0.14],
  ],
  palms: [
    [0, 0, -1],
    [-0.2, 0, 1],
  ],
  curl: [1.3, 0.1],
  knees: [
    [-0.4, -0.18, 0.3],
    [0.06, -0.24, 0.36],
  ],
  feet: [
    [-0.54, -0.46, -0.1],
    [-0.24, -0.58, -0.16],
  ],
};

/** Upright, one arm before the body; the ball bounces beside the other one. */
const dribbles: Stance = {
  ...standing,
  hip: [0.02, -0.03, -0.02],
  chest: [0.01, 0.41, 0.04],
  head: [0, 0.77, 0.1],
  twist: -8,
  look: 4,
  elbows: [
    [-0.38, 0.18, -0.02],
    [0.36, 0.18, 0.02],
  ],
  hands: [
    [-0.4, 0.06, 0.28],
    [0.24, 0.3, 0.34],
  ],
  palms: [
    [0, -1, 0.1],
    [-0.5, -0.8, 0.3],
  ],
  curl: 0.2,
  knees: [
    [-0.2, -0.44, 0.12],
    [0.24, -0.42, 0.2],
  ],
  feet: [
    [-0.2, -0.92, -0.08],
    [0.27, -0.92, 0.14],
  ],
};

/** The board lies on the left arm, the other one says where to run. */
const explains: Stance = {
  ...standing,
  twist: 0,
  elbows: [
    [-0.36, 0.14, 0.04],
    [0.44, 0.34, 0.08],
  ],
  hands: [
    [-0.16, 0.14, 0.34],
    [0.42, 0.66, 0.24],
  ],
  palms: [
    [0.2, 0.9, 0.3],
    [-0.4, 0, 1],
  ],
  curl: [0.5, { curl: 1.3, index: 0 }],
};

/** What she wants to see, drawn on paper. */
const clipboard = (): Part[] => [
  { shape: box(0.46, 0.6, 0.03, 0.02), paint: enamel(150, 84, 34, 0.4) },
  { shape: posed(box(0.4, 0.5, 0.03, 0.01), { at: [0, -0.025, 0.012] }), paint: matt(244, 244, 238) },
  { shape: posed(box(0.18, 0.07, 0.06, 0.02), { at: [0, 0.27, 0.01] }), paint: silver },
  ...[-42, 42].map((lean) => ({
    shape: posed(box(0.03, 0.26, 0.02), { at: [0, -0.03, 0.03], turn: [0, 0, lean] }),
    paint: matt(20, 90, 210),
  })),
];

const SUN = rgb(255, 180, 90);

/** What the floor shows of somebody; `foot` is where it begins, in pixels from the top. */
type Ground = (upright: string, w: number, h: number, foot: number) => string;

/** Under the open sky: a short, soft shadow that falls aside. */
export const outside: Ground = (upright, w, h, foot) => {
  const dark = '<feColorMatrix values="0 0 0 0 0.08 0 0 0 0 0.05 0 0 0 0 0.13 0 0 0 1 0"/>';
  const shadow = `<filter id="shade" x="0" y="0" width="100%" height="100%" color-interpolation-filters="sRGB">${dark}</filter><g transform="translate(0 ${n(foot)}) skewX(32) scale(1 -0.25) translate(0 ${n(-foot)})" filter="url(#shade)">${upright}</g>`;
  return masked(
    outOfFocus(w, h, shadow, h * 0.015),
    wash(0, foot, w, h - foot, [stop(0, white, 0.55), stop(0.5, white, 0.3), stop(1, white, 0)]),
  );
};

/** On polished boards: a faint image that is soon gone. */
export const inside: Ground = (upright, w, h, foot) => {
  const image = `<g transform="translate(0 ${n(2 * foot)}) scale(1 -1)">${upright}</g>`;
  return masked(
    outOfFocus(w, h, image, w * 0.008),
    wash(0, foot, w, h - foot, [stop(0, white, 0.34), stop(1, white, 0)]),
  );
};

interface Place {
  /** Metres from the upper to the lower edge of the picture, and how many of them lie below the floor's edge. */
  span: number;
  below: number;
  /** What touches the floor: metres from the middle of the picture, and how wide it is. */
  feet: readonly [x: number, wide: number];
}

const onGround =
  (parts: readonly Part[], { span, below, feet: [x, wide] }: Place) =>
  (ground: Ground): Drawing =>
  (w, h) => {
    const metre = h / span;
    const foot = h - below * metre;
    const upright = portrait(parts, SUN, { width: w, height: h, span, look: [0, span / 2 - below], distance: 14 });
    const touched = glow(w / 2 + x * metre, foot, wide * metre, wide * metre * 0.16, black, 0.9);
    return ground(upright, w, h, foot) + touched + upright;
  };

const orange = enamel(240, 92, 16, 0.3);
const steel: Material = { colour: [0.34, 0.37, 0.46], metal: 1, rough: 0.32 };

/** A basket whose post stands close behind the board. */
const hoop = (): Part[] => [
  ...basket(orange, { ring: 0.25, height: 2.85, board: [1.3, 0.7], lift: 0.25 }).slice(0, 6),
  { shape: limb([0, 0.2, -0.72], [0, 3.15, -0.72], 0.08, 0.07), paint: steel },
  ...[2.9, 3.3].map((y) => ({ shape: limb([0, y - 0.1, -0.72], [0, y, -0.46], 0.045, 0.045), paint: steel })),
  {
    shape: posed(box(0.32, 1.6, 0.32, 0.1), { at: [0, 1, -0.72] }),
    paint: (_x, y) => (y > 1.66 ? matt(226, 230, 242) : enamel(24, 40, 104, 0.5)),
  },
  { shape: posed(box(0.7, 0.2, 0.7, 0.07), { at: [0, 0.1, -0.72] }), paint: orange },
];

/** Somebody at the basket of the left end, -1, or of the right one, seen along its board. `at` is where his hips are. */
const atBasket = (end: 1 | -1, trainee: Hero, at: Vec, loose: readonly Part[] = []) =>
  onGround(
    place([...place(hoop(), { turn: [0, -end * 70, 0] }), ...place(heroic(trainee), { at, size: 1.06 }), ...loose], {
      at: [end * 0.1, 0, 0],
    }),
    { span: 4.16, below: 0.64, feet: [end * 0.78, 0.5] },
  );

export const dunk = atBasket(
  -1,
  { who: cast.adou, shirt: [24, 96, 226], stance: flies, mood: 'shout', holds: [0], turn: [0, -24, 0] },
  [0.39, 2.1, 0.1],
);

export const swing = atBasket(
  1,
  { who: cast.lind, shirt: [236, 92, 20], stance: mirrored(hangs), mood: 'laugh', turn: [0, 22, 0] },
  [-0.33, 1.7, 0.16],
  place(ball(), { at: [0.2, 2.06, 0], size: BALL * 1.2, turn: [20, 30, 10] }),
);

/** On the floor beside the court, `x` metres from the picture's middle. */
const onFloor = (trainee: Hero, things: readonly Part[], x = 0) =>
  onGround(place([...heroic(trainee), ...things], { at: [x, 0.78, 0] }), { span: 2.62, below: 0.478, feet: [x, 0.4] });

export const coach = onFloor(
  { who: cast.bell, shirt: [236, 238, 244], stance: explains, mood: 'confident' },
  place(clipboard(), { at: [-0.14, 0.34, 0.42], turn: [-20, 14, 6] }),
  -0.06,
);

export const dribbler = onFloor(
  { who: cast.holm, shirt: [236, 92, 20], stance: dribbles, mood: 'grin' },
  place(ball(), { at: [-0.42, -0.24, 0.32], size: BALL * 1.15, turn: [20, 30, 10] }),
  0.05,
);
