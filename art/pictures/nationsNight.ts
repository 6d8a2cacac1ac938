/** The floor on which a player is called up to his national team, and the first rows behind it; its upper edge fades into the bowl. */
import type { Drawing, Drawings } from '../drawing';
import { boards, groundBelow } from '../floors';
import { outOfFocus } from '../lens';
import { ledBoards, mirroredBelow } from '../sideline';
import { spectators } from '../spectators';
import { beam, black, glow, light, masked, mix, type Rgb, soft, stop, wash, white } from '../svg';

const cyan: Rgb = [30, 150, 230];
const pale: Rgb = [170, 226, 255];

/** Shares of the height: the far edge of the floor, and where those who are called up stand. */
const EDGE = 0.375;
const FEET = 0.54;
/** Where they stand, as shares of the width. */
const PLACES = [0.125, 0.875];
/** Metres from the eye to them, and to the floor. */
const FAR = 9;
const EYE = 1.55;

const night: Drawing = (w, h) => {
  const metre = w * 0.44,
    horizon = h * FEET - metre * EYE;
  const behind =
    wash(0, 0, w, h * EDGE, [stop(0, [12, 16, 34]), stop(1, [20, 40, 74])]) +
    outOfFocus(
      w,
      h,
      spectators(w, h, { sides: [cyan, cyan], foot: h * (EDGE - 0.03), size: Math.round(h * 0.16), rows: 4 }),
      h * 0.007,
    ) +
    ledBoards(w, h * (EDGE - 0.045), h * 0.045, [cyan, cyan]);
  const scene =
    behind +
    groundBelow(
      w,
      h,
      EDGE,
      {
        surface: boards,
        ground: [46, 104, 160],
        keys: [cyan, cyan],
        arcs: [cyan, cyan],
        line: [232, 242, 250],
        beyond: [20, 34, 60],
        lamp: white,
      },
      (x, y) => {
        const depth = (metre * FAR * EYE) / (y - horizon);
        return [(x * depth) / (metre * FAR), depth - FAR + 14];
      },
    ) +
    mirroredBelow(w, h, h * EDGE, behind, 0.7) +
    PLACES.map((x) =>
      soft(
        `<ellipse cx="${w * x}" cy="${h * FEET * 0.995}" rx="${w * 0.11}" ry="${h * 0.012}" fill="#000" fill-opacity="0.9"/>`,
        h * 0.008,
      ),
    ).join('') +
    light(
      PLACES.map(
        (x) =>
          beam(w * (0.5 + (x - 0.5) * 1.1), 0, w * 0.05, w * x, h * (FEET + 0.03), w * 0.34, pale, 0.7, 0.25) +
          glow(w * x, h * FEET, w * 0.26, h * 0.05, pale, 0.2),
      ).join(''),
    ) +
    wash(0, h * 0.62, w, h * 0.38, [stop(0, mix(black, cyan, 0.06), 0), stop(1, mix(black, cyan, 0.06), 0.85)]);
  return masked(scene, wash(0, 0, w, h, [stop(0, white, 0), stop(0.2, white), stop(1, white)]));
};

export const pictures: Drawings = { nations_night: night };
