/** Three of a team from the chest up. The game puts their trophy behind the hands that are round its foot. */
import type { Drawing, Drawings } from '../drawing';
import { type Arm, arms, pose } from '../people/arms';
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

const { clenches, embraces, hangs, punches, waves } = arms;

/** A hand at the foot of the trophy, beside somebody. */
const holds: Arm = {
  elbow: [0.4, 0.78, 0.1],
  hand: [0.385, 0.985, 0.06],
  palm: [1, 0.1, -0.5],
  curl: 0.75,
};
/** The trophy is between both hands, the head below them. */
const lift: Arm = { elbow: [0.36, 0.8, 0.2], hand: [0.16, 1.06, 0.1], palm: [-1, 0.1, -0.5], curl: 0.75 };
const lifts: Stance = { ...pose(lift, lift), head: [0, 0.765, 0.1] };

/** Where somebody of a team stands in the picture, and what he does there. */
type Spot = Pick<Figure, 'stance' | 'turn' | 'nod' | 'gaze'> & { at: Vec };
/** At the left, in the middle, at the right. */
type Three<T> = readonly [T, T, T];

/** The one in the middle lifts it. */
const lifting: Three<Spot> = [
  { stance: pose(punches, embraces), at: [-0.6, 0.04, -0.06], turn: [0, 4, -3], nod: [-4, 4, -3] },
  { stance: lifts, at: [0, -0.02, 0.14], turn: [0, -4, 0], nod: [-6, 0, 4] },
  { stance: pose(embraces, waves), at: [0.6, -0.04, -0.06], turn: [0, -4, 3], nod: [-4, -4, 3] },
];
/** Two hold it between them, above the head of a third. */
const sharing: Three<Spot> = [
  { stance: pose(punches, holds), at: [-0.54, 0.03, -0.02], turn: [0, 4, 0], nod: [-4, 4, 6] },
  { stance: pose(clenches, clenches), at: [0, -0.09, 0.2], turn: [0, 4, 0], nod: [-6, 0, -4] },
  { stance: pose(holds, waves), at: [0.54, 0.02, -0.02], turn: [0, -4, 0], nod: [-4, -4, -6] },
];
/** As `lifting`, with one ducked and one on tiptoe. */
const surging: Three<Spot> = [
  { stance: pose(clenches, embraces), at: [-0.56, -0.05, 0.04], turn: [0, 4, -4], nod: [-4, 4, 6] },
  { stance: lifts, at: [0, -0.02, 0.12], turn: [0, 4, 0], nod: [-6, 0, -4] },
  { stance: pose(embraces, punches), at: [0.6, 0.08, -0.06], turn: [0, -4, 3], nod: [-4, -4, 5] },
];
/** They look up at what they have won, heads together. */
const placed: Three<Spot> = [
  { stance: pose(hangs, embraces), at: [-0.55, 0.04, -0.04], turn: [0, 2, -5], nod: [-8, 0, -8], gaze: [14, 14] },
  { stance: lifts, at: [0, -0.02, 0.14], turn: [0, 0, 0], nod: [-8, 0, -6], gaze: [0, 14] },
  { stance: pose(embraces, hangs), at: [0.55, -0.02, -0.04], turn: [0, 4, 5], nod: [-8, 4, 6], gaze: [-14, 14] },
];
/** One jumps up between the others. */
const rejoicing: Three<Spot> = [
  { stance: pose(waves, embraces), at: [-0.54, -0.03, 0.08], turn: [0, 4, -4], nod: [-4, 4, -3] },
  { stance: pose(punches, punches), at: [0, 0.2, -0.14], turn: [0, 4, 0], nod: [-4, 0, -4] },
  { stance: pose(embraces, clenches), at: [0.52, -0.04, 0.08], turn: [0, -4, 4], nod: [-4, -4, 4] },
];

const flip = ({ stance, at: [x, y, z], turn = [0, 0, 0], nod = [0, 0, 0] }: Spot): Spot => ({
  stance: mirrored(stance),
  at: [-x, y, z],
  turn: [turn[0], -turn[1], -turn[2]],
  nod: [nod[0], -nod[1], -nod[2]],
});
const flipped = ([left, middle, right]: Three<Spot>): Three<Spot> => [flip(right), flip(middle), flip(left)];

/** From the chest to the top of what they lift. */
const TALL = 1.25;
const CHEST = 0.32;

const team =
  (
    colours: Pick<Kit, 'shirt' | 'trim'>,
    spots: Three<Spot>,
    people: Three<readonly [Person, Expressed]>,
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

const winners = (name: keyof typeof nights, spots: Three<Spot>, people: Three<readonly [Person, Expressed]>) => {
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
    [okoro, 'laugh'],
    [adou, 'laugh'],
    [sora, 'grin'],
  ]),
  winners_cup: winners('cup', sharing, [
    [tavi, 'laugh'],
    [lind, 'laugh'],
    [okoro, 'grin'],
  ]),
  winners_playoffs: winners('playoffs', surging, [
    [sora, 'laugh'],
    [holm, 'laugh'],
    [reya, 'laugh'],
  ]),
  winners_supercup: winners('supercup', flipped(lifting), [
    [holm, 'grin'],
    [sora, 'laugh'],
    [dore, 'laugh'],
  ]),
  winners_world_nations_cup: winners('world_nations_cup', flipped(sharing), [
    [reya, 'laugh'],
    [tavi, 'laugh'],
    [lind, 'laugh'],
  ]),
  runners_up: team(
    { shirt: matt(18, 66, 150), trim: matt(226, 232, 246) },
    placed,
    [
      [lind, 'wistful'],
      [dore, 'wistful'],
      [okoro, 'wistful'],
    ],
    rgb(200, 210, 240),
  ),
  applause: team(
    white,
    rejoicing,
    [
      [sora, 'laugh'],
      [reya, 'laugh'],
      [adou, 'laugh'],
    ],
    rgb(200, 210, 240),
  ),
};
