/** What stands and lies around a court. */
import { ivory } from './marks';
import { ball, seams } from './props';
import { word } from '../solid/letters';
import { enamel, gold, silver } from '../solid/materials';
import {
  box,
  cut,
  cylinder,
  ellipsoid,
  hypot,
  limb,
  melt,
  plate,
  polygon,
  posed,
  ring,
  type Shape,
  sphere,
  type Vec,
} from '../solid/shapes';
import { type Material, type Part, place, rgb } from '../solid/studio';

const { abs, floor, max, min, sin, sqrt } = Math;

/**
 * Width of a ring; three of them fill the radius of 0.9 at which the target is cut off.
 */
const RING = 0.3;
/** Round target in a golden rim, each ring a step above the next, with an arrow in its heart. */
export const target = (): Part[] => {
  const red = enamel(206, 10, 10, 0.1),
    pale = enamel(255, 244, 224, 0.12);
  return [
    {
      // Negative inside, zero on the surface. Step 0 is the thick heart and step 2 the thin outer
      // ring; `min` keeps points beyond the edge on the last step. The factor at the end leaves
      // the surface where it is and only makes the values smaller.
      shape: (x, y, z) => {
        const r = hypot(x, y),
          step = min(2, floor(r / RING));
        // Each ring bulges, fullest in its middle. At r 0.45 the step is 1 and the cushion 1, so
        // half the thickness is 0.06 + 0.07 + 0.08 = 0.21. Without `max` the root of a negative
        // number would give NaN outside the target.
        const cushion = sqrt(max(0, 1 - ((r / RING - step - 0.5) / 0.52) ** 2));
        return max(r - 0.9, (abs(z) - 0.06 - (2 - step) * 0.07 - 0.08 * cushion) * 0.55);
      },
      // Counts the rings as the shape does, so the colour changes exactly where the height steps:
      // red, pale, red.
      paint: (x, y) => (floor(hypot(x, y) / RING) % 2 ? pale : red),
      centre: [0, 0, 0],
      reach: 1,
    },
    { shape: posed(ring(0.93, 0.115), { turn: [90, 0, 0] }), paint: gold },
    ...place(
      [
        { shape: posed(cylinder(0.08, 1), { at: [0, 0, 0.5], turn: [90, 0, 0] }), paint: gold },
        ...[0, 60, 120].map((t) => ({
          shape: posed(box(0.56, 0.06, 0.5, 0.02), { at: [0, 0, 0.98], turn: [0, 0, t] }),
          paint: enamel(10, 120, 246, 0.14),
        })),
      ],
      { at: [0, 0, 0.2], turn: [-24, 32, 0] },
    ),
  ];
};

/** Hanging cloth with a weight of folds and the ball in gold on it. */
export const pennant = (cloth: Material, trim: Material = gold): Part[] => {
  const outline = polygon([
    [-0.5, 1],
    [0.5, 1],
    [0.5, -0.62],
    [0, -1],
    [-0.5, -0.62],
  ]);
  // One sine serves both the bend of the cloth and its shade, so dark and light stay on their
  // folds. The share of y makes the folds slant.
  const fall = (x: number, y: number) => sin(x * 10.5 + y * 1.4);
  // Folds deepen downwards: 0.02 at the upper edge, where the rod holds the cloth, and 0.1 at the
  // tip.
  const wave = (x: number, y: number) => 0.04 * fall(x, y) * (1.5 - y);
  /** Between the folds cloth lies in its own shade. */
  const folded = (x: number, y: number): Material => {
    // At half height this runs from 0.32 in a fold to 0.92 on its crest; the upper edge is lighter
    // by 0.14.
    const light = 0.62 + 0.3 * fall(x, y) + 0.14 * y;
    return { ...cloth, colour: cloth.colour.map((c) => c * light) as unknown as Vec };
  };
  // True on the lines of the ball, which is painted on and not modelled. Its middle is at 0.22 and
  // its radius is 0.29.
  const crest = (x: number, y: number) => {
    const r = hypot(x, y - 0.22) / 0.29;
    // A rim from 0.93 to 1.08 radii, and the seams within it. The root lifts the flat point onto a
    // round ball, because `seams` wants a place in space.
    return r < 1.08 && (r > 0.93 || seams(x / 0.29, (y - 0.22) / 0.29, sqrt(max(0, 1 - r * r))) < 0.07);
  };
  return [
    {
      // A sheet 0.024 thick that follows the wave, cut to the outline.
      shape: (x, y, z) => max(outline(x, y), abs(z - wave(x, y)) - 0.012) * 0.8,
      // Trim goes on the crest and on a narrow band that runs a little inside the outline.
      paint: (x, y) => (crest(x, y) || (outline(x, y) > -0.085 && outline(x, y) < -0.045) ? trim : folded(x, y)),
      centre: [0, 0, 0],
      reach: 1.15,
    },
    { shape: posed(cylinder(0.035, 1.24, 0.01), { at: [0, 1.01, 0], turn: [0, 0, 90] }), paint: trim },
    ...[-1, 1].map((k) => ({ shape: posed(sphere(0.06), { at: [k * 0.63, 1.01, 0] }), paint: trim })),
  ];
};

