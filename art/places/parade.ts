/** Flags in many colours fly over the way to the stadium: none is that of a country. */
import { bowl } from '../courts/arena';
import { outlined } from '../crowds/cloth';
import { outOfFocus } from '../brushes/lens';
import { painting } from '../brushes/painting';
import { beam, black, glow, light, mix, type Rgb, stop, wash, white } from '../brushes/svg';
import type { Place } from '.';

/**
 * Lays sharp flags over a blurred bowl, with beams and a glow between them and a thin wash of the
 * tint over all. Each flag is a mast with a cloth worked out point by point: a point is turned
 * into shares of the cloth's length and height, and left open if it falls outside. The list's
 * order is the order of painting, so a nearer flag has to stand later.
 */
const { sin } = Math;

const BLUE: Rgb = [30, 100, 230];
const GREEN: Rgb = [16, 170, 90];
const YELLOW: Rgb = [250, 196, 30];
const ORANGE: Rgb = [243, 105, 6];

interface Flag {
  colour: Rgb;
  /** The middle of the cloth, and its height, as shares of the picture's. */
  at: readonly [number, number];
  /**
   * A share of the picture's height; the cloth is 1.5 times as long as it is tall.
   */
  tall: number;
}

/** From far to near. */
const flags: readonly Flag[] = [
  { colour: ORANGE, at: [-0.36, 0.33], tall: 0.16 },
  { colour: YELLOW, at: [0.4, 0.31], tall: 0.16 },
  { colour: GREEN, at: [-0.62, 0.26], tall: 0.23 },
  { colour: BLUE, at: [0.68, 0.25], tall: 0.23 },
  { colour: YELLOW, at: [-0.92, 0.18], tall: 0.33 },
  { colour: ORANGE, at: [1.0, 0.17], tall: 0.33 },
];

/** It flies towards the middle of the street. */
const flag = (w: number, h: number, { colour, at: [aside, high], tall }: Flag) => {
  const size = h * tall,
    long = size * 1.5,
    way = aside < 0 ? 1 : -1;
  // The mast's end of the cloth. For w = 1600 and h = 900 the yellow flag at 0.4 is 216 long with
  // its middle at 1120, so it starts at 1228 and runs left to 1012.
  const x0 = w / 2 + aside * w * 0.5 - (way * long) / 2,
    y0 = h * high - size / 2;
  const mast = size * 0.045;
  return (
    wash(x0 - mast, y0 - size * 0.08, mast * 1.6, h, [stop(0, [196, 206, 226]), stop(1, [70, 84, 116])]) +
    painting(w, Math.max(0, y0 - size * 0.2), y0 + size * 1.3, (x, y) => {
      const u = (way * (x - x0)) / long;
      if (u < 0 || u > 1) return undefined;
      const wave = u * 9 + aside * 5;
      // Wave and droop grow with u, so the cloth stays fixed at the mast. They move it by at most
      // 0.13 of its height, which the painted area leaves room for.
      const v = (y - y0) / size - 0.07 * u * sin(wave) - 0.06 * u;
      if (v < 0 || v > 1) return undefined;
      const shade = 0.92 + 0.3 * sin(wave + 1.2 + 0.8 * v) * (0.3 + 0.7 * u);
      const cloth = outlined(colour, (u - 0.5) * 4.2, (v - 0.5) * 2.8);
      return shade > 1 ? mix(cloth, white, shade - 1) : mix(black, cloth, shade);
    })
  );
};

export const parade: Place = (w, h, { tint, hot }) =>
  outOfFocus(
    w,
    h,
    bowl({ w, h, tint, rim: 0.46, floor: 0.98, lamps: [], glare: 1.3, crowdBlur: h * 0.01 }),
    h * 0.004,
  ) +
  light(
    glow(w / 2, h * 0.5, w * 0.5, h * 0.5, tint, 0.9) +
      [-1, -0.4, 0.4, 1]
        .map((k) =>
          beam(w * (0.5 + 0.14 * k), h * 0.66, w * 0.01, w * (0.5 + 0.5 * k), -h * 0.1, w * 0.14, hot, 0.8, 0.2),
        )
        .join(''),
  ) +
  flags.map((one) => flag(w, h, one)).join('') +
  wash(0, 0, w, h, [stop(0, mix(tint, black, 0.7), 0.12), stop(1, mix(tint, black, 0.7), 0.1)]);
