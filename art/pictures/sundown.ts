/** Friends after a long day on their court: they look at the sun, we at their backs. */
import type { Drawing, Drawings } from '../drawing';
import { evening } from '../evening';
import { cast, type Person } from '../people/cast';
import { figure } from '../people/figure';
import { upright } from '../people/joys';
import { whiteKit } from '../people/kits';
import { portrait } from '../people/portraits';
import type { Stance } from '../people/stances';
import { matt } from '../solid/materials';
import { ball } from '../props';
import { type Part, photo, place, rgb } from '../solid/studio';
import { css, glow, light, line, n, path, type Rgb, stop } from '../svg';

/** The right arm lies on the neighbour's back. */
const embraces: Stance = {
  ...upright,
  elbows: [
    [-0.34, 0.14, 0.1],
    [0.36, 0.5, -0.2],
  ],
  hands: [
    [-0.3, -0.1, 0.2],
    [0.58, 0.5, -0.2],
  ],
  palms: [undefined, [0, -0.2, 1]],
  curl: 0.3,
};

const FRIENDS: readonly (readonly [Person, Rgb, string])[] = [
  [cast.holm, [30, 150, 90], '23'],
  [cast.reya, [240, 120, 20], '8'],
  [cast.adou, [20, 110, 220], '12'],
  [cast.lind, [232, 236, 244], '4'],
  [cast.okoro, [214, 40, 50], '15'],
  [cast.tavi, [120, 70, 200], '9'],
];

const friends = (): Part[] =>
  FRIENDS.flatMap(([who, shirt, number], i) =>
    place(
      figure({
        who,
        kit: { ...whiteKit, shirt: matt(...shirt), trim: i === 3 ? matt(230, 120, 30) : matt(244, 244, 248), number },
        stance: embraces,
        turn: [0, 180, 0],
        nod: [0, (i % 2 ? -1 : 1) * 24, (i % 2 ? 1 : -1) * 6],
      }),
      { at: [(i - 2.5) * 0.5, [0.02, -0.05, 0.04, -0.04, 0, 0.02][i], (i % 2) * 0.06] },
    ),
  );

/** The board of their court against the light, on the arm of a post at its left; `size` is its width. */
const board = (x: number, y: number, size: number, foot: number) => {
  const dark: Rgb = [44, 24, 66];
  return (
    line(`M${n(x - size / 2)} ${n(y)}h${n(-size * 0.12)}V${n(foot)}`, dark, size * 0.07) +
    `<rect x="${n(x - size / 2)}" y="${n(y - size * 0.34)}" width="${n(size)}" height="${n(size * 0.66)}" rx="${n(size * 0.03)}" fill="${css([240, 176, 150], 0.35)}" stroke="${css(dark)}" stroke-width="${n(size * 0.05)}"/>` +
    line(
      `M${n(x - size * 0.17)} ${n(y + size * 0.2)}V${n(y - size * 0.08)}H${n(x + size * 0.17)}V${n(y + size * 0.2)}`,
      dark,
      size * 0.03,
    ) +
    [-0.2, -0.1, 0, 0.1, 0.2]
      .map((k) =>
        line(
          `M${n(x + size * k)} ${n(y + size * 0.22)}L${n(x + size * k * 0.55)} ${n(y + size * 0.56)}`,
          [255, 220, 190],
          size * 0.016,
          0.8,
        ),
      )
      .join('') +
    `<ellipse cx="${n(x)}" cy="${n(y + size * 0.22)}" rx="${n(size * 0.21)}" ry="${n(size * 0.045)}" fill="none" stroke="${css([214, 70, 30])}" stroke-width="${n(size * 0.045)}"/>`
  );
};

/** Bulbs on a wire that hangs between two points. */
const bulbs = (w: number, from: readonly [number, number], to: readonly [number, number], sag: number) => {
  const count = 9;
  const warm: Rgb = [255, 206, 120];
  const [x, y] = [(from[0] + to[0]) / 2, (from[1] + to[1]) / 2 + 2 * sag];
  const bulb = (i: number) => {
    const t = (i + 0.5) / count,
      u = 1 - t;
    const [cx, cy] = [0, 1].map((k) => u * u * from[k] + 2 * u * t * [x, y][k] + t * t * to[k]);
    const r = w * 0.0065;
    return (
      light(glow(cx, cy + r * 1.6, r * 7, r * 7, warm, 0.6)) +
      line(`M${n(cx)} ${n(cy)}v${n(r * 0.9)}`, [40, 26, 60], r * 0.9) +
      `<circle cx="${n(cx)}" cy="${n(cy + r * 1.7)}" r="${n(r)}" fill="${css([255, 240, 200])}"/>`
    );
  };
  return (
    line(`M${n(from[0])} ${n(from[1])}Q${n(x)} ${n(y)} ${n(to[0])} ${n(to[1])}`, [40, 26, 60], w * 0.003) +
    Array.from({ length: count }, (_, i) => bulb(i)).join('')
  );
};

/** A ball on its way to the basket; where it comes from fades. */
const shot = (w: number, h: number) => {
  const size = w * 0.1;
  const [x, y] = [w * 0.56, h * 0.13];
  return (
    path(
      `M${n(x)} ${n(y - size * 0.42)}Q${n(w * 0.73)} ${n(y - size * 0.3)} ${n(w * 0.8)} ${n(h * 0.32)}Q${n(w * 0.7)} ${n(y + size * 0.2)} ${n(x)} ${n(y + size * 0.42)}Z`,
      [stop(0, [255, 190, 130], 0.6), stop(1, [255, 150, 110], 0)],
      [0, 0, 1, 0],
    ) + photo(place(ball(), { turn: [20, 30, 10] }), { width: size, height: size }, x - size / 2, y - size / 2)
  );
};

const sundown: Drawing = (w, h) => {
  return (
    evening(w, h) +
    bulbs(w, [w * 0.1, h * 0.02], [w * 0.5, h * 0.015], h * 0.04) +
    bulbs(w, [w * 0.5, h * 0.015], [w * 0.9, h * 0.02], h * 0.04) +
    board(w * 0.295, h * 0.17, w * 0.17, h) +
    shot(w, h) +
    portrait(
      friends(),
      rgb(255, 150, 60),
      { width: w, height: h, span: 2.42, look: [0, 1.2 + 0.42], distance: 7 },
      { right: 2.6, left: 2.6, front: 0.8 },
    )
  );
};

export const pictures: Drawings = { bg_no_friends: sundown };
