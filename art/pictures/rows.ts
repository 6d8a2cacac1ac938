/** The hall behind the plays of a match: nearly dark as long as a play waits, under all lamps while it runs. Code adds the teams' lights. */
import { away, home } from '../arena';
import type { Drawings } from '../drawing';
import { outOfFocus } from '../lens';
import { spectators } from '../spectators';
import { beam, black, glow, light, line, mix, n, type Rgb, stop, wash, white } from '../svg';

const night: Rgb = [13, 15, 26];
const lamp: Rgb = [255, 236, 204];

export const pictures: Drawings = {
  row_play_waiting: (w, h) =>
    wash(0, 0, w, h, [stop(0, mix(night, black, 0.35)), stop(0.32, night), stop(1, mix(night, [60, 68, 104], 0.24))]) +
    // Polished boards mirror the last lamps.
    light(
      [0.3, 0.4, 0.5, 0.6, 0.7].map((x) => glow(w * x, h * 0.98, w * 0.035, h * 0.5, [120, 140, 200], 0.16)).join('') +
        glow(w / 2, h * 1.05, w * 0.34, h * 0.6, [110, 124, 176], 0.2),
    ),
  row_play_live: (w, h) => {
    const edge = h * 0.48,
      middle = w / 2;
    return (
      wash(0, 0, w, h, [stop(0, night), stop(1, [30, 30, 46])]) +
      outOfFocus(w, h, spectators(w, h, { sides: [home, away], foot: edge * 1.1, size: h * 0.46, rows: 2 }), h * 0.01) +
      wash(0, 0, w, edge, [stop(0, black, 0.3), stop(0.5, black, 0)]) +
      wash(0, edge, w, h - edge, [stop(0, [58, 60, 84]), stop(0.3, [34, 36, 54]), stop(1, [12, 13, 22])]) +
      light(
        [-4, -3, -2, -1, 1, 2, 3, 4]
          .map(
            (i) =>
              beam(middle + i * h * 0.8, -h * 0.1, h * 0.03, middle + i * h * 0.6, h, h * 0.3, lamp, 0.4, 0) +
              glow(middle + i * h * 0.72, h * 0.02, h * 0.2, h * 0.12, lamp, 0.9),
          )
          .join('') +
          line(`M0 ${n(edge)}H${w}`, white, h * 0.014, 0.7) +
          glow(middle, h * 0.5, h * 0.9, h * 0.9, lamp, 0.5),
      )
    );
  },
};
