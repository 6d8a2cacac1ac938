/** Gift boxes, ribbons, and the treasures of the special season. */
import { flow } from './outlines';
import { ball, goldStar, guard } from './props';
import { enamel, gold } from '../solid/materials';
import {
  box,
  cut,
  cylinder,
  ellipsoid,
  hypot,
  pillow,
  plate,
  polygon,
  posed,
  type Shape,
  sphere,
  type Vec,
} from '../solid/shapes';
import { type Material, type Part, place, rgb } from '../solid/studio';

/**
 * Models presents and festive things as lists of parts in which most shapes are exact boxes and a
 * few are wavy fields. `giftBox` is the base: `giftParts` splits its list by position into a
 * hollow box and a lid, and `openGift` puts the two back together with the lid tilted away. The
 * remaining builders stand alone or dress shared props in emerald and gold.
 */
const { abs, max, sin } = Math;

/**
 * The order of the returned parts is a contract with `giftParts`: body, lid, two ribbons around
 * the body, then the ribbons over the lid and the bow. Insert or move one and the split goes
 * wrong.
 */
export const giftBox = (
  card: Material = enamel(14, 92, 214, 0.6),
  ribbon: Material = { ...gold, rough: 0.24 },
): Part[] => {
  const loop = (side: number): Shape => {
    const band = posed(
      (x, y, z) => {
        // Distance to a flat oval: two half circles of radius 0.19 joined by straight runs 0.32
        // long.
        const d = hypot(max(0, abs(x) - 0.16), y) - 0.19;
        // Turns the oval line into a band about 0.05 thick and 0.26 wide with rounded edges;
        // `abs(d)` is what leaves the loop open inside.
        return hypot(max(0, abs(d) - 0.005), max(0, abs(z) - 0.11)) - 0.022;
      },
      { at: [side * 0.3, 0.2, 0], turn: [0, 0, side * 26] },
    );
    return band;
  };
  // Ribbons are slightly larger than the card they cross, 1.53 against 1.5 and 1.69 against 1.66,
  // so they stand out by 0.015 instead of sharing a surface with it.
  return [
    { shape: box(1.5, 1.02, 1.5, 0.03), paint: card },
    { shape: posed(box(1.66, 0.34, 1.66, 0.035), { at: [0, 0.62, 0] }), paint: card },
    { shape: box(0.34, 1.05, 1.53, 0.012), paint: ribbon },
    { shape: box(1.53, 1.05, 0.34, 0.012), paint: ribbon },
    { shape: posed(box(0.34, 0.37, 1.69, 0.015), { at: [0, 0.62, 0] }), paint: ribbon },
    { shape: posed(box(1.69, 0.37, 0.34, 0.015), { at: [0, 0.62, 0] }), paint: ribbon },
    ...place(
      [
        { shape: loop(1), paint: ribbon },
        { shape: loop(-1), paint: ribbon },
        { shape: ellipse(0.11), paint: ribbon },
      ],
      { at: [0, 0.82, 0], turn: [0, 0, 0], size: 1.25 },
    ),
  ];
};

/**
 * `giftBox` uses this constant from above its declaration. That works because it runs only when
 * called; calling it while the module is still loading, before this line, would throw.
 */
const ellipse = (r: number): Shape => posed(sphere(r), { at: [0, 0.1, 0] });

/** Box of a gift and its lid as two things, for the opening animation. */
export const giftParts = (card: Material, ribbon: Material = { ...gold, rough: 0.24 }) => {
  const all = giftBox(card, ribbon);
  // Spans y from −0.4 to 0.6 while the body ends at 0.51, so the box is open above with a floor
  // 0.11 thick. The ribbons are cut with it as well, since they are solid slabs that would
  // otherwise fill the inside.
  const inside = posed(box(1.4, 1, 1.4), { at: [0, 0.1, 0] });
  return {
    box: [all[0], all[2], all[3]].map((part) => ({ ...part, shape: cut(part.shape, inside) })),
    lid: [all[1], ...all.slice(4)],
  };
};

/**
 * The right half of the bow; `bow` gets the left one by changing the sign of x.
 */
const bowLoop = polygon(
  flow(
    [
      [0.02, 0],
      [0.34, 0.34],
      [0.86, 0.5],
      [1.06, 0.16],
      [0.9, -0.26],
      [0.38, -0.18],
    ],
    true,
    6,
  ),
);

/**
 * The third point lies nearer the knot than its neighbours, which makes the notch in the ribbon's
 * end.
 */
const bowEnd = polygon([
  [-0.04, 0.02],
  [0.5, -0.86],
  [0.66, -0.62],
  [0.92, -0.66],
  [0.2, 0.06],
]);

