/** Fireworks that fall like water, from one end of the stadium's roof to the other; gold in their middle stands before the night. */
import { chance, cloud, smooth } from '../brushes/noise';
import { painting } from '../brushes/painting';
import { bowl } from '../courts/arena';
import { glow, light, mix, type Rgb, sparks, stop, wash, white } from '../brushes/svg';
import type { Place } from '.';

/**
 * Builds the picture as SVG text in which later pieces lie over earlier ones: the bowl, a dark
 * wash that dims it, then the falling light with its glows and sparks. The sheet of sparks is
 * worked out point by point, from the number of the thread a point belongs to and how far down
 * that thread it lies.
 */
const { exp, floor, max } = Math;

/** Thin threads of sparks; between them the night shows. */
const fall = (w: number, h: number, tint: Rgb, hot: Rgb) => {
  const thread = h * 0.0085;
  return painting(w, 0, h, (x, y) => {
    const u = x / w,
      i = floor(x / thread),
      near = exp(-((((x / thread) % 1) - 0.5) ** 2) * 14);
    // The roof is at 0.05 of the height in the middle and 0.15 at the sides. Counted from it, down
    // reaches 1 where the thread ends, and is negative above the roof.
    const roof = 0.05 + 0.1 * (2 * u - 1) ** 2,
      down = (y / h - roof) / (0.62 + 0.3 * chance(i, 3));
    if (down < 0) return undefined;
    const crackle = chance(i, floor(y / (thread * 1.6))) ** 3;
    const thick = 0.35 + 0.65 * cloud(u * 26, 3);
    // It is 1 at the centre, which cuts bright to 0.12 there, and 0.37 at 0.3 and 0.7 of the
    // width.
    const gap = exp(-(((u - 0.5) / 0.2) ** 4));
    const bright = (1 - 0.88 * gap) * thick * smooth(1.1, 0.1, down) * (0.45 * near + 0.9 * near * crackle + 0.14);
    return mix(
      mix(mix([20, 12, 10], tint, 0.2), [12, 18, 40], gap),
      mix(mix(tint, hot, 0.4 + 0.6 * crackle), white, 0.5 * crackle * max(0, 1 - down)),
      Math.min(1, 1.5 * bright),
    );
  });
};

export const goldenRain: Place = (w, h, { tint, hot }) =>
  bowl({ w, h, tint, rim: 0.3, floor: 0.98, lamps: [], glare: 1.1, crowdBlur: h * 0.01 }) +
  wash(0, 0, w, h, [stop(0, [10, 8, 12], 0.8), stop(1, [10, 8, 12], 0.4)]) +
  light(
    fall(w, h, tint, hot) +
      glow(w / 2, h * 0.12, w * 0.7, h * 0.16, hot, 0.9) +
      glow(w * 0.12, h * 0.5, w * 0.3, h * 0.5, tint, 0.6) +
      glow(w * 0.88, h * 0.5, w * 0.3, h * 0.5, tint, 0.6) +
      sparks(0, h * 0.1, w, h * 0.8, 60, hot, h * 0.012),
  );
