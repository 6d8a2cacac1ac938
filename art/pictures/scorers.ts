/** Players in the air on their way to a ring at the left: one of them stands for each play that has been won. */
import type { Drawing, Drawings } from '../drawing';
import { cast, type Person } from '../people/cast';
import { figure } from '../people/figure';
import { type Kit, whiteKit } from '../people/kits';
import type { Expressed } from '../people/moods';
import { portrait } from '../people/portraits';
import type { Side } from '../people/joints';
import type { Stance } from '../people/stances';
import { matt } from '../solid/materials';
import type { Vec } from '../solid/shapes';
import { rgb } from '../solid/studio';
import { black, light, mix, n, path, type Rgb, stop, white } from '../svg';

interface Flight {
  stance: Stance;
  mood: Expressed;
  turn: Vec;
  holds: readonly Side[];
}

/** One hand takes the ball over the ring, the legs are drawn up. */
const slams: Flight = {
  stance: {
    hip: [0, -0.04, -0.06],
    chest: [0, 0.39, 0.06],
    head: [0, 0.74, 0.15],
    elbows: [
      [-0.34, 0.74, 0.2],
      [0.46, 0.3, -0.14],
    ],
    hands: [
      [-0.26, 1.04, 0.34],
      [0.56, 0.08, 0.06],
    ],
    palms: [[0.1, 0.1, 1], undefined],
    curl: 0.35,
    knees: [
      [-0.16, -0.2, 0.4],
      [0.2, -0.42, 0.16],
    ],
    feet: [
      [-0.14, -0.62, 0.18],
      [0.22, -0.62, -0.36],
    ],
  },
  mood: 'shout',
  turn: [0, -48, -8],
  holds: [0],
};

/** Off one leg; the ball rolls off the fingers. */
const laysUp: Flight = {
  stance: {
    hip: [0, -0.04, 0],
    chest: [0, 0.42, 0.04],
    head: [0, 0.77, 0.1],
    elbows: [
      [-0.3, 0.78, 0.16],
      [0.48, 0.28, -0.1],
    ],
    hands: [
      [-0.24, 1.1, 0.26],
      [0.5, 0.1, 0.12],
    ],
    palms: [[0, 1, 0.3], undefined],
    curl: 0.3,
    knees: [
      [-0.16, -0.18, 0.4],
      [0.15, -0.48, -0.06],
    ],
    feet: [
      [-0.16, -0.62, 0.34],
      [0.16, -0.92, -0.3],
    ],
  },
  mood: 'strain',
  turn: [0, -58, 6],
  holds: [0],
};

/** With both hands from behind the head, legs apart. */
const hammers: Flight = {
  stance: {
    hip: [0, -0.06, 0.06],
    chest: [0, 0.4, 0],
    head: [0, 0.75, 0.06],
    elbows: [
      [-0.4, 0.78, 0.1],
      [0.4, 0.78, 0.1],
    ],
    hands: [
      [-0.13, 1.08, 0.08],
      [0.13, 1.08, 0.08],
    ],
    palms: [
      [1, 0.1, 0.2],
      [-1, 0.1, 0.2],
    ],
    curl: 0.35,
    knees: [
      [-0.42, -0.3, 0.16],
      [0.42, -0.3, 0.16],
    ],
    feet: [
      [-0.4, -0.68, -0.2],
      [0.46, -0.64, -0.22],
    ],
  },
  mood: 'shout',
  turn: [0, -26, 8],
  holds: [0, 1],
};

/** Cocked behind the head, the other arm leads the way. */
const swings: Flight = {
  stance: {
    hip: [0, -0.04, 0.04],
    chest: [0, 0.4, -0.04],
    head: [0, 0.75, 0.02],
    elbows: [
      [-0.36, 0.52, 0.3],
      [0.42, 0.76, -0.08],
    ],
    hands: [
      [-0.32, 0.66, 0.56],
      [0.34, 1.02, -0.26],
    ],
    palms: [
      [0, -1, 0.4],
      [0, 0.3, 1],
    ],
    curl: 0.35,
    knees: [
      [-0.16, -0.4, 0.3],
      [0.18, -0.22, 0.36],
    ],
    feet: [
      [-0.16, -0.8, 0.02],
      [0.2, -0.6, 0.1],
    ],
  },
  mood: 'scowl',
  turn: [0, -52, 2],
  holds: [1],
};

const scorer =
  (side: Rgb, number: string, who: Person, { stance, ...rest }: Flight): Drawing =>
  (w, h) => {
    const kit: Kit = {
      ...whiteKit,
      shirt: matt(...side),
      shorts: matt(...mix(side, black, 0.2)),
      trim: matt(236, 240, 248),
      shoes: matt(236, 240, 248),
      number,
    };
    /** Thin at both ends, along the way that he has come. */
    const wake = [
      [0.44, 0.32, 0.05],
      [0.46, 0.48, 0.04],
      [0.42, 0.62, 0.05],
    ].map(([x, y, wide]) =>
      path(
        `M${n(w * x)} ${n(h * y)}Q${n(w * (x + 0.28))} ${n(h * (y + 0.02))} ${n(w * 0.99)} ${n(h * (y + 0.3))}Q${n(w * (x + 0.24))} ${n(h * (y + 0.02 + wide))} ${n(w * x)} ${n(h * (y + wide))}Z`,
        [stop(0, mix(side, white, 0.7), 0.85), stop(1, side, 0)],
        [0, 0, 1, 0.4],
      ),
    );
    return (
      light(wake.join('')) +
      portrait(figure({ who, kit, stance, ...rest }), rgb(...mix(side, white, 0.25)), {
        width: w,
        height: h,
        span: 2.38,
        look: [0.09, 0.2],
        distance: 7,
      })
    );
  };

const flights = [slams, laysUp, hammers, swings];
const teams = [
  ['blue', [14, 112, 214], '8', [cast.okoro, cast.holm, cast.adou, cast.sora]],
  ['red', [206, 20, 12], '0', [cast.dore, cast.lind, cast.tavi, cast.reya]],
] as const;

export const pictures: Drawings = Object.fromEntries(
  teams.flatMap(([name, side, number, players]) =>
    flights.map((flight, i) => [`scorer_${i + 1}_${name}`, scorer(side, number, players[i], flight)] as const),
  ),
);
