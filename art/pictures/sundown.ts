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
import { type Part, place, rgb } from '../solid/studio';
import { css, line, n, type Rgb } from '../svg';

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

/** The board of their court against the light; `size` is its width. */
const board = (x: number, y: number, size: number, foot: number) => {
  const dark: Rgb = [58, 30, 70];
  return (
    line(`M${n(x)} ${n(y)}V${n(foot)}`, dark, size * 0.08) +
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

const sundown: Drawing = (w, h) => {
  return (
    evening(w, h) +
    board(w * 0.215, h * 0.625, w * 0.07, h) +
    portrait(
      friends(),
      rgb(255, 150, 60),
      { width: w, height: h, span: 2.42, look: [0, 1.2 + 0.42], distance: 7 },
      { right: 2.6, left: 2.6, front: 0.8 },
    )
  );
};

export const pictures: Drawings = { bg_no_friends: sundown };
