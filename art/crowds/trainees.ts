/** People who train on a court. */
import { basket } from '../things/courtside';
import type { Drawing } from '../drawing';
import { type Hero, heroic } from './heroic';
import { cast } from '../people/cast';
import { BALL } from '../people/joints';
import { portrait } from '../people/portraits';
import { type Stance, stances } from '../people/stances';
import { ball } from '../things/props';
import { enamel, matt, silver } from '../solid/materials';
import { box, posed, ring, type Vec } from '../solid/shapes';
import { type Part, place, rgb } from '../solid/studio';
import { black, glow, masked, n, stop, wash, white } from '../brushes/svg';

const { standing } = stances;

/** The ball is above the ring, the legs fly. */
const flies: Stance = {
  ...standing,
  hip: [0.02, 0, 0],
  chest: [0, 0.45, 0.04],
  head: [0.06, 0.79, 0.12],
  twist: -8,
  look: 4,
  elbows: [
    [-0.42, 0.82, 0],
    [0.42, 0.26, 0.1],
  ],
  hands: [
    [-0.34, 1.2, 0.1],
    [0.36, 0.24, 0.42],
  ],
  palms: [
    [0.2, 0.2, 1],
    [0, -1, 0.2],
  ],
  curl: [0.3, 0.2],
  knees: [
    [-0.3, -0.28, 0.3],
    [0.22, -0.3, 0.3],
  ],
  feet: [
    [-0.36, -0.6, -0.1],
    [0.22, -0.66, -0.06],
  ],
};

/** From the ring, by one hand. */
const hangs: Stance = {
  ...flies,
  head: [0.07, 0.8, 0.08],
  elbows: [
    [-0.4, 0.86, 0],
    [0.5, 0.44, 0.04],
  ],
  hands: [
    [-0.28, 1.22, 0.02],
    [0.44, 0.74, 0.16],
  ],
  palms: [
    [0, 0, -1],
    [-1, 0, 0.3],
  ],
  curl: 1.3,
  knees: [
    [-0.2, -0.3, 0.34],
    [0.24, -0.26, 0.34],
  ],
  feet: [
    [-0.12, -0.7, 0],
    [0.14, -0.6, -0.2],
  ],
};

/** One leg ahead, and the ball comes through below it. */
const dribbles: Stance = {
  ...standing,
  hip: [0, -0.14, -0.1],
  chest: [0.02, 0.27, 0.08],
  head: [0.02, 0.6, 0.22],
  twist: 0,
  look: 0,
  elbows: [
    [-0.38, 0.12, 0.06],
    [0.38, 0.12, 0.1],
  ],
  hands: [
    [-0.28, -0.16, 0.34],
    [0.26, -0.12, 0.4],
  ],
  palms: [
    [0.5, -1, 0.1],
    [-0.4, -1, 0.1],
  ],
  curl: 0.2,
  knees: [
    [-0.34, -0.44, 0.3],
    [0.34, -0.44, 0.2],
  ],
  feet: [
    [-0.31, -0.92, 0.2],
    [0.31, -0.92, -0.1],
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

/** What he wants to see, drawn on paper. */
const clipboard = (): Part[] => [
  { shape: box(0.46, 0.6, 0.03, 0.02), paint: enamel(150, 84, 34, 0.4) },
  { shape: posed(box(0.4, 0.5, 0.03, 0.01), { at: [0, -0.025, 0.012] }), paint: matt(244, 244, 238) },
  { shape: posed(box(0.18, 0.07, 0.06, 0.02), { at: [0, 0.27, 0.01] }), paint: silver },
  { shape: posed(ring(0.08, 0.014), { at: [-0.08, -0.12, 0.03], turn: [90, 0, 0] }), paint: matt(226, 60, 20) },
  ...[0.06, 0.14].map((x) => ({
    shape: posed(box(0.022, 0.3, 0.02), { at: [x, 0.02, 0.03], turn: [0, 0, -30] }),
    paint: matt(20, 90, 210),
  })),
];

const SUN = rgb(255, 180, 90);

/** How much higher a picture is than the people in it: below them lies their shadow. */
const ROOM = 1.8;

/** The light stands low behind them. `foot` is where the shadow begins, as a share of their own height. */
const againstLight =
  (people: Drawing, foot: number): Drawing =>
  (width, height) => {
    const tall = Math.round(height / ROOM),
      ground = tall * foot;
    const upright = people(width, tall);
    const shadow = `<g transform="translate(0 ${n(height)}) scale(1 ${n(1 - height / ground)})">${upright}</g>`;
    return (
      masked(
        `<filter id="shade" x="0" y="0" width="100%" height="100%" color-interpolation-filters="sRGB"><feColorMatrix values="0 0 0 0 0.1 0 0 0 0 0.07 0 0 0 0 0.16 0 0 0 1 0"/><feGaussianBlur stdDeviation="${n(width * 0.012)}"/></filter>` +
          `<g filter="url(#shade)">${shadow}</g>`,
        wash(0, ground, width, height - ground, [stop(0, white, 0.52), stop(0.6, white, 0.32), stop(1, white, 0)]),
      ) +
      glow(width / 2, ground, width * 0.46, tall * 0.035, black, 0.9) +
      upright
    );
  };

/** Somebody at the basket of the court's left end, high above the floor. `at` is where his hips are. */
const atBasket = (trainee: Hero, at: Vec, loose: readonly Part[] = []) =>
  againstLight(
    (width, height) =>
      portrait(
        [
          ...place(basket(enamel(240, 92, 16, 0.3), { board: [1.34, 0.9], lift: 0.36 }), {
            turn: [0, 2, 0],
            at: [-0.14, 0, 0],
          }),
          ...place(heroic(trainee), { at, size: 1.3 }),
          ...loose,
        ],
        SUN,
        { width, height, span: 4.2, look: [0, 1.98], distance: 14 },
      ),
    0.935,
  );

export const dunk = atBasket(
  { who: cast.adou, shirt: [24, 96, 226], stance: flies, mood: 'shout', holds: [0] },
  [0.18, 1.9, 0.7],
);

export const swing = atBasket(
  { who: cast.lind, shirt: [236, 92, 20], stance: hangs, mood: 'laugh' },
  [0.12, 1.41, 0.5],
  place(ball(), { at: [0.64, 0.8, 0.5], size: BALL * 1.3, turn: [20, 30, 10] }),
);

/** Metres that the picture of somebody on the floor shows from its upper to its lower edge. */
const HIGH = 2.1;

/** On the floor behind the court, `x` metres beside the picture's middle. */
const onFloor = (trainee: Hero, things: readonly Part[], x = 0) =>
  againstLight(
    (width, height) =>
      portrait(place([...heroic(trainee), ...things], { at: [x, 0, 0] }), SUN, {
        width,
        height,
        span: HIGH,
        look: [0, 0.225],
        distance: 14,
      }),
    0.955,
  );

export const coach = onFloor(
  { who: cast.holm, shirt: [236, 238, 244], stance: explains, mood: 'confident' },
  place(clipboard(), { at: [-0.14, 0.34, 0.42], turn: [-20, 14, 6] }),
);

export const dribbler = onFloor(
  { who: cast.bell, shirt: [236, 92, 20], stance: dribbles, mood: 'grin' },
  place(ball(), { at: [0.02, -0.44, 0.2], size: BALL * 1.15, turn: [20, 30, 10] }),
  -0.13,
);
