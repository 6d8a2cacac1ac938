/** The court that every play of a match has for itself in the list of plays. */
import { away, home, slate } from '../arena';
import type { Drawing, Drawings } from '../drawing';
import { boards, floorFromCourtside } from '../floors';
import { outOfFocus } from '../lens';
import { ledBoards } from '../sideline';
import { spectators } from '../spectators';
import { black, glow, light, masked, mix, n, type Rgb, stop, wash, white } from '../svg';

const night: Rgb = [8, 9, 17];
const wood: Rgb = [186, 126, 76];
const dark = mix(wood, [60, 20, 10], 0.5);

/** The left half in its colour, all but the circle, which belongs to both. */
const tinted = (w: number, h: number, side: Rgb, power: number) => {
  const circle = `<ellipse cx="${n(w / 2)}" cy="${n(h * 0.675)}" rx="${n(w * 0.139)}" ry="${n(h * 0.198)}"/>`;
  const half = (from: number, to: number) =>
    masked(
      wash(0, h * 0.2, w / 2, h * 0.8, [stop(0, side, from * power), stop(1, side, to * power)], [0, 0, 1, 0]),
      `<rect width="${w}" height="${h}" fill="#fff"/>${circle}`,
    );
  return `<g style="mix-blend-mode:color">${half(1, 0.7)}</g>` + light(half(0.5, 0.1));
};

const floor = (w: number, h: number) =>
  floorFromCourtside(
    w,
    h,
    {
      surface: boards,
      ground: wood,
      keys: [mix(dark, black, 0.2), mix(dark, black, 0.2)],
      arcs: [dark, dark],
      line: [214, 204, 190],
      beyond: [40, 30, 34],
      lamp: [255, 244, 226],
    },
    { eye: 3, middle: 0.64 },
  );

/** Nobody has come yet. */
const seats = (w: number, h: number) =>
  Array.from({ length: 36 }, (_, i) =>
    wash(
      (w * (i + 0.12)) / 36,
      h * 0.05,
      (w * 0.76) / 36,
      h * 0.14,
      [stop(0, slate), stop(1, night)],
      [0, 0, 0, 1],
      h * 0.03,
    ),
  ).join('') + wash(0, h * 0.17, w, h * 0.04, [stop(0, [92, 98, 126]), stop(0.3, [40, 43, 60]), stop(1, [24, 26, 38])]);

const toCome =
  (leader?: Rgb): Drawing =>
  (w, h) =>
    floor(w, h) +
    (leader ? tinted(w, h, leader, 0.9) : '') +
    seats(w, h) +
    wash(0, 0, w, h, [stop(0, night, 0.7), stop(0.2, night, 0.56), stop(0.7, night, 0.58), stop(1, night, 0.78)]) +
    // The play's number stands on dark ground.
    glow(w / 2, h * 0.45, w * 0.42, h * 0.5, night, 1) +
    glow(w / 2, h * 0.45, w * 0.3, h * 0.34, night, 0.7);

const live =
  (leader?: Rgb): Drawing =>
  (w, h) =>
    floor(w, h) +
    (leader ? tinted(w, h, leader, 0.62) : '') +
    light(glow(w / 2, h * 0.6, w * 0.3, h * 0.5, [255, 226, 180], 0.3)) +
    wash(0, 0, w, h, [stop(0, night, 0.4), stop(0.3, night, 0.16), stop(0.7, night, 0.16), stop(1, night, 0.46)]) +
    wash(
      0,
      0,
      w,
      h,
      [
        stop(0, night, 0.84),
        stop(0.13, night, 0.72),
        stop(0.3, night, 0.34),
        stop(0.5, night, 0),
        stop(0.7, night, 0.34),
        stop(0.87, night, 0.72),
        stop(1, night, 0.84),
      ],
      [0, 0, 1, 0],
    );

export const pictures: Drawings = {
  row_play: toCome(),
  row_play_blue: toCome(home),
  row_play_red: toCome(away),
  row_play_live: live(),
  row_play_live_blue: live(home),
  row_play_live_red: live(away),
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
