/** Energy: a bolt with a ridge down its middle, one side of it full of light, the other deep green. */
import { boltPoints } from './outlines';
import { limb, type Outline, plate, type Point, polygon, union } from '../solid/shapes';
import { type Material, type Part, place, rgb } from '../solid/studio';

const { abs, max, min } = Math;

const STOUT = 1.08;
const outline = polygon(boltPoints.map(([x, y]): Point => [x * STOUT, y]));

/** Ends where the outline's own distances do. */
const widened =
  (by: number): Outline =>
  (x, y) =>
    max(outline(x, y) - by, abs(x) - 0.66 * STOUT - by, abs(y) - 1 - by);
const body = widened(0.1);

const ridge: readonly Point[] = [
  [0.24, 1.05],
  [-0.23, 0.03],
  [0.23, 0],
  [-0.37, -1.05],
];
const spine = union(...ridge.slice(1).map(([x, y], i) => limb([...ridge[i], 0], [x, y, 0], 0)));
const isLit = (x: number, y: number) => {
  const [[ax, ay], [bx, by]] = y > 0.015 ? ridge : ridge.slice(2);
  return x < ax + ((bx - ax) * (ay - y)) / (ay - by);
};

const EDGE = 0.085;
const facet = (x: number, y: number): Material => {
  const high = min(1, max(0, (y + 1) / 2)),
    isEdge = body(x, y) > -EDGE;
  if (isLit(x, y))
    return isEdge
      ? { colour: rgb(226, 255, 170), rough: 0.25, glow: rgb(120, 190, 70) }
      : { colour: rgb(84 + 70 * high, 250, 40), rough: 0.14, glow: rgb(20 + 50 * high, 120 + 40 * high, 8) };
  return isEdge
    ? { colour: rgb(60, 214, 50), rough: 0.2, glow: rgb(10, 90, 10) }
    : { colour: rgb(4, 132 + 56 * high, 34), rough: 0.12, glow: [0, 0.04 + 0.06 * high, 0] };
};

/** One alone; more of them come from `bolts`. The dark edge parts it from what lies behind it. */
export const energy = (): Part[] => [
  { shape: plate(widened(0.165), 0.3, 0.04, 0.03), paint: { colour: rgb(2, 50, 24), rough: 0.4 } },
  {
    shape: (x, y, z) => {
      const d = body(x, y);
      if (d > 0.2) return d;
      const roof = abs(z) - max(0.22, 0.5 - 0.6 * spine(x, y, 0)),
        slope = abs(z) - 0.16 + 1.1 * d;
      return max(d, roof * 0.7, slope * 0.6);
    },
    paint: facet,
    centre: [0, 0, 0],
    reach: 1.35,
  },
];

export const turnedBolt = () => place(energy(), { turn: [0, -16, 0] });
