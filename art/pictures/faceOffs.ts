/** Who fights for a play. The figures stand at the left; code turns those of the other side around. */
import { away, home } from '../courts/arena';
import type { Drawing, Drawings } from '../drawing';
import { cast, type Person } from '../people/cast';
import { type Figure, figure } from '../people/figure';
import { onFinger } from '../people/gestures';
import { BALL } from '../people/joints';
import { blueKit, type Kit } from '../people/kits';
import type { Expressed } from '../people/moods';
import { portrait, type View } from '../people/portraits';
import { redKit, upright } from '../people/rivals';
import type { Stance } from '../people/stances';
import { ball } from '../things/props';
import type { Vec } from '../solid/shapes';
import { type Part, place, rgb } from '../solid/studio';
import type { Rgb } from '../brushes/svg';

/** The chin is pushed forward over the shoulders, the arms wait behind them. */
const leaning: Stance = {
  ...upright,
  hip: [-0.05, 0, -0.1],
  chest: [0, 0.43, 0.06],
  head: [0, 0.73, 0.24],
  elbows: [
    [-0.42, 0.2, -0.06],
    [0.42, 0.2, -0.06],
  ],
  hands: [
    [-0.34, 0.02, 0.16],
    [0.34, 0.02, 0.16],
  ],
  twist: -10,
  look: 4,
};

const POINTING = { curl: 1.3, index: 0 };

/** The arm towards the other side says something, before the opponent's empty half. */
const oneArm = (elbow: Vec, hand: Vec, palm: Vec, curl: Stance['curl']): Stance => ({
  ...leaning,
  chest: [0, 0.43, 0.04],
  head: [0, 0.75, 0.18],
  elbows: [leaning.elbows[0], elbow],
  hands: [leaning.hands[0], hand],
  palms: [undefined, palm],
  curl,
});

type Challenge = Pick<Figure, 'stance' | 'mood' | 'holds'> & { spins?: true };

/** What the side that is ahead says to the other. */
const challenges = {
  /** Come and get it. */
  offers: {
    stance: oneArm([0.46, 0.34, 0.2], [0.36, 0.54, 0.46], [0, 1, 0.1], 0.3),
    holds: [1],
    mood: 'confident',
  },
  /** You there! */
  points: {
    stance: oneArm([0.42, 0.52, 0.26], [0.3, 0.66, 0.56], [-0.4, -1, 0], [0.3, POINTING]),
    mood: 'shout',
  },
  spins: {
    stance: oneArm([0.56, 0.3, 0.16], [0.42, 0.54, 0.28], [-0.4, 0, 1], [0.3, POINTING]),
    spins: true,
    mood: 'grin',
  },
  roars: {
    stance: oneArm([0.58, 0.5, 0.16], [0.5, 0.78, 0.26], [-0.4, 0, -1], [0.3, 1.3]),
    mood: 'strain',
  },
  /** We are the first. */
  first: {
    stance: oneArm([0.56, 0.46, 0.16], [0.48, 0.72, 0.28], [0, 0, 1], [0.3, POINTING]),
    mood: 'laugh',
  },
  flexes: {
    stance: {
      ...oneArm(leaning.elbows[1], leaning.hands[1], [0, 0, 1], 1.3),
      elbows: [[-0.6, 0.56, 0.2], leaning.elbows[1]],
      hands: [[-0.44, 0.84, 0.26], leaning.hands[1]],
      palms: [[1, 0, 0], undefined],
    },
    mood: 'grin',
  },
  /** Too high for you. */
  lifts: {
    stance: oneArm([0.6, 0.5, 0.14], [0.5, 0.74, 0.24], [-0.1, 1, 0.1], 0.3),
    holds: [1],
    mood: 'grin',
  },
  /** The ball is ours, far from the other's hands. */
  keeps: {
    stance: {
      ...oneArm(leaning.elbows[1], leaning.hands[1], [0, 0, 1], 0.2),
      elbows: [
        [-0.3, 0.3, 0.34],
        [0.5, 0.36, 0.2],
      ],
      hands: [
        [0.06, 0.5, 0.56],
        [0.36, 0.6, 0.46],
      ],
      palms: [
        [1, 0.4, 0],
        [-1, 0, 0.2],
      ],
      curl: 0.3,
    },
    holds: [0, 1],
    mood: 'scowl',
  },
} satisfies Record<string, Challenge>;

interface Player {
  who: Person;
  mood: Expressed;
  challenge: Challenge;
}

interface Team {
  side: Rgb;
  kit: Kit;
}

/** Mirrored, a number could not be read. */
const seen = ({ side, kit }: Team, one: Omit<Figure, 'kit'>, view: View, held: readonly Part[] = []) =>
  portrait(
    [
      ...figure({ ...one, kit: { ...kit, number: undefined }, turn: TURN, gaze: [44, 0] }),
      ...place(held, { turn: TURN }),
    ],
    rgb(...side),
    view,
    { left: 2.4, right: 1.2 },
  );
const TURN: Vec = [0, 36, 0];

/** Beside the button of a play, eye to eye with the opponent. */
const leansIn =
  (team: Team, { who, mood }: Player): Drawing =>
  (width, height) =>
    seen(team, { who, mood, stance: leaning }, { width, height, span: 0.94, look: [0.02, 0.76] });

/** Alone behind the board of a play in which his side is ahead. */
const leads =
  (team: Team, { who, challenge: { spins, ...challenge } }: Player): Drawing =>
  (width, height) => {
    const turning = spins && place(ball(), { at: onFinger(challenge.stance, 1), size: BALL, turn: [20, 40, 20] });
    return seen(team, { who, ...challenge }, { width, height, span: 0.72, look: [0.2, 0.835] }, turning || []);
  };

const { adou, baptiste, bell, dore, ines, lind, ren, reya, sora, tavi } = cast;
const { offers, points, spins, roars, first, flexes, lifts, keeps } = challenges;

const blue: readonly Player[] = [
  { who: lind, mood: 'confident', challenge: offers },
  { who: tavi, mood: 'scowl', challenge: roars },
  { who: reya, mood: 'confident', challenge: spins },
  { who: adou, mood: 'scowl', challenge: first },
  { who: ines, mood: 'confident', challenge: lifts },
];
const red: readonly Player[] = [
  { who: ren, mood: 'scowl', challenge: points },
  { who: sora, mood: 'confident', challenge: lifts },
  { who: baptiste, mood: 'scowl', challenge: keeps },
  { who: bell, mood: 'scowl', challenge: flexes },
  { who: dore, mood: 'confident', challenge: spins },
];

const drawn = (colour: string, team: Team, players: readonly Player[]): Drawings =>
  Object.fromEntries(
    players.flatMap((player, i) => [
      [`row_rival_${i + 1}_${colour}`, leansIn(team, player)],
      [`row_leader_${i + 1}_${colour}`, leads(team, player)],
    ]),
  );

export const pictures: Drawings = {
  ...drawn('blue', { side: home, kit: blueKit }, blue),
  ...drawn('red', { side: away, kit: redKit }, red),
};
