/** Those who celebrate a player's great moments with him, from the hips up: they stand behind the title of a dialog. */
import type { Drawing, Drawings } from '../drawing';
import type { Person } from '../people/cast';
import { cast } from '../people/cast';
import { figure, type Figure } from '../people/figure';
import { blueKit, type Kit } from '../people/kits';
import { portrait } from '../people/portraits';
import { mirrored, type Stance, stances } from '../people/stances';
import { armband } from './captain';
import { applauds, cheers } from './winners';
import { matt } from '../solid/materials';
import type { Vec } from '../solid/shapes';
import { place, rgb } from '../solid/studio';

const { adou, dore, holm, lind, okoro, reya, sora, tavi } = cast;

const upright: Stance = {
  ...stances.standing,
  hip: [0, 0, 0],
  chest: [0, 0.45, 0],
  head: [0, 0.8, 0.04],
  twist: 0,
  look: 0,
};

/** The ball is up on one palm, the other hand a fist. */
const presents: Stance = {
  ...upright,
  hip: [0.04, 0, 0],
  head: [-0.03, 0.79, 0.03],
  elbows: [
    [-0.5, 0.2, -0.1],
    [0.34, 0.78, 0.04],
  ],
  hands: [
    [-0.25, 0.06, 0.06],
    [0.3, 1.06, 0.1],
  ],
  palms: [
    [0, 0, -1],
    [0, 1, 0.3],
  ],
  curl: 0.5,
};
/** Shows his muscles. */
const flexes: Stance = {
  ...upright,
  elbows: [
    [-0.46, 0.66, 0.12],
    [0.46, 0.56, 0.12],
  ],
  hands: [
    [-0.36, 0.96, 0.14],
    [0.34, 0.86, 0.2],
  ],
  palms: [
    [1, 0, -0.2],
    [-1, 0, -0.2],
  ],
  curl: 1.35,
};
/** One arm punches the air, the other is drawn back. */
const punches: Stance = {
  ...upright,
  chest: [0.02, 0.45, 0.02],
  head: [-0.01, 0.8, 0.06],
  twist: -10,
  elbows: [
    [-0.36, 0.84, 0.06],
    [0.5, 0.24, -0.06],
  ],
  hands: [
    [-0.34, 1.16, 0.06],
    [0.34, 0.34, 0.22],
  ],
  palms: [
    [0.2, 0, 1],
    [-1, 0.2, -0.3],
  ],
  curl: 1.35,
};

/** A fist in the air, the other on the hip: the captain's band is in sight. */
const captains: Stance = {
  ...upright,
  hip: [0.03, 0, 0],
  head: [0.02, 0.8, 0.03],
  elbows: [
    [-0.36, 0.82, 0.06],
    [0.56, 0.22, -0.06],
  ],
  hands: [
    [-0.32, 1.12, 0.08],
    [0.25, 0.08, 0.08],
  ],
  palms: [
    [0.3, 0, 1],
    [0, -0.3, -1],
  ],
  curl: 1.3,
};
/** The ball lies on one palm beside the head, the other hand on the hip. */
const shoulders: Stance = {
  ...upright,
  elbows: [
    [-0.48, 0.46, 0.1],
    [0.56, 0.22, -0.06],
  ],
  hands: [
    [-0.4, 0.76, 0.16],
    [0.25, 0.08, 0.08],
  ],
  palms: [
    [0.3, 0.6, 1],
    [0, -0.3, -1],
  ],
  curl: 0.6,
};
/** Both fists are up, wide apart. */
const exults: Stance = {
  ...upright,
  chest: [0, 0.45, 0.02],
  head: [0, 0.79, -0.02],
  elbows: [
    [-0.42, 0.76, 0.06],
    [0.42, 0.76, 0.06],
  ],
  hands: [
    [-0.42, 1.06, 0.1],
    [0.42, 1.06, 0.1],
  ],
  palms: [
    [0.3, 0, 1],
    [-0.3, 0, 1],
  ],
  curl: 1.35,
};
/** An arm round the neighbour at the left, the other hand a fist. */
const joins: Stance = {
  ...upright,
  hip: [0.05, 0, 0],
  head: [-0.04, 0.79, 0.05],
  elbows: [
    [-0.42, 0.44, -0.16],
    [0.34, 0.16, 0.08],
  ],
  hands: [
    [-0.56, 0.46, -0.34],
    [0.22, 0.4, 0.28],
  ],
  palms: [undefined, [-1, 0.3, -0.3]],
  curl: 1.3,
};

