/** The hall in the light of a great moment; what it is about stands in the middle. Its floor fades into the dialog's. */
import { bowl, vignette } from '../courts/arena';
import type { Drawings } from '../drawing';
import { outOfFocus } from '../brushes/lens';
import { beam, black, glow, light, masked, mix, rays, type Rgb, sparks, stop, wash, white } from '../brushes/svg';

const gold: Rgb = [255, 196, 92];

/**
 * The bowl gets no lamps of its own, because the four beams replace them. They start near 0.06,
 * 0.24, 0.76 and 0.94 of the width and lean inwards: the first lands at 0.324. The gold stays the
 * same for any tint.
 */
const hall = (w: number, h: number, tint: Rgb) =>
  outOfFocus(
    w,
    h,
    bowl({ w, h, tint, rim: 0.16, floor: 0.82, lamps: [], glare: 1.2, crowdBlur: h * 0.01 }),
    h * 0.006,
  ) +
  wash(0, 0, w, h, [
    stop(0, mix(black, tint, 0.1), 0.7),
    stop(0.5, mix(black, tint, 0.16), 0.45),
    stop(1, mix(black, tint, 0.1), 0.7),
  ]) +
  light(
    [0.06, 0.24, 0.76, 0.94]
      .map((x) => beam(w * x, -h * 0.08, w * 0.012, w * (0.5 + (x - 0.5) * 0.4), h, w * 0.13, tint, 0.9, 0.2))
      .join('') +
      glow(w / 2, h / 2, w * 0.5, h, tint, 0.95) +
      rays(w / 2, h / 2, w * 0.5, mix(tint, white, 0.5), 1, 15, 1, 4) +
      rays(w / 2, h / 2, w * 0.36, gold, 1, 21, 1, 9) +
      glow(w / 2, h / 2, w * 0.24, h * 0.62, gold, 0.8) +
      glow(w / 2, h * 0.96, w * 0.3, h * 0.1, gold, 0.8),
  ) +
  sparks(w * 0.04, 0, w * 0.92, h, 34, gold, h * 0.011) +
  vignette(w, h, 0.35);

/**
 * The mask is opaque down to 0.8 of the height and gone at 0.998, just before the edge, so no hard
 * line is left. At h = 500 the fade runs from 400 to 499.
 */
export const celebration = (w: number, h: number, tint: Rgb) =>
  masked(hall(w, h, tint), wash(0, 0, w, h, [stop(0, white), stop(0.8, white), stop(0.998, white, 0)]));

export const pictures: Drawings = { bg_level_up_modal: (w, h) => celebration(w, h, [124, 74, 255]) };
