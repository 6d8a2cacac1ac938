/** Northern lights: two curtains that hang one behind the other, bright along their feet. */
import { cloud, smooth } from '../brushes/noise';
import { painting } from '../brushes/painting';
import { mix, type Rgb } from '../brushes/svg';

const { exp, sin } = Math;

interface NorthernSky {
  /** From above to the horizon. */
  night: readonly [Rgb, Rgb];
  /** The near curtain, from its foot up. */
  veil: readonly [Rgb, Rgb];
  far: Rgb;
  /** How many folds the curtains have from side to side. */
  folds?: number;
}

const curtain = (t: number, y: number, k: number, folds: number) => {
  const foot = 0.5 + 0.1 * sin(t * 7 + k * 2.4) + 0.05 * sin(t * 17 + k) - k * 0.16;
  const up = foot - y;
  const lit = 0.45 + 0.8 * cloud(t * folds + 4 * sin(t * 9), k * 5);
  return lit * (up < 0 ? exp(up * 34) : exp(-up * 4.4));
};

export const aurora = (w: number, h: number, { night, veil, far, folds = 34 }: NorthernSky) =>
  painting(w, 0, h, (x, y) => {
    const [t, v] = [x / w, y / h];
    const sky = mix(mix(night[0], night[1], smooth(0, 0.9, v)), far, 0.55 * curtain(t, v, 1, folds));
    return mix(sky, mix(veil[0], veil[1], smooth(0.5, 0, v)), 0.82 * curtain(t, v, 0, folds));
  });
