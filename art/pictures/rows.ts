/** The court that every play of a match has for itself in the list of plays. */
import { away, home } from '../arena';
import type { Drawing, Drawings } from '../drawing';
import { boards, type Floor, floorFromCourtside, groundBelow } from '../floors';
import { outOfFocus } from '../lens';
import { ledBoards } from '../sideline';
import { spectators } from '../spectators';
import { beam, glow, light, line, mix, n, path, type Rgb, stop, wash, white } from '../svg';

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

type Sight = (w: number, h: number) => string;

const circle: Sight = (w, h) => floorFromCourtside(w, h, court, { eye: 3, middle: 0.64 });

/** From the stands: the whole court, its baskets beyond both ends of the row. */
const whole: Sight = (w, h) =>
  groundBelow(w, h, 0.1, court, (x, y) => {
    const near = 0.78 + 0.3 * (y / h);
    return [(x / w) * (27 / near), 18.4 - (y / h) * 19];
  });

/** From a corner: the lines run aslant through the row. */
const corner: Sight = (w, h) =>
  groundBelow(w, h, 0.1, court, (x, y) => {
    const depth = 5.6 / (0.34 + y / h);
    const [across, along] = [((x / w) * 14 * depth) / 6, depth * 1.5 - 7.6];
    return [across * 0.82 + along * 0.57, 7.5 + along * 0.82 - across * 0.57];
  });

/** The number of the play stands on a board of its own above the bar. */
const scoreboard = (w: number, h: number) => {
  const [top, foot, wide, slant] = [h * 0.405, h * 0.536, w * 0.108, w * 0.012];
  const outline = `M${n(w / 2 - wide - slant)} ${n(top)}H${n(w / 2 + wide + slant)}L${n(w / 2 + wide)} ${n(foot)}H${n(w / 2 - wide)}Z`;
  return (
    glow(w / 2, h * 0.47, w * 0.22, h * 0.3, night, 0.9) +
    path(outline, [stop(0, [4, 5, 10]), stop(1, [10, 11, 20])]) +
    line(outline, [112, 122, 156], h * 0.008, 0.4)
  );
};

const toCome =
  (floor: Sight): Drawing =>
  (w, h) =>
    floor(w, h) +
    wash(0, 0, w, h * 0.3, [stop(0, night), stop(0.4, night), stop(1, night, 0)]) +
    wash(0, 0, w, h, [stop(0, night, 0.5), stop(0.24, night, 0.62), stop(0.6, night, 0.58), stop(1, night, 0.72)]) +
    light(glow(w / 2, h * 0.8, w * 0.3, h * 0.3, [214, 222, 255], 0.12)) +
    scoreboard(w, h);

const live: Drawing = (w, h) =>
  circle(w, h) +
  light(
    [0.2, 0.5, 0.8]
      .map(
        (x) =>
          beam(w * x, h * 0.1, w * 0.02, w * (0.5 + (x - 0.5) * 0.8), h, w * 0.16, [255, 232, 190], 0.5, 0.16) +
          glow(w * x, h * 0.66, w * 0.2, h * 0.4, [255, 226, 180], 0.26),
      )
      .join(''),
  ) +
  wash(0, 0, w, h, [stop(0, night, 0.4), stop(0.3, night, 0.2), stop(0.7, night, 0.2), stop(1, night, 0.46)]);

export const pictures: Drawings = {
  row_play_1: toCome(circle),
  row_play_2: toCome(whole),
  row_play_3: toCome(corner),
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
