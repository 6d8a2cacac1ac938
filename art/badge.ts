/** The game's sign cast as a badge, and the solid back of a flip card that carries it. */
import { ball } from './props';
import { common, cut, cylinder, jewel, type Outline, plate, type Point, polygon, posed, ring } from './solid/shapes';
import { type Material, type Part, place } from './solid/studio';

const { abs, atan2, hypot, max, min, PI, sin } = Math;

const range = (points: readonly Point[]) => polygon([...points, [1.2, -1.2], [-1.2, -1.2]]);
const left = range([
  [-1.2, -0.56],
  [-0.86, -0.3],
  [-0.7, -0.34],
  [-0.42, 0.14],
  [-0.3, 0.02],
  [0.12, -0.62],
  [0.3, -0.8],
]);
const right = range([
  [-0.3, -0.8],
  [0, -0.56],
  [0.2, -0.3],
  [0.28, -0.32],
  [0.5, 0.03],
  [0.62, -0.12],
  [0.74, -0.12],
  [1.2, -0.6],
]);

export interface BadgeColours {
  sky: Material;
  rock: Material;
  snow: Material;
  metal: Material;
  skin?: Material;
  seam?: Material;
}

/** A ball rises from the valley between two mountains, within a ring. */
export const badge = ({ sky, rock, snow, metal, skin, seam }: BadgeColours): Part[] => {
  const within = posed(cylinder(0.9, 2), { turn: [90, 0, 0] });
  const peak = (outline: Outline, line: number, z: number): Part => ({
    shape: common(posed(jewel(outline, 0.7, 0.2, 0.03), { at: [0, 0, z] }), within),
    paint: (x, y) => (y > line + 0.07 * sin(x * 23) + 0.04 * sin(x * 41 + 1) ? snow : rock),
  });
  return [
    { shape: posed(cylinder(0.92, 0.1), { turn: [90, 0, 0], at: [0, 0, -0.1] }), paint: sky },
    { shape: posed(ring(0.96, 0.085), { turn: [90, 0, 0] }), paint: metal },
    { shape: posed(ring(0.85, 0.022), { turn: [90, 0, 0], at: [0, 0, 0.03] }), paint: metal },
    ...place(ball(skin, seam), { at: [0.02, 0.2, -0.02], size: 0.52, turn: [16, -26, 12] }),
    peak(left, -0.12, 0.36),
    peak(right, -0.2, 0.42),
  ];
};

const WIDE = 1.5,
  TALL = 2;
const sheet = (less: number, round: number): Outline => {
  const [w, h] = [WIDE / 2 - less - round, TALL / 2 - less - round];
  return (x, y) => {
    const [u, v] = [abs(x) - w, abs(y) - h];
    return hypot(max(u, 0), max(v, 0)) + min(max(u, v), 0) - round;
  };
};

/** Folded like a fan around the badge, so that the light runs over it. */
export const cardSolid = (face: Material, metal: Material): Part[] => {
  const outer = sheet(0, 0.15),
    inner = sheet(0.075, 0.1);
  return [
    { shape: cut(plate(outer, 0.2, 0.03), plate(inner, 1)), paint: metal },
    {
      shape: (x, y, z) => {
        const fold = abs((((atan2(x, y) / PI) * 8 + 20.5) % 1) - 0.5) * 2;
        const r = min(1, hypot(x, y), max(0, -inner(x, y)) * 7);
        return max(inner(x, y) - 0.01, abs(z) - 0.03 - 0.03 * fold * r) * 0.6;
      },
      paint: face,
    },
  ];
};
