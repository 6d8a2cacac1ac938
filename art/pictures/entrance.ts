/** What every player sees first: his team on its way into the lit arena; two of them look round for him. */
import { floodlight } from '../arena';
import type { Drawing, Drawings } from '../drawing';
import { outOfFocus } from '../lens';
import { gate, wall } from '../outside';
import { cast } from '../people/cast';
import { type Figure, figure } from '../people/figure';
import { blueKit } from '../people/kits';
import { portrait } from '../people/portraits';
import { mirrored, type Stance, stances } from '../people/stances';
import { type Part, place, rgb, silhouette } from '../solid/studio';
import { at, beam, glow, light, masked, n, smoke, stop, wash, white } from '../svg';
import { ridge } from '../woods';

/** Shares of the picture's height: where the eye is level with things, where walls and feet meet the ground. */
const HORIZON = 0.475;
const WALL = 0.5;
const FEET = 0.594;
/** Height of a metre where the players walk. */
const METRE = 0.104;

/** A step: one leg ahead, the arms against it. `step` below 0 has the left leg ahead. */
const walks = (step: number): Stance => {
  const leg = (k: 1 | -1) => [k * 0.12, -0.46, 0.1 + k * step * 0.2] as const;
  const foot = (k: 1 | -1) => [k * 0.13, k * step < 0 ? -0.86 : -0.93, k * step * 0.34] as const;
  const elbow = (k: 1 | -1) => [k * 0.36, 0.24, -0.12 - k * step * 0.1] as const;
  const hand = (k: 1 | -1) => [k * 0.36, 0.02, 0.06 - k * step * 0.24] as const;
  return {
    ...stances.standing,
    hip: [0, 0.015, 0],
    chest: [0, 0.46, 0.02],
    head: [0, 0.82, 0.05],
    twist: -step * 6,
    look: 0,
    knees: [leg(-1), leg(1)],
    feet: [foot(-1), foot(1)],
    elbows: [elbow(-1), elbow(1)],
    hands: [hand(-1), hand(1)],
  };
};

/** The ball is held against the hip; seen from behind it is at the right. */
const carries = (stance: Stance): Stance => ({
  ...stance,
  elbows: [[-0.42, 0.24, -0.12], stance.elbows[1]],
  hands: [[-0.36, 0.02, 0.1], stance.hands[1]],
  palms: [[1, 0.2, 0], undefined],
});

/** An arm round the shoulders of the neighbour, who walks at the right when seen from behind. */
const embraces = (stance: Stance): Stance => ({
  ...stance,
  elbows: [[-0.44, 0.42, -0.4], stance.elbows[1]],
  hands: [[-0.56, 0.5, -0.22], stance.hands[1]],
  palms: [[0, -0.6, 1], undefined],
  curl: [0.4, 0.34],
});

interface Walker extends Pick<Figure, 'who' | 'nod' | 'mood' | 'holds'> {
  number: string;
  stance: Stance;
  /** Metres from the middle, and towards us. */
  at: readonly [number, number];
  /** Degrees from the way to the gate. */
  turn: number;
}

/** Those who look round: the hips hardly turn, the shoulders a little, the head far. */
const back = (side: 1 | -1, stance: Stance): Pick<Walker, 'stance' | 'turn' | 'nod'> => ({
  stance: { ...stance, twist: side * 13, look: side * 24 },
  turn: side * 13,
  nod: [0, side * 91, -side * 4],
});

/** Whoever has his arm round somebody comes after him. */
const walkers: readonly Walker[] = [
  { who: cast.sora, number: '7', stance: walks(0.7), at: [0, -0.5], turn: 0 },
  { who: cast.reya, number: '3', ...back(-1, walks(-0.7)), at: [-0.56, 0], mood: 'grin' },
  { who: cast.holm, number: '5', ...back(1, walks(0.7)), at: [0.56, 0], mood: 'laugh' },
  { who: cast.adou, number: '4', stance: embraces(walks(0.8)), at: [-1.12, 0], turn: 4 },
  {
    who: cast.okoro,
    number: '9',
    stance: carries(mirrored(embraces(walks(0.8)))),
    holds: [0],
    at: [1.12, 0],
    turn: -4,
  },
];

const walker = ({ number, at: [x, z], turn, ...rest }: Walker): Part[] =>
  place(figure({ ...rest, kit: { ...blueKit, number }, turn: [0, 180 + turn, 0] }), { at: [x, 0, z] });

/** The camera stands at the height of their hips. */
const DISTANCE = 8;
const TALL = 0.3;

