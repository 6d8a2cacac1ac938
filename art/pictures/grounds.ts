/** The arena as the ground of whole screens. */
import { bowl, floodlight, orange, vignette } from '../arena';
import { emeraldLight, rehued } from '../backdrops';
import type { Drawings } from '../drawing';
import { boards, floorBelowBasket } from '../floors';
import { blueKit, worn } from '../people/kits';
import { backlit, player } from '../people/player';
import { stances } from '../people/stances';
import { matt } from '../solid/materials';
import { photo, place } from '../solid/studio';
import { beam, clipped, glow, light, line, n, path, smoke, soft, sparks, stop, wash, white } from '../svg';
import { ridge } from '../woods';

// Whole screens

const walkers = [
  [-1.5, 0.6, 0.2, '4'],
  [-0.72, -0.5, -0.35, '23'],
  [0.02, 0.35, 0.1, '7'],
  [0.72, -0.55, -0.3, '15'],
  [1.46, 0.3, 0.25, '9'],
] as const;

const team = (w: number, h: number, x: number, y: number) =>
  photo(
    backlit(
      walkers.flatMap(([px, pz, swing, number], i) =>
        place(
          player(
            {
              ...stances.standing,
              // Straight backs keep the numbers away from the folds at the sides.
              twist: -2,
              knees: [
                [-0.14, -0.45, -0.02 - swing * 0.3],
                [0.14, -0.45, -0.02 + swing * 0.3],
              ],
              feet: [
                [-0.15, -0.92, -0.06 - swing],
                [0.15, -0.92, -0.06 + swing],
              ],
            },
            worn(blueKit, i, number),
          ),
          { at: [px, 0, pz], turn: [0, 180 - (i - 2) * 3, 0] },
        ),
      ),
      matt(255, 150, 70),
      { front: 0.32, warm: 0.4 },
    ),
    { width: w, height: h, margin: 0.01, stands: true },
    x,
    y,
  );

