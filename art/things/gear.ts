/** What stands around a team: bags, racks, boards, phones, lockers, small models of courts. */
import { phone } from './courtside';
import { treasure } from './bolts';
import { ivory } from './marks';
import { star } from './outlines';
import { blueKit } from '../people/kits';
import { shirt } from '../people/shirt';
import { ball } from './props';
import { enamel, gold, lit, matt, silver } from '../solid/materials';
import {
  box,
  common,
  cut,
  cylinder,
  ellipsoid,
  limb,
  melt,
  type Outline,
  plate,
  polygon,
  posed,
  ring,
  type Shape,
  swell,
  union,
} from '../solid/shapes';
import { type Material, type Part, place, rgb } from '../solid/studio';

/**
 * Builds props as lists of parts, where a part pairs a shape, a function that is negative inside
 * the solid, with a paint that is a material or a function of position. Simple props are assembled
 * from boxes, rings and limbs, and larger ones move whole lists with `place`. `courtAt` is the
 * piece most shared: it turns a position in metres into a material, and both `courtModel` and
 * `courtPhone` scale their own coordinates to metres before asking it. `climbingCourts` then sets
 * those models on plinths, and `filledBag` adds treasure to the plain bag.
 */
const { abs, max, min, sin } = Math;

/** Open sports bag lying on the floor, soft and a little sunken in the middle; what is in it comes on top. */
export const sportsBag = (cloth: Material = matt(24, 58, 130), strap: Material = matt(230, 96, 16)): Part[] => {
  // The hollow runs from y 0.59 to 1.49, so it breaks through the bag's top and leaves a solid
  // lower part.
  const mouth = posed(box(1.44, 0.9, 0.56, 0.2), { at: [0, 1.04, 0] });
  const body: Shape = (x, y, z) => {
    // The sag is strongest at x = 0 and gone from |x| = 1 outwards; the sine adds small wrinkles.
    // As it is multiplied by y below, the underside stays flat on the floor while the top sinks:
    // with a sag of 0.07 it comes down from 1 to about 0.93.
    const sag = 0.07 * (1 - min(1, x * x)) + 0.012 * sin(x * 19 + z * 5);
    // Taking the maximum with the negated mouth carves it out. The factor 0.85 doesn't move the
    // surface; it only lowers the slope of the value, which the sag has made steeper than a true
    // distance.
    return max(box(2.1, 1, 0.98, 0.26)(x, y - 0.5 + sag * y, z), -mouth(x, y, z)) * 0.85;
  };
  // A strap is a slice of the bag's own form, swelled by 0.028, so it follows the sag and wrinkles
  // without numbers of its own. A change to `body` carries over to it.
  const band = (x: number, wide: number): Shape => common(swell(body, 0.028), (u) => abs(u - x) - wide);
  // The cutting box reaches up to y 0.8, the height of the ring's centre, so just the upper arch
  // is left. The two calls mirror both `z` and `lean`, which keeps the handles symmetrical.
  const handle = (z: number, lean: number): Part => ({
    shape: cut(
      posed(ring(0.46, 0.05), { at: [0, 0.8, z], turn: [90 + lean, 0, 0] }),
      posed(box(2, 1, 2), { at: [0, 0.3, 0] }),
    ),
    paint: strap,
  });
  // The box's farthest corner lies about 1.26 from this centre, so a reach of 1.35 has room for
  // the swelled straps too. A longer bag needs a larger reach.
  const around = { centre: [0, 0.5, 0], reach: 1.35 } as const;
  return [
    { shape: body, paint: cloth, ...around },
    ...[-0.48, 0.48].map((x) => ({ shape: band(x, 0.08), paint: strap, ...around })),
    ...[-0.98, 0.98].map((x) => ({ shape: band(x, 0.07), paint: matt(20, 24, 38), ...around })),
    { shape: posed(box(0.66, 0.42, 0.1, 0.04), { at: [0, 0.34, 0.5] }), paint: cloth },
    { shape: posed(box(0.56, 0.03, 0.03, 0.01), { at: [0, 0.47, 0.56] }), paint: silver },
    ...place(ball(ivory, { colour: [0.03, 0.05, 0.14], rough: 0.5 }), { at: [0, 0.28, 0.5], size: 0.11 }),
    handle(0.42, -22),
    handle(-0.42, 22),
  ];
};

