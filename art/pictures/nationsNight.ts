/** Where a player is called up to his national team: the middle of a court, its supporters on their feet behind it. */
import type { Drawing, Drawings } from '../drawing';
import { boards } from '../floors';
import { outOfFocus } from '../lens';
import { painting } from '../painting';
import { ledBoards, mirroredBelow } from '../sideline';
import { spectators } from '../spectators';
import { beam, black, css, dice, glow, light, masked, mix, n, type Rgb, stop, wash, white } from '../svg';

const { abs, exp, hypot, min } = Math;

const cyan: Rgb = [30, 150, 230];
const pale: Rgb = [180, 228, 255];
const night: Rgb = [9, 14, 30];

/** Shares of the height: the eye's level, the far edge of the floor, and where the team stands. */
const HORIZON = 0.5;
const EDGE = 0.575;
const FEET = 0.7;
/** Metres from the eye to the team, down to the floor, and across the picture where they stand. */
const FAR = 9;
const EYE = 0.85;
/** Metres from the middle of the court to the edge of what is painted there. */
const CIRCLE = 1.3;

/** Those who film it hold their lights up. */
const phones = (w: number, top: number, foot: number) => {
  const roll = dice(11);
  return Array.from({ length: 26 }, () => {
    const [x, y, r] = [w * roll(), top + (foot - top) * roll(), w * (0.003 + 0.009 * roll() ** 2)];
    return (
      glow(x, y, r * 4, r * 4, pale, 0.5) +
      `<circle cx="${n(x)}" cy="${n(y)}" r="${n(r)}" fill="${css(mix(pale, white, 0.4))}" fill-opacity="${n(0.2 + 0.3 * roll())}"/>`
    );
  }).join('');
};

const wood: Rgb = [222, 150, 84];
const chalk: Rgb = [240, 246, 252];

/** What is painted on the boards around the middle of the court, in metres from there. */
const paintAt = (x: number, z: number): Rgb => {
  const far = hypot(x, z);
  if (far < CIRCLE) return [12, 104, 204];
  if (far < CIRCLE + 0.07 || abs(far - CIRCLE - 0.2) < 0.02) return chalk;
  if (abs(z - 4.6) < 0.05) return chalk;
  return z > 4.6 ? [18, 84, 160] : wood;
};
const floorAt = (x: number, z: number) => {
  const pool = exp(-((x / 3) ** 2) - (z / 3.6) ** 2);
  const shine = boards(z * 2.8, x * 2.8) * (0.74 + 0.44 * pool);
  return mix(black, paintAt(x, z), min(1, shine));
};

const court: Drawing = (w, h) => {
  const metre = (h * (FEET - HORIZON)) / EYE;
  const behind =
    wash(0, 0, w, h * EDGE, [stop(0, [10, 18, 44]), stop(1, [24, 60, 110])]) +
    outOfFocus(
      w,
      h,
      spectators(w, h, { sides: [cyan, cyan], foot: h * (EDGE - 0.02), size: Math.round(h * 0.19), rows: 5 }),
      h * 0.0035,
    ) +
    light(
      glow(w / 2, h * 0.24, w * 0.62, h * 0.2, [60, 170, 255], 0.75) +
        phones(w, h * 0.1, h * 0.4) +
        wash(0, h * 0.3, w, h * 0.25, [stop(0, [40, 120, 200], 0), stop(1, [40, 120, 200], 0.3)]),
    ) +
    ledBoards(w, h * (EDGE - 0.04), h * 0.04, [cyan, cyan]);
  const scene =
    behind +
    painting(w, h * EDGE, h, (x, y) => {
      const depth = (metre * FAR * EYE) / (y - h * HORIZON);
      return floorAt(((x - w / 2) * depth) / (metre * FAR), depth - FAR);
    }) +
    mirroredBelow(w, h, h * EDGE, behind, 0.6) +
    light(
      [-1, 1]
        .map((k) =>
          beam(w * (0.5 + k * 0.42), 0, w * 0.05, w * (0.5 + k * 0.16), h * (FEET + 0.04), w * 0.5, pale, 0.6, 0.2),
        )
        .join('') + glow(w / 2, h * FEET, w * 0.5, h * 0.08, pale, 0.4),
    ) +
    wash(0, h * 0.74, w, h * 0.26, [stop(0, night, 0), stop(1, night, 0.9)]);
  return masked(scene, wash(0, 0, w, h, [stop(0, white, 0), stop(0.02, white, 0), stop(0.2, white), stop(1, white)]));
};

export const pictures: Drawings = { nations_night: court };
