/** Two of a team, close to us; the game puts their trophy behind the hand that is closed round its stem. */
import type { Drawing, Drawings } from '../drawing';
import { type Arm, arms, pose } from '../people/arms';
import { cast } from '../people/cast';
import { type Figure, figure } from '../people/figure';
import { litFromBelow } from '../people/footlight';
import { type Kit, whiteKit } from '../people/kits';
import { portrait } from '../people/portraits';
import { matt } from '../solid/materials';
import type { Vec } from '../solid/shapes';
import { type Part, place, rgb } from '../solid/studio';
import { black, mix, type Rgb } from '../svg';
import { nights } from './titles';

const { adou, baptiste, bell, holm, ines, lind, okoro, ren, reya, sora, tavi } = cast;

const { clenches, exults, hangs, punches, waves } = arms;

/** Closed round the stem of what stands between both. */
const lifts: Arm = { elbow: [0.46, 0.46, 0.12], hand: [0.43, 0.76, 0.2], palm: [-0.15, 0, 1], curl: 1.2 };

export type Winner = Omit<Figure, 'kit'> & { at: Vec };

/** On the hair: it cannot be true. */
const marvels: Arm = { elbow: [0.54, 0.78, 0.04], hand: [0.24, 1.0, 0.1], palm: [-0.6, -0.8, 0], curl: 0.3 };

interface Friend extends Pick<Winner, 'who' | 'mood' | 'gaze'> {
  /** What the arm does that is free. */
  free: Arm;
  /** Degrees by which the head leans towards the trophy. */
  leans?: number;
  up?: number;
}

/** Two of a team, close to us, and the trophy between them. */
const friends = (left: Friend, right: Friend): readonly Winner[] =>
  [left, right].map(({ free, leans = 0, up = 0, ...friend }, i) => {
    const inwards = i ? -1 : 1;
    return {
      ...friend,
      stance: i ? pose(hangs, free) : pose(free, lifts),
      at: [-0.45 * inwards, up - 0.12, 0.1],
      turn: [0, 6 * inwards, -4 * inwards],
      nod: [-6, 6 * inwards, -leans * inwards],
    };
  });

const league = friends(
  { who: ren, mood: 'laugh', free: punches, leans: 8 },
  { who: bell, mood: 'bliss', free: waves, leans: 6, up: -0.02 },
);
const cup = friends(
  { who: tavi, mood: 'bliss', free: clenches, leans: 10, up: 0.02 },
  { who: ines, mood: 'laugh', free: punches, leans: 4 },
);
const playoffs = friends(
  { who: okoro, mood: 'laugh', free: waves, leans: 4 },
  { who: holm, mood: 'bliss', free: clenches, leans: 12 },
);
const supercup = friends(
  { who: baptiste, mood: 'laugh', free: marvels, leans: 4 },
  { who: sora, mood: 'bliss', free: punches, leans: 10, up: 0.02 },
);
const nations = friends(
  { who: lind, mood: 'bliss', free: punches, leans: 10 },
  { who: adou, mood: 'laugh', free: marvels, leans: 4 },
);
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
/** Those who have won a title are nearer. */
const CLOSE = 0.94;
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

export const taken = (parts: readonly Part[], { lamps, banner }: Lights, width: number, height: number, span = TALL) =>
  portrait(litFromBelow(parts, rgb(...banner), BANNER), lamps, {
    width,
    height,
    span,
    look: [0, CHEST + span / 2],
    distance: 4,
  });

export const team =
  (colours: Colours, people: readonly Winner[], lights: Lights, span?: number): Drawing =>
  (width, height) =>
    taken(dressed(colours, people), lights, width, height, span);

const winners = (name: keyof typeof nights, people: readonly Winner[]) => {
  const { tint, hot } = nights[name];
  const colours = { shirt: matt(...mix(tint, black, 0.22)), trim: matt(250, 236, 200) };
  return team(colours, people, { lamps: rgb(...mix(tint, hot, 0.4)), banner: tint }, CLOSE);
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