/** Steel frame with three rows of balls. */
export const ballRack = (): Part[] => [
  ...[-1, 1].flatMap((x) =>
    [-0.26, 0.26].map((z) => ({ shape: posed(cylinder(0.05, 2, 0.02), { at: [x * 1.22, 1, z] }), paint: silver })),
  ),
  ...[0.3, 0.95, 1.6].flatMap((y) => [
    ...[-0.26, 0.26].map((z) => ({
      shape: posed(cylinder(0.035, 2.44), { at: [0, y - 0.22, z], turn: [0, 0, 90] }),
      paint: silver,
    })),
    ...[-0.9, -0.3, 0.3, 0.9].flatMap((x) =>
      place(ball(), { at: [x, y, 0], size: 0.28, turn: [20 + x * 90, -30 + y * 80, 15] }),
    ),
  ]),
];

/**
 * Materials for the three kinds of surface `courtAt` tells apart. `key` serves twice: for the
 * zones under the baskets and for the ground outside the boundary.
 */
interface CourtColours {
  board: Material;
  key: Material;
  line: Material;
}

/** Which paint lies where on a court, in metres from its middle: 28 by 15. */
export const courtAt = ({ board, key, line: mark }: CourtColours) => {
  // Half the width of a line: `near` accepts this much on both sides, so most lines come out 0.26
  // wide.
  const thin = 0.13;
  return (x: number, z: number): Material => {
    // Absolute values fold the four quarters of the court into one, so a single basket at u = 12.4
    // describes both ends.
    const u = abs(x);
    const v = abs(z);
    const hoop = Math.hypot(u - 12.4, z);
    const near = (d: number) => abs(d) < thin;
    // The arc of 6.75 around the basket gives way to straight lines beyond u = 11. There the arc
    // stands at v = √(6.75² − 1.4²) ≈ 6.6, which is why the two meet without a step; change one of
    // these numbers and the others must follow.
    const three = u > 11 ? near(v - 6.6) : near(hoop - 6.75) && u < 12.4;
    // Negative inside the court and zero on its boundary. The boundary line is drawn wholly on the
    // inner side, since anything above zero has already become surrounding ground.
    const edge = max(u - 14, v - 7.5);
    if (edge > 0) return key;
    if (edge > -thin * 2 || near(x) || near(Math.hypot(x, z) - 1.8) || three) return mark;
    // The order of the tests matters: lines come before areas. The zone is widened by `thin` so
    // that the outer half of its own border is caught here too. At x = 9, z = 2.5 the point is
    // 0.05 from v = 2.45 and becomes line; at x = 10, z = 1 it becomes key.
    if (u > 8.2 - thin && v < 2.45 + thin) return near(u - 8.2) || near(v - 2.45) ? mark : key;
    // Only the half of this circle that faces the middle of the court is drawn.
    return near(Math.hypot(u - 8.2, z) - 1.8) && u < 8.2 ? mark : board;
  };
};

/** A court as a thin plate, 3 units long, with its two baskets. */
const courtModel = (colours: CourtColours): Part[] => {
  const at = courtAt(colours);
  // Metres for one unit of the model. The 3 units stand for 29.6 metres, which leaves 0.8 of
  // surrounding ground beyond both end lines.
  const k = 29.6 / 3;
  return [
    {
      shape: posed(box(3, 0.16, 1.66, 0.03), { at: [0, -0.08, 0] }),
      // The plate's top is at y = 0, so this limit picks the upper face with its rounded rim; the
      // sides and underside take the key colour instead of smeared lines.
      paint: (x, y, z) => (y > -0.035 ? at(x * k, z * k) : colours.key),
    },
    ...[-1, 1].flatMap((s): Part[] => [
      { shape: posed(cylinder(0.022, 0.34), { at: [s * 1.4, 0.17, 0] }), paint: silver },
      { shape: posed(box(0.025, 0.16, 0.24, 0.008), { at: [s * 1.35, 0.34, 0] }), paint: ivory },
      { shape: posed(ring(0.045, 0.012), { at: [s * 1.28, 0.29, 0] }), paint: enamel(236, 84, 6, 0.3) },
    ]),
  ];
};

