/** Courts painted point by point: boards, concrete or paint, and light under the baskets. */
import type { View } from './arena';
import { chance, cloud, clouds, smooth } from '../brushes/noise';
import { painting } from '../brushes/painting';
import { seams } from '../things/props';
import { hypot } from '../solid/shapes';
import { black, mix, type Rgb } from '../brushes/svg';

const { abs, exp, floor, max, min, sqrt } = Math;

/** How light or dark the bare ground is at a point; 1 is its own colour. */
type Surface = (x: number, z: number) => number;

/** Paint rolled onto asphalt, with a little of its grain. */
export const acrylic: Surface = (x, z) =>
  0.93 + 0.12 * (clouds(x * 0.4 + 20, z * 0.4) - 0.5) + 0.05 * (chance(floor(x * 42), floor(z * 24)) - 0.5);

/** Poured in large slabs. */
export const concrete: Surface = (x, z) => {
  const i = floor(x / 3.5 + 40.5),
    j = floor(z / 3.75 + 40);
  const a = x / 3.5 + 40.5 - i,
    b = z / 3.75 + 40 - j;
  const joint = min(min(a, 1 - a) * 3.5, min(b, 1 - b) * 3.75);
  return acrylic(x, z) * (0.94 + 0.1 * chance(i, j)) * (1 - 0.3 * (1 - smooth(0.02, 0.05, joint)));
};

/** Narrow boards along the court, each from its own tree. */
export const boards: Surface = (x, z) => {
  const row = floor(z / 0.19 + 400),
    across = z / 0.19 + 400 - row;
  const long = 1.5 + 1.3 * chance(row, 7),
    along = x / long + chance(row, 3) * 9 + 60,
    board = floor(along);
  const end = min(along - board, board + 1 - along) * long;
  const seam = min(across, 1 - across) * 0.19;
  return (
    (0.83 + 0.27 * chance(board, row) ** 1.4) *
    (0.97 + 0.06 * cloud(x * 1.7 + row * 5, z * 26)) *
    (1 - 0.2 * (1 - smooth(0, 0.02, seam)) - 0.24 * (1 - smooth(0, 0.022, end)))
  );
};

/** How far a point lies from the nearest painted line, in metres from the middle of the court. */
const toLine = (x: number, z: number) => {
  const u = abs(x),
    v = abs(z - 7.5);
  if (max(u - 14, v - 7.5) > 0.06) return 9;
  const far = hypot(u - 12.4, v);
  return min(
    abs(u - 14),
    abs(v - 7.5),
    hypot(u, v) < 1.8 ? 9 : u,
    u < 11 ? abs(far - 6.75) : abs(v - 6.6),
    u > 8.2 ? abs(v - 2.45) : abs(hypot(u - 8.2, v) - 1.8),
    v < 2.45 ? abs(u - 8.2) : 9,
    abs(hypot(u, v) - 1.8),
    u < 12.4 ? abs(far - 1.25) : 9,
  );
};

/** The ball painted into a circle; seen upright by whoever looks along `z`. */
const emblem = (x: number, z: number) => {
  const u = x / 1.36,
    v = z / 1.36,
    r = u * u + v * v;
  return r < 1 ? (seams(u * 0.94 + v * 0.34, v * 0.94 - u * 0.34, sqrt(1 - r)) < 0.055 ? 'seam' : 'ball') : undefined;
};

export interface Floor {
  surface: Surface;
  ground: Rgb;
  /** Paint of the left and the right half: under the basket, and inside the three-point line. */
  keys: readonly [Rgb, Rgb];
  arcs: readonly [Rgb, Rgb];
  line: Rgb;
  beyond: Rgb;
  lamp: Rgb;
}

