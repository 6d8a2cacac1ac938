/** How a play was won: a player at the ring, large, before the hall of `throws.ts`; the texts stand to the right of him. */
import { basket } from '../things/courtside';
import type { Drawing, Drawings } from '../drawing';
import type { Person } from '../people/cast';
import type { Figure } from '../people/figure';
import { add, BALL, ballIn, joints, pointIn, type Side } from '../people/joints';
import { jumpShot } from '../people/jumpShot';
import { manners } from '../people/rivals';
import type { Stance } from '../people/stances';
import { ball } from '../things/props';
import { matt } from '../solid/materials';
import { inward, outward, type Vec } from '../solid/shapes';
import { photo, place } from '../solid/studio';
import type { Rgb } from '../brushes/svg';
import { darkness, onlyShirt, photographed, shooters } from './shooters';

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

/** The middle of the ring from which he hangs, its size, and where his hands hold it: degrees from the right towards us. */
const HELD = { ring: [-0.42, 1.215, -0.08], size: 0.23, at: [98, 4] } as const;

/** Fingers over the ring, seen from a figure that is turned. */
const hanging = (stance: Stance, turn: Vec): Stance => {
  const seen = inward({ turn })((x, y, z): Vec => [x, y, z]);
  const grips = HELD.at.map((degrees) => {
    const [x, z] = [Math.cos((degrees * Math.PI) / 180), Math.sin((degrees * Math.PI) / 180)];
    const out: Vec = [x, 0, z];
    return { at: seen(...add(HELD.ring, out, HELD.size)), palm: seen(-x, 0, -z) };
  });
  const palms = [grips[0].palm, grips[1].palm] as const;
  let { hands } = stance;
  // A hand follows its forearm, so it comes closer step by step.
  for (let step = 0; step < 20; step++) {
    const { arms } = joints({ ...stance, hands, palms });
    const moved = (i: Side) => add(hands[i], add(grips[i].at, pointIn(arms[i].hand)(0, 0.112, 0.05), -1), 0.7);
    hands = [moved(0), moved(1)];
  }
  return { ...stance, hands, palms };
};

const SWING: Vec = [0, -14, 14];

/** The ball is through the net, both hands still hang on the ring. */
const hammer: Scene = {
  stance: hanging(
    {
      ...legs,
      chest: [0, 0.4, 0],
      head: [0.04, 0.72, 0.09],
      elbows: [
        [-0.5, 0.8, 0.2],
        [0.36, 0.9, 0.1],
      ],
      hands: [
        [-0.2, 1.1, 0.16],
        [0.1, 1.1, 0.16],
      ],
      curl: 0.85,
    },
    SWING,
  ),
  mood: 'shout',
  turn: SWING,
  flies: [-0.52, 0.64, -0.08],
  ring: add(HELD.ring, [-0.52, 0.64, -0.08], -1),
  ball: [0.17, 0.61],
  span: 1.16,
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

const sceneOf = (
  w: number,
  h: number,
  { ring, ball: [left, top], span, holds = [], flies, stance, turn, ...rest }: Scene,
) => {
  const middle = flies ?? outward({ turn }, ballIn(stance, ...holds));
  const look = [middle[0] + (0.5 - left) * span * SPREAD, middle[1] - (0.5 - top) * span] as const;
  return {
    pose: { stance, turn, holds, ...rest },
    view: { width: w, height: h, span, look, distance: 4 },
    ball: flies ? place(ball(), { at: flies, size: BALL, turn: [20, 40, 20] }) : [],
    ring: add(middle, ring),
  };
};

const scorer =
  (side: Rgb, who: Person, scene: Scene): Drawing =>
  (w, h) => {
    const { pose, view, ball, ring } = sceneOf(w, h, scene);
    const at = add(ring, [0, -3.05, 0]);
    // Without its post, whose padding would show in a corner.
    const board = place(basket(matt(246, 96, 20)).slice(0, -4), { at, turn: [0, 34, 0] });
    return photo([...ball, ...board], view) + photographed(side, who, pose, view);
  };

const shirtOf =
  (who: Person, scene: Scene): Drawing =>
  (w, h) => {
    const { pose, view } = sceneOf(w, h, scene);
    return darkness(w, h) + onlyShirt(who, pose, view);
  };

/** The ways in which the first and the second shooter of a side score. */
const scores = [
  [dunk, three],
  [hammer, layup],
] as const;

export const pictures: Drawings = Object.fromEntries(
  Object.entries(shooters).flatMap(([name, [side, who]], i) =>
    Object.entries({ scores_1: scores[i % 2][0], scores_2: scores[i % 2][1], missed }).flatMap(([end, scene]) => [
      [`${name}_${end}`, scorer(side, who, scene)] as const,
      [`${name}_${end}_shirt`, shirtOf(who, scene)] as const,
    ]),
  ),
);
