/** Behind the plays of a match: a painted floor as long as a play waits, the crowd under all lamps while it runs. */
import { away, home } from '../arena';
import type { Drawings } from '../drawing';
import { outOfFocus } from '../lens';
import { spectators } from '../spectators';
import { beam, black, glow, light, line, mix, n, type Rgb, stop, wash, white } from '../svg';

const night: Rgb = [13, 15, 26];
/** The paint of both halves of the floor. */
const lacquer = { home: [4, 92, 206], away: [196, 22, 18] } as const satisfies Record<string, Rgb>;
const lamp: Rgb = [255, 236, 204];

export const pictures: Drawings = {
  row_play_waiting: (w, h) => {
    const middle = w / 2;
    const half = (x: number, side: Rgb, way: readonly number[]) =>
      wash(
        x,
        0,
        middle,
        h,
        [stop(0, mix(side, white, 0.04)), stop(0.45, mix(side, black, 0.06)), stop(1, mix(side, black, 0.36))],
        way,
      );
    const boards = Array.from({ length: 7 }, (_, i) => {
      const y = h * (0.04 + 0.13 * i + 0.006 * i * i);
      return (
        line(`M0 ${n(y)}H${w}`, black, h * 0.008, 0.16) + line(`M0 ${n(y + h * 0.01)}H${w}`, white, h * 0.006, 0.05)
      );
    }).join('');
    return (
      half(0, lacquer.home, [0, 0, 1, 0.1]) +
      half(middle, lacquer.away, [1, 0, 0, 0.1]) +
      boards +
      light(
        [-5, -3.6, -2.2, 2.2, 3.6, 5]
          .map((i) => glow(middle + i * h * 0.52, h * 0.1, h * 0.3, h * 0.7, lamp, 0.2))
          .join(''),
      ) +
      wash(0, 0, w, h * 0.03, [stop(0, white, 0.34), stop(1, white, 0.2)]) +
      wash(0, h * 0.8, w, h * 0.2, [stop(0, black, 0), stop(1, black, 0.4)])
    );
  },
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