const painted = ({ ground, keys, arcs, line }: Floor, x: number, z: number): Rgb => {
  const u = abs(x),
    v = abs(z - 7.5),
    side = x < 0 ? 0 : 1;
  if (u > 8.2 && v < 2.45) return mix(ground, keys[side], 0.94);
  if (u > 11 ? v < 6.6 : hypot(u - 12.4, v) < 6.75) return mix(ground, arcs[side], 0.7);
  const mark = emblem(x, z - 7.5);
  if (mark) return mix(ground, mark === 'ball' ? [232, 104, 22] : mix([232, 104, 22], black, 0.7), 0.9);
  return hypot(x, v) < 1.8 ? mix(ground, line, 0.8) : ground;
};

const colourOf = (court: Floor, x: number, z: number): Rgb => {
  const { surface, line, beyond, lamp } = court;
  const isOut = abs(x) > 14 || abs(z - 7.5) > 7.5;
  const bare = isOut ? mix(court.ground, beyond, 0.96) : painted(court, x, z);
  const colour = mix(bare, line, 0.96 * (1 - smooth(0.045, 0.07, toLine(x, z))));

  // A pool of light under each basket, a weaker one in the middle.
  const pool = (at: number, size: number) => exp(-(((x - at) / size) ** 2) - ((z - 7) / (size * 0.9)) ** 2);
  const shine = surface(x, z) * (0.68 + 0.98 * (pool(-11.2, 5) + pool(11.2, 5) + 0.55 * pool(0, 5.4)));
  const lit = colour.map((c, i) => c * shine * (0.72 + 0.3 * (lamp[i] / 255))) as unknown as Rgb;
  // What is too bright stays as colourful as it is.
  return mix(black, lit, min(1, 255 / max(...lit)));
};

/** Paints the ground from row `top` down; `place` tells which point of the court a point of the picture shows. */
export const groundBelow = (
  w: number,
  h: number,
  top: number,
  court: Floor,
  place: (x: number, y: number) => readonly [x: number, z: number],
) => painting(w, Math.round(h * top), h, (x, y) => colourOf(court, ...place(x - w / 2, y)));

/** The court from its side line. */
export const playingFloor = ({ w, h, near, far, scale }: View, court: Floor, top = 0.4) => {
  const horizon = near - (near - far) * (41 / 15);
  return groundBelow(w, h, top, court, (x, y) => {
    const k = (y / h - horizon) / (near - horizon);
    return [x / (scale * k), 26 / k - 26];
  });
};

/** The horizon of whoever stands behind the free-throw line and looks at the basket, as a share of the height. */
export const HORIZON = 0.372;

/**
 * The right basket's half from there; the free-throw line lies at 86 % of the height. `baseLine` is the share of the height where
 * the base line lies, `wide` how many metres the picture shows in a line's depth below the horizon.
 */
export const beforeBasket = (baseLine: number, wide: number) => {
  const nearest = 1 / (0.86 - HORIZON);
  const depth = 5.8 / (1 / (baseLine - HORIZON) - nearest);
  return (across: number, at: number): readonly [x: number, z: number] => {
    const down = at - HORIZON;
    return [8.2 + depth * (1 / down - nearest), 7.5 + across * (wide / down)];
  };
};

export const floorBelowBasket = (w: number, h: number, top: number, court: Floor) => {
  const place = beforeBasket(0.562, 3.32);
  return groundBelow(w, h, top, court, (x, y) => place(x / w, y / h));
};

interface Seat {
  /** Metres from the eye to the floor. */
  eye: number;
  /** Where the middle of the court lies, as a share of the height. */
  middle: number;
  top?: number;
}

/** The middle of the court, from low behind its side line. */
export const floorFromCourtside = (w: number, h: number, court: Floor, { eye, middle, top = 0 }: Seat) => {
  const metre = w * 0.075,
    far = 10,
    horizon = h * middle - metre * eye;
  return groundBelow(w, h, top, court, (x, y) => {
    const depth = (metre * far * eye) / (y - horizon);
    return [(x * depth) / (metre * far), depth - far + 7.5];
  });
};
