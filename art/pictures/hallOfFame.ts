/** Where the captains of the best teams show their cups, and the light never goes out. */
import { podium } from '../courtside';
import type { Drawing, Drawings } from '../drawing';
import { arms, pose } from '../people/arms';
import { cast } from '../people/cast';
import { type Figure, figure } from '../people/figure';
import { whiteKit } from '../people/kits';
import { portrait } from '../people/portraits';
import { bronze, enamel, gold, matt, silver } from '../solid/materials';
import type { Vec } from '../solid/shapes';
import { type Material, type Part, place, rgb } from '../solid/studio';
import { beam, clipped, glow, light, line, mix, n, path, type Rgb, sparks, stop, wash } from '../svg';
import { mirroredBelow } from '../sideline';
import { trophy } from '../trophies';

const wine: Rgb = [116, 16, 38];
const deep: Rgb = [26, 8, 20];
const candle: Rgb = [255, 196, 104];

const FLOOR = 0.905;
/** Metres from the upper to the lower edge. */
const SPAN = 3.25;

const { balances, punches, waves } = arms;

interface Captain extends Pick<Figure, 'who' | 'mood' | 'stance'> {
  shirt: Rgb;
  number: string;
  metal: Material;
  /** His step: aside of the middle, and its height. */
  at: readonly [x: number, y: number];
  /** From his hips. */
  cup: Vec;
  turn: number;
}

const SIZE = 0.5;
/** From the hips, where a figure has its origin, to the soles. */
const LEGS = 1;

const captains: readonly Captain[] = [
  {
    who: cast.okoro,
    mood: 'laugh',
    stance: pose(punches, balances),
    shirt: [24, 96, 226],
    number: '7',
    metal: gold,
    at: [0, 1.26],
    cup: [0.44, 1.1, 0.2],
    turn: 0,
  },
  {
    who: cast.holm,
    mood: 'grin',
    stance: pose(balances, waves),
    shirt: [24, 146, 92],
    number: '23',
    metal: silver,
    at: [-0.94, 0.9],
    cup: [-0.44, 1.1, 0.2],
    turn: 8,
  },
  {
    who: cast.tavi,
    mood: 'laugh',
    stance: pose(punches, balances),
    shirt: [238, 122, 24],
    number: '9',
    metal: bronze,
    at: [0.94, 0.68],
    cup: [0.44, 1.1, 0.2],
    turn: -8,
  },
];

/** The captains of the three best teams, each with the cup of his place. */
const honoured = (): Part[] => [
  ...place(podium(enamel(150, 14, 34, 0.2)), { size: 0.64 }),
  ...captains.flatMap(({ shirt, number, metal, at: [x, y], cup, turn, ...captain }) =>
    place(
      [
        ...figure({
          ...captain,
          kit: { ...whiteKit, shirt: matt(...shirt), shorts: matt(...shirt), trim: matt(246, 246, 250), number },
          turn: [0, turn, 0],
        }),
        ...place(trophy('cup', metal), { at: cup, size: 0.34 }),
      ],
      { at: [x * 0.64, (y + 0.06) * 0.64 + SIZE * LEGS, 0], size: SIZE },
    ),
  ),
];

/** A niche in the wall, lit from within, with its golden frame. */
const niche = (x: number, wide: number, top: number, foot: number) => {
  const r = wide / 2;
  const arch = (more: number) =>
    `M${n(x - r - more)} ${n(foot)}V${n(top + r)}A${n(r + more)} ${n(r + more)} 0 0 1 ${n(x + r + more)} ${n(top + r)}V${n(foot)}Z`;
  return (
    path(arch(wide * 0.06), [stop(0, [236, 176, 84]), stop(0.5, [150, 88, 36]), stop(1, [90, 44, 26])]) +
    path(arch(wide * 0.015), [78, 26, 24]) +
    clipped(
      path(arch(0), [stop(0, [92, 14, 30]), stop(1, [168, 54, 36])]) +
        light(
          glow(x, top + r * 0.5, r * 1.5, wide * 1.3, candle, 1) +
            glow(x, foot, r * 1.7, (foot - top) * 0.5, [255, 150, 70], 0.9),
        ),
      `<path d="${arch(0)}"/>`,
    )
  );
};

const column = (x: number, wide: number, h: number, foot: number) =>
  wash(
    x - wide / 2,
    0,
    wide,
    foot,
    [
      stop(0, mix(wine, deep, 0.6)),
      stop(0.32, mix(wine, candle, 0.26)),
      stop(0.6, wine),
      stop(1, mix(wine, deep, 0.75)),
    ],
    [0, 0, 1, 0],
  ) +
  [0.3, 0.5, 0.7]
    .map((k) => line(`M${n(x + (k - 0.5) * wide)} ${n(h * 0.05)}V${n(foot - h * 0.04)}`, deep, wide * 0.03, 0.4))
    .join('') +
  wash(x - wide * 0.65, foot - h * 0.035, wide * 1.3, h * 0.035, [stop(0, [226, 160, 76]), stop(1, [104, 54, 30])]);

const hall: Drawing = (w, h) => {
  const floor = h * FLOOR;
  const wall =
    wash(0, 0, w, floor, [
      stop(0, mix(wine, deep, 0.72)),
      stop(0.6, mix(wine, deep, 0.35)),
      stop(1, mix(wine, deep, 0.2)),
    ]) +
    niche(w * 0.5, w * 0.2, h * 0.34, floor) +
    niche(w * 0.27, w * 0.15, h * 0.42, floor) +
    niche(w * 0.73, w * 0.15, h * 0.42, floor) +
    [0.03, 0.16, 0.375, 0.625, 0.84, 0.97].map((x) => column(w * x, w * 0.04, h, floor)).join('');
  const things = portrait(place(honoured(), { turn: [6, 0, 0] }), rgb(255, 190, 110), {
    width: w,
    height: h,
    span: SPAN,
    look: [0, SPAN * (FLOOR + 0.035 - 0.5)],
    distance: 9,
    exposure: 1.05,
  });
  return (
    wall +
    wash(0, floor, w, h - floor, [stop(0, [70, 20, 28]), stop(1, [30, 10, 20])]) +
    mirroredBelow(w, h, floor, wall, 0.8) +
    // The carpet runs up to the steps.
    path(`M${n(w * 0.33)} ${n(floor)}H${n(w * 0.67)}L${n(w * 0.8)} ${h}H${n(w * 0.2)}Z`, [
      stop(0, [150, 16, 34]),
      stop(1, [206, 30, 44]),
    ]) +
    line(
      `M${n(w * 0.34)} ${n(floor)}L${n(w * 0.215)} ${h}M${n(w * 0.66)} ${n(floor)}L${n(w * 0.785)} ${h}`,
      [240, 180, 84],
      w * 0.006,
    ) +
    glow(w / 2, h * (FLOOR + 0.035), w * 0.42, h * 0.035, [10, 2, 8], 1) +
    things +
    light(
      [0.5, 0.27, 0.73]
        .map((x) => beam(w * (0.5 + (x - 0.5) * 1.5), 0, w * 0.03, w * x, h * 0.93, w * 0.3, candle, 0.42, 0.25))
        .join('') + sparks(w * 0.2, h * 0.3, w * 0.6, h * 0.5, 22, candle, h * 0.004, 6),
    ) +
    wash(0, 0, w, h * 0.35, [stop(0, deep, 0.7), stop(1, deep, 0)])
  );
};

export const pictures: Drawings = { bg_team_rankings: hall };
