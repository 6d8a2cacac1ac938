/** What every player sees first: his team comes out of the lit arena to fetch him. */
import type { Drawing, Drawings } from '../drawing';
import { groundBelow } from '../courts/floors';
import { arenaFloor } from '../courts/grounds';
import { gate, wall } from '../courts/outside';
import { cast } from '../people/cast';
import { type Figure, figure } from '../people/figure';
import { blueKit } from '../people/kits';
import { onFinger } from '../people/gestures';
import { BALL } from '../people/joints';
import { portrait } from '../people/portraits';
import { type Arm, arms, pose } from '../people/arms';
import { ball } from '../things/props';
import type { Stance } from '../people/stances';
import type { Vec } from '../solid/shapes';
import { place, rgb } from '../solid/studio';
import { at, beam, glow, light, rays, type Rgb, smoke, sparks, stop, wash, white } from '../brushes/svg';
import { ridge } from '../courts/woods';

/** Shares of the picture's height: where the wall meets the ground, and the players' hips. */
const WALL = 0.5;
const HIPS = 0.612;
/** Height of a metre where the players walk. */
const METRE = 0.232;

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
  /** A ball turns on a finger of the hand at the picture's right. */
  spins?: true;
}

/** Both hands hold the ball out to us. */
const offers: Arm = { elbow: [0.42, 0.22, 0.16], hand: [0.15, 0.34, 0.5], palm: [-1, 0.35, 0.1], curl: 0.4 };
/** What is raised stays below the game's name. */
const punches: Arm = { ...arms.punches, elbow: [0.42, 0.7, 0.1], hand: [0.24, 1.02, 0.12] };
const spins: Arm = {
  elbow: [0.4, 0.38, 0.16],
  hand: [0.36, 0.7, 0.24],
  palm: [-0.5, 0.1, 1],
  curl: { curl: 1.3, index: 0 },
};

const team: readonly Comer[] = [
  {
    who: cast.holm,
    number: '5',
    mood: 'confident',
    stance: comes(pose(arms.hangs, arms.hangs), 1),
    at: [-0.36, 0.29, -0.3],
    turn: [0, 6, 2],
    nod: [-4, 4, 4],
  },
  {
    who: cast.lind,
    number: '7',
    mood: 'laugh',
    stance: comes(pose(arms.hangs, arms.hangs), -1),
    at: [0.3, 0.28, -0.34],
    turn: [0, -6, -2],
    nod: [-4, -4, -6],
  },
  {
    who: cast.adou,
    number: '4',
    mood: 'bliss',
    stance: comes(pose(punches, arms.embraces), -1),
    at: [-0.57, -0.08, 0],
    turn: [0, 14, -4],
    nod: [-9, 4, 9],
  },
  {
    who: cast.sora,
    number: '9',
    mood: 'grin',
    stance: comes(pose(arms.embraces, spins), 1),
    spins: true,
    at: [0.54, -0.08, 0],
    turn: [0, -12, 5],
    nod: [-4, -4, -6],
  },
  {
    who: cast.okoro,
    number: '3',
    mood: 'grin',
    stance: comes(pose(offers, offers), 1),
    holds: [0, 1],
    at: [0, -0.15, 0.5],
    turn: [0, -4, 3],
    nod: [-4, 0, -7],
  },
];

/** So near that whoever is ahead is clearly larger. */
const DISTANCE = 3.6;
/** Metres from the upper to the lower edge of their photo, and how high its middle is. */
const TALL = 3.1;
const MIDDLE = -0.03;
/** The finished picture is smaller than the drawing: so much detail of the photo is left. */
const DETAIL = 0.8;

const comer = ({ number, spins, ...rest }: Comer) => {
  const { stance, at, turn } = rest;
  const turning = spins ? place(ball(), { at: onFinger(stance, 1), size: BALL, turn: [20, 40, 20] }) : [];
  return [...figure({ ...rest, kit: { ...blueKit, number } }), ...place(turning, { at, turn })];
};

