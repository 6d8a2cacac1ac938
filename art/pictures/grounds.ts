/** The arena as the ground of whole screens. */
import { bowl } from '../courts/arena';
import { emeraldLight, rehued } from '../backdrops';
import type { Drawings } from '../drawing';
import { boards, type Floor, groundBelow } from '../courts/floors';
import { gym } from '../courts/grounds';
import { beam, black, glow, light, masked, mix, type Rgb, sparks, stop, wash, white } from '../brushes/svg';

const FLOOR = 0.42;
/**
 * Has to stay above the floor's upper edge, that is, smaller than `FLOOR`: on the horizon itself
 * the distance below would divide by zero.
 */
const HORIZON = 0.36;

/** Boards that have lost most of their grain in the dusk. */
const worn: Floor['surface'] = (x, z) => 0.6 + 0.4 * boards(x, z);

/** Boards at night; the lamps are on where the court comes closest, with the ball in the middle of its circle. */
const nightFloor = (w: number, h: number, paint: Rgb, dusk: Rgb) =>
  groundBelow(
    w,
    h,
    FLOOR,
    { ...gym([196, 110, 58], paint, mix(paint, dusk, 0.5), [255, 226, 190]), surface: worn },
    (x, y) => {
      // Distance grows as a row nears the horizon: about 1.6 at the lower edge, 2 at 0.86h and
      // 16.7 where the floor begins.
      const away = 1 / (y / h - HORIZON);
      // The first value is 0 near 0.855h, which is why beams and glow meet at 0.86h. There the
      // picture's width covers 8 units of the court, at the floor's upper edge about 67.
      return [7 * (away - 2.02), 7.5 + (x / w) * 4 * away];
    },
  ) +
  wash(0, h * FLOOR, w, h * (1 - FLOOR), [
    stop(0, dusk),
    stop(0.3, mix(dusk, black, 0.2), 0.84),
    stop(0.6, mix(dusk, black, 0.6), 0.56),
    stop(0.78, mix(dusk, black, 0.8), 0.3),
    stop(1, mix(dusk, black, 0.8), 0.66),
  ]) +
  light(
    [0.16, 0.84]
      .map((x) => beam(w * x, h * 0.085, w * 0.06, w / 2, h * 0.86, w * 0.8, [110, 150, 235], 0.24, 0.05))
      .join('') + glow(w / 2, h * 0.86, w * 0.62, h * 0.1, [255, 140, 50], 0.5),
  );

const screens: Drawings = {
  // The bowl's height repeats the value of `FLOOR`, so the two change together. The wash over it
  // is solid from about 0.417h and runs on to 0.43h, which hides the seam, in nearly the same blue
  // as the dusk the floor starts with.
  bg_home_screen: (w, h) =>
    wash(0, 0, w, h, [
      stop(0, [40, 66, 122]),
      stop(0.3, [26, 38, 74]),
      stop(0.62, [19, 22, 38]),
      stop(1, [12, 13, 20]),
    ]) +
    bowl({
      w,
      h: h * 0.42,
      tint: [60, 104, 190],
      rim: 0.36,
      floor: 0.82,
      lamps: [
        [0.16, 0.2],
        [0.84, 0.2],
      ],
      crowdBlur: w * 0.01,
    }) +
    wash(0, 0, w, h * 0.43, [
      stop(0, [18, 38, 96], 0.25),
      stop(0.5, [16, 32, 84], 0.45),
      stop(0.97, [22, 40, 104], 1),
      stop(1, [22, 40, 104], 1),
    ]) +
    nightFloor(w, h, [18, 74, 190], [20, 38, 104]) +
    light(
      glow(w / 2, h * 0.1, w * 0.8, h * 0.22, [60, 120, 240], 0.5) +
        glow(w / 2, h * 0.43, w * 0.75, h * 0.09, [70, 130, 255], 0.4),
    ),
};

const special: Drawings = {
  // The whole home screen is recoloured first, then a floor with its own greens fades in between
  // 0.6h and 0.72h. Sparks and the upper glow come after the recolouring and so keep their gold.
  special_season_bg_home_screen: (w, h) =>
    rehued(screens.bg_home_screen, emeraldLight)(w, h) +
    masked(
      nightFloor(w, h, [8, 120, 70], [4, 56, 34]),
      wash(0, 0, w, h, [stop(0, white, 0), stop(0.6, white, 0), stop(0.72, white), stop(1, white)]),
    ) +
    sparks(0, 0, w, h * 0.4, 30, [255, 206, 110], h * 0.0011, 5) +
    light(glow(w / 2, 0, w * 0.7, h * 0.12, [220, 160, 50], 0.3)),
};

export const pictures: Drawings = {
  ...screens,
  ...special,
};
