/** Two tiers full of people, bent around the court: between them a band of light, on top the rim of the bowl. */
import { chance, cloud, smooth } from '../brushes/noise';
import { painting } from '../brushes/painting';
import { black, glow, light, mix, n, type Rgb, white } from '../brushes/svg';

const { abs, atan, exp, floor, log, max, min, sqrt } = Math;

export interface Stands {
  /** Where their upper and lower edges run in the middle of the picture. */
  top: number;
  foot: number;
  /** How much higher the upper edge is at the picture's sides. */
  bow: number;
  tint: Rgb;
  /** How brightly the lamps light the people. */
  glare: number;
  seed?: number;
}

/** Shares of the stands' height: the band between the tiers, and where the rim begins. */
const BAND = [0.53, 0.585] as const;
const RIM = 0.955;
/** Those above sit farther away and show smaller. */
const FAR = 0.42;

const coats: readonly Rgb[] = [
  [226, 230, 240],
  [44, 48, 66],
  [92, 98, 122],
  [236, 176, 70],
];
const skins: readonly Rgb[] = [
  [232, 184, 152],
  [196, 138, 100],
  [126, 82, 58],
  [92, 60, 46],
];

export const stands = (w: number, { top, foot, bow, tint, glare, seed = 5 }: Stands) => {
  const height = (u: number) => foot - top + bow * u * u;
  const at = (t: number, u: number) => foot + bow * 0.35 * u * u - t * height(u);
  const size = max(w * 0.0095, min(w * 0.017, (foot - top) * 0.06));
  const pitch = size * 0.62;
  const night = mix([9, 10, 16], tint, 0.1),
    steel = mix([38, 41, 56], tint, 0.3),
    lamp = mix(tint, white, 0.62);

  /** A person, from the row's step up; `x` and `y` in sizes. */
  const person = (row: number, seat: number, x: number, y: number): Rgb | undefined => {
    const who = (k: number) => chance(seat * 3 + k, row * 7 + seed);
    if (who(1) < 0.06) return undefined;
    const [dx, dy] = [x + (who(2) - 0.5) * 0.16, y - who(3) * 0.12];
    const lit = (0.42 + 0.58 * who(4)) * (0.8 + 0.35 * min(1, max(-1, dy - dx)));
    const coat = who(5) < 0.56 ? mix(tint, white, who(6) * 0.3) : mix(coats[floor(who(6) * 3.3)], tint, 0.25);
    if (dx * dx + (dy - 0.84) ** 2 < 0.034) return mix(black, mix(skins[floor(who(7) * 4)], tint, 0.22), lit);
    if (dy < 0.62 - 0.9 * max(0, abs(dx) - 0.14) ** 1.4 && abs(dx) < 0.36) return mix(black, coat, lit * 0.9);
    // Some have their arms in the air.
    if (who(8) < 0.2 && dy > 0.5 && dy < 1.22 && abs(abs(dx) - 0.26 - (dy - 0.6) * 0.1) < 0.06)
      return mix(black, mix(coat, skins[floor(who(7) * 4)], 0.6), lit);
    return undefined;
  };

  const people = (u: number, t: number): Rgb => {
    const near = 1 + 0.35 * u * u;
    // Steps run down between the blocks.
    const around = atan(0.59 * u) / 0.59,
      across = around * 6.4 + 50.5,
      block = across - floor(across);
    const shade = 0.36 + 0.64 * (1 - t) ** 1.2;
    if (block < 0.055) return mix(night, steel, 0.8 * shade);
    const span = height(u) / near / pitch,
      rows = (-log(1 - FAR * t) / FAR) * span;
    // Whoever sits in front hides the next row up to its shoulders.
    for (let row = floor(rows) - 1; row <= rows; row++) {
      const wide = size * 0.8 * exp((-FAR * row) / span);
      const along = (around * w * 0.5) / wide + (row % 2) * 0.5,
        seat = floor(along);
      const seen = person(row, seat, (along - seat - 0.5) * 0.8, ((rows - row) * pitch) / size);
      if (seen) return mix(night, seen, min(1, glare * shade * 1.05));
    }
    return mix(night, tint, 0.08 * shade * glare);
  };

  const point = (x: number, y: number): Rgb | undefined => {
    const u = (2 * x) / w - 1,
      t = (foot + bow * 0.35 * u * u - y) / height(u);
    if (t < 0 || t > 1) return undefined;
    if (t > RIM) {
      const v = (t - RIM) / (1 - RIM);
      return v > 0.78 ? mix(lamp, white, 0.2) : mix(mix(steel, black, 0.45), steel, v);
    }
    if (t > BAND[0] && t < BAND[1]) {
      const v = (t - BAND[0]) / (BAND[1] - BAND[0]);
      if (v < 0.12 || v > 0.86) return mix(steel, white, 0.25);
      const wave = cloud(u * 9 + seed, 3) > 0.5 ? 0.22 : 0;
      return mix(mix(tint, black, 0.12), white, 0.12 + wave * (abs(v - 0.5) < 0.2 ? 1 : 0.2));
    }
    // The upper tier hangs over the last rows of the lower one.
    const roof = t < BAND[0] ? smooth(BAND[0] - 0.13, BAND[0], t) * 0.8 : smooth(RIM - 0.08, RIM, t) * 0.4;
    return mix(people(u, t), night, roof);
  };

  let lights = '';
  for (let i = 0; i < 26; i++) {
    const u = 2 * chance(i, seed) - 1,
      t = 0.08 + 0.84 * chance(i, seed + 1),
      r = size * (0.35 + 0.7 * chance(i, seed + 2) ** 3);
    lights += glow(((u + 1) * w) / 2, at(t, u), r * 2, r * 2, lamp, 0.9);
  }
  const edge = (t: number) =>
    Array.from({ length: 33 }, (_, i) => `${n((i / 32) * w)} ${n(at(t, i / 16 - 1))}`).join('L');
  const halo = (t: number, wide: number, strength: number) =>
    [1, 0.6, 0.3]
      .map(
        (k) =>
          `<path d="M${edge(t)}" fill="none" stroke="rgb(${tint.map(floor).join()})" stroke-opacity="${n(strength / 3)}" stroke-width="${n(wide * k)}"/>`,
      )
      .join('');
  return (
    painting(w, top - bow, foot + bow * 0.35, point) +
    light(
      halo((BAND[0] + BAND[1]) / 2, (foot - top) * 0.2, 0.3 * sqrt(glare)) +
        halo(0.99, (foot - top) * 0.08, 0.5) +
        lights,
    )
  );
};