/** The bowl from outside: curved wall with lit ribs, a band of windows, the gate open in the middle. */
const arenaOutside = (w: number, y: number, tall: number) => {
  const top = (x: number, lift = 0) =>
    y - tall * (0.6 + lift + 0.4 * Math.sqrt(Math.max(0, 1 - ((x - w / 2) / (w * 0.8)) ** 2)));
  const curve = (lift: number, back = false) => {
    const points = Array.from({ length: 41 }, (_, i) => {
      const x = w * (-0.02 + (i / 40) * 1.04);
      return `${n(x)} ${n(top(x, lift))}`;
    });
    return (back ? points.reverse() : points).join('L');
  };
  let ribs = '';
  for (let i = 0; i <= 44; i++) {
    const u = -1 + i / 22,
      x = w / 2 + Math.sin(u * 1.4) * w * 0.56,
      wide = w * 0.009 * Math.cos(u * 1.2);
    ribs +=
      path(
        `M${n(x - wide)} ${n(top(x, -0.1))}H${n(x + wide)}L${n(w / 2 + (x - w / 2) * 0.98 + wide)} ${n(y)}h${n(-wide * 2)}Z`,
        [stop(0, [74, 70, 92]), stop(0.6, [46, 42, 56]), stop(1, [150, 92, 56])],
        [0, 0, 0, 1],
      ) +
      line(
        `M${n(x - wide)} ${n(top(x, -0.1))}L${n(w / 2 + (x - w / 2) * 0.98 - wide)} ${n(y)}`,
        [255, 196, 130],
        w * 0.0016,
        0.55,
      );
  }
  const gate = (grow: number) =>
    `M${n(w * (0.345 - grow))} ${n(y)}L${n(w * (0.365 - grow))} ${n(y - tall * (0.5 + grow * 4))}Q${n(w * 0.5)} ${n(y - tall * (0.62 + grow * 5))} ${n(w * (0.635 + grow))} ${n(y - tall * (0.5 + grow * 4))}L${n(w * (0.655 + grow))} ${n(y)}Z`;
  return (
    path(`M${curve(0)}L${n(w * 1.02)} ${n(y)}L${n(-w * 0.02)} ${n(y)}Z`, [
      stop(0, [44, 44, 62]),
      stop(0.5, [26, 26, 38]),
      stop(1, [84, 54, 42]),
    ]) +
    ribs +
    path(`M${curve(-0.23)}L${curve(-0.3, true)}Z`, [stop(0, [255, 206, 140]), stop(1, [226, 132, 60])]) +
    path(`M${curve(0.03)}L${curve(-0.1, true)}Z`, [
      stop(0, [92, 86, 108]),
      stop(0.4, [54, 52, 70]),
      stop(1, [26, 25, 36]),
    ]) +
    line(`M${curve(0.03)}`, [255, 224, 180], w * 0.005, 0.95) +
    path(gate(0.018), [stop(0, [78, 74, 94]), stop(1, [32, 29, 38])]) +
    path(gate(0), [stop(0, [255, 214, 150]), stop(0.5, [255, 240, 210]), stop(1, [255, 196, 120])])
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
      stop(0, [24, 34, 66], 0.3),
      stop(0.5, [20, 28, 56], 0.5),
      stop(0.97, [20, 24, 46], 1),
      stop(1, [20, 24, 46], 1),
    ]) +
    wash(0, h * 0.42, w, h * 0.58, [stop(0, [20, 24, 46]), stop(0.4, [17, 20, 34]), stop(1, [12, 13, 20])]) +
    light(glow(w / 2, h * 0.1, w * 0.8, h * 0.22, [60, 110, 210], 0.4)),
  bg_main: (w, h) => {
    const y = h * 0.5;
    return (
      wash(0, 0, w, h, [
        stop(0, [15, 17, 28]),
        stop(0.2, [30, 34, 56]),
        stop(0.32, [92, 66, 84]),
        stop(0.4, [206, 112, 62]),
        stop(0.46, [240, 150, 80]),
      ]) +
      light(glow(w / 2, h * 0.4, w * 0.9, h * 0.12, [255, 150, 70], 0.7)) +
      ridge(w, {
        y: h * 0.352,
        lift: h * 0.024,
        grow: h * 0.007,
        wood: [92, 62, 76],
        mist: [196, 116, 80],
        seed: 3,
        foot: y,
      }) +
      ridge(w, {
        y: h * 0.378,
        lift: h * 0.02,
        grow: h * 0.014,
        wood: [42, 34, 48],
        mist: [112, 70, 66],
        seed: 6,
        foot: y,
      }) +
      arenaOutside(w, y, h * 0.135) +
      [0.1, 0.9]
        .map((x) => floodlight(w * x, h * 0.315, h * 0.022, [255, 226, 180], [w * (0.5 + (x - 0.5) * 0.5), h * 0.52]))
        .join('') +
      wash(0, y, w, h - y, [
        stop(0, [120, 74, 50]),
        stop(0.06, [70, 48, 46]),
        stop(0.2, [32, 29, 38]),
        stop(0.45, [19, 20, 28]),
        stop(1, [12, 13, 19]),
      ]) +
      light(
        beam(w / 2, y, w * 0.3, w / 2, h * 0.68, w * 0.95, [255, 176, 104], 1.5, 0) +
          glow(w / 2, y - h * 0.02, w * 0.55, h * 0.075, [255, 176, 96], 1),
      ) +
      smoke(w, h, [255, 190, 140], glow(w / 2, h * 0.5, w * 0.8, h * 0.06, white, 0.8), { size: 0.1, strength: 0.7 }) +
      soft(
        walkers
          .map(([px, pz]) => {
            const x = w * (0.5 + px * 0.178),
              foot = h * (0.581 + pz * 0.006),
              reach = h * 0.1;
            return path(
              `M${n(x - w * 0.03)} ${n(foot)}h${n(w * 0.06)}L${n(x + (x - w / 2) * 0.5 + w * 0.06)} ${n(foot + reach)}h${n(-w * 0.12)}Z`,
              [stop(0, [8, 8, 12], 0.75), stop(1, [8, 8, 12], 0)],
            );
          })
          .join(''),
        w * 0.007,
      ) +
      team(w * 0.74, h * 0.135, w * 0.13, h * 0.455) +
      wash(0, h * 0.56, w, h * 0.44, [
        stop(0, [12, 13, 19], 0),
        stop(0.2, [12, 13, 19], 0.6),
        stop(1, [12, 13, 19], 0.7),
      ]) +
      wash(0, 0, w, h * 0.3, [stop(0, [12, 13, 20], 0.6), stop(0.7, [12, 13, 20], 0.4), stop(1, [12, 13, 20], 0)])
    );
  },
  bg_shooting_screen: (w, h) => {
    const y = h * 0.55;
    return (
      bowl({
        w,
        h: y / 0.9,
        tint: [80, 100, 150],
        rim: 0.505,
        floor: 0.9,
        lamps: [],
        glare: 0.75,
        crowdBlur: 4,
        seed: 178,
      }) +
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
        beam(w / 2, 0, w * 0.1, w / 2, h * 0.66, w, [255, 236, 206], 0.9, 0.6) +
          glow(w / 2, h * 0.67, w * 0.56, h * 0.05, [255, 226, 190], 0.7) +
          glow(w / 2, h * 0.76, w * 0.1, h * 0.16, [255, 236, 214], 0.4),
      ) +
      // The front row's lamps on the boards.
      light(
        [0.04, 0.3, 0.7, 0.96].map((x) => glow(w * x, h * 0.9, w * 0.07, h * 0.13, [255, 206, 150], 0.42)).join(''),
      ) +
      wash(0, h * 0.78, w, h * 0.22, [stop(0, [12, 13, 19], 0), stop(1, [12, 13, 19], 0.6)]) +
      wash(0, 0, w, h * 0.22, [stop(0, [12, 13, 19], 0.8), stop(1, [12, 13, 19], 0)]) +
      vignette(w, h, 0.55)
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
