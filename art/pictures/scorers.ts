/** How a play was won: a player at the ring, large, before the hall of `throws.ts`; the texts stand to the right of him. */
import { basket } from '../things/courtside';
import type { Drawing, Drawings } from '../drawing';
import type { Person } from '../people/cast';
import { type Figure, figure } from '../people/figure';
import { BALL, ballIn, type Side } from '../people/joints';
import { jumpShot } from '../people/jumpShot';
import { type Kit, whiteKit } from '../people/kits';
import { portrait } from '../people/portraits';
import { manners } from '../people/rivals';
import type { Stance } from '../people/stances';
import { ball } from '../things/props';
import { matt } from '../solid/materials';
import { outward, type Vec } from '../solid/shapes';
import { photo, place, rgb } from '../solid/studio';
import { black, mix, type Rgb, white } from '../brushes/svg';
import { shooters } from './shooters';

interface Scene extends Pick<Figure, 'mood' | 'nod' | 'gaze'> {
  stance: Stance;
  turn: Vec;
  holds?: readonly Side[];
  /** Where the ball flies, if nobody holds it. */
  flies?: Vec;
  /** Metres from the ball to the middle of the ring. */
  ring: Vec;
  /** Where the ball is, as shares of the picture. */
  ball: readonly [number, number];
  span: number;
}

const legs: Pick<Stance, 'hip' | 'knees' | 'feet'> = {
  hip: [0, -0.04, -0.06],
  knees: [
    [-0.16, -0.2, 0.4],
    [0.2, -0.42, 0.16],
  ],
  feet: [
    [-0.14, -0.62, 0.18],
    [0.22, -0.62, -0.36],
  ],
};

/** One hand slams the ball down. */
const dunk: Scene = {
  stance: {
    ...legs,
    chest: [0, 0.39, 0.06],
    head: [0.02, 0.74, 0.15],
    elbows: [
      [-0.4, 0.74, 0.16],
      [0.38, 0.2, 0.04],
    ],
    hands: [
      [-0.4, 1.02, 0.3],
      [0.24, 0.4, 0.26],
    ],
    palms: [[0.1, -0.5, 1], undefined],
    curl: [0.35, 1.3],
  },
  mood: 'shout',
  turn: [6, -22, 10],
  holds: [0],
  ring: [-0.06, -0.2, 0],
  ball: [0.18, 0.24],
  span: 1.06,
};

/** The ball rolls off the fingers. */
const layup: Scene = {
  stance: {
    ...legs,
    chest: [0, 0.42, 0.04],
    head: [0.02, 0.77, 0.1],
    elbows: [
      [-0.4, 0.72, 0.12],
      [0.38, 0.2, -0.06],
    ],
    hands: [
      [-0.5, 0.98, 0.2],
      [0.24, 0.14, 0.2],
    ],
    palms: [[0.3, 1, 0.1], undefined],
    curl: 0.3,
  },
  mood: 'strain',
  turn: [0, -24, 6],
  holds: [0],
  ring: [-0.24, -0.2, -0.06],
  ball: [0.28, 0.2],
  span: 1.06,
};

/** The ball is through the net, both hands still hang on the ring. */
const hammer: Scene = {
  stance: {
    ...legs,
    chest: [0, 0.4, 0],
    head: [0.02, 0.75, 0.06],
    elbows: [
      [-0.36, 0.8, 0.1],
      [0.36, 0.8, 0.1],
    ],
    hands: [
      [-0.2, 1.1, 0.16],
      [0.1, 1.1, 0.16],
    ],
    palms: [
      [0, 0, 1],
      [0, 0, 1],
    ],
    curl: 0.9,
  },
  mood: 'shout',
  turn: [0, -16, 16],
  flies: [-0.56, 0.6, 0],
  ring: [0, 0.48, 0],
  ball: [0.22, 0.635],
  span: 1.06,
};

/** The hand hangs from the stretched arm, the eyes follow the ball. */
const three: Scene = {
  stance: jumpShot[8],
  mood: 'confident',
  turn: [0, -46, 2],
  nod: [-6, 0, 0],
  gaze: [-75, 30],
  flies: [-0.76, 1.04, -0.4],
  ring: [-0.42, -0.3, -2.2],
  ball: [0.24, 0.22],
  span: 1.12,
};

const missed: Scene = {
  ...manners.grieves,
  turn: [0, -24, 0],
  flies: [-0.5, 1.0, -0.5],
  ring: [-0.42, -0.2, -0.3],
  ball: [0.3, 0.22],
  span: 1.06,
};

const SPREAD = 1.25;

const scorer =
  (
    side: Rgb,
    who: Person,
    { ring, ball: [left, top], span, holds = [], flies, stance, turn, ...rest }: Scene,
  ): Drawing =>
  (w, h) => {
    const trim = matt(236, 240, 248);
    // He stands for whoever has scored, so he has no number.
    const kit: Kit = {
      ...whiteKit,
      shirt: matt(...side),
      shorts: matt(...mix(side, black, 0.2)),
      trim,
      chevron: trim,
      number: undefined,
    };
    const middle = flies ?? outward({ turn }, ballIn(stance, ...holds));
    const look = [middle[0] + (0.5 - left) * span * SPREAD, middle[1] - (0.5 - top) * span] as const;
    const view = { width: w, height: h, span, look, distance: 4 };
    const at: Vec = [middle[0] + ring[0], middle[1] + ring[1] - 3.05, middle[2] + ring[2]];
    return (
      photo(
        [
          ...(flies ? place(ball(), { at: flies, size: BALL, turn: [20, 40, 20] }) : []),
          ...place(basket(matt(246, 96, 20), undefined, matt(30, 34, 50)), { at, turn: [0, 34, 0] }),
        ],
        view,
      ) + portrait(figure({ who, kit, stance, turn, holds, ...rest }), rgb(...mix(side, white, 0.35)), view)
    );
  };

/** The ways in which the first and the second shooter of a side score. */
const scores = [
  [dunk, three],
  [hammer, layup],
] as const;

export const pictures: Drawings = Object.fromEntries(
  Object.entries(shooters).flatMap(([name, [side, who]], i) => [
    ...scores[i % 2].map((scene, way) => [`${name}_scores_${way + 1}`, scorer(side, who, scene)] as const),
    [`${name}_missed`, scorer(side, who, missed)] as const,
  ]),
);
