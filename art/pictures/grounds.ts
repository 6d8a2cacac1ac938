/** The arena as the ground of whole screens. */
import { bowl } from '../arena';
import { emeraldLight, rehued } from '../backdrops';
import type { Drawings } from '../drawing';
import { glow, light, line, n, type Rgb, sparks, stop, wash } from '../svg';

/** Lines of the court in the light of the lamps, so faint that lists can lie over them. */
const nightFloor = (w: number, h: number) => {
  const pale: Rgb = [120, 170, 255];
  const circle = (k: number) =>
    `M${n(w * (0.5 - k))} ${n(h * 0.66)}a${n(w * k)} ${n(h * k * 0.26)} 0 1 0 ${n(w * k * 2)} 0a${n(w * k)} ${n(h * k * 0.26)} 0 1 0 ${n(-w * k * 2)} 0`;
  return (
    line(circle(0.42), pale, w * 0.012, 0.12) +
    line(circle(0.15), pale, w * 0.01, 0.1) +
    line(`M0 ${n(h * 0.66)}H${w}`, pale, w * 0.01, 0.1) +
    line(
      `M${n(w * 0.15)} ${n(h * 0.354)}L${n(-w * 0.3)} ${h}M${n(w * 0.85)} ${n(h * 0.354)}L${n(w * 1.3)} ${h}`,
      pale,
      w * 0.012,
      0.12,
    )
  );
};

const screens: Drawings = {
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
    wash(0, h * 0.42, w, h * 0.58, [stop(0, [22, 40, 104]), stop(0.4, [17, 27, 74]), stop(1, [11, 15, 38])]) +
    nightFloor(w, h) +
    light(
      glow(w / 2, h * 0.1, w * 0.8, h * 0.22, [60, 120, 240], 0.5) +
        glow(w / 2, h * 0.43, w * 0.75, h * 0.09, [70, 130, 255], 0.4),
    ),
};

const special: Drawings = {
  special_season_bg_home_screen: (w, h) =>
    rehued(screens.bg_home_screen, emeraldLight)(w, h) +
    sparks(0, 0, w, h * 0.4, 30, [255, 206, 110], h * 0.0011, 5) +
    light(glow(w / 2, 0, w * 0.7, h * 0.12, [220, 160, 50], 0.3)),
};

export const pictures: Drawings = {
  ...screens,
  ...special,
};