/** Bow of wide ribbon, to be tied around anything: full loops, cut ends, a knot. */
export const bow = (ribbon: Material): Part[] => {
  const inside = { ...ribbon, colour: ribbon.colour.map((c) => c * 0.4) as unknown as Vec };
  return [
    ...[-1, 1].flatMap((k): Part[] => [
      {
        shape: pillow((x, y) => bowLoop(k * x, y), 0.24, 0.3),
        // The loop is a solid pillow; a darker ellipse makes it look hollow. It needs the same `k
        // * x` as the shape, so that x = −0.68 on the left loop also lands on the ellipse's middle
        // line.
        paint: (x, y) => (Math.hypot((k * x - 0.68) / 0.26, (y - 0.12) / 0.13) < 1 ? inside : ribbon),
        centre: [k * 0.54, 0.1, 0],
        reach: 0.75,
      },
      {
        shape: posed(
          plate((x, y) => bowEnd(k * x, y), 0.1, 0.02),
          { at: [0, 0, -0.06] },
        ),
        paint: ribbon,
      },
    ]),
    { shape: ellipsoid(0.2, 0.22, 0.26), paint: ribbon },
  ];
};

/** Gift box springing open: lid thrown up at an angle. */
export const openGift = (card: Material, ribbon: Material): Part[] => {
  // Renamed because `box` is already the imported shape.
  const { box: body, lid } = giftParts(card, ribbon);
  return [...body, ...place(lid, { at: [0.5, 0.72, -0.1], turn: [-14, 0, -34] })];
};

/** Small decorated fir: four skirts of branches with snow on their rims, baubles, a golden star. */
export const firTree = (): Part[] => {
  const pine: Material = { colour: rgb(22, 112, 62), rough: 0.6 };
  const snow: Material = { colour: [0.86, 0.91, 1], rough: 0.6 };
  // Skirts start 0.5 apart but are at least 0.6 tall, so each reaches into the one above and no
  // gap shows.
  const skirts = [0, 1, 2, 3].map((i) => ({ y: 0.36 + i * 0.5, r: 0.98 - i * 0.21, tall: 0.78 - i * 0.06 }));
  return [
    { shape: posed(cylinder(0.13, 0.5), { at: [0, 0.2, 0] }), paint: { colour: rgb(92, 56, 34), rough: 0.7 } },
    ...skirts.map(({ y, r, tall }, i): Part => ({
      // The height is called `v` here, as `y` is already the foot of the skirt.
      shape: (x, v, z) => {
        const far = hypot(x, z);
        const a = Math.atan2(z, x);
        // Eleven whole waves go round, so the edge closes where the angle jumps from π to −π.
        // Adding `i` shifts the points from skirt to skirt.
        const wave = 0.05 * sin(a * 11 + i);
        const t = (v - y) / tall;
        // The inner `max` matters: above the tip 1 − t is negative, and a fractional power of that
        // would be NaN.
        return max(far - (r + wave) * max(0, 1 - t) ** 0.9, y + wave * 0.8 - v, t - 0.99) * 0.55;
      },
      // Uses the same wave as the shape, so the snow line rises and falls with the rim.
      paint: (x, v, z) => (v - y < 0.1 + 0.05 * sin(Math.atan2(z, x) * 11 + i) ? snow : pine),
      centre: [0, y + tall * 0.4, 0],
      reach: r * 1.25,
    })),
    ...skirts.flatMap(({ y, r }, i) =>
      Array.from({ length: 5 - i }, (_, k): Part => {
        // Angles stay between 0 and π, so all baubles hang on the side with positive z. The first
        // skirt runs from 0.53 to 2.61; odd skirts are shifted by 0.4 of a step so that baubles
        // don't line up.
        const a = ((k + 0.5 + (i % 2) * 0.4) / (5 - i)) * 2.6 + 0.27;
        const far = r * 0.82;
        return {
          shape: posed(sphere(0.095), { at: [Math.cos(a) * far, y + 0.2, sin(a) * far] }),
          paint: [enamel(216, 26, 20), gold, enamel(20, 110, 230)][(k + i) % 3],
        };
      }),
    ),
    ...place(goldStar(), { at: [0, 2.74, 0], size: 0.34, turn: [0, -14, 0] }),
  ];
};

/**
 * One material shared by the gift and the cards, so a change here recolours both.
 */
export const emerald = enamel(10, 128, 74, 0.25);

export const specialGift = () => giftBox(emerald, { ...gold, rough: 0.24 });

export const specialShield = () => guard(enamel(6, 140, 78), gold);

export const emeraldBall = () =>
  ball({ colour: rgb(12, 138, 78), rough: 0.34 }, { colour: [1, 0.6, 0.12], metal: 1, rough: 0.25 });

/** Three cards of the special season, fanned out. */
export const specialCards = (): Part[] =>
  [-1, 0, 1].flatMap((k) =>
    place(
      [
        { shape: box(1.16, 1.56, 0.08, 0.03), paint: gold },
        { shape: posed(box(1, 1.4, 0.06, 0.02), { at: [0, 0, 0.04] }), paint: emerald },
        ...place(emeraldBall(), { at: [0, 0, 0.06], size: 0.3, turn: [20, -30, 15] }),
      ],
      { at: [k * 0.62, -Math.abs(k) * 0.1, -Math.abs(k) * 0.24 + k * 0.06], turn: [0, 0, -k * 17] },
    ),
  );
