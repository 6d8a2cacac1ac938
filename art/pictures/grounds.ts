/** The arena as the ground of whole screens. */
import { bowl, orange, vignette } from '../arena';
import { emeraldLight, rehued } from '../backdrops';
import type { Drawings } from '../drawing';
import { boards, floorBelowBasket } from '../floors';
import { beam, black, clipped, glow, light, line, masked, n, path, type Rgb, sparks, stop, wash, white } from '../svg';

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
  bg_shooting_screen: (w, h) => {
    const y = h * 0.55;
    const hall = (tint: Rgb) =>
      bowl({
        w,
        h: y / 0.9,
        tint,
        rim: 0.505,
        floor: 0.9,
        lamps: [
          [0.13, 0.3],
          [0.87, 0.3],
        ],
        glare: 1.3,
        crowdBlur: 0,
        seed: 178,
      });
    return (
      hall([36, 96, 220]) +
      // The opponent's supporters.
      masked(
        hall([226, 40, 44]),
        path(
          `M0 ${n(h * 0.262)}Q${n(w / 2)} ${n(h * 0.356)} ${w} ${n(h * 0.262)}V${n(y * 1.04)}H0Z`,
          [stop(0.44, black), stop(0.56, white)],
          [0, 0, 1, 0],
        ),
      ) +
      // Cameras flash in the upper tier, above the place for texts.
      light(
        sparks(w * 0.02, h * 0.315, w * 0.96, h * 0.075, 22, [224, 236, 255], w * 0.006, 8) +
          // The last of the day behind the hills.
          glow(w / 2, h * 0.232, w * 0.62, h * 0.075, [255, 122, 70], 0.62) +
          glow(w * 0.16, h * 0.44, w * 0.42, h * 0.12, [20, 110, 255], 0.4) +
          glow(w * 0.84, h * 0.44, w * 0.42, h * 0.12, [255, 30, 24], 0.4),
      ) +
      // The stands glow in their own colours, not in those of the haze before them.
      `<g style="mix-blend-mode:overlay">${path(
        `M0 ${n(h * 0.262)}Q${n(w / 2)} ${n(h * 0.356)} ${w} ${n(h * 0.262)}V${n(y * 1.04)}H0Z`,
        [
          stop(0, [0, 70, 255], 0.5),
          stop(0.46, [10, 40, 160], 0.4),
          stop(0.54, [150, 10, 20], 0.4),
          stop(1, [255, 0, 0], 0.5),
        ],
        [0, 0, 1, 0],
      )}</g>` +
      clipped(
        floorBelowBasket(
          w,
          h,
          0.55,
          {
            surface: boards,
            ground: [196, 128, 70],
            keys: [orange, [206, 84, 20]],
            arcs: [
              [150, 84, 44],
              [150, 84, 44],
            ],
            line: [250, 242, 226],
            beyond: [40, 52, 92],
            keyMark: [146, 44, 8],
            lamp: [255, 232, 200],
          },
          // The basket's foot stands at 63 %.
          { baseLine: 0.648, wide: 2.7 },
        ),
        // Up to the boards of light, which run around the court.
        `<path d="M0 ${n(y * 1.035)}Q${n(w / 2)} ${n(y * 0.965)} ${w} ${n(y * 1.035)}V${h}H0Z"/>`,
      ) +
      glow(w / 2, h * 0.627, w * 0.24, h * 0.016, [6, 7, 12], 0.9) +
      light(
        beam(w * 0.13, h * 0.185, w * 0.06, w * 0.62, h * 0.68, w * 0.62, [190, 214, 255], 0.75, 0.12) +
          beam(w * 0.87, h * 0.185, w * 0.06, w * 0.38, h * 0.68, w * 0.62, [190, 214, 255], 0.75, 0.12) +
          beam(w / 2, 0, w * 0.1, w / 2, h * 0.66, w, [255, 220, 170], 0.3, 0.6) +
          glow(w / 2, h * 0.67, w * 0.56, h * 0.05, [255, 226, 190], 0.7) +
          glow(w / 2, h * 0.76, w * 0.1, h * 0.16, [255, 236, 214], 0.4),
      ) +
      // The polished floor gives back both stands, and the lamps on their edge as streaks.
      light(
        glow(0, h * 0.64, w * 0.5, h * 0.2, [20, 96, 255], 0.8) +
          glow(w, h * 0.64, w * 0.5, h * 0.2, [255, 30, 30], 0.75) +
          [0.08, 0.17, 0.27, 0.73, 0.83, 0.92]
            .map((x) => glow(w * x, h * 0.645, w * 0.034, h * 0.11, x < 0.5 ? [110, 180, 255] : [255, 120, 104], 0.6))
            .join(''),
      ) +
      // The front row's lamps on the boards.
      light(
        [0.04, 0.3, 0.7, 0.96].map((x) => glow(w * x, h * 0.9, w * 0.07, h * 0.13, [255, 206, 150], 0.42)).join(''),
      ) +
      wash(0, h * 0.78, w, h * 0.22, [stop(0, [12, 13, 19], 0), stop(1, [12, 13, 19], 0.6)]) +
      wash(0, 0, w, h * 0.22, [stop(0, [12, 13, 19], 0.8), stop(1, [12, 13, 19], 0)]) +
      vignette(w, h, 0.55) +
      // The lamps shine through the dark of the edges.
      light(
        [0.13, 0.87]
          .map(
            (x) =>
              glow(w * x, h * 0.183, w * 0.3, h * 0.09, [150, 190, 255], 0.5) +
              glow(w * x, h * 0.183, w * 0.1, h * 0.028, [236, 242, 255], 0.9),
          )
          .join(''),
      )
    );
  },
};

const special: Drawings = {
  special_season_bg_home_screen: (w, h) =>
    rehued(screens.bg_home_screen, emeraldLight)(w, h) +
    sparks(0, 0, w, h * 0.4, 30, [255, 206, 110], h * 0.0011, 5) +
    light(glow(w / 2, 0, w * 0.7, h * 0.12, [220, 160, 50], 0.3)),
  special_season_bg_shooting_screen: (w, h) =>
    rehued(screens.bg_shooting_screen, emeraldLight)(w, h) +
    light(
      glow(w / 2, h * 0.67, w * 0.5, h * 0.045, [255, 196, 90], 0.7) +
        beam(w / 2, 0, w * 0.08, w / 2, h * 0.66, w * 0.8, [255, 206, 110], 0.35, 0.5),
    ),
};

export const pictures: Drawings = {
  ...screens,
  ...special,
};
