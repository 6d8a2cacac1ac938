/** Heads seen from behind: ears, a hairline, and hair that tells one player from the other. */
import { cut, ellipsoid, limb, melt, posed, ring, type Shape, sphere, swell, union } from '../solid/shapes';
import type { Part } from '../solid/studio';
import { type Frame, near, within } from './joints';
import { type Hair, type Kit, mixed } from './kits';

const { abs, atan2, cos, max, min, sin } = Math;

const cranium = posed(ellipsoid(0.077, 0.094, 0.098), { at: [0, 0.024, -0.008] });
export const bare = melt(0.045, cranium, posed(ellipsoid(0.058, 0.064, 0.066), { at: [0, -0.058, 0.026] }));
const ears = union(
  ...[-1, 1].map((k) =>
    cut(
      posed(ellipsoid(0.014, 0.037, 0.025), { at: [k * 0.086, -0.01, -0.006], turn: [-8, k * 30, k * -10] }),
      posed(sphere(0.011), { at: [k * 0.099, -0.008, 0.004] }),
    ),
  ),
);

/** Above the hairline: high on the forehead, low in the neck, free around the ears. */
const scalp = (x: number, y: number, z: number) =>
  min(y + 0.052 - max(0, z + 0.03) * 0.95 - max(0, abs(x) - 0.05) * 0.9, 0.09 - z + y * 0.1);
const grown = (by: number, surface: Shape = () => 0): Shape => {
  const hair = swell(cranium, by);
  return (x, y, z) => max(hair(x, y, z) - surface(x, y, z), -scalp(x, y, z)) * 0.8;
};
const knots =
  (size: number, deep: number): Shape =>
  (x, y, z) =>
    deep *
    (sin(x * size + 1) * sin(y * size + 2) * sin(z * size) +
      0.5 * sin(x * size * 1.9) * sin(z * size * 1.7 + y * size));

const styles: Record<Hair, (kit: Kit) => Part[]> = {
  fade: ({ hair, skin }) => [
    { shape: grown(0.006), paint: (_x, y) => mixed(skin, hair, min(1, max(0.25, (y + 0.05) / 0.085))) },
  ],
  afro: ({ hair }) => {
    const ball = posed(ellipsoid(0.13, 0.122, 0.128), { at: [0, 0.052, -0.02] });
    const bumps = knots(95, 0.007);
    return [{ shape: (x, y, z) => max(ball(x, y, z) - bumps(x, y, z), z - 0.075 - y * 0.3) * 0.7, paint: hair }];
  },
  braids: ({ hair, trim }) => [
    { shape: grown(0.012, (x, y) => 0.006 * cos(atan2(x, y + 0.06) * 22)), paint: hair },
    ...[-3, -2, -1, 0, 1, 2, 3].flatMap((i): Part[] => {
      const x = i * 0.0185,
        z = -0.088 + abs(i) * 0.007,
        low = -0.15 + abs(i) * 0.008;
      return [
        {
          shape: (u, v, w) =>
            limb([x, -0.02, z], [x * 1.25, low, z - 0.012], 0.0115, 0.009)(u, v, w) - 0.0015 * sin(v * 260),
          paint: hair,
        },
        { shape: posed(sphere(0.0115), { at: [x * 1.26, low - 0.006, z - 0.012] }), paint: trim },
      ];
    }),
  ],
  bun: ({ hair, skin, trim }) => [
    {
      shape: grown(0.012, (x, y, z) => 0.0018 * sin((x * 0.9 + y * 0.3) * 330 + z * 40)),
      paint: (_x, y) => mixed(skin, hair, min(1, max(0.3, (y + 0.045) / 0.05))),
    },
    {
      shape: (x, y, z) =>
        posed(ellipsoid(0.044, 0.04, 0.04), { at: [0, 0.088, -0.108] })(x, y, z) - 0.002 * sin(x * 240 + y * 120),
      paint: hair,
    },
    { shape: posed(ring(0.03, 0.009), { at: [0, 0.07, -0.084], turn: [-50, 0, 0] }), paint: trim },
  ],
  curls: ({ hair, trim, skin }) => [
    { shape: grown(0.005), paint: mixed(skin, hair, 0.75) },
    {
      shape: (x, y, z) =>
        max(
          posed(ellipsoid(0.101, 0.1, 0.116), { at: [0, 0.056, -0.008] })(x, y, z) - knots(118, 0.01)(x, y, z),
          0.048 - y - z * 0.16,
        ) * 0.65,
      paint: hair,
    },
    {
      shape: (x, y, z) => max(cranium(x, y, z) - 0.017, abs(y - 0.034 - z * 0.16) - 0.017) * 0.85,
      paint: trim,
    },
  ],
};

export const headOf = (frame: Frame, kit: Kit): Part[] => {
  const put = within(frame),
    hull = posed(sphere(0.21), { at: frame.at });
  return [{ shape: union(bare, ears), paint: kit.skin }, ...styles[kit.head](kit)].map(({ shape, paint }) => ({
    shape: near(put(shape), hull),
    paint: typeof paint === 'function' ? put(paint) : paint,
  }));
};
