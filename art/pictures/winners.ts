/** Teams from the chest up, arm in arm. The game puts their trophy behind the hands that are round its foot. */
import type { Drawing, Drawings } from '../drawing';
import { type Arm, arms, around, pose } from '../people/arms';
import { cast, type Person } from '../people/cast';
import { type Figure, figure } from '../people/figure';
import { type Kit, whiteKit } from '../people/kits';
import type { Expressed } from '../people/moods';
import { portrait } from '../people/portraits';
import { mirrored, type Stance } from '../people/stances';
import { matt } from '../solid/materials';
import type { Vec } from '../solid/shapes';
import { place, rgb } from '../solid/studio';
import { black, mix } from '../svg';
import { nights } from './titles';

const { adou, dore, holm, lind, okoro, reya, sora, tavi } = cast;

const { clenches, exults, hangs, punches, waves } = arms;

/** A hand at the foot of a trophy that is that far to the side. */
const holds = (aside: number): Arm => ({
  elbow: [0.3, 0.82, 0.2],
  hand: [aside - 0.12, 0.985, 0.06],
  palm: [1, 0.1, -0.5],
  curl: 0.75,
});
/** On the far shoulder of whoever carries him. */
const clings: Arm = { elbow: [0.7, 0.5, 0], hand: [0.33, 0.37, 0.26], palm: [0, -1, 0.2], curl: 0.75 };
/** The trophy is between both hands, the head below them. */
const lift: Arm = { elbow: [0.22, 0.84, 0.3], hand: [0.15, 1.05, 0.08], palm: [-1, 0.1, -0.5], curl: 0.75 };
const lifts: Stance = { ...pose(lift, lift), head: [0, 0.765, 0.1] };

/** Where somebody of a team stands in the picture, and what he does there. */
type Spot = Pick<Figure, 'stance' | 'turn' | 'nod' | 'gaze'> & { at: Vec };
/** In the middle, beside him at the left and the right, and at both ends. */
type Five<T> = readonly [T, T, T, T, T];

/** Two stand behind the one with the trophy, each with an arm round his neighbour. */
const lifting: Five<Spot> = [
  { stance: lifts, at: [0, -0.02, 0.14], turn: [0, -5, 0], nod: [-6, -4, 5] },
  { stance: pose(around(0.36, -0.14, 0.12), hangs), at: [-0.38, 0.13, -0.12], nod: [-20, 26, 4], gaze: [30, 30] },
  { stance: pose(hangs, around(0.36, -0.14, 0.12)), at: [0.38, 0.13, -0.12], nod: [-4, -8, -8] },
  { stance: pose(punches, hangs), at: [-0.72, -0.03, 0.04], turn: [0, 6, -5], nod: [-6, 4, -4] },
  { stance: pose(hangs, waves), at: [0.72, -0.02, 0.04], turn: [0, -6, 5], nod: [-6, -4, 4] },
];
/** Two hold it between them, above the head of a third. */
const sharing: Five<Spot> = [
  { stance: pose(clenches, clenches), at: [0, -0.13, 0.24], turn: [0, 5, 0], nod: [-8, 4, -5] },
  { stance: pose(around(0.36, -0.12, 0.1), holds(0.36)), at: [-0.36, 0.04, 0], nod: [-18, 26, -4], gaze: [30, 30] },
  { stance: pose(holds(0.36), around(0.36, -0.12, 0.1)), at: [0.36, 0.04, 0], nod: [-4, -4, 6] },
  { stance: pose(punches, hangs), at: [-0.72, -0.02, 0.08], turn: [0, 8, -5], nod: [-6, 4, -4] },
  { stance: pose(hangs, waves), at: [0.72, -0.02, 0.08], turn: [0, -8, 5], nod: [-6, -4, 4] },
];
/** Who has come second or third holds his cup up as well; two comfort their neighbours. */
const placed: Five<Spot> = [
  { stance: lifts, at: [0, 0, 0.12], turn: [0, 5, 0], nod: [-3, 4, -4] },
  { stance: pose(around(0.38, -0.16, 0.12), hangs), at: [-0.38, 0.13, -0.1], nod: [0, -8, 8] },
  { stance: pose(hangs, around(0.38, -0.18, 0.12)), at: [0.38, 0.16, -0.1], nod: [0, 8, -8] },
  { stance: pose(hangs, hangs), at: [-0.74, -0.04, 0.06], turn: [0, 8, -6], nod: [4, 6, -16] },
  { stance: pose(hangs, hangs), at: [0.74, -0.02, 0.06], turn: [0, -8, 6], nod: [0, -6, 12] },
];
/** One has jumped on another's back. */
const showing: Five<Spot> = [
  { stance: lifts, at: [0, -0.04, 0.14], turn: [0, 8, 0], nod: [-22, 6, -6], gaze: [0, 40] },
  { stance: pose(hangs, hangs), at: [-0.44, -0.04, 0.06], turn: [0, 4, 0], nod: [-4, 0, 8] },
  { stance: pose(hangs, around(0.38, -0.18, 0.14)), at: [0.37, 0.21, -0.12], nod: [-16, -22, -4], gaze: [-30, 30] },
  { stance: pose(punches, clings), at: [-0.64, 0.32, -0.24], turn: [0, 4, 4], nod: [-8, 24, 6], gaze: [30, 10] },
  { stance: pose(hangs, waves), at: [0.74, -0.05, 0.06], turn: [0, -8, 5], nod: [-4, -6, 8] },
];
/** One is lifted up. */
const clapping: Five<Spot> = [
  { stance: pose(exults, exults), at: [0, 0.36, -0.2], turn: [0, 5, 0], nod: [-4, 4, -4] },
  { stance: pose(hangs, around(0.42, 0, 0)), at: [-0.21, 0, 0.12], nod: [-4, 0, 8] },
  { stance: pose(around(0.42, 0, 0), hangs), at: [0.21, -0.02, 0.14], nod: [-4, 0, -8] },
  { stance: pose(punches, hangs), at: [-0.68, -0.02, 0.02], turn: [0, 12, -4], nod: [-4, 4, -4] },
  { stance: pose(hangs, clenches), at: [0.68, 0, 0.02], turn: [0, -12, 4], nod: [-4, -4, 4] },
];

