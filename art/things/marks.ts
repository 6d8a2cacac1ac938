/** Signs and badges cut from thick enamel. */
import { chevron } from './props';
import { gold, lit, silver } from '../solid/materials';
import {
  box,
  cut,
  cylinder,
  ellipsoid,
  hypot,
  limb,
  melt,
  type Outline,
  plate,
  polygon,
  posed,
  ring,
  sphere,
  union,
  type Vec,
} from '../solid/shapes';
import { type Material, type Part, place } from '../solid/studio';

/**
 * Builds small signs as lists of parts, where a part pairs a shape with the paint it wears. A
 * shape is a function of a point that is negative inside and positive outside, so max cuts and min
 * joins. Flat signs go from an outline through cutOut, which badge and rank also use for their
 * raised marks. Shapes written out by hand carry a centre and a reach that enclose them. Nothing
 * is kept between calls; the two arrows are made once at load.
 */
const { abs, max, sin } = Math;

export const ivory: Material = { colour: [0.92, 0.94, 1], rough: 0.16 };

export const ash: Material = { colour: [0.33, 0.35, 0.41], rough: 0.3 };

/** A flat sign cut from thick enamel. */
export const cutOut = (
  outline: Outline,
  paint: Material = ivory,
  thick = 0.34,
  at: Vec = [0, 0, 0],
  size = 1,
): Part[] => place([{ shape: plate(outline, thick, 0.07, 0.02), paint }], { at, size });

/** Round badge in a metal rim with a raised sign on its face. */
export const badge = (
  face: Material,
  mark: Outline,
  paint: Material = ivory,
  rim: Material = silver,
  size = 0.78,
): Part[] => [
  { shape: posed(cylinder(0.94, 0.26, 0.05), { turn: [90, 0, 0] }), paint: face },
  { shape: posed(ring(0.94, 0.09), { turn: [90, 0, 0] }), paint: rim },
  ...cutOut(mark, paint, 0.24, [0, 0, 0.16], size),
];

/**
 * The bow is a ring with its lower half cut away by a box whose top lies at the ring's centre, and
 * two straight legs carry it down. The keyhole is a dark part laid into the front rather than a
 * hole cut in the body.
 */
export const padlock = (open = false, metal: Material = silver, bow: Material = metal): Part[] => {
  // The legs move differently so that the lock reads as open. The body ends at a height of 0.11.
  // Lifted by 0.2, the right leg's lower end goes from 0.02 to 0.24 and comes free, while the left
  // leg grows and still reaches down to -0.21, inside the body.
  const lift = open ? 0.2 : 0;
  return [
    { shape: posed(box(1.3, 1.02, 0.5, 0.12), { at: [0, -0.4, 0] }), paint: metal },
    {
      shape: union(
        cut(
          posed(ring(0.42, 0.13), { at: [0, 0.34 + lift, 0], turn: [90, 0, 0] }),
          posed(box(2, 1, 1), { at: [0, -0.16 + lift, 0] }),
        ),
        posed(cylinder(0.13, 0.5 + lift * 2, 0.03), { at: [-0.42, 0.14 + lift * 0.5, 0] }),
        posed(cylinder(0.13, 0.36, 0.08), { at: [0.42, 0.2 + lift * 1.1, 0] }),
      ),
      paint: bow,
    },
    {
      shape: union(
        posed(box(0.14, 0.34, 0.1, 0.04), { at: [0, -0.48, 0.24] }),
        posed(ring(0.06, 0.08), { at: [0, -0.3, 0.22], turn: [90, 0, 0] }),
      ),
      paint: { colour: [0.02, 0.02, 0.03], rough: 0.6 },
    },
  ];
};

/** Head and shoulders of somebody, as a sign. */
export const somebody = (paint: Material): Part[] => [
  { shape: sphere(0.46), paint },
  {
    // An ellipsoid around -1.3, cut flat at -1.32, so only its upper half is left. Its top at -0.5
    // leaves a narrow gap below the head, which ends at -0.46.
    shape: (x, y, z) => max(ellipsoid(0.86, 0.8, 0.5)(x, y + 1.3, z), -1.32 - y),
    paint,
    centre: [0, -1.1, 0],
    reach: 1.1,
  },
];