/**
 * Takes colour channels in the same form as `rgb` and fixes the roughness, so court surfaces
 * differ in colour alone.
 */
export const flat = (r: number, g: number, b: number): Material => ({ colour: rgb(r, g, b), rough: 0.5 });
const chalk = flat(240, 238, 230);
/** The five training courts, worst first, as the large pictures show them. */
export const trainingCourts: readonly CourtColours[] = [
  { board: flat(122, 104, 180), key: flat(240, 100, 26), line: chalk },
  { board: flat(20, 142, 158), key: flat(16, 92, 178), line: chalk },
  { board: flat(204, 138, 78), key: flat(206, 62, 22), line: chalk },
  { board: flat(170, 188, 212), key: flat(10, 84, 190), line: chalk },
  { board: flat(244, 164, 44), key: flat(92, 34, 150), line: chalk },
];

/** Phone whose screen shows a court from above; switched off, only its outline is left. */
export const courtPhone = (on = true): Part[] => {
  // The same drawing serves both states: switched on, the three materials also get light of their
  // own; switched off, dark ones keep just the lines readable.
  const at = courtAt(
    on
      ? {
          board: lit(flat(214, 140, 70), [0.24, 0.12, 0.04]),
          key: lit(flat(20, 100, 220), [0.02, 0.1, 0.3]),
          line: lit(chalk, [0.4, 0.4, 0.4]),
        }
      : { board: flat(30, 34, 48), key: flat(22, 26, 40), line: flat(64, 70, 90) },
  );
  // Keeps the first part of the phone and drops the rest, so this depends on the order in which
  // `phone` lists its parts.
  const [frameOfPhone] = phone();
  return [
    frameOfPhone,
    { shape: posed(box(0.88, 1.86, 0.05, 0.02), { at: [0, 0, 0.06] }), paint: (x, y) => at(y * 15.8, x * 18.6) },
  ];
};

/**
 * Sizes are those of the board itself; the frame adds 0.08 on all four sides.
 */
interface Board {
  wide?: number;
  tall?: number;
  ground?: Material;
  /** Strokes in a colour of their own. */
  marks?: Outline;
  /**
   * Has no effect unless `marks` is given.
   */
  mark?: Material;
}

/** Notice board with chalk strokes; `strokes` is drawn on a field of 24 by 24. */
export const chalkBoard = (
  strokes: Outline,
  { wide = 2.6, tall = 1.8, ground = matt(22, 46, 84), marks, mark = matt(255, 128, 20) }: Board = {},
): Part[] => [
  {
    shape: box(wide, tall, 0.1, 0.02),
    paint: (x, y, z) => {
      // Both axes are divided by half the height, so strokes keep their proportions on a board of
      // any width. v runs from −1 to 1, while u reaches about ±1.44 at the default size.
      const [u, v] = [x / (tall / 2), y / (tall / 2)];
      // The front face is at z = 0.05; this keeps strokes from showing on the back and most of the
      // sides. Where marks and strokes overlap, marks win.
      if (z < 0.03) return ground;
      return marks && marks(u, v) < 0 ? mark : strokes(u, v) < 0 ? matt(222, 230, 242) : ground;
    },
  },
  { shape: cut(box(wide + 0.16, tall + 0.16, 0.2, 0.03), box(wide - 0.02, tall - 0.02, 1)), paint: matt(150, 100, 58) },
];

