/** Behind the plays of a match: the floor of their hall in each team's colour, seen by somebody who stands on it. */
import type { Drawing, Drawings } from '../drawing';
import { boards } from '../courts/floors';
import { chance, clouds, smooth } from '../brushes/noise';
import { painting } from '../brushes/painting';
import { black, mix, type Rgb, white } from '../brushes/svg';

const { abs, exp, floor, hypot, min } = Math;

/** Heights in shares of a piece; metres across its lower edge and from there to the eye. */
const HORIZON = -0.9,
  WIDE = 10.4,
  EYE = 9;
/** Metres from the lower edge to where the middle of all marks lies, behind the board with the figures. */
const MIDDLE = 3.1;

/**
 * Each play has one of these pieces: metres from a point to the darker paint at both ends, below 0 within it, and to the nearest
 * line. No line runs through the players' names.
 */
const PIECES: readonly ((x: number, z: number) => readonly [paint: number, line: number])[] = [
  // Before both baskets.
  (x, z) => {
    const key = 2.85 - abs(x);
    return [key, key > 0 ? min(key, abs(hypot(key, z - MIDDLE) - 1.5)) : -key];
  },
  // The jump circle.
  (x, z) => {
    const far = hypot(x, z - MIDDLE);
    return [3 - far, abs(3 - far)];
  },
  // Where a basket counts three points.
  (x, z) => {
    const arc = hypot(abs(x) - 16.9, z - MIDDLE) - 14;
    return [arc, abs(arc)];
  },
];

/** Where lamps are reflected, as shares of the width, and how brightly. */
const LAMPS = [
  [0.14, 0.5],
  [0.36, 1],
  [0.64, 1],
  [0.86, 0.5],
] as const;

interface Side {
  paint: Rgb;
  ends: Rgb;
  shine: Rgb;
}

const pieces =
  ({ paint, ends, shine }: Side): Drawing =>
  (w, h) => {
    const tall = h / PIECES.length;
    return painting(w, 0, h, (px, py) => {
      const piece = min(PIECES.length - 1, floor(py / tall)),
        [across, down] = [px / w - 0.5, py / tall - piece];
      const near = (down - HORIZON) / (1 - HORIZON),
        x = (across * WIDE) / near,
        z = EYE * (1 / near - 1);
      const [toEnds, toLine] = PIECES[piece](x, z);
      const grain = boards(x, z),
        worn = clouds(x * 1.6 + 9, z * 5 + piece * 30);
      const ground = mix(paint, ends, 1 - smooth(0, 0.05 + 0.3 * worn, toEnds));
      const line = (1 - smooth(0.035, 0.055, toLine)) * (0.85 - 0.6 * smooth(0.5, 0.7, worn));
      const lit = grain * (0.78 + 0.4 * exp(-((across / 0.3) ** 2)));
      // Every board lies a little differently, so it shows the lamps at its own place.
      const tilt = 0.012 * (chance(floor(z / 0.19 + 400), 5) - 0.5);
      const lamps = LAMPS.reduce(
        (sum, [at, bright]) => sum + bright * exp(-(((across + 0.5 - at + 0.055 * (down - 0.5) + tilt) / 0.05) ** 2)),
        0,
      );
      return mix(
        mix(black, mix(ground, mix(white, paint, 0.2), line), min(1, lit)),
        shine,
        lamps * (0.5 - 0.36 * down) * grain ** 2,
      );
    });
  };

export const pictures: Drawings = {
  row_play_blue: pieces({ paint: [10, 100, 224], ends: [2, 54, 156], shine: [110, 200, 255] }),
  row_play_red: pieces({ paint: [216, 24, 12], ends: [140, 8, 10], shine: [255, 150, 96] }),
};