/** Crown in the round: a band and points with a pearl on each. */
export const crown = (metal = gold, points = 5): Part[] => {
  // Height of the upper edge by angle: 0.92 at a point, 0.26 midway between two. Angles from atan2
  // can be negative and % keeps the sign, so 50 is added to keep the fraction between 0 and 1.
  const edge = (a: number) => 0.26 + 0.66 * abs((((a * points) / (Math.PI * 2) + 50) % 1) * 2 - 1) ** 0.8;
  return [
    {
      // A thin wall that widens upwards, cut above by the edge and below at -0.46. The factors
      // leave the surface where it is; they shrink the value because the edge climbs steeply and
      // the raw number would overstate the distance.
      shape: (x, y, z) => {
        const r = hypot(x, z);
        const wide = 0.86 + 0.12 * (y + 0.4);
        return max(abs(r - wide) - 0.05, (y - edge(Math.atan2(x, z)) + 0.28) * 0.45, -0.46 - y) * 0.8;
      },
      paint: metal,
      centre: [0, 0.1, 0],
      reach: 1.3,
    },
    { shape: posed(ring(0.86, 0.1), { at: [0, -0.42, 0] }), paint: metal },
    ...Array.from({ length: points }, (_, i): Part => {
      // Measured from the z axis like the atan2(x, z) of the band, so the pearls sit on the points
      // and the first one faces the viewer.
      const a = (i / points) * Math.PI * 2;
      return { shape: posed(sphere(0.17), { at: [sin(a) * 0.97, 0.62, Math.cos(a) * 0.97] }), paint: metal };
    }),
  ];
};

/** Round shield with one to three chevrons. */
export const rank = (count: 1 | 2 | 3, metal: Material, face: Material): Part[] => {
  // One outline serves for all the stripes; the offset below spreads them evenly. Three lie at
  // -0.48, -0.06 and 0.36, and a single one at -0.06.
  const stripe = polygon(chevron(0));
  return [
    { shape: posed(ellipsoid(0.96, 0.96, 0.3), { at: [0, 0, -0.04] }), paint: face },
    { shape: posed(ring(0.94, 0.13), { turn: [90, 0, 0] }), paint: metal },
    ...Array.from({ length: 8 }, (_, i): Part => {
      // The half step of 22.5 degrees keeps the studs off the very top, foot and sides.
      const a = (i * Math.PI) / 4 + Math.PI / 8;
      return { shape: posed(sphere(0.07), { at: [sin(a) * 0.94, Math.cos(a) * 0.94, 0.12] }), paint: metal };
    }),
    ...Array.from({ length: count }, (_, i) =>
      cutOut(stripe, metal, 0.26, [0, (i - (count - 1) / 2) * 0.42 - 0.06, 0.26], 1.1),
    ).flat(),
  ];
};

/** Drawing pin standing on its needle. */
export const pin = (head: Material): Part[] => [
  { shape: posed(cylinder(0.5, 0.16, 0.07), { at: [0, 0.86, 0] }), paint: head },
  {
    shape: melt(
      0.1,
      posed(cylinder(0.27, 0.7, 0.05), { at: [0, 0.46, 0] }),
      posed(cylinder(0.56, 0.12, 0.05), { at: [0, 0.06, 0] }),
    ),
    paint: head,
  },
  { shape: limb([0, 0.1, 0], [0, -0.92, 0], 0.09, 0.025), paint: silver },
];

export const flag = (cloth: Material = ivory, pole: Material = silver): Part[] => [
  {
    shape: (x, y, z) => {
      // Runs from 0 at the pole to 1 at the free edge. The wave is multiplied by it, so the cloth
      // stays fixed at the pole and swings most at its end.
      const t = (x + 0.5) / 1.3;
      const wave = 0.13 * sin(t * 5.2) * t;
      return max(abs(y - 0.42 - wave * 0.7) - 0.5, abs(x - 0.15) - 0.65, abs(z - wave) - 0.07) * 0.75;
    },
    paint: cloth,
    centre: [0.15, 0.42, 0],
    reach: 1,
  },
  { shape: posed(cylinder(0.085, 2, 0.04), { at: [-0.56, 0, 0] }), paint: pole },
  { shape: posed(sphere(0.14), { at: [-0.56, 1.02, 0] }), paint: pole },
];

export const grey: Material = { colour: [0.3, 0.32, 0.37], metal: 1, rough: 0.34 };

/** Two arrows that run around each other. */
const roundArrows = (() => {
  // One arrow, with angles in degrees: out along radius 1, around the head, back along radius
  // 0.72. The tip at 176 lies on 0.86, the middle of the shaft. The other arrow starts at 200,
  // which leaves a gap of 24 degrees.
  const half = (turn: number) => {
    const at = (a: number, r: number) => {
      const t = ((a + turn) * Math.PI) / 180;
      return [r * Math.cos(t), r * Math.sin(t)] as const;
    };
    const arc = (from: number, to: number, r: number) =>
      Array.from({ length: 13 }, (_, i) => at(from + ((to - from) * i) / 12, r));
    return polygon([...arc(20, 142, 1), at(142, 1.22), at(176, 0.86), at(142, 0.5), ...arc(142, 20, 0.72)]);
  };
  // Made once, outside the returned function, because that function runs for each sampled point.
  const halves = [half(0), half(180)];
  return (x: number, y: number) => Math.min(halves[0](x, y), halves[1](x, y));
})();
export const exchange: Part[] = [{ shape: plate(roundArrows, 0.3, 0.08), paint: lit(gold, [0.2, 0.1, 0.01]) }];
