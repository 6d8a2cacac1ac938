/** What every player sees first: his team comes out of the lit arena to fetch him. */
import type { Drawing, Drawings } from '../drawing';
import { groundBelow } from '../floors';
import { arenaFloor } from '../grounds';
import { gate, wall } from '../outside';
import { cast } from '../people/cast';
import { type Figure, figure } from '../people/figure';
import { blueKit } from '../people/kits';
import { portrait } from '../people/portraits';
import { type Arm, arms, pose } from '../people/arms';
import type { Stance } from '../people/stances';
import type { Vec } from '../solid/shapes';
import { place, rgb } from '../solid/studio';
import { at, beam, glow, light, rays, smoke, stop, wash, white } from '../svg';
import { ridge } from '../woods';

/** Shares of the picture's height: where the wall meets the ground, and the players' hips. */
const WALL = 0.5;
const HIPS = 0.625;
/** Height of a metre where the players walk. */
const METRE = 0.25;

/** On his way to us: the legs of one who walks under the arms of one who greets. */
const comes = (stance: Stance, step: 1 | -1): Stance => ({
  ...stance,
  knees: [
    [-0.12, -0.44, 0.14 - step * 0.14],
    [0.12, -0.44, 0.14 + step * 0.14],
  ],
  feet: [
    [-0.13, -0.9, -step * 0.28],
    [0.13, -0.9, step * 0.28],
  ],
});

interface Comer extends Omit<Figure, 'kit'> {
  number: string;
  /** Metres from the middle, up, and towards us. */
  at: Vec;
}

/** Holds the ball out to us, above what lies over the lower part of the screen. */
const offers: Arm = { elbow: [0.48, 0.2, 0.12], hand: [0.32, 0.32, 0.42], palm: [-0.2, 1, 0.3], curl: 0.45 };
/** Raised hands stay below the game's name. */
const greets: Arm = { ...arms.waves, hand: [0.24, 1.08, 0.06] };
const punches: Arm = { ...arms.punches, hand: [0.25, 1.08, 0.06] };

/** Whoever is further ahead comes later. */
const team: readonly Comer[] = [
  {
    who: cast.holm,
    number: '5',
    mood: 'laugh',
    stance: comes(pose(arms.hangs, arms.hangs), 1),
    at: [-0.36, 0.25, -0.36],
    turn: [0, 8, 0],
    nod: [-2, 6, -6],
  },
  {
    who: cast.lind,
    number: '7',
    mood: 'grin',
    stance: comes(pose(arms.hangs, arms.hangs), -1),
    at: [0.33, 0.31, -0.36],
    turn: [0, -8, 0],
    nod: [-2, -8, 6],
  },
  {
    who: cast.adou,
    number: '4',
    mood: 'laugh',
    stance: comes(pose(punches, arms.hangs), -1),
    at: [-0.53, 0, 0],
    turn: [0, 14, 0],
    nod: [-2, 4, -4],
  },
  {
    who: cast.sora,
    number: '9',
    mood: 'grin',
    stance: comes(pose(arms.hangs, greets), 1),
    at: [0.5, -0.04, 0],
    turn: [0, -14, 0],
    nod: [-2, -4, 4],
  },
  {
    who: cast.okoro,
    number: '3',
    mood: 'grin',
    stance: comes(pose(arms.hangs, offers), 1),
    holds: [1],
    at: [-0.01, -0.08, 0.3],
    turn: [0, -6, 0],
    nod: [-2, 0, -5],
  },
];

const DISTANCE = 5;
/** Metres from one edge of a player's photo to the other, and how high its middle is. */
const WIDE = 1.36;
const TALL = 2.8;
const MIDDLE = 0.12;
/** The finished picture is smaller than the drawing: so much detail of a photo is left. */
const DETAIL = 0.8;

/** Each from his own photo, which takes a fifth of the time that one of all would. */
const players = (w: number, h: number) => {
  const metre = h * METRE;
  return team
    .map(({ number, at: [x, y, z], turn = [0, 0, 0], ...rest }) => {
      const near = DISTANCE / (DISTANCE - z),
        middle = w / 2 + x * metre * near;
      const aside = Math.sin((turn[1] * Math.PI) / 180);
      const shade = rest.stance.feet
        .map(([right, , ahead]) =>
          glow(
            middle + (right * 1.2 + (ahead + 0.1) * aside) * metre * near,
            h * HIPS + (0.98 - y + ahead * 0.12) * metre * near,
            metre * 0.2,
            metre * 0.06,
            [30, 10, 12],
            1.2,
          ),
        )
        .join('');
      const photo = portrait(
        place(figure({ ...rest, turn, kit: { ...blueKit, number } }), { at: [0, y, z] }),
        rgb(255, 190, 120),
        {
          width: WIDE * metre * DETAIL,
          height: TALL * metre * DETAIL,
          span: TALL,
          look: [0, MIDDLE],
          distance: DISTANCE,
        },
        { right: 2, left: 1.8 },
      );
      return shade + at(middle - (WIDE / 2) * metre, h * HIPS - (MIDDLE + TALL / 2) * metre, photo, 1 / DETAIL);
    })
    .join('');
};

/** Boards in the light of the gate, with the circle of the middle. */
const forecourt = (w: number, h: number) => {
  const horizon = h * 0.4;
  return groundBelow(w, h, WALL, { ...arenaFloor(), beyond: [150, 84, 48] }, (x, y) => {
    const k = 0.5 / ((y - horizon) / h);
    return [(x / w) * 3.2 * k, 7.5 + (k - 1.25) * 3];
  });
};

const entrance: Drawing = (w, h) => {
  const y = h * WALL;
  const larger = 1.22;
  return (
    wash(0, 0, w, h, [
      stop(0, [16, 22, 58]),
      stop(0.16, [42, 44, 104]),
      stop(0.25, [132, 74, 112]),
      stop(0.33, [232, 122, 62]),
      stop(0.43, [255, 170, 90]),
    ]) +
    light(
      rays(w / 2, h * 0.3, w * 0.9, [255, 170, 100], 0.3, 22, 0.9) +
        glow(w / 2, h * 0.34, w * 0.9, h * 0.16, [255, 150, 70], 0.8),
    ) +
    ridge(w, {
      y: h * 0.28,
      lift: h * 0.024,
      grow: h * 0.007,
      wood: [92, 62, 96],
      mist: [196, 116, 80],
      seed: 3,
      foot: y,
    }) +
    ridge(w, {
      y: h * 0.3,
      lift: h * 0.02,
      grow: h * 0.014,
      wood: [42, 34, 62],
      mist: [112, 70, 76],
      seed: 6,
      foot: y,
    }) +
    at((w * (1 - larger)) / 2, y * (1 - larger), wall(w, y, h * 0.176) + gate(w, h, y), larger) +
    light(glow(w / 2, h * 0.4, w * 0.75, h * 0.13, [255, 190, 110], 0.9)) +
    forecourt(w, h) +
    light(
      beam(w / 2, y, w * 0.8, w / 2, h, w * 1.6, [255, 176, 104], 0.6, 0) +
        glow(w / 2, y, w * 0.8, h * 0.08, [255, 186, 110], 1),
    ) +
    smoke(w, h, [255, 190, 140], glow(w / 2, h * 0.5, w * 0.8, h * 0.08, white, 0.7), { size: 0.1, strength: 0.7 }) +
    players(w, h) +
    wash(0, 0, w, h * 0.3, [stop(0, [12, 16, 44], 0.5), stop(1, [12, 16, 44], 0)])
  );
};

export const pictures: Drawings = { bg_main: entrance };
