/** Shooters who look up at a ring at the left, down to the waist: the edge of the picture that they stand in hides the rest. */
import type { Drawing, Drawings } from '../drawing';
import { cast, type Person } from '../people/cast';
import { figure } from '../people/figure';
import { jumpShot, upright } from '../people/jumpShot';
import { type Kit, whiteKit } from '../people/kits';
import type { Expressed } from '../people/moods';
import { portrait } from '../people/portraits';
import type { Stance } from '../people/stances';
import { matt } from '../solid/materials';
import { rgb } from '../solid/studio';
import { black, mix, type Rgb } from '../svg';

const pumps: Stance = {
  ...upright,
  elbows: [
    [-0.38, 0.3, 0.14],
    [0.4, 0.22, 0.04],
  ],
  hands: [
    [-0.3, 0.56, 0.32],
    [0.32, 0.38, 0.3],
  ],
  palms: [
    [1, 0, -0.3],
    [-1, 0, -0.3],
  ],
  curl: 1.3,
};
const cheers: Stance = {
  ...upright,
  head: [0, 0.8, 0.02],
  elbows: [
    [-0.42, 0.76, 0.04],
    [0.44, 0.74, 0],
  ],
  hands: [
    [-0.32, 1.04, 0.1],
    [0.36, 1.02, 0.04],
  ],
  curl: 1.3,
};
const mourns: Stance = {
  ...upright,
  chest: [0, 0.43, 0.06],
  head: [0, 0.77, 0.12],
  elbows: [
    [-0.44, 0.8, 0.04],
    [0.44, 0.8, 0],
  ],
  hands: [
    [-0.12, 1, 0.04],
    [0.12, 1, 0.02],
  ],
  palms: [
    [0.5, -0.8, 0],
    [-0.5, -0.8, 0],
  ],
  curl: 0.5,
};

/** In the order in which the game counts them. */
const POSES: readonly (readonly [Stance, Expressed])[] = [
  ...jumpShot.map((stance) => [stance, 'calm'] as const),
  [pumps, 'laugh'],
  [cheers, 'laugh'],
  [mourns, 'grief'],
];

/** Android shows pictures of more than 2048 pixels at half their size. */
const IN_ROW = 8;
/** Free pixels below each pose, so that no part of the next one shows. */
const GAP = 9;

/** All poses side by side. The game shows them one after the other. */
const shooter =
  (side: Rgb, who: Person): Drawing =>
  (w, h) => {
    const width = w / IN_ROW;
    const height = (h * IN_ROW) / POSES.length;
    // Without a number: the one on his badge is another for each player.
    const kit: Kit = {
      ...whiteKit,
      shirt: matt(...side),
      shorts: matt(...mix(side, black, 0.2)),
      trim: matt(236, 240, 248),
      number: undefined,
    };
    return POSES.map(([stance, mood], i) => {
      const pose = portrait(figure({ who, kit, stance, mood, turn: [0, -52, 0], gaze: [-60, 30] }), rgb(...side), {
        width,
        height: height - GAP,
        span: 1.32,
        look: [-0.09, 0.695],
        distance: 7,
      });
      return `<g transform="translate(${(i % IN_ROW) * width} ${Math.floor(i / IN_ROW) * height})">${pose}</g>`;
    }).join('');
  };

const blue: Rgb = [14, 112, 214];
const red: Rgb = [206, 20, 12];

export const pictures: Drawings = {
  shooter_1_blue: shooter(blue, cast.okoro),
  shooter_2_blue: shooter(blue, cast.dore),
  shooter_1_red: shooter(red, cast.adou),
  shooter_2_red: shooter(red, cast.lind),
};
