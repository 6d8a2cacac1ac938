/** A ribbon around the foot of something, for a title or a mark. */
import { type Shape, type Vec } from '../solid/shapes';
import { type Material, type Part, place } from '../solid/studio';

const { abs, cos, max } = Math;

/** Half its height. */
const BROAD = 0.3;

/** Cloth along the x axis that bows to its ends and lies in waves; `end` says how far it reaches at this height. */
const band =
  (wave: number, end: (y: number) => number): Shape =>
  (x, y, z) => {
    const v = y + 0.1 * x * x;
    return max(abs(v) - BROAD, abs(x) - end(v), abs(z - 0.07 * cos(x * wave)) - 0.05) * 0.7;
  };

/** Threads run along both edges of the cloth. */
const hemmed = (cloth: Material, thread: Material) => (x: number, y: number) =>
  abs(abs(y + 0.1 * x * x) - BROAD + 0.05) < 0.02 ? thread : cloth;

/** Its middle is 2.8 wide, its ends are folded back behind it and forked. */
export const ribbon = (cloth: Material, thread: Material): Part[] => {
  const shaded: Material = { ...cloth, colour: cloth.colour.map((c) => c * 0.5) as unknown as Vec };
  const end: Part = {
    shape: band(3, (y) => 0.42 + 0.8 * abs(y)),
    paint: hemmed(shaded, thread),
    centre: [0, 0, 0],
    reach: 0.8,
  };
  return [
    ...[-1, 1].flatMap((k) => place([end], { at: [k * 1.5, -0.4, -0.2], turn: [0, k * 14, -k * 12] })),
    { shape: band(4.5, () => 1.4), paint: hemmed(cloth, thread), centre: [0, -0.06, 0], reach: 1.5 },
  ];
};
