/** What a goldsmith adds to a trophy's body: leaves around it, handles, wings. */
import { limb, type Point, posed, type Shape, union, type Vec } from '../solid/shapes';
import type { Material, Part } from '../solid/studio';

/**
 * Ornaments for metalwork: `chased` wraps an existing shape and returns it with relief, while
 * `handles` and `wings` return mirrored pairs of parts. Mirroring is done by a factor of 1 or −1
 * on x.
 */
const { abs, atan2, cos, max, min, PI, sin } = Math;

/**
 * Goes from 0 at `a` to 1 at `b`, level at both ends, and is clamped outside. The two must differ,
 * or the division fails.
 */
export const smooth = (a: number, b: number, v: number) => {
  const t = min(1, max(0, (v - a) / (b - a)));
  return t * t * (3 - 2 * t);
};

/** Raised leaves around a turned body between two heights. */
export const chased = (shape: Shape, low: number, high: number, count: number, deep = 0.016): Shape => {
  const middle = (low + high) / 2,
    half = (high - low) / 2;
  return (x, y, z) => {
    const d = shape(x, y, z);
    if (d > 0.08 || abs(y - middle) > half) return d;
    // Full depth halfway up and none at both limits, so the leaves fade out without a step. The
    // cosine gives `count` leaves around the body, raised by up to 0.6 of `deep` and sunk by 0.4
    // between them.
    const t = 1 - ((y - middle) / half) ** 2;
    return (d - deep * t * (abs(cos((atan2(z, x) * count) / 2)) - 0.4)) * 0.8;
  };
};

const bow = (points: readonly Point[], side: number, thick: number): Shape => {
  const at = (i: number): Vec => [side * points[i][0], points[i][1], 0];
  return union(...points.slice(1).map((_, i) => limb(at(i), at(i + 1), thick, thick)));
};

/** From the bowl out and back into it. */
export const handles = (metal: Material, middle: Point, [wide, tall]: Point, thick: number, lean = 0.12): Part[] =>
  [1, -1].map((side) => ({
    shape: bow(
      Array.from({ length: 25 }, (_, i): Point => {
        const t = i / 24,
          a = (122 - t * 240) * (PI / 180);
        // The curve runs from 122° over the outside to −118°; `lean` draws the lower end inwards.
        return [middle[0] + wide * cos(a) - t * t * lean, middle[1] + tall * sin(a)];
      }),
      side,
      thick,
    ),
    paint: metal,
  }));

/** Vane and shaft; the barbs run up from the shaft to the edge. */
const feather =
  (long: number): Shape =>
  (x, y, z) => {
    const t = min(1, max(0, y / long)),
      wide = 0.115 * sin(PI * (0.12 + 0.88 * t) ** 1.3) ** 0.62 + 0.003;
    const side = abs(x),
      barbs = 0.005 * sin((y - side * 1.5) * 110) * smooth(0.012, 0.03, side);
    // Thins from the shaft to the edge; the limit of 0.006 below keeps the vane from vanishing
    // there.
    const thick = 0.03 - 0.22 * side * side * 9 + 0.016 * (1 - smooth(0.008, 0.02, side)) + barbs;
    return max(side - wide, -y, y - long, abs(z) - max(0.006, thick)) * 0.62;
  };

export const wings = (metal: Material): Part[] =>
  [1, -1].flatMap((k) =>
    [66, 55, 44, 34, 25].map((lean, i): Part => {
      // Feathers grow longer, higher and further back from first to last. The centre given below
      // is halfway along the leaning feather.
      const long = 0.44 + i * 0.06,
        root: Vec = [k * (0.19 + i * 0.012), 0 + i * 0.085, -0.04 - 0.03 * i],
        a = (lean * PI) / 180;
      return {
        shape: posed(feather(long), { at: root, turn: [0, k * 16, -k * lean] }),
        paint: metal,
        centre: [root[0] + (k * sin(a) * long) / 2, root[1] + (cos(a) * long) / 2, root[2]],
        reach: long * 0.62,
      };
    }),
  );
