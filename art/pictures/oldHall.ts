/** The hall in which jump shots are taken. */
import { away } from '../courts/arena';
import type { Drawing, Drawings } from '../drawing';
import { fansAround } from '../crowds/fans';
import { barrier, polished, type Sides, vaulted } from '../courts/hall';
import { rgb } from '../solid/studio';
import { beam, glow, light, rays, type Rgb, stop, wash } from '../brushes/svg';

/** Of the stand and of the barrier before it. */
const STAND = { foot: 0.56, bow: 0.035 };
const evening: Rgb = [255, 160, 70];

const hall =
  (sides: Sides, key: Rgb): Drawing =>
  (w, h) =>
    vaulted(w, h, h * 0.58, sides) +
    polished(w, h, 0.56, key, sides) +
    fansAround(w, h, { ...STAND, sides, lamp: rgb(255, 170, 90) }) +
    barrier(w, h, { top: STAND.foot - 0.012, bow: STAND.bow }, sides) +
    // The evening falls through the window onto the place of the duel.
    light(
      rays(w / 2, h * 0.187, w * 0.95, evening, 0.2, 22) +
        glow(w / 2, h * 0.2, w * 0.6, h * 0.26, evening, 0.3) +
        beam(w / 2, h * 0.33, w * 0.56, w / 2, h * 0.72, w * 0.9, [255, 190, 120], 0.36, 0.4) +
        glow(w / 2, h * 0.655, w * 0.5, h * 0.04, [255, 224, 184], 0.55),
    ) +
    glow(w / 2, h * 0.627, w * 0.24, h * 0.016, [6, 7, 12], 0.9) +
    wash(0, h * 0.82, w, h * 0.18, [stop(0, [12, 10, 19], 0), stop(1, [12, 10, 19], 0.6)]);

export const pictures: Drawings = {
  bg_shooting_screen: hall([[0, 92, 224], away], [14, 62, 160]),
  special_season_bg_shooting_screen: hall(
    [
      [8, 140, 78],
      [216, 150, 26],
    ],
    [8, 92, 60],
  ),
};
