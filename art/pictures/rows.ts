/** The court that every play of a match has for itself in the list of plays. */
import { away, home } from '../arena';
import type { Drawing, Drawings } from '../drawing';
import { boards, type Floor, floorFromCourtside, groundBelow } from '../floors';
import { outOfFocus } from '../lens';
import { ledBoards } from '../sideline';
import { spectators } from '../spectators';
import { beam, glow, light, mix, type Rgb, stop, wash, white } from '../svg';

const night: Rgb = [8, 9, 17];
const wood: Rgb = [186, 126, 76];
const dark = mix(wood, [60, 20, 10], 0.5);

const court: Floor = {
  surface: boards,
  ground: wood,
  keys: [dark, dark],
  arcs: [dark, dark],
  line: [236, 226, 210],
  beyond: [52, 44, 56],
  lamp: [255, 244, 226],
};

/** Each place shows wood of its own, so that neighbours in the list differ. */
const honey: Floor = { ...court, ground: [255, 168, 86], beyond: [150, 74, 40], line: [255, 250, 238] };
const maple: Floor = {
  ...court,
  ground: [255, 214, 160],
  beyond: [126, 82, 62],
  line: [255, 255, 250],
  arcs: [
    [176, 104, 58],
    [176, 104, 58],
  ],
};
const cherry: Floor = {
  ...court,
  ground: [236, 128, 70],
  beyond: [112, 44, 34],
  line: [255, 246, 232],
  keys: [
    [120, 44, 26],
    [120, 44, 26],
  ],
  arcs: [
    [224, 152, 88],
    [224, 152, 88],
  ],
};

type Sight = (w: number, h: number) => string;

const circle =
  (floor: Floor): Sight =>
  (w, h) =>
    floorFromCourtside(w, h, floor, { eye: 3, middle: 0.64 });

/** From the stands: the whole court, its baskets beyond both ends of the row. */
const whole: Sight = (w, h) =>
  groundBelow(w, h, 0, maple, (x, y) => {
    const near = 0.78 + 0.3 * (y / h);
    return [(x / w) * (27 / near), 18.4 - (y / h) * 19];
  });

/** From the roof above a basket: the lines run aslant through the row. */
const roof: Sight = (w, h) =>
  groundBelow(w, h, 0, cherry, (x, y) => {
    const [across, along] = [(x / w) * 21, (0.5 - y / h) * 6.4];
    return [8.4 + across * 0.92 + along * 0.4, 7.5 + along * 0.92 - across * 0.4];
  });

const toCome =
  (floor: Sight): Drawing =>
  (w, h) =>
    floor(w, h) +
    light(glow(w / 2, h * 0.2, w * 0.34, h * 0.6, [255, 236, 204], 0.3)) +
    wash(0, 0, w, h, [stop(0, night, 0.12), stop(0.3, night, 0.1), stop(1, night, 0.3)]);

const live: Drawing = (w, h) =>
  circle(honey)(w, h) +
  light(
    [0.2, 0.5, 0.8]
      .map(
        (x) =>
          beam(w * x, h * 0.1, w * 0.02, w * (0.5 + (x - 0.5) * 0.8), h, w * 0.16, [255, 232, 190], 0.5, 0.16) +
          glow(w * x, h * 0.66, w * 0.2, h * 0.4, [255, 226, 180], 0.26),
      )
      .join(''),
  ) +
  wash(0, 0, w, h, [stop(0, night, 0.2), stop(0.3, night, 0), stop(0.7, night, 0), stop(1, night, 0.24)]);

export const pictures: Drawings = {
  row_play_1: toCome(circle(honey)),
  row_play_2: toCome(whole),
  row_play_3: toCome(roof),
  row_play_live: live,
  row_play_crowd: (w, h) =>
    wash(0, 0, w, h, [stop(0, night), stop(1, [30, 30, 46])]) +
    outOfFocus(w, h, spectators(w, h, { sides: [home, away], foot: h * 1.08, size: h * 1.5, rows: 1 }), h * 0.022) +
    light(
      wash(
        0,
        0,
        w,
        h,
        [stop(0, home, 0.3), stop(0.45, home, 0.1), stop(0.55, away, 0.1), stop(1, away, 0.3)],
        [0, 0, 1, 0],
      ),
    ) +
    wash(0, 0, w, h, [stop(0, night, 0.7), stop(0.4, night, 0), stop(1, white, 0)]) +
    ledBoards(w, h * 0.88, h * 0.12, [home, away]),
};