/**
 * All in metres: radius of the ring, its height above the floor, width and height of the board,
 * and how far the board's middle is above the ring. What is left out takes the default in
 * `basket`.
 */
interface BasketSize {
  ring?: number;
  height?: number;
  board?: readonly [number, number];
  lift?: number;
}

/**
 * Hangs 1.7 ring radii down from `height`, open at both ends; `bulge` widens it halfway and leaves
 * both ends as they are.
 */
export const net = (ringSize: number, height: number, bulge = 0): Part => ({
  shape: (x, y, z) => {
    // `t` is 0 at the ring and 1 at the foot, and runs on beyond them for the cuts below. `down`
    // is held within that range, since a negative number to the power 0.7 is NaN.
    const t = (height - y) / (ringSize * 1.7),
      r = sqrt(x * x + z * z),
      down = min(1, max(0, t));
    // Narrows to 0.58 of the ring at the foot.
    const wide = ringSize * (1 - 0.42 * down ** 0.7 + bulge * sin(Math.PI * down));
    // Twelve steps around; `k` shifts a strand by three of them, a quarter turn, on its way down.
    const a = (Math.atan2(z, x) / Math.PI) * 6,
      k = t * 3;
    // Distance to the nearest whole step, for strands leaning either way, which makes the meshes.
    // Adding 1.5 before the second remainder is needed because % keeps the sign: 2.3 and -2.3 both
    // give 0.3.
    const strand = min(abs(((((a + k) % 1) + 1.5) % 1) - 0.5), abs(((((a - k) % 1) + 1.5) % 1) - 0.5)) * wide * 0.42;
    // What is left is where a thin wall and a strand meet, between foot and ring.
    return max(abs(r - wide) - 0.008, strand - 0.0095, (t - 1) * 0.4, -t * 0.4) * 0.6;
  },
  paint: { colour: [0.9, 0.92, 0.96], rough: 0.8 },
  centre: [0, height - ringSize * 0.85, 0],
  reach: ringSize * 1.5,
});

/** Holds some light of the hall, also on the side that the lamps do not reach. */
const glass: Material = { colour: [0.62, 0.68, 0.78], rough: 0.08, glow: [0.16, 0.175, 0.2] };
const steel: Material = { colour: [0.34, 0.37, 0.46], metal: 1, rough: 0.32 };

/** Basket in metres: ring above the origin, board behind it, padded post on the floor. */
export const basket = (
  paint: Material = enamel(214, 22, 10, 0.3),
  { ring: r = 0.23, height = 3.05, board: [w, h] = [1.8, 1.05], lift = 0.37 }: BasketSize = {},
  pad: Material = enamel(34, 44, 82, 0.5),
): Part[] => {
  // Everything behind the ring is placed from its radius, so a larger ring pushes board and post
  // back. By default the board's middle is at 3.42. A smaller sheet cut out of a full one leaves
  // the frame.
  const y = height + lift,
    sheet = (dw: number, dh: number, d: number) => posed(box(w - dw, h - dh, d, 0.012), { at: [0, y, -r - 0.19] });
  const mark = h * 0.46;
  // The post runs from 1.6, hidden in the pad, to 0.2 above the ring. So `height` has to be more
  // than 1.4, or its length would not be positive.
  return [
    { shape: sheet(0, 0, 0.05), paint: glass },
    { shape: cut(sheet(0, 0, 0.07), sheet(0.18, 0.18, 0.3)), paint },
    {
      shape: cut(
        posed(box(0.62, mark, 0.03), { at: [0, y - h * 0.1, -r - 0.155] }),
        posed(box(0.54, mark - 0.08, 0.2), { at: [0, y - h * 0.1, -r - 0.155] }),
      ),
      paint,
    },
    { shape: posed(ring(r, 0.026), { at: [0, height, 0] }), paint },
    { shape: posed(box(0.16, 0.05, 0.2, 0.01), { at: [0, height - 0.02, -r - 0.08] }), paint },
    net(r, height),
    ...[
      [0.3, 0.1],
      [-0.16, -0.5],
    ].map(([board, post]) => ({
      shape: limb([0, y + board, -r - 0.22], [0, height + post, -r - 1.1], 0.06, 0.07),
      paint: steel,
    })),
    { shape: posed(cylinder(0.1, height - 1.4), { at: [0, height / 2 + 0.9, -r - 1.15] }), paint: steel },
    {
      shape: posed(box(0.5, 1.9, 0.5, 0.12), { at: [0, 1.2, -r - 1.15] }),
      // Here v is the height above the floor, as only the shape is moved and not the paint; the
      // pad ends at 2.15, so the pale band is its top 0.21.
      paint: (_x, v) => (v > 1.94 ? enamel(226, 230, 242, 0.4) : pad),
    },
    { shape: posed(box(1.2, 0.34, 1.2, 0.1), { at: [0, 0.17, -r - 1.3] }), paint: pad },
    { shape: posed(box(1.24, 0.08, 1.24, 0.03), { at: [0, 0.2, -r - 1.3] }), paint },
  ];
};

