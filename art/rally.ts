/** A game in progress on a court seen from its side line: small, at the places that players' cards leave free. */
import { cast, type Person } from './people/cast';
import { figure } from './people/figure';
import type { Side } from './people/joints';
import { type Kit, whiteKit } from './people/kits';
import type { Expressed } from './people/moods';
import { portrait } from './people/portraits';
import type { Stance } from './people/stances';
import { fromSide } from './sideline';
import { matt } from './solid/materials';
import { rgb } from './solid/studio';
import { black, masked, mix, n, type Rgb, soft, stop, wash, white } from './svg';

/** Low over the ball that has just come up to the hand. */
const dribbles: Stance = {
  hip: [0, -0.14, -0.08],
  chest: [0, 0.26, 0.12],
  head: [0, 0.6, 0.24],
  elbows: [
    [-0.42, 0.14, 0.12],
    [0.44, 0.2, 0.24],
  ],
  hands: [
    [-0.42, -0.06, 0.42],
    [0.3, 0.3, 0.5],
  ],
  palms: [[0, -1, 0.2], undefined],
  curl: 0.3,
  knees: [
    [-0.2, -0.44, 0.34],
    [0.2, -0.5, 0.04],
  ],
  feet: [
    [-0.24, -0.93, 0.26],
    [0.26, -0.9, -0.4],
  ],
};

/** Wide and low, one hand at the ball, one in the way of a pass. */
const defends: Stance = {
  hip: [0, -0.2, -0.1],
  chest: [0, 0.22, 0.08],
  head: [0, 0.57, 0.16],
  elbows: [
    [-0.48, 0.2, 0.1],
    [0.48, 0.3, 0.08],
  ],
  hands: [
    [-0.66, 0.1, 0.36],
    [0.66, 0.56, 0.2],
  ],
  palms: [
    [0, 0.2, 1],
    [0, 0, 1],
  ],
  curl: 0.3,
  knees: [
    [-0.36, -0.5, 0.2],
    [0.36, -0.5, 0.2],
  ],
  feet: [
    [-0.46, -0.93, 0],
    [0.46, -0.93, 0],
  ],
};

interface Place {
  /** Metres from the middle of the court and from its near side line. */
  at: readonly [x: number, z: number];
  /** Which of the two teams. */
  team: 0 | 1;
  who: Person;
  stance: Stance;
  mood: Expressed;
  turn: number;
  holds?: readonly Side[];
}

/** In the middle: it lies beside the cards as soon as one side is ahead, and behind them before. */
const PLACES: readonly Place[] = [
  { at: [-1.5, 5], team: 0, who: cast.adou, stance: dribbles, mood: 'strain', turn: 52, holds: [0] },
  { at: [1.2, 5.3], team: 1, who: cast.holm, stance: defends, mood: 'scowl', turn: -46 },
];

/** Larger than life, as all people here: their faces would be lost otherwise. */
const METRE = 1.5;

export const rally = (w: number, h: number, sides: readonly [Rgb, Rgb]) =>
  PLACES.map(({ at, team, who, stance, mood, turn, holds }) => {
    const [x, y] = fromSide(w, h, ...at);
    const size = Math.round((w / 28.6) * METRE * 2.2 * (52 / (52 + at[1])));
    const side = sides[team];
    const kit: Kit = {
      ...whiteKit,
      shirt: matt(...side),
      shorts: matt(...mix(side, black, 0.24)),
      trim: matt(236, 240, 248),
      number: undefined,
    };
    const image = portrait(
      figure({ who, kit, stance, mood, holds, turn: [0, turn, 0] }),
      rgb(...mix(side, white, 0.3)),
      {
        width: size,
        height: size,
        span: 2.2,
        look: [0, 0.08],
        distance: 12,
      },
    );
    const body = `<g transform="translate(${n(x - size / 2)} ${n(y - size * 0.985)})">${image}</g>`;
    return (
      masked(
        `<g transform="translate(0 ${n(2 * y - size * 0.03)}) scale(1 -1)">${body}</g>`,
        wash(x - size, y - size * 0.04, size * 2, size * 0.6, [stop(0, white, 0.34), stop(1, white, 0)]),
      ) +
      soft(
        `<ellipse cx="${n(x)}" cy="${n(y - size * 0.03)}" rx="${n(size * 0.3)}" ry="${n(size * 0.05)}" fill="#000" opacity="0.62"/>`,
        size * 0.02,
      ) +
      body
    );
  }).join('');
