/** What holds the frame of a window together, cut to ridges like a trophy's foot. */
import type { Drawing, Drawings } from '../drawing';
import { gold, silver } from '../solid/materials';
import { jewel, type Point, polygon, posed, ring, sphere } from '../solid/shapes';
import { type Material, type Part, photo } from '../solid/studio';

/** An outline in points of the screen, in a picture of this size. */
const cutAs = (width: number, height: number, points: readonly Point[]) =>
  polygon(points.map(([x, y]) => [(2 * x - width) / height, 1 - (2 * y) / height] as const));

const fitting =
  (parts: (metal: Material) => Part[]) =>
  (metal: Material): Drawing =>
  (width, height) =>
    photo(parts(metal), { width, height, span: 2, look: [0, 0], distance: 40 });

const arms = cutAs(48, 48, [
  [8, 0],
  [43, 0],
  [48, 9],
  [17, 9],
  [9, 17],
  [9, 48],
  [0, 43],
  [0, 8],
]);

/** The upper left one: two arms with slanted ends, a cut corner, and a stud where they meet. */
const corner = fitting((metal) => [
  { shape: jewel(arms, 0.8, 0.1), paint: metal },
  { shape: posed(sphere(0.1), { at: [-0.7, 0.7, 0.1] }), paint: metal },
]);

const wings = cutAs(170, 30, [
  [10, 21],
  [20, 11],
  [58, 11],
  [66, 5],
  [104, 5],
  [112, 11],
  [150, 11],
  [160, 21],
]);

const { hypot, max } = Math;

/** Wings with a ring between them, open for what the window is about. */
const crest = fitting((metal) => [
  {
    shape: (x, y, z) => max(jewel(wings, 0.7)(x, y, z), 0.86 - hypot(x, y)),
    paint: metal,
    centre: [0, 0, 0],
    reach: 5.4,
  },
  { shape: posed(ring(0.87, 0.12), { turn: [90, 0, 0] }), paint: metal },
]);

export const pictures: Drawings = {
  window_corner_gold: corner(gold),
  window_corner_steel: corner(silver),
  window_crest_gold: crest(gold),
  window_crest_steel: crest(silver),
};
