/** Supporters around the end of a court: the nearest at the picture's sides, where one can see their faces, the farthest in the middle. */
import { outOfFocus } from '../brushes/lens';
import { type Arm, arms, pose } from '../people/arms';
import { cast, type Person } from '../people/cast';
import { figure } from '../people/figure';
import { type Kit, whiteKit } from '../people/kits';
import type { Expressed } from '../people/moods';
import { portrait } from '../people/portraits';
import { matt } from '../solid/materials';
import { limb, type Vec } from '../solid/shapes';
import type { Part } from '../solid/studio';
import { withBall } from './cloth';
import { scarf } from './spectators';
import { dice, mix, n, path, type Rgb, stop } from '../brushes/svg';

const { clenches, exults, hangs, punches, waves } = arms;

/** Both hands above the head, as far apart as a scarf is long. */
const holdsScarf: Arm = { elbow: [0.5, 0.74, 0.04], hand: [0.5, 1.05, 0.08], curl: 1.2 };

/** On a stick in the right hand. */
const flag = (colour: Rgb): Part[] => [
  { shape: limb([0.5, 0.86, 0.16], [0.62, 1.62, 0.1], 0.014), paint: matt(220, 200, 170) },
  {
    shape: (x, y, z) => {
      const [u, v] = [x - 0.3, y - 1.4];
      const wave = 0.05 * Math.sin(u * 11);
      return Math.max(Math.abs(u) - 0.3, Math.abs(v - wave) - 0.17, Math.abs(z - 0.11 - wave) - 0.01) * 0.6;
    },
    paint: withBall(colour, [0.3, 1.4], 0.14),
    centre: [0.3, 1.4, 0.11],
    reach: 0.42,
  },
];

type Fan = readonly [arms: readonly [Arm, Arm], mood: Expressed, holds?: (side: Rgb) => Part[]];

const people: readonly Person[] = Object.values(cast);

/** Each does something else. */
const glad: readonly Fan[] = [
  [[waves, punches], 'shout'],
  [[holdsScarf, holdsScarf], 'laugh', (side) => [scarf(side)]],
  [[clenches, clenches], 'shout'],
  [[waves, waves], 'laugh'],
  [[clenches, exults], 'shout', flag],
  [[exults, clenches], 'laugh'],
  [[clenches, clenches], 'grin'],
  [[exults, exults], 'shout'],
];

/** After a lost final they stand by their team. */
const loyal: readonly Fan[] = [
  [[waves, hangs], 'confident'],
  [[holdsScarf, holdsScarf], 'wistful', (side) => [scarf(side)]],
  [[clenches, clenches], 'confident'],
  [[hangs, waves], 'grin'],
  [[holdsScarf, holdsScarf], 'confident', (side) => [scarf(side)]],
  [[waves, waves], 'grin'],
  [[exults, clenches], 'confident'],
  [[holdsScarf, holdsScarf], 'grin', (side) => [scarf(side)]],
];

const dark: Rgb = [14, 8, 24];

/** Metres that the photo of a fan shows. */
const SPAN = 1.75;

/** `shift` gives the same gestures to others. */
const photos = (fans: readonly Fan[], side: Rgb, lamp: Vec, size: number, shift: number) =>
  fans.map(([[left, right], mood, holds], i) => {
    const who = people[(i + shift) % people.length];
    const pale = mix(side, [236, 240, 250], 0.86),
      deep = mix(side, [12, 14, 30], 0.55);
    const shirt = matt(...[side, pale, side, deep][i % 4]);
    const kit: Kit = { ...whiteKit, shirt, trim: i % 4 === 1 ? matt(...side) : matt(236, 240, 248), number: undefined };
    return portrait(
      [...figure({ who, kit, stance: pose(left, right), mood, turn: [4, 0, 0] }), ...(holds?.(side) ?? [])],
      lamp,
      { width: size, height: size, span: SPAN, look: [0, 0.84], distance: 12 },
      { front: 0.6, right: 1.5, left: 1.5 },
    );
  });