export const cone = (): Part[] => [
  {
    // The radius shrinks from 0.56 at the foot to 0.02 at the top.
    shape: (x, y, z) => max((hypot(x, z) - 0.36 * (0.62 - y) - 0.07) * 0.92, abs(y) - 0.75),
    // Pale bands 0.26 wide, one every 0.6, such as from -0.33 to -0.07. Adding 1.1 keeps the
    // remainder positive down to the foot at -0.75.
    paint: (_x, y) =>
      abs(((y + 1.1) % 0.6) - 0.3) < 0.13 ? { colour: [0.85, 0.87, 0.92], rough: 0.4 } : enamel(240, 84, 8, 0.35),
    centre: [0, 0, 0],
    reach: 1,
  },
  { shape: posed(box(1.3, 0.1, 1.3, 0.04), { at: [0, -0.76, 0] }), paint: enamel(220, 70, 8, 0.4) },
];

/** Three steps, the middle one highest; the fronts carry a band of metal. */
export const podium = (front: Material = enamel(22, 62, 170, 0.14), metal = gold): Part[] => [
  { shape: posed(box(3.1, 0.12, 1.24, 0.03), { at: [0, -0.04, 0] }), paint: { colour: rgb(30, 34, 52), rough: 0.3 } },
  ...(
    [
      [0, 1.26, '1', 0.8],
      [-0.94, 0.9, '2', 0.6],
      [0.94, 0.68, '3', 0.48],
    ] as const
  ).flatMap(([x, tall, place, size]): Part[] => [
    { shape: posed(box(0.92, tall, 0.98, 0.03), { at: [x, tall / 2, 0] }), paint: front },
    { shape: posed(box(0.98, 0.16, 1.08, 0.05), { at: [x, tall, 0] }), paint: metal },
    { shape: posed(box(0.96, 0.08, 1.04, 0.03), { at: [x, 0.08, 0] }), paint: metal },
    { shape: posed(plate(word(place), 0.2, 0.05), { at: [x, tall * 0.5, 0.5], size: size * 1.1 }), paint: metal },
  ]),
];

/** Referee's whistle: round chamber, flat mouthpiece, ring for the cord. */
export const whistle = (metal = silver): Part[] => [
  {
    shape: cut(
      melt(
        0.08,
        posed(cylinder(0.56, 0.56, 0.06), { turn: [90, 0, 0] }),
        posed(box(1.1, 0.36, 0.5, 0.05), { at: [0.7, 0.36, 0] }),
      ),
      posed(box(0.26, 0.5, 0.4, 0.02), { at: [0.5, 0.62, 0], turn: [0, 0, -24] }),
    ),
    paint: metal,
  },
  { shape: posed(cylinder(0.3, 0.6, 0.03), { turn: [90, 0, 0] }), paint: enamel(236, 92, 8, 0.2) },
  { shape: posed(ring(0.14, 0.035), { at: [-0.62, 0.2, 0], turn: [90, 0, 0] }), paint: metal },
];

