/** Where the captains of the best teams show their cups, and the light never goes out. */
import type { Drawing, Drawings } from '../drawing';
import { type Arm, arms, pose } from '../people/arms';
import { bentHand, handAt } from '../people/bentHand';
import { cast } from '../people/cast';
import { type Figure, figure } from '../people/figure';
import { whiteKit } from '../people/kits';
import { portrait } from '../people/portraits';
import { polished } from '../things/polish';
import { bronze, enamel, gold, matt, silver } from '../solid/materials';
import { word } from '../solid/letters';
import { box, common, plate, posed, type Vec } from '../solid/shapes';
import { type Material, type Part, place, rgb } from '../solid/studio';
import { beam, clipped, glow, light, line, mix, n, path, type Rgb, sparks, stop, wash } from '../brushes/svg';
import { mirroredBelow } from '../courts/sideline';
import { trophy } from '../things/trophies';

const wine: Rgb = [116, 16, 38];
const deep: Rgb = [26, 8, 20];
const candle: Rgb = [255, 196, 104];

const FLOOR = 0.905;
/** Metres from the upper to the lower edge. */
const SPAN = 3.36;

const { clenches, punches } = arms;
/** Round the stem of the cup that stands before them. */
const presents = {
  elbow: [0.5, 0.2, 0.05],
  hand: [0.319, 0.39, 0.29],
  palm: [-0.5, 0, -0.85],
  curl: 0.95,
} satisfies Arm;
const FINGERS: Vec = [-0.82, 0.2, 0.5];

interface Captain extends Pick<Figure, 'who' | 'mood' | 'stance' | 'nod'> {
  shirt: Rgb;
  metal: Material;
  place: string;
  /** Of his block: aside of the middle, and its height. */
  at: readonly [x: number, y: number];
  /** On which side of him his cup stands. */
  side: number;
}

/** Of a block, and from its middle to the captain behind it. */
const WIDE = 0.7;
const BEHIND = 0.48;
/** From his hips up to the block, and how large he is. */
const HIDDEN = 0.3;
const SIZE = 1.2;

const captains: readonly Captain[] = [
  {
    who: cast.reya,
    mood: 'laugh',
    stance: pose(punches, presents),
    nod: [-6, 0, 6],
    shirt: [24, 96, 226],
    metal: gold,
    place: '1',
    at: [0, 0.84],
    side: 1,
  },
  {
    who: cast.adou,
    mood: 'bliss',
    stance: pose(presents, clenches),
    nod: [-6, 0, -6],
    shirt: [24, 146, 92],
    metal: silver,
    place: '2',
    at: [-WIDE, 0.6],
    side: -1,
  },
  {
    who: cast.ines,
    mood: 'grin',
    stance: pose(clenches, presents),
    nod: [-4, 0, 8],
    shirt: [238, 122, 24],
    metal: bronze,
    place: '3',
    at: [WIDE, 0.44],
    side: 1,
  },
];

const lacquer = enamel(150, 14, 34, 0.2);
const velvet = matt(168, 18, 38);

/** The captain from the hips up, his fingers round the cup. */
const presenting = ({ shirt, side, ...captain }: Omit<Captain, 'metal' | 'place' | 'at'>) => {
  const { stance, who } = captain;
  const [cloth, trim] = [matt(...shirt), matt(246, 246, 250)];
  const parts = figure({
    ...captain,
    kit: { ...whiteKit, shirt: cloth, shorts: cloth, trim, number: undefined },
  });
  const over = ([x, y, z]: Vec): Vec => [side * x, y, z];
  const hand = side > 0 ? 1 : 0;
  parts[handAt(hand)] = bentHand(
    stance,
    hand,
    { way: over(FINGERS), palm: over(presents.palm), curl: presents.curl },
    who,
  );
  return parts;
};

/** The captains stand so close that a mirror would be full of their shards: metal this rough shows the hall alone. */
const CALM = 0.46;

const cupOf = (metal: Material): Part[] =>
  polished(trophy('cup', metal)).map(({ paint, ...part }) => ({
    ...part,
    paint: (x, y, z) => ({ ...(typeof paint === 'function' ? paint(x, y, z) : paint), rough: CALM }),
  }));

