/**
 * Those who lift a trophy that has just been won, from the shoulders up; the game puts it into their hands. Whoever has come
 * second or third applauds.
 */
import type { Drawing, Drawings } from '../drawing';
import { cast, type Person } from '../people/cast';
import { figure } from '../people/figure';
import { blueKit, type Kit, whiteKit } from '../people/kits';
import type { Expressed } from '../people/moods';
import { portrait } from '../people/portraits';
import { mirrored, type Stance, stances } from '../people/stances';
import { matt } from '../solid/materials';
import { place } from '../solid/studio';
import { nights } from './titles';

const { adou, dore, holm, lind, okoro, reya, sora, tavi } = cast;

const upright: Stance = {
  ...stances.standing,
  hip: [0, 0, 0],
  chest: [0, 0.45, 0],
  head: [0, 0.79, 0.06],
  twist: 0,
  look: 0,
};
const lifts: Stance = {
  ...upright,
  elbows: [
    [-0.46, 0.9, 0.06],
    [0.46, 0.9, 0.06],
  ],
  hands: [
    [-0.16, 1.17, 0.08],
    [0.16, 1.17, 0.08],
  ],
  palms: [
    [0.5, 0.9, 0.1],
    [-0.5, 0.9, 0.1],
  ],
  curl: 0.5,
};
/** The fist on the side of the trophy is up. */
export const cheers: Stance = {
  ...upright,
  elbows: [
    [-0.4, 0.2, 0.1],
    [0.36, 0.85, 0.1],
  ],
  hands: [
    [-0.34, 0, 0.3],
    [0.22, 1.14, 0],
  ],
  palms: [undefined, [0.3, 0.1, 1]],
  curl: 1.35,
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

type Winner = readonly [Person, Expressed];
/** In the middle, beside him at the left and the right, and at both ends. */
type Winners = readonly [Winner, Winner, Winner, Winner, Winner];

const winners =
  (name: keyof typeof nights, [middle, left, right, farLeft, farRight]: Winners): Drawing =>
  (w, h) => {
    const { tint } = nights[name];
    const kit: Kit = { ...whiteKit, trim: matt(...tint), number: undefined };
    const one = ([who, mood]: Winner) => ({ who, mood, kit });
    return portrait(
      [
        ...place(figure({ ...one(middle), stance: lifts, turn: [0, -6, 0], nod: [-4, -8, 4] }), { at: [0, 0.08, 0] }),
        ...place(figure({ ...one(left), stance: cheers, turn: [0, 18, 0], nod: [-4, 10, -8] }), {
          at: [-0.42, -0.03, 0.18],
        }),
        ...place(figure({ ...one(right), stance: embraces, turn: [0, -18, 0], nod: [-4, -10, 8] }), {
          at: [0.42, -0.05, 0.18],
        }),
        ...place(figure({ ...one(farLeft), stance: embraces, turn: [0, 26, 0], nod: [-6, 12, -6] }), {
          at: [-0.8, 0, -0.1],
        }),
        ...place(figure({ ...one(farRight), stance: mirrored(cheers), turn: [0, -24, 0], nod: [-6, -8, 6] }), {
          at: [0.8, -0.02, -0.1],
        }),
      ],
      matt(...tint).colour,
      { width: w, height: h, span: TALL, look: [0, 0.3 + TALL / 2], distance: 6 },
    );
  };

const TALL = 1.35;

/** About to clap. `up` raises the hands. */
export const applauds = (up: number): Stance => ({
  ...upright,
  elbows: [
    [-0.3, 0.1, 0.12],
    [0.3, 0.1, 0.12],
  ],
  hands: [
    [-0.16, 0.32 + up, 0.28],
    [0.15, 0.36 + up, 0.28],
  ],
  palms: [
    [1, 0.2, 0.35],
    [-1, 0.2, 0.35],
  ],
  curl: 0.12,
});

/** Their cup stands before them, in the middle. */
const runnersUp: Drawing = (w, h) => {
  // Silver stands out before it.
  const kit: Kit = { ...blueKit, number: undefined };
  return portrait(
    [
      ...place(figure({ who: tavi, kit, stance: applauds(0), turn: [0, 16, 0], nod: [0, 8, -4] }), {
        at: [-0.3, -0.02, 0],
      }),
      ...place(figure({ who: okoro, kit, stance: applauds(0.03), mood: 'grin', turn: [0, -14, 0], nod: [0, -8, 4] }), {
        at: [0.3, 0, -0.12],
      }),
    ],
    matt(120, 160, 255).colour,
    { width: w, height: h, span: 1.22, look: [0.07, 0.6], distance: 6 },
  );
};

export const pictures: Drawings = {
  winners_league: winners('league', [
    [adou, 'laugh'],
    [okoro, 'laugh'],
    [holm, 'grin'],
    [sora, 'laugh'],
    [lind, 'shout'],
  ]),
  winners_cup: winners('cup', [
    [lind, 'laugh'],
    [dore, 'laugh'],
    [reya, 'grin'],
    [tavi, 'laugh'],
    [okoro, 'shout'],
  ]),
  winners_playoffs: winners('playoffs', [
    [tavi, 'laugh'],
    [reya, 'laugh'],
    [adou, 'grin'],
    [lind, 'laugh'],
    [dore, 'shout'],
  ]),
  winners_supercup: winners('supercup', [
    [okoro, 'laugh'],
    [holm, 'laugh'],
    [sora, 'grin'],
    [dore, 'laugh'],
    [reya, 'shout'],
  ]),
  winners_world_nations_cup: winners('world_nations_cup', [
    [dore, 'laugh'],
    [sora, 'laugh'],
    [tavi, 'grin'],
    [okoro, 'laugh'],
    [adou, 'shout'],
  ]),
  runners_up: runnersUp,
};
