/**
 * Teams from the chest up: one lifts the trophy that it has just won, which the game puts behind those hands; another applauds
 * whoever has come second or third, or takes a trophy home.
 */
import type { Drawing, Drawings } from '../drawing';
import { outOfFocus } from '../lens';
import { cast, type Person } from '../people/cast';
import { type Figure, figure } from '../people/figure';
import { cheers, upright } from '../people/joys';
import { type Kit, whiteKit } from '../people/kits';
import type { Expressed } from '../people/moods';
import { portrait } from '../people/portraits';
import { mirrored, type Stance } from '../people/stances';
import { matt } from '../solid/materials';
import type { Vec } from '../solid/shapes';
import { place, rgb } from '../solid/studio';
import { black, mix } from '../svg';
import { nights, paper } from './titles';

const { adou, dore, holm, lind, okoro, reya, sora, tavi } = cast;

/** Both hands hold the trophy by its foot. */
const lifts: Stance = {
  ...upright,
  head: [0, 0.765, 0.1],
  elbows: [
    [-0.22, 0.84, 0.3],
    [0.22, 0.84, 0.3],
  ],
  hands: [
    [-0.15, 1.05, 0.08],
    [0.15, 1.05, 0.08],
  ],
  palms: [
    [1, 0.1, -0.5],
    [-1, 0.1, -0.5],
  ],
  curl: 0.75,
};
/** One hand holds the foot of a trophy that is beside him. */
const shares: Stance = {
  ...upright,
  head: [-0.03, 0.78, 0.06],
  elbows: [
    [-0.38, 0.14, 0.04],
    [0.28, 0.82, 0.16],
  ],
  hands: [
    [-0.4, -0.1, 0.16],
    [0.33, 1.08, 0.06],
  ],
  palms: [undefined, [1, 0.1, -0.5]],
  curl: 0.75,
};
/** The whole trophy is in one fist. */
const shows: Stance = {
  ...shares,
  hands: [shares.hands[0], [0.27, 1.08, 0.08]],
  palms: [undefined, [0.2, 0.1, -1]],
  curl: 0.95,
};
/** Over the head, so that everybody sees it. */
const claps: Stance = {
  ...upright,
  elbows: [
    [-0.34, 0.8, 0.06],
    [0.34, 0.8, 0.06],
  ],
  hands: [
    [-0.07, 1.04, 0.1],
    [0.07, 1.06, 0.1],
  ],
  palms: [
    [1, 0, 0.25],
    [-1, 0, 0.25],
  ],
  curl: 0.12,
};
const embraces: Stance = {
  ...upright,
  elbows: [
    [-0.4, 0.4, -0.16],
    [0.4, 0.2, 0.1],
  ],
  hands: [
    [-0.46, 0.42, -0.4],
    [0.34, 0, 0.3],
  ],
};

/** Where somebody of a team stands in the picture, and what he does there. */
type Spot = Pick<Figure, 'stance' | 'turn' | 'nod' | 'gaze'> & { at: Vec };
/** In the middle, beside him at the left and the right, and at both ends. */
type Five<T> = readonly [T, T, T, T, T];