const team = (w: number, h: number) => {
  const figures = walkers.map(walker);
  const height = Math.round(h * TALL);
  const shot = {
    width: w,
    height,
    span: height / (h * METRE),
    look: [0, (FEET - HORIZON) / METRE - 1] as const,
    distance: DISTANCE,
  };
  const top = h * (HORIZON - TALL / 2);
  /** Dark where a sole meets the ground. */
  const steps = ({ at: [x, z], turn, stance }: Walker) =>
    stance.feet
      .map(([side, , ahead]) => {
        const a = ((180 + turn) * Math.PI) / 180;
        const [right, near] = [
          x + side * Math.cos(a) + (ahead + 0.06) * Math.sin(a),
          z - side * Math.sin(a) + (ahead + 0.06) * Math.cos(a),
        ];
        const k = DISTANCE / (DISTANCE - near);
        return glow(
          w / 2 + right * h * METRE * k,
          h * (HORIZON + (FEET - HORIZON) * k),
          h * METRE * 0.2,
          h * METRE * 0.07,
          [8, 7, 12],
          1.3,
        );
      })
      .join('');
  const shadow = (parts: Part[], [x, z]: Walker['at']) => {
    const k = DISTANCE / (DISTANCE - z),
      foot = h * (HORIZON + (FEET - HORIZON) * k),
      middle = w / 2 + x * h * METRE * k;
    // Away from the lamps in the gate.
    const lean = (middle - w / 2) / (foot - h * WALL);
    return `<g transform="translate(${n(middle)} ${n(foot)}) matrix(1 0 ${n(-lean * 0.9)} -0.9 0 0) translate(${n(-middle)} ${n(top - foot)})">${silhouette(parts, shot)}</g>`;
  };
  return (
    masked(
      outOfFocus(w, h, walkers.map(({ at: spot }, i) => shadow(figures[i], spot)).join(''), h * 0.0016),
      wash(0, h * 0.55, w, h * 0.25, [stop(0, white, 0.8), stop(0.2, white, 0.7), stop(1, white, 0)]),
    ) +
    walkers.map(steps).join('') +
    figures
      .map((parts) => at(0, top, portrait(parts, rgb(255, 190, 120), shot, { right: 2.2, left: 2, front: 0.72 })))
      .join('')
  );
};

const entrance: Drawing = (w, h) => {
  const y = h * WALL;
  return (
    wash(0, 0, w, h, [
      stop(0, [15, 17, 28]),
      stop(0.2, [30, 34, 56]),
      stop(0.3, [92, 66, 84]),
      stop(0.37, [206, 112, 62]),
      stop(0.43, [240, 150, 80]),
    ]) +
    light(glow(w / 2, h * 0.38, w * 0.9, h * 0.12, [255, 150, 70], 0.7)) +
    ridge(w, {
      y: h * 0.314,
      lift: h * 0.024,
      grow: h * 0.007,
      wood: [92, 62, 76],
      mist: [196, 116, 80],
      seed: 3,
      foot: y,
    }) +
    ridge(w, {
      y: h * 0.332,
      lift: h * 0.02,
      grow: h * 0.014,
      wood: [42, 34, 48],
      mist: [112, 70, 66],
      seed: 6,
      foot: y,
    }) +
    wall(w, y, h * 0.176) +
    gate(w, h, y) +
    [0.1, 0.9]
      .map((x) => floodlight(w * x, h * 0.303, h * 0.022, [255, 226, 180], [w * (0.5 + (x - 0.5) * 0.5), h * 0.52]))
      .join('') +
    wash(0, y, w, h - y, [
      stop(0, [120, 74, 50]),
      stop(0.06, [70, 48, 46]),
      stop(0.2, [32, 29, 38]),
      stop(0.45, [19, 20, 28]),
      stop(1, [12, 13, 19]),
    ]) +
    light(
      beam(w / 2, y, w * 0.5, w / 2, h * 0.7, w * 1.3, [255, 176, 104], 1.5, 0) +
        glow(w / 2, y, w * 0.6, h * 0.05, [255, 176, 96], 1),
    ) +
    smoke(w, h, [255, 190, 140], glow(w / 2, h * 0.5, w * 0.8, h * 0.05, white, 0.7), { size: 0.1, strength: 0.7 }) +
    team(w, h) +
    wash(0, h * 0.57, w, h * 0.43, [
      stop(0, [12, 13, 19], 0),
      stop(0.2, [12, 13, 19], 0.6),
      stop(1, [12, 13, 19], 0.7),
    ]) +
    wash(0, 0, w, h * 0.3, [stop(0, [12, 13, 20], 0.6), stop(0.7, [12, 13, 20], 0.4), stop(1, [12, 13, 20], 0)])
  );
};

export const pictures: Drawings = { bg_main: entrance };
