/** The things players win, buy and hold. Each is a list of parts, about 2 units high, facing the viewer. */
import { flow, hexagon, shield, star } from './outlines';
import { ribbon } from './ribbon';
import { word } from '../solid/letters';
import { enamel, gold, lit, silver } from '../solid/materials';
import { box, cut, hypot, jewel, plate, type Point, polygon, posed, ring, type Shape, type Vec } from '../solid/shapes';
import { type Material, type Part, place, rgb } from '../solid/studio';

/**
 * Builds balls, badges, medals, leaves and flames as fresh lists of parts. Outlines become solids
 * through plate or jewel, and place moves, turns and scales finished lists, so larger things such
 * as pass, rimmedClover and burningBall are put together from smaller ones. Adding a number to an
 * outline's value shrinks it, which is how a rim and the gem inside it get edges that meet. Paint
 * is either one material or a function of the point, used where tone or colour changes across a
 * surface.
 */
const { abs, min, max, sin, sqrt } = Math;

/** How far a point on the unit ball is from the nearest seam. */
export const seams = (x: number, y: number, z: number) => {
  // The point is first moved onto the unit ball, so a seam is the same at any depth. The 1 avoids
  // dividing by zero at the centre.
  const r = hypot(x, y, z) || 1,
    u = x / r,
    v = y / r;
  // Zero along the two curved seams, beside the straight ones at u = 0 and v = 0. Dividing by its
  // slope makes it roughly a distance: at u = 0.5, v = 0 it is 0.03 / 1.02, about 0.029. The 0.2
  // keeps the divisor above zero in the middle.
  const f = u * u - 0.55 * v * v - 0.22;
  return min(abs(u), abs(v), abs(f) / hypot(2 * u, 1.1 * v, 0.2));
};

/**
 * Narrower than the groove in the ball's shape, which fades out at 0.045, so the seam colour stays
 * inside the groove.
 */
const leather = (skin: Material, seam: Material) => (x: number, y: number, z: number) =>
  seams(x, y, z) < 0.028 ? seam : skin;

export const ball = (
  skin: Material = { colour: rgb(236, 84, 6), rough: 0.42 },
  seam: Material = { colour: rgb(34, 20, 18), rough: 0.6 },
): Part[] => [
  {
    // Seams are sunk by up to 0.03 and a fine grain covers the rest. Beyond 1.1 neither can
    // matter, so the plain distance is returned without the cost of the seams.
    shape: (x, y, z) => {
      const r = sqrt(x * x + y * y + z * z);
      if (r > 1.1) return r - 1;
      const s = seams(x, y, z);
      const grain = 0.0035 * sin(x * 62) * sin(y * 62) * sin(z * 62);
      return r - 1 + 0.03 * max(0, 1 - s / 0.045) + grain;
    },
    paint: leather(skin, seam),
    centre: [0, 0, 0],
    reach: 1.02,
  },
];

/** The same material with more or less light in it. */
const toned = (m: Material, k: number): Material => ({
  ...m,
  colour: m.colour.map((c) => min(1, c * k + 0.012 * k)) as unknown as Vec,
  glow: m.colour.map((c, i) => (m.glow?.[i] ?? 0) + c * 0.1 * k) as unknown as Vec,
});

/** Cut like a gem: the half towards the light is bright. */
export const guard = (face: Material = enamel(8, 110, 240, 0.1), rim: Material = silver): Part[] => {
  // The rim is cut with this outline and the gem is made from it, so they meet without a gap. The
  // cutting plate is 1 thick against the rim's 0.42 and goes right through.
  const inner = (x: number, y: number) => shield(x, y) + 0.15;
  return [
    {
      shape: cut(plate(shield, 0.42, 0.1, 0.03), plate(inner, 1)),
      paint: rim,
    },
    {
      shape: jewel(inner, 0.62, 0.16, 0.07, 0.02),
      paint: (x, y) => {
        // Deeper than 0.255 inside the outline lies the flat table, which has two tones split at
        // the middle. Around it the light falls from left to right: at y = 0 the factor is 1.4 at
        // x = -0.5 and 0.3 at x = 0.5.
        const isTable = inner(x, y) < -0.255;
        return toned(face, isTable ? (x < 0 ? 1.45 : 0.95) : 0.85 - 0.55 * max(-1, min(1, x * 2)) + 0.25 * y);
      },
    },
  ];
};

/**
 * A band 0.28 high at any x, reaching from y - 0.3 to y + 0.38. The stripes of rank in marks.ts
 * use it as well, so a change here shows there.
 */
export const chevron = (y: number): Point[] => [
  [-0.46, y - 0.3],
  [0, y + 0.1],
  [0.46, y - 0.3],
  [0.46, y - 0.02],
  [0, y + 0.38],
  [-0.46, y - 0.02],
];
const chevrons = [polygon(chevron(0.18)), polygon(chevron(-0.28))];

