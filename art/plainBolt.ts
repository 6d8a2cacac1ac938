/** Energy of few large planes, for heaps and sizes in which a cut bolt is nothing but splinters. */
import { facets } from './cutBolt';
import { boltPoints } from './outlines';
import { jewel, type Outline, plate, type Point, polygon } from './solid/shapes';
import { type Part, rgb } from './solid/studio';

const { abs, max } = Math;

const points = boltPoints.map(([x, y]): Point => [x * 1.16, y]);
const stout = polygon(points);
const facetAt = facets(points);

/** Ends where the outline's own distances do. */
const rim =
  (wide: number): Outline =>
  (x, y) =>
    max(stout(x, y) - wide, abs(x) - 0.8 - wide, abs(y) - 1.03 - wide);

/** The width of the slopes around its polished face. */
const SLOPE = 0.13;

/** Cast in bright metal, with a stone of two greens in it; the dark edge parts it from its neighbours. */
export const plainBolt = (): Part[] => [
  { shape: plate(rim(0.17), 0.3, 0.04, 0.03), paint: { colour: rgb(2, 50, 24), rough: 0.4 } },
  {
    shape: plate(rim(0.11), 0.46, 0.06, 0.03),
    paint: { colour: rgb(206, 255, 130), metal: 0.6, rough: 0.2, glow: rgb(70, 120, 20) },
  },
  {
    shape: jewel(stout, 1, 0.12, 0.22),
    paint: (x, y) => {
      const { near, way } = facetAt(x, y);
      const lit = 0.5 - 0.32 * way[0] + 0.385 * way[1];
      if (near < SLOPE)
        return {
          colour: rgb(8 + 140 * lit * lit, 124 + 116 * lit, 34),
          rough: 0.12,
          glow: [0.02 * lit, 0.16 * lit, 0],
        };
      const high = (y + 1) / 2;
      return {
        colour: rgb(6 + 84 * high, 150 + 90 * high, 30),
        rough: 0.1,
        glow: [0.05 * high, 0.06 + 0.2 * high, 0],
      };
    },
  },
];