/** A block with its number, the cup on it, and the captain who leans on it from behind. */
const honoured = ({ metal, place: number, at: [x, y], side, ...captain }: Captain): Part[] =>
  place(
    [
      { shape: posed(box(WIDE - 0.012, y, 0.6, 0.02), { at: [0, -y / 2, 0] }), paint: lacquer },
      {
        shape: posed(box(WIDE - 0.004, 0.09, 0.66, 0.03), { at: [0, -0.045, 0] }),
        paint: (_x, v) => (v > -0.006 ? velvet : metal),
      },
      {
        shape: posed(plate(word(number), 0.2, 0.05), { at: [0, -0.04 - y / 2, 0.3], size: 0.2 + 0.4 * y }),
        paint: { ...metal, rough: CALM },
      },
      ...place(cupOf(metal), { at: [side * 0.2, 0.235, -0.12], size: 0.245 }),
      ...place(
        presenting({ ...captain, side }).map((part) => ({ ...part, shape: common(part.shape, (_x, v) => -v) })),
        { at: [side * -0.05, -HIDDEN * SIZE, -BEHIND], size: SIZE },
      ),
    ],
    { at: [x, y, 0] },
  );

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

/** The width that phones show, for the height; tablets show all, and the people stand below the table there as well. */
const MIDDLE = 0.86;

const hall: Drawing = (w, h) => {
  const floor = h * FLOOR,
    unit = h * MIDDLE;
  const across = (share: number) => w / 2 + (share - 0.5) * unit;
  const wall =
    wash(0, 0, w, floor, [
      stop(0, mix(wine, deep, 0.72)),
      stop(0.6, mix(wine, deep, 0.35)),
      stop(1, mix(wine, deep, 0.2)),
    ]) +
    niche(across(0.5), unit * 0.2, h * 0.34, floor) +
    niche(across(0.27), unit * 0.15, h * 0.42, floor) +
    niche(across(0.73), unit * 0.15, h * 0.42, floor) +
    [-0.1, 0.03, 0.16, 0.375, 0.625, 0.84, 0.97, 1.1].map((x) => column(across(x), unit * 0.04, h, floor)).join('');
  const things = portrait(place(captains.flatMap(honoured), { turn: [6, 0, 0] }), rgb(255, 190, 110), {
    width: w,
    height: h,
    span: SPAN,
    look: [0, SPAN * (FLOOR + 0.035 - 0.5)],
    distance: 9,
  });
  const carpet = (x: number, y: number) => `${n(across(x))} ${n(y)}`;
  return (
    wall +
    wash(0, floor, w, h - floor, [stop(0, [70, 20, 28]), stop(1, [30, 10, 20])]) +
    mirroredBelow(w, h, floor, wall, 0.8) +
    // The carpet runs up to the steps.
    path(`M${carpet(0.33, floor)}L${carpet(0.67, floor)}L${carpet(0.8, h)}L${carpet(0.2, h)}Z`, [
      stop(0, [150, 16, 34]),
      stop(1, [206, 30, 44]),
    ]) +
    line(
      `M${carpet(0.34, floor)}L${carpet(0.215, h)}M${carpet(0.66, floor)}L${carpet(0.785, h)}`,
      [240, 180, 84],
      unit * 0.006,
    ) +
    glow(w / 2, h * (FLOOR + 0.035), unit * 0.42, h * 0.035, [10, 2, 8], 1) +
    light(sparks(across(0.2), h * 0.3, unit * 0.6, h * 0.5, 22, candle, h * 0.004, 6)) +
    things +
    light(
      [0.5, 0.27, 0.73]
        .map((x) =>
          beam(across(0.5 + (x - 0.5) * 1.5), 0, unit * 0.03, across(x), h * 0.93, unit * 0.3, candle, 0.42, 0.25),
        )
        .join(''),
    ) +
    wash(0, 0, w, h * 0.35, [stop(0, deep, 0.7), stop(1, deep, 0)])
  );
};

export const pictures: Drawings = { bg_team_rankings: hall };
