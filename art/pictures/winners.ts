/** Those who have won a title and lift their trophy, each team in its own way. */
import { type Celebrant, type Colours, pale, taken, team } from '../celebrants';
import type { Drawings } from '../drawing';
import { type Arm, arms, pose } from '../people/arms';
import { cast } from '../people/cast';
import type { Side } from '../people/joints';
import { whiteKit } from '../people/kits';
import { player } from '../people/player';
import { matt } from '../solid/materials';
import { common, hypot, type Shape } from '../solid/shapes';
import { place, rgb } from '../solid/studio';
import { black, mix } from '../svg';
import { nights } from './titles';

const { adou, baptiste, bell, holm, ines, lind, okoro, ren, reya, sora, tavi } = cast;

const { clenches, exults, hangs, punches, waves } = arms;

/** Round one side of a foot that stands on the own hair. */
const hoists: Arm = { elbow: [0.54, 0.8, 0.06], hand: [0.245, 1.04, 0.22], palm: [-0.9, 0.1, -0.3], curl: 1 };
/** High up, round the stem. */
const lifts: Arm = { elbow: [0.55, 0.66, 0.1], hand: [0.42, 0.97, 0.18], palm: [-0.15, 0, 1], curl: 1.2 };
/** Round a handle of what stands beside. */
const grasps: Arm = { elbow: [0.47, 0.52, 0.2], hand: [0.41, 0.89, 0.26], palm: [-0.15, 0, 1], curl: 1.2 };
/** Round one side of a foot that another holds too. */
const shares: Arm = { elbow: [0.44, 0.5, 0.18], hand: [0.42, 0.86, 0.24], palm: [0.9, 0.1, 0.2], curl: 0.9 };
/** Both arms round what stands before the own shoulder: one round its foot, one higher. */
const encloses: Arm = { elbow: [0.3, 0.2, 0.34], hand: [-0.12, 0.47, 0.42], palm: [-0.9, 0.1, -0.3], curl: 1 };
const hugs: Arm = { elbow: [0.5, 0.26, 0.2], hand: [0.38, 0.6, 0.36], palm: [-0.9, 0.1, -0.3], curl: 0.9 };
/** On the hair: it cannot be true. */
const marvels: Arm = { elbow: [0.54, 0.72, 0.06], hand: [0.24, 0.92, 0.14], palm: [-0.6, -0.8, 0], curl: 0.3 };

interface Triumph {
  /** Those who hold the trophy, each with the sides of the picture at which his hands do it. */
  holders: readonly (Celebrant & { holding: readonly Side[] })[];
  friends?: readonly Celebrant[];
  /** Metres from the banner to the top of what they lift. */
  span: number;
}

/** Each title is lifted in its own way. */
const triumphs = {
  /** High over his head, between those who cheer him. */
  league: {
    holders: [
      { who: ren, mood: 'shout', stance: pose(hoists, hoists), at: [0, -0.19, 0.1], nod: [-6, 0, 0], holding: [0, 1] },
    ],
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
    span: 1.14,
  },
  /** So large that each needs a handle. */
  cup: {
    holders: [
      {
        who: tavi,
        mood: 'shout',
        stance: pose(clenches, grasps),
        at: [-0.61, -0.12, 0.1],
        turn: [0, 6, 4],
        nod: [-6, 6, -6],
        holding: [1],
      },
      {
        who: ines,
        mood: 'bliss',
        stance: pose(grasps, punches),
        at: [0.61, -0.12, 0.1],
        turn: [0, -6, -4],
        nod: [-6, -6, 6],
        holding: [0],
      },
    ],
    span: 0.98,
  },
  /** Held like a child. */
  playoffs: {
    holders: [
      {
        who: okoro,
        mood: 'bliss',
        stance: pose(encloses, hugs),
        at: [-0.24, -0.1, 0.1],
        turn: [0, 4, 0],
        nod: [-4, 8, -12],
        holding: [0, 1],
      },
    ],
    friends: [
      {
        who: holm,
        mood: 'shout',
        stance: pose(hangs, punches),
        at: [0.58, -0.06, -0.1],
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
        mood: 'shout',
        stance: pose(clenches, lifts),
        at: [-0.36, -0.1, 0.1],
        turn: [0, 6, 6],
        nod: [-6, 4, 4],
        holding: [1],
      },
    ],
    friends: [
      {
        who: sora,
        mood: 'laugh',
        stance: pose(marvels, marvels),
        at: [0.56, -0.18, 0],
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
        stance: pose(punches, shares),
        at: [-0.58, -0.12, 0.1],
        turn: [0, 8, 2],
        nod: [-6, 4, -4],
        holding: [1],
      },
      {
        who: adou,
        mood: 'shout',
        stance: pose(shares, punches),
        at: [0.58, -0.1, 0.1],
        turn: [0, -8, -2],
        nod: [-6, -4, 4],
        holding: [0],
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

/** What belongs to a hand that holds: the fist and the wrist. */
const REACH = 0.2;

const handsOf = (colours: Colours, { who, stance, turn, at, holding }: Triumph['holders'][number]) => {
  const near: Shape = (x, y, z) =>
    Math.min(
      ...holding.map((side) => {
        const [a, b, c] = stance.hands[side];
        return Math.max(hypot(x - a, y - b - 0.03, z - c) - REACH, c - 0.14 - z);
      }),
    );
  const body = player(stance, { ...whiteKit, ...colours, who }, () => []);
  return place(
    place(
      body.map((part) => ({ ...part, shape: common(part.shape, near) })),
      { turn },
    ),
    { at },
  );
};

/** The winners of a title, and once more the hands that hold it: the game puts the trophy between both pictures. */
const winners = (name: keyof typeof triumphs): Drawings => {
  const { tint, hot } = nights[name];
  const { holders, friends = [], span }: Triumph = triumphs[name];
  const colours = { shirt: matt(...mix(tint, black, 0.22)), trim: matt(250, 236, 200) };
  const lights = { lamps: rgb(...mix(tint, hot, 0.4)), banner: tint };
  const hands = holders.flatMap((holder) => handsOf(colours, holder));
  return {
    [`winners_${name}`]: team(colours, [...friends, ...holders], lights, span),
    [`winners_${name}_grip`]: (width, height) => taken(hands, lights, width, height, span),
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