export const megaphone = (): Part[] => {
  const red = enamel(214, 22, 14, 0.18),
    pale: Material = { colour: [0.9, 0.92, 0.97], rough: 0.18 };
  // A hollow wall around the x axis, from x -0.5 to 1. It flares slowly at first: radius 0.24 at
  // the back, 0.41 halfway, 0.8 at the mouth. `max` keeps points behind it from giving NaN.
  const horn: Shape = (x, y, z) => {
    const r = hypot(y, z),
      t = (x + 0.5) / 1.5,
      wide = 0.24 + 0.56 * max(0, t) ** 1.7;
    return max(abs(r - wide) - 0.03, abs(x - 0.25) - 0.75) * 0.75;
  };
  // The red cylinder is wider than the back of the horn and closes it; the golden one sits inside
  // and shows through the mouth.
  return [
    { shape: horn, paint: (x) => (x > 0.78 ? red : pale), centre: [0.25, 0, 0], reach: 1.15 },
    { shape: posed(cylinder(0.3, 0.62, 0.06), { at: [-0.76, 0, 0], turn: [0, 0, 90] }), paint: red },
    { shape: posed(cylinder(0.2, 0.1, 0.03), { at: [0.1, 0, 0], turn: [0, 0, 90] }), paint: gold },
    { shape: limb([-0.5, -0.28, 0], [-0.62, -0.86, 0], 0.11, 0.1), paint: { colour: rgb(38, 42, 60), rough: 0.4 } },
  ];
};

/** White glove that points: one finger up, the others folded. */
export const pointer = (): Part[] => {
  const white: Material = { colour: [0.93, 0.94, 0.98], rough: 0.5 };
  // Each finger lies 0.06 lower than the one before, and all lean forward out of the palm.
  const folded = [0.02, 0.3, 0.56].map((x, i) =>
    limb([x, 0.1 - i * 0.06, 0.2], [x + 0.02, -0.16 - i * 0.06, 0.3], 0.16, 0.14),
  );
  // Fingers, thumb and palm are melted into one shape, so no joints show; the cuff stays apart for
  // its own colour.
  return [
    {
      shape: melt(
        0.06,
        limb([-0.28, 0, 0], [-0.34, 1.02, 0.02], 0.17, 0.14),
        ...folded,
        limb([-0.4, -0.42, 0.12], [0.02, -0.2, 0.42], 0.17, 0.13),
        posed(ellipsoid(0.56, 0.52, 0.3), { at: [0.12, -0.34, 0] }),
      ),
      paint: white,
    },
    { shape: posed(cylinder(0.4, 0.3, 0.08), { at: [0.14, -0.98, 0] }), paint: enamel(243, 105, 6, 0.3) },
    { shape: posed(ring(0.4, 0.05), { at: [0.14, -0.82, 0] }), paint: white },
  ];
};

/**
 * The screen stands 0.015 out of the body; flush or deeper, the metal would hide it.
 */
export const phone = (screen: Material = enamel(14, 70, 170, 0.08)): Part[] => [
  { shape: box(1, 2, 0.14, 0.06), paint: { colour: [0.1, 0.11, 0.15], metal: 1, rough: 0.2 } },
  { shape: posed(box(0.88, 1.86, 0.05, 0.02), { at: [0, 0, 0.06] }), paint: screen },
];

/** Folded paper with a ball on its front page. */
export const newspaper = (): Part[] => {
  const ink = enamel(14, 92, 214, 0.3);
  // Print is a raised bar: it reaches 0.22 where the page ends at 0.16, so it catches light at its
  // edges.
  const bar = (x: number, y: number, w: number, h = 0.12, paint = ink): Part => ({
    shape: posed(box(w, h, 0.08, 0.02), { at: [x, y, 0.18] }),
    paint,
  });
  // The blue sheet behind is shifted to the right and up, so it shows as a second page. The ball's
  // middle lies just under the paper, which leaves a dome on the page.
  return [
    { shape: posed(box(1.7, 1.9, 0.16, 0.04), { at: [0.14, 0.08, -0.14] }), paint: ink },
    { shape: box(1.7, 1.9, 0.32, 0.06), paint: { ...ivory, rough: 0.4 } },
    bar(0, 0.68, 1.44, 0.3, enamel(240, 88, 6, 0.2)),
    ...place(ball(), { at: [-0.34, 0.02, 0.14], size: 0.4, turn: [20, -30, 15] }),
    ...[0.3, 0.04, -0.22].map((y) => bar(0.44, y, 0.54)),
    bar(0, -0.64, 1.44, 0.14),
  ];
};
