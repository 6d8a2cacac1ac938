/** Banners of heavy satin that hang across the titles of great moments. */
import type { Drawing, Drawings } from '../drawing';
import { painting } from '../brushes/painting';
import { black, mix, type Rgb, stop, wash, white } from '../brushes/svg';
import { stages } from './titles';

const { abs, cos, exp, max, min, PI, sin } = Math;

const GOLD: Rgb = [255, 196, 74];
const SILVER: Rgb = [206, 214, 232];
const BRONZE: Rgb = [224, 142, 92];

/** The cloth falls into folds towards its ends and lies calm in the middle, where the words are. */
const folds = (u: number, v: number) => {
  const out = abs(2 * u - 1);
  const wave = 2 * PI * (7.5 * (u - 0.5) + 1.6 * out * (u - 0.5));
  return (0.16 + 0.84 * out ** 1.6) * cos(wave + 0.5 * sin(2.4 * v + 9 * u));
};

/** `tint` is the colour of the cloth, `metal` that of its cord and fringe. */
export const banner =
  (tint: Rgb, metal = GOLD): Drawing =>
  (w, h) => {
    const deep = mix(tint, black, 0.42);
    const top = (u: number) => h * (0.035 + 0.055 * (1 - (2 * u - 1) ** 2)),
      foot = (u: number) => h * (0.8 + 0.02 * (1 - (2 * u - 1) ** 2) + 0.012 * folds(u, 1));
    const hem = h * 0.05,
      fringe = h * 0.085;
    const cloth = painting(w, 0, h, (x, y) => {
      const u = x / w,
        [from, to] = [top(u), foot(u)];
      const v = (y - from) / (to - from),
        slope = folds(u, v);
      const lamp = exp(-(((u - 0.5) / 0.34) ** 2));
      const shade = (0.78 + 0.34 * slope) * (1.12 - 0.42 * max(0, v)) + 0.3 * lamp * (1 - 0.6 * v);
      if (y < from) return undefined;
      if (y < to) {
        const edge = min(y - from, to - y);
        if (edge < hem) {
          // A cord, twisted.
          const round = sin((PI * edge) / hem),
            twist = 0.82 + 0.18 * sin((x + 1.4 * edge) * (14 / h) * 2 * PI);
          return mix(
            black,
            mix(metal, white, 0.5 * round ** 8),
            (0.28 + 0.72 * round) * twist * min(1.1, shade + 0.12),
          );
        }
        const shadow = 1 - 0.45 * exp(-(edge - hem) / (h * 0.025)),
          sheen = 0.22 * max(0, slope) ** 5 + 0.07 * lamp * (1 - v);
        return mix(black, mix(deep, mix(tint, white, 0.45), sheen), min(1.25, shade) * shadow);
      }
      const thread = abs(sin((x * 22 * PI) / h)),
        long = fringe * (0.9 + 0.1 * sin(x * 0.9) + 0.08 * slope);
      const t = (y - to) / long;
      if (t > 1 || (t > 0.25 && thread < 0.25 * t)) return undefined;
      return mix(black, metal, (0.35 + 0.6 * thread) * (0.62 + 0.38 * t) * min(1, shade + 0.25));
    });
    return wash(0, h * 0.8, w, h * 0.2, [stop(0, black, 0.75), stop(0.4, black, 0.5), stop(1, black, 0)]) + cloth;
  };

const METALS: Partial<Record<string, Rgb>> = { second: SILVER, third: BRONZE };

export const pictures: Drawings = Object.fromEntries(
  Object.entries(stages).map(([name, { tint }]) => [`banner_${name}`, banner(tint, METALS[name])]),
);