interface Stand {
  sides: readonly [Rgb, Rgb];
  /** The light behind them. */
  lamp: Vec;
  /** Where the front row ends in the middle, and how much lower at the sides, as shares of the height. */
  foot: number;
  bow: number;
  rows?: number;
  /** Of a fan in the middle, and how much larger one at the sides is, as shares of the height. */
  sizes?: readonly [middle: number, more: number];
  /** How dark those sit who are near the game; 0 for people in the light. */
  dusk?: number;
  /** How many rows are in focus, and by how many pixels the others are not, as a share of the height. */
  focus?: readonly [rows: number, blur: number];
  isLost?: boolean;
  /** Every number fills the stand with others. */
  seed?: number;
}

const { max, min } = Math;

export const fansAround = (
  w: number,
  h: number,
  {
    sides,
    lamp,
    foot,
    bow,
    rows = 8,
    sizes: [middle, more] = [0.062, 0.073],
    dusk = 1,
    focus: [sharp, blur] = [3, 0.0012],
    isLost = false,
    seed = 0,
  }: Stand,
) => {
  const fans = isLost ? loyal : glad;
  const largest = Math.round(h * (middle + 0.59 * more));
  const crowds = sides.map((side, i) => photos(fans, side, lamp, largest, seed + i * 3));
  const named = crowds.flatMap((crowd, side) => crowd.map((photo, i) => `<g id="fan${side}${i}">${photo}</g>`));
  const roll = dice(12 + seed);
  const sizeAt = (u: number, row: number) => h * (middle + more * u * u) * 0.93 ** row;
  /** How high a row begins. */
  const riseAt = (u: number, row: number): number => (row ? riseAt(u, row - 1) + 0.3 * sizeAt(u, row - 1) : 0);
  const footAt = (u: number, row: number) => h * (foot + bow * u * u) - riseAt(u, row);
  const edge = (row: number, up: number) =>
    Array.from({ length: 25 }, (_, i) => i / 12 - 1).map(
      (u) => `${n(((u + 1) / 2) * w)} ${n(footAt(u, row) - up * sizeAt(u, row))}`,
    );
  /** From some height of a row down to the floor: what lies behind it lies in the dark. */
  const shade = (row: number, up: number, strength: number) => {
    const [left, right] = sides.map((side) => mix(side, [8, 6, 20], 0.84));
    return path(
      `M${[...edge(row, up), ...edge(0, 0).reverse()].join('L')}Z`,
      [stop(0, left, strength), stop(0.5, [14, 8, 20], min(1, strength * 1.4)), stop(1, right, strength)],
      [0, 0, 1, 0],
    );
  };
  const seats = (row: number) => {
    let seated = '',
      seat = 0;
    for (let x = -w * 0.06 * roll(); x < w * 1.06;) {
      const u = min(1.1, max(-1.1, (2 * x) / w - 1)),
        size = sizeAt(u, row);
      const side = u + (roll() - 0.5) * 0.06 < 0 ? 0 : 1;
      // Nobody sits near his own likeness.
      const fan = (seat++ * 3 + row * 2) % fans.length;
      const scale = (size / largest).toFixed(3),
        flip = roll() < 0.5 ? '' : '-',
        y = footAt(u, row) - size * (0.98 + 0.06 * roll());
      seated += `<use href="#fan${side}${fan}" transform="translate(${n(x)} ${n(y)}) scale(${flip}${scale} ${scale}) translate(${n(-largest / 2)} 0)"/>`;
      x += size * (0.36 + roll() * 0.08);
    }
    return seated;
  };
  const block = (from: number, to: number) => {
    let crowd = `<defs>${named.join('')}</defs>`;
    for (let row = from; row >= to; row--) crowd += seats(row) + shade(row, 0.62, row ? 0.3 : 0.1);
    return crowd;
  };
  // The light is on the game: the nearer to it, the darker they sit.
  const veil = path(
    `M${[...edge(rows - 1, 0.6), ...edge(0, 0).reverse()].join('L')}Z`,
    (
      [
        [0, 0.05],
        [0.16, 0.25],
        [0.36, 0.62],
        [0.64, 0.62],
        [0.84, 0.25],
        [1, 0.05],
      ] as const
    ).map(([at, alpha]) => stop(at, dark, alpha * dusk)),
    [0, 0, 1, 0],
  );
  return shade(rows - 1, 0.55, 1) + outOfFocus(w, h, block(rows - 1, sharp), h * blur) + block(sharp - 1, 0) + veil;
};