type Hero = Omit<Figure, 'kit'> & { who: Person; at: Vec; number?: string; leads?: boolean };

const heroes =
  (kit: Kit, hue: Vec, team: readonly Hero[], { span = 1.4, low = 0.04 } = {}): Drawing =>
  (w, h) =>
    portrait(
      team.flatMap(({ at, number, leads, turn, ...hero }) =>
        place(
          [...figure({ ...hero, kit: { ...kit, number } }), ...(leads ? [armband(hero.stance, hero.who.build)] : [])],
          {
            at,
            turn,
          },
        ),
      ),
      hue,
      { width: w, height: h, span, look: [0, low + span / 2], distance: 6 },
    );

const violetKit: Kit = {
  ...blueKit,
  shirt: matt(98, 52, 214),
  shorts: matt(80, 40, 180),
  trim: matt(255, 168, 24),
};

const orangeKit: Kit = { ...blueKit, shirt: matt(236, 92, 14), shorts: matt(200, 70, 10), trim: matt(240, 242, 248) };
const amberKit: Kit = { ...blueKit, trim: matt(255, 190, 60) };

export const pictures: Drawings = {
  heroes_level: heroes(violetKit, rgb(214, 150, 255), [
    {
      who: reya,
      mood: 'laugh',
      stance: presents,
      holds: [1],
      at: [0, 0.04, 0.2],
      number: '10',
      turn: [0, -8, 0],
      nod: [-3, 0, -4],
    },
    {
      who: holm,
      mood: 'shout',
      stance: flexes,
      at: [-0.63, 0, -0.08],
      number: '4',
      turn: [0, 14, 0],
      nod: [-3, 6, -4],
    },
    {
      who: sora,
      mood: 'grin',
      stance: mirrored(punches),
      at: [0.62, -0.04, -0.05],
      number: '23',
      turn: [0, -20, 0],
      nod: [-3, 0, 6],
    },
  ]),
  heroes_captain: heroes(amberKit, rgb(255, 190, 90), [
    {
      who: dore,
      mood: 'grin',
      stance: captains,
      leads: true,
      at: [0, 0.06, 0.2],
      number: '7',
      turn: [0, -8, 0],
      nod: [-3, 0, 3],
    },
    {
      who: lind,
      mood: 'laugh',
      stance: applauds(0.06),
      at: [-0.72, -0.02, -0.1],
      number: '15',
      turn: [0, 24, 0],
      nod: [-2, 10, -5],
    },
    {
      who: adou,
      mood: 'laugh',
      stance: mirrored(cheers),
      at: [0.76, 0, -0.14],
      number: '31',
      turn: [0, -18, 0],
      nod: [-3, -8, 5],
    },
  ]),
  heroes_victory: heroes(
    blueKit,
    rgb(90, 180, 255),
    [
      { who: okoro, mood: 'shout', stance: exults, at: [0, 0.02, 0.2], turn: [0, 6, 0], nod: [-6, 0, 3] },
      {
        who: tavi,
        mood: 'laugh',
        stance: mirrored(joins),
        at: [-0.7, 0.02, -0.08],
        turn: [0, 14, 0],
        nod: [-3, 6, 6],
      },
      { who: lind, mood: 'laugh', stance: joins, at: [0.66, -0.04, -0.05], turn: [0, -16, 0], nod: [-3, -6, -5] },
    ],
    { span: 1.3, low: 0.14 },
  ),
  heroes_training: heroes(orangeKit, rgb(130, 190, 255), [
    {
      who: holm,
      mood: 'grin',
      stance: shoulders,
      holds: [0],
      at: [-0.6, 0.02, -0.05],
      number: '12',
      turn: [0, 10, 0],
      nod: [-2, 4, 4],
    },
    {
      who: sora,
      mood: 'laugh',
      stance: mirrored(punches),
      at: [0.02, -0.02, 0.2],
      number: '3',
      turn: [0, -6, 0],
      nod: [-5, 0, -4],
    },
    {
      who: okoro,
      mood: 'laugh',
      stance: joins,
      at: [0.66, 0.03, -0.08],
      number: '9',
      turn: [0, -14, 0],
      nod: [-3, 0, -6],
    },
  ]),
};
