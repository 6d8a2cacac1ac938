/** Those who have won a title and lift their trophy, each team in its own way. */
import { type Celebrant, dressed, pale, taken, team } from '../crowds/celebrants';
import type { Drawings } from '../drawing';
import { type Hold, type Holder, holding, trophyOf } from '../crowds/holding';
import { type Arm, arms, pose } from '../people/arms';
import { cast } from '../people/cast';
import { matt } from '../solid/materials';
import { rgb } from '../solid/studio';
import { black, mix } from '../brushes/svg';
import { nights } from './titles';

const { adou, baptiste, bell, holm, ines, lind, okoro, ren, reya, sora, tavi } = cast;

const { clenches, exults, hangs, punches, waves } = arms;

/** Round one side of a foot, over the head. */
const hoists: Hold = {
  elbow: [0.56, 0.8, 0.12],
  on: [0, -0.95],
  thick: 0.42,
  from: [0.9, -0.1, 0.42],
  way: [-0.36, 0.5, 0.78],
  curl: 0.7,
};
/** High up, round the stem. */
const lifts: Hold = {
  elbow: [0.5, 0.5, 0.2],
  on: [0, -0.44],
  thick: 0.1,
  from: [0, 0, -1],
  way: [0.91, 0.41, 0],
  curl: 1,
};
/** Round a handle of what stands beside. */
const grasps: Hold = {
  elbow: [0.4, 0.3, 0.2],
  on: [-0.513, 0.214],
  thick: 0.052,
  from: [0, 0, -1],
  way: [0.82, 0.57, 0],
  curl: 1,
};
/** Under one side of a foot that another holds too. */
const shares: Hold = {
  elbow: [0.44, 0.4, 0.18],
  on: [-0.33, -1],
  thick: 0,
  from: [0, -1, 0],
  way: [0.36, 0, 0.93],
  curl: 0.9,
};
/** Comes from behind round what stands before the own shoulder. */
const hugs: Hold = {
  elbow: [0.2, -0.1, 0.1],
  on: [0, -0.2],
  thick: 0.3,
  from: [0.8, 0, 0.6],
  way: [-0.5, 0.4, 0.7],
  curl: 0.7,
};
/** A fist straight up, so close that the screen has room for it. */
const thrusts: Arm = { elbow: [0.31, 0.86, 0], hand: [0.25, 1.16, 0.04], palm: [-0.3, 0, 1], curl: 1.35 };
/** On the hair: it cannot be true. */
const marvels: Arm = { elbow: [0.4, 0.66, 0.3], hand: [0.24, 0.92, 0.14], palm: [-0.6, -0.8, 0], curl: 0.3 };

interface Triumph {
  holders: readonly Holder[];
  friends?: readonly Celebrant[];
  /** Metres from the banner to the top of what they lift. */
  span: number;
}

/** Each title is lifted in its own way. */
const triumphs = {
  /** High over his head, between those who cheer him. */
  league: {
    holders: [{ who: ren, mood: 'laugh', arms: [hoists, hoists], at: [0, -0.19, 0.18], nod: [-9, 0, 0] }],
    friends: [
      {
        who: bell,
        mood: 'bliss',
        stance: pose(punches, hangs),
        at: [-0.66, -0.17, -0.1],
        turn: [0, 10, -4],
        nod: [-6, 8, 4],
      },
      {
        who: okoro,
        mood: 'grin',
        stance: pose(hangs, waves),
        at: [0.66, -0.16, -0.1],
        turn: [0, -10, 4],
        nod: [-6, -8, -4],
      },
    ],
    span: 1.22,
  },
  /** So large that each needs a handle. */
  cup: {
    holders: [
      {
        who: tavi,
        mood: 'laugh',
        arms: [hangs, grasps],
        at: [-0.61, -0.12, 0.1],
        turn: [0, 6, 4],
        nod: [-6, 6, -6],
      },
      {
        who: ines,
        mood: 'bliss',
        arms: [grasps, hangs],
        at: [0.61, -0.12, 0.1],
        turn: [0, -6, -4],
        nod: [-6, -6, 6],
      },
    ],
    span: 0.98,
  },
  /** One has an arm round it, and both cheer. */
  playoffs: {
    holders: [
      {
        who: okoro,
        mood: 'bliss',
        arms: [punches, hugs],
        at: [-0.36, -0.1, 0.1],
        turn: [0, 4, 0],
        nod: [-4, 8, -12],
      },
    ],
    friends: [
      {
        who: holm,
        mood: 'laugh',
        stance: pose(hangs, thrusts),
        at: [0.47, -0.06, -0.1],
        turn: [0, -8, -4],
        nod: [-6, -6, 6],
      },
    ],
    span: 0.98,
  },
  /** With one hand, and a friend who cannot believe it. */
  supercup: {
    holders: [
      {
        who: baptiste,
        mood: 'laugh',
        arms: [clenches, lifts],
        at: [-0.42, -0.12, 0.1],
        turn: [0, 6, 6],
        nod: [-6, 4, 4],
      },
    ],
    friends: [
      {
        who: reya,
        mood: 'laugh',
        stance: pose(marvels, marvels),
        at: [0.54, -0.18, 0],
        turn: [0, -14, -2],
        nod: [-8, -8, 6],
      },
    ],
    span: 1.14,
  },
  /** Together. */
  world_nations_cup: {
    holders: [
      {
        who: lind,
        mood: 'bliss',
        arms: [punches, shares],
        at: [-0.58, -0.12, 0.1],
        turn: [0, 8, 2],
        nod: [-6, 4, -4],
      },
      {
        who: adou,
        mood: 'laugh',
        arms: [shares, punches],
        at: [0.58, -0.1, 0.1],
        turn: [0, -8, -2],
        nod: [-6, -4, 4],
      },
    ],
    span: 1.1,
  },
} satisfies Record<string, Triumph>;

const rejoicing: readonly Celebrant[] = [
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

/** The winners of a title, and once more the hands that hold it: the game puts the trophy between both pictures. */
const winners = (name: keyof typeof triumphs): Drawings => {
  const { tint, hot } = nights[name];
  const { holders, friends = [], span }: Triumph = triumphs[name];
  const colours = { shirt: matt(...mix(tint, black, 0.22)), trim: matt(250, 236, 200) };
  const lights = { lamps: rgb(...mix(tint, hot, 0.4)), banner: tint };
  const trophy = trophyOf(`winners_${name}`, span);
  const held = holders.map((holder) => holding(colours, holder, trophy));
  const people = [...dressed(colours, friends), ...held.flatMap(({ parts }) => parts)];
  const hands = held.flatMap(({ grip }) => grip);
  return {
    [`winners_${name}`]: (width, height) => taken(people, lights, width, height, span),
    [`winners_${name}_grip`]: (width, height) =>
      held.map(({ shades }) => shades(width, height)).join('') + taken(hands, lights, width, height, span),
  };
};

export const pictures: Drawings = {
  ...winners('league'),
  ...winners('cup'),
  ...winners('playoffs'),
  ...winners('supercup'),
  ...winners('world_nations_cup'),
  applause: team({ shirt: matt(184, 190, 208), trim: matt(226, 160, 40) }, rejoicing, pale),
};
