/** How a bolt cut like a gem holds its light. */
import { boltPoints } from './outlines';
import { hypot, type Point } from './solid/shapes';
import { type Material, rgb } from './solid/studio';

const { max, min } = Math;

/** Tells where the outline is nearest, and how much farther it is to the next facet. */
export const facets = (points: readonly Point[]) => {
  const sides = points.map((from, i) => [from, points[(i + 1) % points.length]] as const);
  return (x: number, y: number) => {
    const feet = sides.map(([[ax, ay], [bx, by]]): Point => {
      const [ex, ey] = [bx - ax, by - ay];
      const t = min(1, max(0, ((x - ax) * ex + (y - ay) * ey) / (ex * ex + ey * ey)));
      return [ax + t * ex - x, ay + t * ey - y];
    });
    const nearest = feet.reduce((a, b) => (hypot(...b) < hypot(...a) ? b : a));
    const near = hypot(...nearest);
    // Around an inner corner the facets run into each other without an edge.
    const others = feet
      .map((foot) => ({ foot, far: hypot(...foot) }))
      .filter(({ foot, far }) => foot[0] * nearest[0] + foot[1] * nearest[1] < 0.72 * far * near);
    return { near, toEdge: min(...others.map(({ far }) => far)) - near, way: [nearest[0] / near, nearest[1] / near] };
  };
};
const facetAt = facets(boltPoints);

const edge: Material = { colour: rgb(200, 255, 120), rough: 0.2, glow: rgb(130, 200, 50) };

/** Facets towards the upper left are full of light, the others deep green, so that it stays a body at the smallest size. */
export const cutBolt = (x: number, y: number): Material => {
  const { near, toEdge, way } = facetAt(x, y);
  if (toEdge < 0.03 && near > 0.05) return edge;
  const lit = 0.5 - 0.32 * way[0] + 0.385 * way[1];
  return {
    colour: rgb(8 + 55 * lit * (y + 1), 120 + 130 * lit, 24),
    rough: 0.1,
    glow: [0.01, 0.02 + 0.5 * near * near + 0.1 * lit, 0.005],
  };
};
