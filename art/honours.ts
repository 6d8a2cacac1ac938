/** Trophies on the night they are won: the same shapes, chased and polished, with the bowl around them in their metal. */
import { gold, matt } from './solid/materials';
import { limb, type Point, posed, type Shape, union, type Vec } from './solid/shapes';
import { type Material, type Part, place } from './solid/studio';
import { mix, type Rgb } from './svg';
import { type Trophy, trophies } from './trophies';

const { abs, atan2, cos, max, min, PI, sin, sqrt } = Math;

const smooth = (a: number, b: number, v: number) => {
  const t = min(1, max(0, (v - a) / (b - a)));
  return t * t * (3 - 2 * t);
};

/**
 * Dark stands between the lamps show in polished metal, the colour of the night along its edges; `depth` is how dark they are.
 */
const polished = (parts: readonly Part[], tint: Rgb, depth: number): Part[] => {
  const hue = matt(...tint).colour;
  return parts.map((part) => {
    const { shape, paint } = part,
      e = 0.004;
    return {
      ...part,
      paint: (x, y, z): Material => {
        const own = typeof paint === 'function' ? paint(x, y, z) : paint;
        const a = shape(x + e, y - e, z - e),
          b = shape(x - e, y - e, z + e),
          c = shape(x - e, y + e, z - e),
          d = shape(x + e, y + e, z + e);
        const [nx, ny, nz] = [a - b - c + d, -a - b + c + d, -a + b - c + d];
        const l = sqrt(nx * nx + ny * ny + nz * nz) || 1;
        const [u, v, f] = [nx / l, ny / l, max(0, nz / l)];
        const edge = (1 - f) ** 3.4;
        const rim = edge * (0.35 + 0.65 * abs(u));
        const glow = own.glow ?? [0, 0, 0];
        const lit = hue.map((h, i) => glow[i] + rim * h * 0.95) as unknown as Vec;
        if (!own.metal) return { ...own, glow: lit };
        // Seen in the metal: a lamp ahead, dark stands at both sides of it, the floor below.
        const [rx, ry] = [2 * f * u, 2 * f * v];
        const stands =
          smooth(0.16, 0.42, abs(rx + 0.24)) * (1 - smooth(0.8, 0.98, abs(rx))) * (1 - smooth(0.3, 0.75, ry));
        const floor = smooth(-0.1, -0.6, ry) * 0.55;
        const k = 1 - depth * max(stands, floor);
        return {
          ...own,
          colour: own.colour.map((part, i) => part * (k + (1 - k) * 0.5 * hue[i])) as unknown as Vec,
          glow: lit,
        };
      },
    };
  });
};

/** Raised leaves around a turned body between two heights. */
const chased = (shape: Shape, low: number, high: number, count: number, deep = 0.016): Shape => {
  const middle = (low + high) / 2,
    half = (high - low) / 2;
  return (x, y, z) => {
    const d = shape(x, y, z);
    if (d > 0.08 || abs(y - middle) > half) return d;
    const t = 1 - ((y - middle) / half) ** 2;
    return (d - deep * t * (abs(cos((atan2(z, x) * count) / 2)) - 0.4)) * 0.8;
  };
};

const bow = (points: readonly Point[], side: number, thick: number): Shape => {
  const at = (i: number): Vec => [side * points[i][0], points[i][1], 0];
  return union(...points.slice(1).map((_, i) => limb(at(i), at(i + 1), thick, thick)));
};

/** From the bowl out and back into it. */
const handles = (middle: Point, [wide, tall]: Point, thick: number, lean = 0.12): Part[] =>
  [1, -1].map((side) => ({
    shape: bow(
      Array.from({ length: 25 }, (_, i): Point => {
        const t = i / 24,
          a = (122 - t * 240) * (PI / 180);
        return [middle[0] + wide * cos(a) - t * t * lean, middle[1] + tall * sin(a)];
      }),
      side,
      thick,
    ),
    paint: gold,
  }));

/** Vane and shaft; the barbs run up from the shaft to the edge. */
const feather =
  (long: number): Shape =>
  (x, y, z) => {
    const t = min(1, max(0, y / long)),
      wide = 0.1 * sin(PI * (0.12 + 0.88 * t) ** 1.3) ** 0.62 + 0.003;
    const side = abs(x),
      barbs = 0.005 * sin((y - side * 1.5) * 110) * smooth(0.012, 0.03, side);
    const thick = 0.03 - 0.22 * side * side * 9 + 0.016 * (1 - smooth(0.008, 0.02, side)) + barbs;
    return max(side - wide, -y, y - long, abs(z) - max(0.006, thick)) * 0.62;
  };

const wings = (): Part[] =>
  [1, -1].flatMap((k) =>
    [60, 48, 37, 27, 18].map((lean, i): Part => {
      const long = 0.7 - abs(i - 1.4) * 0.05,
        root: Vec = [k * (0.15 + i * 0.012), -0.02 + i * 0.11, -0.04 - 0.03 * i],
        a = (lean * PI) / 180;
      return {
        shape: posed(feather(long), { at: root, turn: [0, k * 16, -k * lean] }),
        paint: gold,
        centre: [root[0] + (k * sin(a) * long) / 2, root[1] + (cos(a) * long) / 2, root[2]],
        reach: long * 0.62,
      };
    }),
  );

const details: Record<Trophy, (parts: Part[]) => Part[]> = {
  cup: ([body, , , ...rest]) => [
    { ...body, shape: chased(body.shape, -0.12, 0.24, 18, 0.026) },
    ...handles([0.47, 0.42], [0.21, 0.3], 0.038),
    ...rest,
  ],
  league: ([body, , , ...rest]) => [{ ...body, shape: chased(body.shape, -0.1, 0.34, 14, 0.024) }, ...wings(), ...rest],
  playoffs: (parts) => parts,
  supercup: ([body, lid, , , star, ...rest]) => [
    { ...body, shape: chased(body.shape, -0.26, 0.16, 18, 0.026) },
    { ...lid, shape: chased(lid.shape, 0.4, 0.62, 18, 0.012) },
    ...handles([0.45, 0.12], [0.17, 0.2], 0.034, 0.1),
    ...place([star], { at: [0, -0.03, 0] }),
    ...rest,
  ],
  worldNationsCup: (parts) => parts,
  mvp: (parts) => parts,
};

export const honour = (kind: Trophy, tint: Rgb): Part[] =>
  polished(
    place(details[kind](trophies[kind](gold)), { turn: [9, 0, 0] }),
    // Flat pillars would be dark or tinted from top to bottom, and no longer gold.
    kind === 'playoffs' ? mix(tint, [255, 196, 96], 0.85) : tint,
    kind === 'playoffs' ? 0.3 : 0.74,
  );
