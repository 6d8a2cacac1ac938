/** Three of a team from the chest up. The game puts their trophy behind the hand that is closed round its stem. */
import type { Drawing, Drawings } from '../drawing';
import { type Arm, arms, pose } from '../people/arms';
import { cast } from '../people/cast';
import { type Figure, figure } from '../people/figure';
import { litFromBelow } from '../people/footlight';
import { type Kit, whiteKit } from '../people/kits';
import { portrait } from '../people/portraits';
import type { Stance } from '../people/stances';
import { matt } from '../solid/materials';
import type { Vec } from '../solid/shapes';
import { type Part, place, rgb } from '../solid/studio';
import { black, mix, type Rgb } from '../svg';
import { nights } from './titles';

const { adou, dore, holm, lind, okoro, reya, sora, tavi } = cast;

const { clenches, embraces, exults, hangs, punches } = arms;

/** One hand is closed round its stem, high up. */
const hoists: Arm = { elbow: [0.46, 0.78, 0.04], hand: [0.36, 1.08, 0.1], palm: [-0.15, 0, 1], curl: 1.2 };
/** The same, farther out and beside the head. */
const offers: Arm = { elbow: [0.5, 0.5, 0.04], hand: [0.56, 0.8, 0.12], palm: [-0.15, 0, 1], curl: 1.2 };
/** Lower, beside the head: there is room for a larger one above the hand. */
const presents: Arm = { elbow: [0.46, 0.56, 0.08], hand: [0.42, 0.88, 0.14], palm: [-0.15, 0, 1], curl: 1.2 };
/** The hand lies on her own back, since somebody stands close on this side. */
const rests: Arm = { elbow: [0.3, 0.18, -0.2], hand: [0.08, 0.08, -0.24], curl: 0.4 };
/** Thrown up and out. */
const flies: Arm = { elbow: [0.48, 0.7, 0], hand: [0.46, 0.98, 0.06], palm: [-0.2, 0, 1], curl: 0.15 };

/** It is between both hands, up at the left. */
const swings: Stance = {
  ...pose(
    { elbow: [0.5, 0.7, 0.1], hand: [0.38, 1.04, 0.1], palm: [-1, 0, -0.4], curl: 0.7 },
    { elbow: [0.16, 0.9, 0.2], hand: [-0.14, 1.08, 0.14], palm: [-1, 0, -0.4], curl: 0.7 },
  ),
  twist: 10,
};

export type Winner = Omit<Figure, 'kit'> & { at: Vec };