const players = (w: number, h: number) => {
  const metre = h * METRE;
  const shades = team
    .flatMap(({ at: [x, y, z], turn: [, turned] = [0, 0, 0], stance }) => {
      const near = (metre * DISTANCE) / (DISTANCE - z),
        aside = Math.sin((turned * Math.PI) / 180);
      return stance.feet.map(([right, , ahead]) =>
        glow(
          w / 2 + (x + right * 1.2 + (ahead + 0.1) * aside) * near,
          h * HIPS + (0.98 - y + ahead * 0.12) * near,
          near * 0.2,
          near * 0.06,
          [30, 10, 12],
          1.2,
        ),
      );
    })
    .join('');
  const photo = portrait(
    team.flatMap(comer),
    rgb(255, 176, 100),
    { width: w * DETAIL, height: TALL * metre * DETAIL, span: TALL, look: [0, MIDDLE], distance: DISTANCE },
    { right: 2.6, left: 2.4, front: 0.93 },
  );
  return shades + at(0, h * HIPS - (MIDDLE + TALL / 2) * metre, photo, 1 / DETAIL);
};

/** The part that phones show; tablets see more of the arena at both sides. */
const inTheMiddle = (h: number) => (h * 390) / 844;

/** Boards in the light of the gate, with the circle of the middle. */
const forecourt = (w: number, h: number) => {
  const horizon = h * 0.4;
  return groundBelow(w, h, WALL, { ...arenaFloor(), beyond: [150, 84, 48] }, (x, y) => {
    const k = 0.5 / ((y - horizon) / h);
    return [(x / inTheMiddle(h)) * 3.2 * k, 7.5 + (k - 1.25) * 3];
  });
};

/** Lamps below the roof's edge shine past the players. */
const lamps = (left: number, w: number, h: number) => {
  const warm: Rgb = [255, 206, 140];
  return light(
    [-1.5, -1.32, -1.13, -0.92, -0.72, -0.5, 0.5, 0.72, 0.92, 1.13, 1.32, 1.5]
      .map((u) => {
        const [x, y] = [left + w * (0.5 + u / 2), h * (0.306 + u * u * 0.011)];
        return (
          beam(x, y, w * 0.02, x - u * w * 0.12, h * 0.56, w * 0.3, warm, 0.75, 0) +
          glow(x, y, w * 0.13, w * 0.13, [255, 160, 80], 0.6) +
          glow(x, y, w * 0.15, w * 0.01, warm, 0.9) +
          glow(x, y, w * 0.035, w * 0.03, white, 1)
        );
      })
      .join(''),
  );
};

const entrance: Drawing = (w, h) => {
  const y = h * WALL;
  const larger = 1.22;
  const middle = inTheMiddle(h);
  const left = (w - middle) / 2;
  return (
    wash(0, 0, w, h, [
      stop(0, [16, 22, 58]),
      stop(0.16, [42, 44, 104]),
      stop(0.25, [132, 74, 112]),
      stop(0.33, [232, 122, 62]),
      stop(0.43, [255, 170, 90]),
    ]) +
    light(
      rays(w / 2, h * 0.3, middle * 1.2, [255, 170, 100], 0.3, 22, 0.9) +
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
    at((w * (1 - larger)) / 2, y * (1 - larger), wall(w, y, h * 0.176) + at(left, 0, gate(middle, h, y)), larger) +
    light(glow(w / 2, h * 0.4, w * 0.75, h * 0.13, [255, 190, 110], 0.9)) +
    forecourt(w, h) +
    light(
      beam(w / 2, y, w * 0.8, w / 2, h, w * 1.6, [255, 176, 104], 0.6, 0) +
        glow(w / 2, y, w * 0.8, h * 0.08, [255, 186, 110], 1),
    ) +
    smoke(w, h, [255, 190, 140], glow(w / 2, h * 0.5, w * 0.8, h * 0.08, white, 0.7), { size: 0.1, strength: 0.7 }) +
    lamps(left, middle, h) +
    light(sparks(0, h * 0.29, w, h * 0.4, 100, [255, 190, 100], middle * 0.006, 12)) +
    players(w, h) +
    wash(0, 0, w, h * 0.3, [stop(0, [12, 16, 44], 0.5), stop(1, [12, 16, 44], 0)])
  );
};

export const pictures: Drawings = { bg_main: entrance };