export const level = (
  face: Material = enamel(112, 44, 214),
  mark: Material = { colour: [0.95, 0.95, 1], rough: 0.2 },
): Part[] => [
  {
    shape: cut(
      plate(hexagon, 0.4, 0.08, 0.03),
      plate((x, y) => hexagon(x, y) + 0.13, 1),
    ),
    paint: { colour: rgb(196, 160, 255), metal: 1, rough: 0.2 },
  },
  { shape: jewel((x, y) => hexagon(x, y) + 0.13, 0.25, 0.07, 0.08), paint: face },
  ...chevrons.map((c) => ({ shape: posed(plate(c, 0.12, 0.03), { at: [0, 0, 0.17] }), paint: mark })),
];

export const goldStar = (metal = gold): Part[] => [{ shape: jewel(star, 0.5, Infinity, 0.06, 0.02), paint: metal }];

/** Round medal on two crossed ribbon ends, a star raised on its enamelled face. */
export const medal = (
  metal: Material = gold,
  band: Material = enamel(14, 92, 224, 0.3),
  stripe: Material = enamel(240, 246, 255, 0.3),
  face: Material = enamel(12, 44, 150, 0.2),
): Part[] => [
  ...[-1, 1].flatMap((k) =>
    place([{ shape: box(0.54, 1.2, 0.1, 0.03), paint: (x) => (abs(x) < 0.1 ? stripe : band) }], {
      at: [k * 0.36, 0.94, k * 0.06 - 0.1],
      turn: [0, 0, -k * 24],
    }),
  ),
  {
    // A little convex, so that it holds more than one tone.
    shape: (x, y, z) => {
      // Half as thick as 0.14 in the centre and about 0.07 at the edge. The inner max keeps the
      // root from going negative for points beyond the disc.
      const across = x * x + y * y;
      return max(sqrt(across) - 0.8, (abs(z) - 0.04 - 0.1 * sqrt(max(0, 1 - across / 0.72))) * 0.7);
    },
    paint: face,
    centre: [0, 0, 0],
    reach: 0.85,
  },
  { shape: posed(ring(0.82, 0.15), { turn: [90, 0, 0] }), paint: metal },
  { shape: posed(jewel(star, 0.6, Infinity, 0.06, 0.02), { at: [0, -0.01, 0.1], size: 0.68 }), paint: metal },
];

const leaf =
  (long: number): Shape =>
  (x, y, z) => {
    // Clamped so that points below the stalk or past the tip still get a width. The leaf is widest
    // a little over a third of the way up and closes to 0.004 at the tip.
    const t = min(1, max(0, y / long)),
      wide = 0.21 * long * sin(Math.PI * (0.08 + 0.92 * t) ** 0.8) + 0.004;
    // Both halves rise towards the front from the middle line, which gives a crease that catches
    // light.
    const fold = abs(x) * 0.35;
    return max(hypot(max(0, abs(x) - wide), max(0, abs(y - long / 2) - long / 2)) - 0.004, abs(z - fold) - 0.025) * 0.6;
  };

/** Two branches meeting at the foot, open at the top. */
export const laurel = (metal = gold, leaves = 12, broad = 1): Part[] =>
  [-1, 1].flatMap((k) =>
    Array.from({ length: leaves * 2 }, (_, i): Part[] => {
      // Leaves come in pairs, so i >> 1 counts the pairs and the default makes 24 leaves on a
      // branch. The pairs go from -78 degrees near the foot to 60 near the top. At least 2 are
      // needed, since 1 would divide by zero.
      const t = (i >> 1) / (leaves - 1),
        a = (-78 + t * 138) * (Math.PI / 180),
        inner = i % 2;
      // Turned by its own angle a leaf points along the branch, mirrored on the left. From there
      // one of a pair leans inwards by 34 degrees and the other outwards by 30.
      const turn = ((k > 0 ? 1 : -1) * (a * 180)) / Math.PI - 0;
      return place([{ shape: leaf(0.36 - t * 0.1), paint: metal, centre: [0, 0.17, 0], reach: 0.26 }], {
        at: [k * Math.cos(a), Math.sin(a), inner * 0.04],
        size: broad,
        turn: [0, inner ? 20 : -20, turn + k * (inner ? 34 : -30)],
      });
    }).flat(),
  );

/**
 * Its tip is at the origin, so four copies turned about z meet in the middle.
 */
const heart: Point[] = [
  [0, 0],
  [-0.3, 0.34],
  [-0.44, 0.62],
  [-0.4, 0.84],
  [-0.22, 0.94],
  [0, 0.8],
  [0.22, 0.94],
  [0.4, 0.84],
  [0.44, 0.62],
  [0.3, 0.34],
];
export const clover = (green: Material = enamel(28, 168, 50, 0.2)): Part[] => {
  // Metal is passed on untouched: toned makes a new colour array, and polished in polish.ts finds
  // a metal by that very array. For enamel the light and dark halves belong to the leaf and turn
  // with it.
  const leaf: Part = {
    shape: jewel(polygon(heart), 0.5, 0.18, 0.07, 0.03),
    paint: green.metal ? green : (x, y) => toned(green, (x < 0 ? 1.25 : 0.62) + 0.3 * (y - 0.5)),
  };
  return [
    ...[45, 135, 225, 315].flatMap((t) => place([leaf], { turn: [0, 0, t] })),
    { shape: posed(box(0.13, 0.7, 0.13, 0.04), { at: [0.14, -0.72, -0.06], turn: [0, 0, 14] }), paint: green },
  ];
};