const flipped = (spots: Five<Spot>) =>
  spots.map(({ stance, at: [x, y, z], turn = [0, 0, 0], nod = [0, 0, 0], gaze = [0, 0] }) => ({
    stance: mirrored(stance),
    at: [-x, y, z],
    turn: [turn[0], -turn[1], -turn[2]],
    nod: [nod[0], -nod[1], -nod[2]],
    gaze: [-gaze[0], gaze[1]],
  })) as unknown as Five<Spot>;

/** From the chest to the top of what they lift. */
const TALL = 1.2;
const CHEST = 0.4;

const team =
  (
    colours: Pick<Kit, 'shirt' | 'trim'>,
    spots: Five<Spot>,
    people: Five<readonly [Person, Expressed]>,
    lamps: Vec,
  ): Drawing =>
  (width, height) =>
    portrait(
      spots.flatMap(({ at, ...pose }, i) => {
        const [who, mood] = people[i];
        return place(figure({ ...pose, who, mood, kit: { ...whiteKit, ...colours, number: undefined } }), { at });
      }),
      lamps,
      { width, height, span: TALL, look: [0, CHEST + TALL / 2], distance: 5 },
    );

const winners = (name: keyof typeof nights, spots: Five<Spot>, people: Five<readonly [Person, Expressed]>) => {
  const { tint, hot } = nights[name];
  return team(
    { shirt: matt(...mix(tint, black, 0.22)), trim: matt(250, 236, 200) },
    spots,
    people,
    rgb(...mix(tint, hot, 0.4)),
  );
};

const white = { shirt: matt(184, 190, 208), trim: matt(226, 160, 40) };

export const pictures: Drawings = {
  winners_league: winners('league', lifting, [
    [adou, 'laugh'],
    [okoro, 'laugh'],
    [holm, 'grin'],
    [sora, 'laugh'],
    [lind, 'laugh'],
  ]),
  winners_cup: winners('cup', sharing, [
    [lind, 'laugh'],
    [dore, 'laugh'],
    [reya, 'grin'],
    [tavi, 'laugh'],
    [okoro, 'laugh'],
  ]),
  winners_playoffs: winners('playoffs', showing, [
    [holm, 'laugh'],
    [adou, 'laugh'],
    [reya, 'grin'],
    [sora, 'laugh'],
    [dore, 'laugh'],
  ]),
  winners_supercup: winners('supercup', flipped(showing), [
    [sora, 'laugh'],
    [lind, 'laugh'],
    [tavi, 'grin'],
    [okoro, 'laugh'],
    [holm, 'laugh'],
  ]),
  winners_world_nations_cup: winners('world_nations_cup', flipped(sharing), [
    [tavi, 'laugh'],
    [lind, 'laugh'],
    [dore, 'grin'],
    [okoro, 'laugh'],
    [adou, 'laugh'],
  ]),
  runners_up: team(
    { shirt: matt(18, 66, 150), trim: matt(226, 232, 246) },
    placed,
    [
      [dore, 'grin'],
      [holm, 'confident'],
      [tavi, 'grin'],
      [lind, 'grief'],
      [okoro, 'confident'],
    ],
    rgb(200, 210, 240),
  ),
  applause: team(
    white,
    clapping,
    [
      [reya, 'laugh'],
      [holm, 'grin'],
      [adou, 'laugh'],
      [sora, 'grin'],
      [lind, 'laugh'],
    ],
    rgb(200, 210, 240),
  ),
};
