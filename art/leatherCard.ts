/** The back of a flip card: leather, into which the game's sign is pressed. */
import { chance, smooth } from './noise';
import { seams } from './props';
import { hypot, type Outline, plate, type Point, polygon, type Vec } from './solid/shapes';
import type { Material, Part } from './solid/studio';

const { abs, floor, max, min, sin, sqrt } = Math;

const range = (points: readonly Point[]) => polygon([...points, [1.2, -1.2], [-1.2, -1.2]]);
const left = range([
  [-1.2, -0.56],
  [-0.86, -0.3],
  [-0.7, -0.34],
  [-0.42, 0.14],
  [-0.3, 0.02],
  [0.12, -0.62],
  [0.3, -0.8],
]);
const right = range([
  [-0.3, -0.8],
  [0, -0.56],
  [0.2, -0.3],
  [0.28, -0.32],
  [0.5, 0.03],
  [0.62, -0.12],
  [0.74, -0.12],
  [1.2, -0.6],
]);

const WIDE = 1.5,
  TALL = 2;
const sheet = (less: number, round: number): Outline => {
  const [w, h] = [WIDE / 2 - less - round, TALL / 2 - less - round];
  return (x, y) => {
    const [u, v] = [abs(x) - w, abs(y) - h];
    return hypot(max(u, 0), max(v, 0)) + min(max(u, v), 0) - round;
  };
};

/** Pebbles as on a ball: how far a point lies above the valleys between them, 0 to 1. */
const pebbles = (x: number, y: number) => {
  const [i, j] = [floor(x), floor(y)];
  let near = 9,
    next = 9;
  for (let k = 0; k < 9; k++) {
    const [a, b] = [i - 1 + (k % 3), j - 1 + floor(k / 3)];
    const d = hypot(a + 0.15 + 0.7 * chance(a, b) - x, b + 0.15 + 0.7 * chance(b, a + 99) - y);
    if (d < near) [near, next] = [d, near];
    else if (d < next) next = d;
  }
  return smooth(0, 0.5, next - near);
};

const outer = sheet(0, 0.15),
  pad = sheet(0.058, 0.1),
  tooled = sheet(0.12, 0.06);
const SIGN = 0.56;

interface Pressed {
  /** Above the flat leather. */
  height: number;
  /** How much of its colour the leather keeps; none where foil covers it. */
  tone?: number;
}

/** What is pressed into the leather: a line along its edge, and the badge. */
const pressed = (x: number, y: number): Pressed => {
  const [u, v] = [x / SIGN, y / SIGN];
  const r = hypot(u, v);
  if (r > 1.05) return abs(tooled(x, y)) < 0.011 ? { height: -0.008 } : { height: 0, tone: 0.62 };
  if (r > 0.87) return { height: 0.045 * sqrt(1 - ((r - 0.96) / 0.09) ** 2) };
  const [a, b] = [left(u, v), right(u, v)];
  if (min(a, b) < 0) {
    const snow = v > (a < b ? -0.12 : -0.2) + 0.07 * sin(u * 23) + 0.04 * sin(u * 41 + 1);
    return { height: 0.01 + min(0.06, -min(a, b) * 0.35), tone: snow ? undefined : 0.36 };
  }
  const [p, q] = [(u - 0.02) / 0.52, (v - 0.2) / 0.52];
  const z = sqrt(max(0, 1 - p * p - q * q));
  if (!z) return { height: -0.03, tone: 0.13 };
  return seams(p * 0.94 + q * 0.34, q * 0.94 - p * 0.34, z) < 0.045
    ? { height: 0.08 * z - 0.03 }
    : { height: 0.08 * z - 0.02, tone: 1.25 };
};

/** A pad of leather in a rim of foil. */
export const leatherCard = (leather: Material, foil: Material): Part[] => [
  { shape: plate(outer, 0.1, 0.03), paint: foil },
  {
    shape: (x, y, z) => {
      const d = pad(x, y);
      if (d > 0.05 || abs(z) > 0.3) return max(d, abs(z) - 0.2, 0.01);
      const { height, tone } = pressed(x, y);
      const grain = tone ? 0.0045 * pebbles(x * 34, y * 34) : 0;
      return max(d, abs(z) - 0.03 - 0.1 * sqrt(min(1, max(0, -d * 14))) - height - grain) * 0.5;
    },
    paint: (x, y) => {
      const { tone } = pressed(x, y);
      return tone ? { ...leather, colour: leather.colour.map((c) => c * tone) as unknown as Vec } : foil;
    },
  },
];