/** A fist with its thumb up. */
export const thumbUp = (): Part[] => [
  {
    shape: melt(
      0.07,
      ...[0.3, 0.08, -0.14, -0.36].map((y, i) => limb([-0.1, y, 0.16], [0.46 - i * 0.03, y, 0.24], 0.15, 0.135)),
      posed(ellipsoid(0.46, 0.5, 0.3), { at: [-0.06, 0, 0] }),
    ),
    paint: enamel(255, 186, 12, 0.22),
  },
  {
    shape: melt(
      0.06,
      limb([-0.3, 0.2, 0.1], [-0.14, 0.6, 0.14], 0.25, 0.21),
      limb([-0.14, 0.6, 0.14], [-0.1, 0.88, 0.12], 0.21, 0.19),
    ),
    paint: enamel(255, 186, 12, 0.22),
  },
  { shape: posed(box(0.34, 1.06, 0.62, 0.1), { at: [-0.7, -0.04, 0] }), paint: enamel(10, 104, 226, 0.25) },
];

export const ladder = (): Part[] => {
  const wood = matt(206, 150, 70);
  // `x` and `z` are signs that pick a corner. At a height of 2.2 the front and back legs meet at z
  // = 0.
  const leg = (x: number, z: number): Shape => limb([x * 0.42, 0, z * 0.62], [x * 0.24, 2.2, 0], 0.055);
  return [
    { shape: union(leg(-1, 1), leg(1, 1), leg(-1, -1), leg(1, -1)), paint: wood },
    ...[0.35, 0.75, 1.15, 1.55, 1.95].map((y) => {
      // Rungs follow the front legs by the same straight line, so these numbers must change along
      // with those of `leg`. At y = 1.15, t is about 0.52, which gives a width of 0.71 and z ≈
      // 0.3; the ends stay hidden inside the legs.
      const t = y / 2.2;
      return { shape: posed(box(0.9 - t * 0.36, 0.06, 0.16, 0.02), { at: [0, y, 0.62 * (1 - t)] }), paint: wood };
    }),
    { shape: posed(box(0.66, 0.08, 0.3, 0.03), { at: [0, 2.22, 0] }), paint: enamel(236, 92, 8, 0.4) },
  ];
};

export const bucket = (paint: Material): Part[] => [
  {
    // A wall 0.06 thick around a radius that widens from 0.34 at the foot to about 0.44 at the
    // rim. At y = 0.5 its inner radius is 0.38, exactly that of the disc of paint below.
    shape: (x, y, z) => max(abs(Math.hypot(x, z) - (0.34 + y * 0.14)) - 0.03, abs(y - 0.35) - 0.35) * 0.9,
    paint: silver,
    centre: [0, 0.35, 0],
    reach: 0.7,
  },
  { shape: posed(cylinder(0.38, 0.08), { at: [0, 0.5, 0] }), paint },
  {
    shape: cut(
      posed(ring(0.43, 0.025), { at: [0, 0.66, 0], turn: [70, 0, 0] }),
      posed(box(2, 1, 2), { at: [0, 0.16, 0] }),
    ),
    paint: silver,
  },
];

/** Ticket with a star punched out and bitten edges. */
export const ticket = (card: Material = matt(244, 196, 70)): Part[] => {
  // The cylinders run through the card with their axes on its left and right edges, so half of
  // each circle bites into it.
  const bites = union(
    ...[-0.3, 0, 0.3].flatMap((y) => [-1, 1].map((x) => posed(cylinder(0.07, 1), { at: [x, y, 0], turn: [90, 0, 0] }))),
  );
  // Just the bites are cut away. The border is a hollow frame 0.04 wide, slightly thicker than the
  // card so that it stands out on both faces, and the star is a plate of its own.
  return [
    { shape: cut(box(2, 0.96, 0.06, 0.02), bites), paint: card },
    { shape: posed(cut(box(1.6, 0.7, 0.08, 0.02), box(1.52, 0.62, 1)), {}), paint: matt(150, 60, 16) },
    ...place([{ shape: plate(star, 0.2, 0.02), paint: matt(190, 50, 20) }], { at: [0, 0, 0.02], size: 0.27 }),
  ];
};

