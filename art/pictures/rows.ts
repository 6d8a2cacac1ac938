/** Behind the plays of a match: a court in each team's colour. */
import type { Drawing, Drawings } from '../drawing';
import { boards, type Floor, groundBelow } from '../floors';
import { glow, light, mix, n, path, type Rgb, stop, white } from '../svg';

const lamp: Rgb = [255, 236, 204];

/** Metres from the near side line to the eye. */
const EYE = 105;
/** The side lines lie just outside, so that the courts of a list are no stripes. */
const FAR = -0.05,
  NEAR = 1.05;

/**
 * What is seen of each half, in metres from the halfway line, which would run down the whole list and across the border
 * between both teams. The arc below the basket would run through the number of helpers.
 */
const CENTRE = 2,
  END = 10.4;

interface Side {
  paint: Rgb;
  key: Rgb;
  shine: Rgb;
}

/** Where light falls across the floor, as slanted as the border between both teams: place and width as shares of the width. */
const BEAMS = [
  [0.17, 0.035],
  [0.3, 0.1],
  [0.43, 0.03],
  [0.57, 0.03],
  [0.66, 0.1],
  [0.83, 0.035],
] as const;

/** A whole court from high up in the stands, lacquered in a team's colour from end to end. */
const court =
  ({ paint, key, shine }: Side): Drawing =>
  (w, h) => {
    const horizon = NEAR - ((NEAR - FAR) * (EYE + 15)) / 15;
    const floor: Floor = {
      // Little of the grain, since texts lie on it.
      surface: (x, z) => 0.62 + 0.38 * boards(x, z),
      ground: paint,
      keys: [key, key],
      arcs: [mix(paint, key, 0.4), mix(paint, key, 0.4)],
      line: mix(paint, white, 0.5),
      beyond: key,
      lamp,
    };
    const ground = groundBelow(w, h, 0, floor, (x, y) => {
      const k = (y / h - horizon) / (NEAR - horizon);
      const across = (x * 2 * (END - CENTRE)) / (w * k);
      return [across + Math.sign(x) * CENTRE, EYE / k - EYE];
    });
    const slant = h * Math.tan((13 * Math.PI) / 180);
    const beams = BEAMS.map(([x, wide]) =>
      path(`M${n(w * x + slant / 2)} 0h${n(w * wide)}L${n(w * (x + wide) - slant / 2)} ${h}H${n(w * x - slant / 2)}Z`, [
        stop(0, mix(shine, white, 0.15), 0.4),
        stop(0.75, shine, 0.06),
        stop(1, shine, 0),
      ]),
    ).join('');
    // No line runs through the players' names.
    const names = [0.125, 0.875]
      .map((x) => glow(w * x, h * 0.84, w * 0.2, h * 0.26, mix(paint, key, 0.62), 0.9))
      .join('');
    const lamps = [0.36, 0.64].map((x) => glow(w * x, h * 0.1, w * 0.2, h * 0.7, shine, 0.5)).join('');
    return ground + names + light(beams + lamps);
  };

export const pictures: Drawings = {
  row_play_blue: court({ paint: [6, 96, 220], key: [2, 50, 142], shine: [70, 170, 255] }),
  row_play_red: court({ paint: [208, 24, 16], key: [124, 8, 12], shine: [255, 104, 70] }),
};