/** He holds it up beside his head, one leans on him, one waves. */
const league: readonly Winner[] = [
  {
    who: adou,
    mood: 'bliss',
    stance: pose(embraces, presents),
    at: [-0.22, -0.06, 0.12],
    turn: [0, -4, 8],
    nod: [-8, -4, -8],
  },
  {
    who: okoro,
    mood: 'laugh',
    stance: pose(rests, flies),
    at: [0.34, 0.06, 0.04],
    turn: [0, -6, -5],
    nod: [-8, -16, 14],
    gaze: [-8, 8],
  },
  {
    who: sora,
    mood: 'grin',
    stance: pose(punches, embraces),
    at: [-0.72, -0.12, 0.16],
    turn: [0, 10, -6],
    nod: [-12, 14, -12],
    gaze: [14, 10],
  },
];
/** She is carried on two shoulders, the cup in her outstretched hand. */
const cup: readonly Winner[] = [
  { who: lind, mood: 'laugh', stance: pose(exults, offers), at: [0, 0.24, -0.12], turn: [0, 0, -8], nod: [-4, 0, 12] },
  {
    who: tavi,
    mood: 'bliss',
    stance: pose(clenches, embraces),
    at: [-0.44, -0.1, 0.14],
    turn: [0, 10, 4],
    nod: [-6, 4, -8],
  },
  {
    who: reya,
    mood: 'grin',
    stance: pose(embraces, hangs),
    at: [0.4, -0.18, 0.16],
    turn: [0, -10, 0],
    nod: [-16, 10, 8],
    gaze: [10, 12],
  },
];
/** One hangs on the back of him who holds it. */
const playoffs: readonly Winner[] = [
  {
    who: holm,
    mood: 'laugh',
    stance: pose(hoists, hangs),
    at: [-0.12, -0.14, 0.1],
    turn: [0, 4, -6],
    nod: [-6, 4, 10],
  },
  {
    who: reya,
    mood: 'bliss',
    stance: pose(hangs, hangs),
    at: [0.1, 0.16, -0.16],
    turn: [0, 0, -8],
    nod: [-4, 0, -6],
  },
  {
    who: okoro,
    mood: 'grin',
    stance: pose(embraces, punches),
    at: [0.5, -0.16, 0.1],
    turn: [0, -10, -4],
    nod: [-12, -16, 6],
    gaze: [-14, 12],
  },
];
/** He swings it up with both arms, and the others hang on him. */
const supercup: readonly Winner[] = [
  { who: dore, mood: 'laugh', stance: swings, at: [-0.2, 0, 0], turn: [0, 4, 8], nod: [-6, -4, 4] },
  {
    who: sora,
    mood: 'bliss',
    stance: pose(embraces, hangs),
    at: [0.26, -0.12, 0.12],
    turn: [0, -6, 6],
    nod: [-6, -4, 8],
  },
  {
    who: holm,
    mood: 'grin',
    stance: pose(embraces, punches),
    at: [0.66, -0.08, -0.06],
    turn: [0, -12, 4],
    nod: [-12, -18, 4],
    gaze: [-14, 10],
  },
];
/** With it in one hand he leaps above the others. */
const nations: readonly Winner[] = [
  { who: tavi, mood: 'laugh', stance: pose(hoists, flies), at: [0, -0.02, -0.04], turn: [0, 0, -10], nod: [-6, 0, 8] },
  {
    who: lind,
    mood: 'grin',
    stance: pose(clenches, hangs),
    at: [-0.46, -0.16, 0.14],
    turn: [0, 10, 8],
    nod: [-10, 6, -12],
  },
  {
    who: adou,
    mood: 'bliss',
    stance: pose(embraces, clenches),
    at: [0.5, -0.14, 0.14],
    turn: [0, -10, -6],
    nod: [-6, -6, 8],
  },
];
const rejoicing: readonly Winner[] = [
  {
    who: sora,
    mood: 'bliss',
    stance: pose(punches, hangs),
    at: [-0.5, -0.06, 0.1],
    turn: [0, 8, 4],
    nod: [-4, 4, -6],
  },
  {
    who: reya,
    mood: 'laugh',
    stance: pose(exults, punches),
    at: [0.02, 0.16, -0.12],
    turn: [0, 4, -8],
    nod: [-4, 0, 10],
  },
  {
    who: adou,
    mood: 'grin',
    stance: pose(clenches, punches),
    at: [0.5, -0.08, 0.1],
    turn: [0, -8, -6],
    nod: [-4, -4, 8],
  },
];

/** From the chest to the top of what they lift. */
const TALL = 1.25;
const CHEST = 0.32;
/** What is below this lies behind the banner. */
const BANNER = CHEST + 0.09;

export type Colours = Pick<Kit, 'shirt' | 'trim'>;

export const dressed = (colours: Colours, people: readonly Winner[]) =>
  people.flatMap(({ at, ...winner }) =>
    place(figure({ ...winner, kit: { ...whiteKit, ...colours, number: undefined } }), { at }),
  );

export interface Lights {
  /** Behind them. */
  lamps: Vec;
  banner: Rgb;
}

export const taken = (parts: readonly Part[], { lamps, banner }: Lights, width: number, height: number) =>
  portrait(litFromBelow(parts, rgb(...banner), BANNER), lamps, {
    width,
    height,
    span: TALL,
    look: [0, CHEST + TALL / 2],
    distance: 4,
  });

export const team =
  (colours: Colours, people: readonly Winner[], lights: Lights): Drawing =>
  (width, height) =>
    taken(dressed(colours, people), lights, width, height);

const winners = (name: keyof typeof nights, people: readonly Winner[]) => {
  const { tint, hot } = nights[name];
  return team({ shirt: matt(...mix(tint, black, 0.22)), trim: matt(250, 236, 200) }, people, {
    lamps: rgb(...mix(tint, hot, 0.4)),
    banner: tint,
  });
};

export const pale: Lights = { lamps: rgb(110, 124, 160), banner: [70, 84, 124] };

export const pictures: Drawings = {
  winners_league: winners('league', league),
  winners_cup: winners('cup', cup),
  winners_playoffs: winners('playoffs', playoffs),
  winners_supercup: winners('supercup', supercup),
  winners_world_nations_cup: winners('world_nations_cup', nations),
  applause: team({ shirt: matt(184, 190, 208), trim: matt(226, 160, 40) }, rejoicing, pale),
};
