/** Courts painted point by point: boards or concrete, paint that has been played on, light under the baskets. */
import type { View } from './arena';
import { chance, cloud, clouds, smooth } from './noise';
import { painting } from './painting';
import { seams } from './props';
import { hypot } from './solid/shapes';
import { black, mix, type Rgb } from './svg';

const { abs, exp, floor, max, min, sin, sqrt } = Math;

/** How light or dark the bare ground is at a point; 1 is its own colour. */
type Surface = (x: number, z: number) => number;

/** Runs from side to side, jagged. */
const crack = (x: number, z: number, at: number, lean: number) =>
  abs(
    x -
      at -
      lean * z -
      0.7 * (cloud(z * 0.8, at) - 0.5) -
      0.35 * (cloud(z * 3.1, at + 5) - 0.5) -
      0.12 * cloud(z * 11, at),
  );

export const asphalt: Surface = (x, z) =>
  0.82 +
  0.3 * (clouds(x * 0.32 + 20, z * 0.32) - 0.5) +
  0.24 * (clouds(x * 2.6, z * 2.6 + 40) - 0.5) +
  0.1 * (chance(floor(x * 42), floor(z * 24)) - 0.5);

/** Poured in slabs, with joints, stains and two long cracks. */
export const concrete: Surface = (x, z) => {
  const i = floor(x / 3.5 + 40.41),
    j = floor(z / 3.9 + 40.3);
  const a = x / 3.5 + 40.41 - i,
    b = z / 3.9 + 40.3 - j;
  const joint = min(min(a, 1 - a) * 3.5, min(b, 1 - b) * 3.9);
  const split = min(crack(x, z, -6.2, 0.16), crack(x, z, 9.4, -0.22));
  return (
    asphalt(x, z) *
    (0.94 + 0.12 * chance(i, j)) *
    (1 - 0.42 * (1 - smooth(0.01, 0.045, joint)) - 0.1 * (1 - smooth(0, 0.5, joint))) *
    (1 - 0.66 * (1 - smooth(0.012, 0.045, split)) + 0.12 * (1 - smooth(0.05, 0.12, split)))
  );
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
  /** Colour of a ball painted under the basket. */
  keyMark?: Rgb;
  lamp: Rgb;
  /** 0 freshly painted, 1 nearly gone. */
  worn?: number;
  /** Beyond the lines grass grows. */
  grass?: boolean;
  /** Water and the sky in it: low, high. */
  puddles?: { at: readonly (readonly [x: number, z: number, size: number])[]; sky: readonly [Rgb, Rgb] };
}

const painted = ({ ground, keys, arcs, line, keyMark, worn = 0 }: Floor, x: number, z: number): Rgb => {
  const u = abs(x),
    v = abs(z - 7.5),
    side = x < 0 ? 0 : 1;
  const wear = worn ? smooth(0.3 + 0.42 * (1 - worn), 0.62 + 0.42 * (1 - worn), clouds(x * 1.1 + 3, z * 1.5)) : 0;
  const kept = 1 - wear * (0.35 + 0.65 * worn);
  if (keyMark) {
    const mark = emblem((z - 7.5) * 0.86, (x - 10) * 1.75);
    if (mark) return mix(ground, mark === 'ball' ? keyMark : line, 0.95);
  }
  if (u > 8.2 && v < 2.45) return mix(ground, keys[side], 0.94 * kept);
  if (u > 11 ? v < 6.6 : hypot(u - 12.4, v) < 6.75) return mix(ground, arcs[side], 0.7 * kept);
  const mark = emblem(x, z - 7.5);
  if (mark) return mix(ground, mark === 'ball' ? [232, 104, 22] : mix([232, 104, 22], black, 0.7), 0.9 * kept);
  return hypot(x, v) < 1.8 ? mix(ground, line, 0.8 * kept) : ground;
};

const colourOf = (court: Floor, x: number, z: number): Rgb => {
  const { surface, line, beyond, lamp, worn = 0, grass, puddles } = court;
  const out = hypot(max(0, abs(x) - 14), max(0, abs(z - 7.5) - 7.5));
  let tone = surface(x, z),
    colour = out ? mix(court.ground, beyond, grass ? 0.35 * smooth(0, 0.4, out) : 0.96) : painted(court, x, z);

  const paint = 1 - smooth(0.045, 0.07, toLine(x, z));
  if (paint > 0) colour = mix(colour, line, paint * (0.96 - 0.6 * worn * smooth(0.45, 0.75, clouds(x * 2.6, z * 2.6))));

  if (out && grass) {
    const edge = out + 0.9 * (clouds(x * 0.9, z * 0.9 + 9) - 0.5) + 0.5 * (cloud(x * 5, z * 4) - 0.5);
    const grown = smooth(1.9, 2.5, edge);
    colour = mix(colour, mix(black, beyond, 0.5 + 0.7 * cloud(x * 16, z * 5) + 0.4 * (cloud(x * 1.3, z) - 0.5)), grown);
    tone += (0.86 - tone) * grown;
  }

  // A pool of light under each basket, a weaker one in the middle.
  const pool = (at: number, size: number) => exp(-(((x - at) / size) ** 2) - ((z - 7) / (size * 0.9)) ** 2);
  const shine = tone * (0.68 + 0.98 * (pool(-11.2, 5) + pool(11.2, 5) + 0.55 * pool(0, 5.4)));
  let seen = colour.map((c, i) => c * shine * (0.72 + 0.3 * (lamp[i] / 255))) as unknown as Rgb;

  for (const [px, pz, size] of puddles?.at ?? []) {
    const d = hypot((x - px) / size, (z - pz) / (size * 0.5)) + 1.5 * (clouds(x * 0.8 + px, z * 1.5) - 0.5);
    if (d > 1.25) continue;
    const [low, high] = puddles!.sky;
    const depth = (z - pz) / size / 1.3 + 0.5,
      ripple = 0.05 * sin(hypot(x - px, (z - pz) * 1.7) * 13);
    const mirror = mix(high, low, min(1, max(0, depth + ripple)));
    // The lamps of the cable stand in the water as soft streaks.
    const lamps = 0.5 * exp(-(((((x * 1.1 + 40) % 1) - 0.5) / 0.09) ** 2)) * smooth(0.2, 0.75, depth);
    seen = mix(seen, mix(seen, black, 0.4), 1 - smooth(0.85, 1.25, d));
    seen = mix(seen, mix(mirror, lamp, lamps), 0.72 * (1 - smooth(0.78, 0.95, d)));
  }
  return seen;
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

/**
 * The right basket's half from behind the free-throw line, which lies at 86 % of the height, the horizon at 37 %. `baseLine` is
 * the share of the height where the base line lies, `wide` how many metres the picture shows in a line's depth below the horizon.
 */
export const floorBelowBasket = (
  w: number,
  h: number,
  top: number,
  court: Floor,
  { baseLine = 0.562, wide = 3.32 } = {},
) => {
  const horizon = 0.372,
    nearest = 1 / (0.86 - horizon);
  const depth = 5.8 / (1 / (baseLine - horizon) - nearest);
  return groundBelow(w, h, top, court, (x, y) => {
    const down = y / h - horizon;
    return [8.2 + depth * (1 / down - nearest), 7.5 + (x / w) * (wide / down)];
  });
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