const lifting: Five<Spot> = [
  { stance: lifts, at: [0, 0, 0.12], turn: [0, -5, 0], nod: [-4, -4, 5] },
  { stance: mirrored(cheers), at: [-0.41, 0.14, -0.14], turn: [0, 12, 0], nod: [-24, 22, -8], gaze: [16, 14] },
  { stance: { ...cheers, curl: 0.25 }, at: [0.41, 0.12, -0.16], turn: [0, -16, 0], nod: [-4, -6, 8] },
  { stance: mirrored(embraces), at: [-0.68, 0.02, 0.02], turn: [0, 20, 0], nod: [-6, 6, -8] },
  { stance: embraces, at: [0.68, 0.04, 0.02], turn: [0, -20, 0], nod: [-6, -6, 8] },
];
/** Two hold it between them; who stands behind looks up at it. */
const sharing: Five<Spot> = [
  { stance: embraces, at: [0, 0.02, -0.3], nod: [-10, 0, 3], gaze: [0, 18] },
  { stance: shares, at: [-0.43, 0, 0.14], turn: [0, 6, 0], nod: [-4, 6, -7] },
  { stance: mirrored(shares), at: [0.43, 0.02, 0.14], turn: [0, -6, 0], nod: [-4, -6, 7] },
  { stance: mirrored(cheers), at: [-0.8, 0.08, -0.12], turn: [0, 14, 0], nod: [-4, 8, -5] },
  { stance: { ...cheers, curl: 0.25 }, at: [0.8, 0.06, -0.12], turn: [0, -14, 0], nod: [-4, -8, 5] },
];
/** One hand is enough for it. */
const showing: Five<Spot> = [
  { stance: shows, at: [-0.25, 0.02, 0.14], turn: [0, 4, 0], nod: [-5, 4, -7] },
  { stance: embraces, at: [-0.66, -0.02, 0], turn: [0, 16, 0], nod: [-4, 6, 6] },
  { stance: { ...cheers, curl: 0.25 }, at: [0.28, 0.02, 0.02], turn: [0, -10, 0], nod: [-18, -18, 6], gaze: [-14, 14] },
  { stance: mirrored(cheers), at: [-0.52, 0.2, -0.34], turn: [0, 12, 0], nod: [-4, 6, -6] },
  { stance: embraces, at: [0.7, 0.08, -0.08], turn: [0, -20, 0], nod: [-6, -6, 8] },
];
/** Who has come second or third holds his cup up as well; two applaud him. */
const placed: Five<Spot> = [
  { stance: lifts, at: [0, 0, 0.12], turn: [0, 5, 0], nod: [-3, 4, -4] },
  { stance: mirrored(embraces), at: [-0.38, 0.24, -0.2], turn: [0, 12, 0], nod: [-3, 14, -6] },
  { stance: embraces, at: [0.38, 0.26, -0.2], turn: [0, -12, 0], nod: [-3, -14, 6] },
  { stance: claps, at: [-0.72, 0.02, 0.08], turn: [0, 24, 0], nod: [0, 6, -6] },
  { stance: claps, at: [0.72, 0, 0.08], turn: [0, -24, 0], nod: [0, -6, 6] },
];
/** The trophy is elsewhere. */
const clapping: Five<Spot> = [
  { stance: embraces, at: [0, 0.06, 0.12], turn: [0, 4, 0], nod: [-4, 4, -3] },
  { stance: mirrored(embraces), at: [-0.38, 0.26, -0.2], turn: [0, 12, 0], nod: [-3, 10, -6] },
  { stance: embraces, at: [0.38, 0.24, -0.2], turn: [0, -12, 0], nod: [-3, -10, 6] },
  { stance: claps, at: [-0.72, 0, 0.08], turn: [0, 24, 0], nod: [0, 4, -5] },
  { stance: claps, at: [0.72, 0.02, 0.08], turn: [0, -24, 0], nod: [0, -4, 5] },
];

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

const winners = (name: keyof typeof nights, spots: Five<Spot>, people: Five<readonly [Person, Expressed]>): Drawing => {
  const { tint, hot } = nights[name];
  const drawn = team(
    { shirt: matt(...mix(tint, black, 0.22)), trim: matt(250, 236, 200) },
    spots,
    people,
    rgb(...mix(tint, hot, 0.4)),
  );
  // Paper falls in front of raised arms, but not of faces.
  return (w, h) =>
    drawn(w, h) + outOfFocus(w, h, paper(w, h * 0.42, { tint, count: 16, size: 0.076, seed: 6 }), h * 0.003);
};

const white = { shirt: whiteKit.shirt, trim: matt(226, 160, 40) };

export const pictures: Drawings = {
  winners_league: winners('league', lifting, [
    [adou, 'laugh'],
    [okoro, 'laugh'],
    [holm, 'grin'],
    [sora, 'laugh'],
    [lind, 'shout'],
  ]),
  winners_cup: winners('cup', sharing, [
    [lind, 'laugh'],
    [dore, 'laugh'],
    [reya, 'grin'],
    [tavi, 'laugh'],
    [okoro, 'shout'],
  ]),
  winners_playoffs: winners('playoffs', showing, [
    [holm, 'laugh'],
    [reya, 'laugh'],
    [adou, 'grin'],
    [sora, 'laugh'],
    [dore, 'shout'],
  ]),
  winners_supercup: winners('supercup', lifting, [
    [sora, 'laugh'],
    [okoro, 'laugh'],
    [holm, 'grin'],
    [dore, 'laugh'],
    [reya, 'shout'],
  ]),
  winners_world_nations_cup: winners('world_nations_cup', sharing, [
    [tavi, 'laugh'],
    [lind, 'laugh'],
    [dore, 'grin'],
    [okoro, 'laugh'],
    [adou, 'shout'],
  ]),
  runners_up: team(
    white,
    placed,
    [
      [dore, 'grin'],
      [okoro, 'grin'],
      [holm, 'confident'],
      [lind, 'grin'],
      [tavi, 'grin'],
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