/** Four leaves on a golden rim, for where they are the prize. */
export const rimmedClover = (): Part[] => [
  ...place(clover({ ...gold, rough: 0.24 }), { at: [0, 0, -0.16], size: 1.1 }),
  ...clover(enamel(40, 184, 56, 0.14)),
];

const mvp = word('MVP', { spacing: 20 });

/** Season pass: star badge between wings over a dark ribbon. */
export const pass = (metal = gold, face: Material = enamel(16, 48, 168, 0.18)): Part[] => {
  // Only the right wing; the left reads it with x negated. Its root at 0.84 is hidden in the
  // badge, whose side reaches about 0.92.
  const wing = polygon([
    [0.84, 0.44],
    [1.5, 0.78],
    [1.36, 0.5],
    [1.42, 0.48],
    [1.2, 0.2],
    [1.26, 0.16],
    [0.98, -0.08],
    [1, -0.14],
    [0.84, -0.22],
  ]);
  // The ribbon is turned by 180 degrees so that its ends bow upwards, and the word lies just in
  // front of it.
  return [
    { shape: jewel(wing, 0.8, 0.16, 0.06, 0.02), paint: metal },
    { shape: jewel((x, y) => wing(-x, y), 0.8, 0.16, 0.06, 0.02), paint: metal },
    ...place(ribbon(face, metal), { at: [0, -0.87, 0.3], turn: [0, 0, 180], size: 0.58 }),
    { shape: posed(plate(mvp, 0.1, 0.014), { at: [0, -0.835, 0.38], size: 0.37 }), paint: metal },
    {
      shape: cut(
        plate((x, y) => hexagon(x, y) - 0.05, 0.5, 0.12),
        plate((x, y) => hexagon(x, y) + 0.13, 1),
      ),
      paint: metal,
    },
    { shape: jewel((x, y) => hexagon(x, y) + 0.13, 0.3, 0.06, 0.1), paint: face },
    ...place(goldStar(metal), { at: [0, 0.06, 0.18], size: 0.64 }),
  ];
};

export const blueBall = () =>
  ball({ colour: rgb(0, 118, 238), rough: 0.38 }, { colour: rgb(214, 236, 255), rough: 0.5 });

export const redBall = () => ball({ colour: rgb(214, 14, 8), rough: 0.38 }, { colour: rgb(255, 224, 214), rough: 0.5 });

/** Four leaves lying open, something rests on them. */
export const onClover = (things: readonly Part[]): Part[] => [
  ...place(clover(), { at: [0, -0.2, -0.7], turn: [-52, 0, 0], size: 1.5 }),
  ...things,
];

/** Inner flame brighter than the outer one, both cut like a jewel. */
export const flame = polygon(
  flow(
    [
      [0, -1],
      [-0.72, -0.6],
      [-0.9, 0],
      [-0.7, 0.5],
      [-0.56, 0.34],
      [-0.42, 0.98],
      [-0.1, 0.66],
      [0.1, 1.34],
      [0.36, 0.72],
      [0.58, 0.96],
      [0.64, 0.4],
      [0.86, 0.56],
      [0.92, 0],
      [0.72, -0.6],
    ],
    true,
    5,
  ),
);

/** A ball on fire, the flames behind it. */
export const burningBall = (): Part[] => [
  {
    shape: posed(jewel(flame, 0.5, 0.2, 0.06), { at: [0, 0.3, -0.5], size: 1.35 }),
    paint: lit(enamel(255, 80, 4, 0.2), [0.5, 0.06, 0]),
  },
  {
    shape: posed(jewel(flame, 0.5, 0.2, 0.06), { at: [0, 0.16, -0.3], size: 1.1 }),
    paint: lit(enamel(255, 190, 20, 0.2), [0.5, 0.26, 0.01]),
  },
  ...place(ball(), { at: [0, -0.16, 0.3], size: 0.8, turn: [20, -30, 15] }),
];

const love = polygon([
  ...Array.from({ length: 49 }, (_, i): Point => {
    // Divided by 49 and not 48, so the last point does not repeat the first. The shift of 0.16
    // centres the heart, which then runs from about -0.94 to 0.93.
    const t = (i / 49) * Math.PI * 2;
    return [
      (16 * sin(t) ** 3) / 15.5,
      (13 * Math.cos(t) - 5 * Math.cos(2 * t) - 2 * Math.cos(3 * t) - Math.cos(4 * t)) / 15.5 + 0.16,
    ];
  }),
]);
export const heartGem = (paint: Material = enamel(236, 50, 96, 0.12)): Part[] => [
  { shape: jewel(love, 0.5, 0.26, 0.12, 0.04), paint },
];

/**
 * Gives back a maker, not parts: turnedBall(redBall) still has to be called.
 */
export const turnedBall = (make: () => Part[]) => () => place(make(), { turn: [20, -30, 15] });