/** Balloon for speech. */
export const speech = (paint: Material, turned = false): Part[] => [
  {
    shape: posed(
      melt(
        0.08,
        box(1.7, 1.1, 0.3, 0.14),
        limb([turned ? 0.5 : -0.5, -0.4, 0], [turned ? 0.72 : -0.72, -0.86, 0], 0.16, 0.03),
      ),
      {},
    ),
    paint,
  },
];

/** Locker with its door open. */
export const locker = (paint: Material = matt(66, 74, 100), empty = true): Part[] => [
  {
    shape: cut(
      posed(box(1.1, 2.4, 0.9, 0.03), { at: [0, 1.2, 0] }),
      posed(box(0.98, 2.26, 0.9), { at: [0, 1.2, 0.1] }),
    ),
    paint,
  },
  { shape: posed(box(1, 0.04, 0.8), { at: [0, 1.95, 0] }), paint },
  { shape: posed(cylinder(0.025, 1), { at: [0, 1.8, 0], turn: [0, 0, 90] }), paint: silver },
  ...place(
    [
      { shape: posed(box(1.06, 2.36, 0.06, 0.02), { at: [0.53, 0, 0] }), paint },
      ...[0.8, 0.7, 0.6].map((y) => ({
        shape: posed(box(0.6, 0.04, 0.09), { at: [0.53, y, 0] }),
        paint: matt(30, 34, 48),
      })),
    ],
    { at: [0.53, 1.2, 0.44], turn: [0, -68, 0] },
  ),
  ...(empty ? [] : place(shirt(blueKit), { at: [0, 0.7, 0.1], size: 1.5 })),
];

/**
 * Both arms are 0.42 high throughout, from 0.08 to 0.5 in the middle and from −0.62 to −0.2 at the
 * ends.
 */
const chevron = polygon([
  [0, 0.5],
  [0.9, -0.2],
  [0.9, -0.62],
  [0, 0.08],
  [-0.9, -0.62],
  [-0.9, -0.2],
]);
/** Two lamps that point upwards. */
const nextSign = (): Part[] =>
  [0.5, -0.28].map((y) => ({
    shape: posed(plate(chevron, 0.16, 0.05), { at: [0, y, 0] }),
    paint: lit(enamel(30, 130, 255, 0.15), [0.02, 0.28, 0.8]),
  }));

/** Dark steel: the colours are the courts'. */
const plinth: Material = { colour: [0.035, 0.045, 0.075], rough: 0.26 };

/** Courts on plinths as a flight of steps, lowest at the left, a sign on the front of each. */
export const climbingCourts = (sign: Part[] = nextSign(), courts = trainingCourts): Part[] =>
  courts.flatMap((colours, i) => {
    // Heights climb from 0.8 to 2.12 for five courts; the sign's size grows with them.
    const tall = 0.8 + i * 0.33;
    // Centres the row on x = 0 for any number of courts: five stand at −3.44, −1.72, 0, 1.72 and
    // 3.44. The gold bands are 1.7 wide, so a step below that would make neighbours overlap.
    const x = (i - (courts.length - 1) / 2) * 1.72;
    return [
      { shape: posed(box(1.56, tall, 2.9, 0.09), { at: [x, tall / 2 - 0.1, 0] }), paint: plinth },
      { shape: posed(box(1.7, 0.11, 3.04, 0.04), { at: [x, tall - 0.17, 0] }), paint: gold },
      { shape: posed(box(1.64, 0.09, 2.98, 0.04), { at: [x, -0.06, 0] }), paint: gold },
      ...place(courtModel(colours), { at: [x, tall, 0], turn: [0, 90, 0] }),
      ...place(sign, { at: [x, tall / 2 - 0.13, 1.46], size: 0.18 + i * 0.045 }),
    ];
  });

/**
 * Without a cloth, `undefined` is handed on and `sportsBag` falls back to its default.
 */
export const filledBag = (cloth?: Material) => [...sportsBag(cloth), ...treasure(0.9, 1.1)];
