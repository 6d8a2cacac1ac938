/** Trophies on the night they are won: polished, with the bowl around them in their metal. */
import { smooth } from './goldsmith';
import { normalOf } from './polish';
import { matt } from '../solid/materials';
import type { Vec } from '../solid/shapes';
import type { Material, Part } from '../solid/studio';
import { mix, type Rgb } from '../brushes/svg';
import { type Trophy, trophy } from './trophies';

const { abs, max } = Math;

/**
 * Dark stands between the lamps show in polished metal, the colour of the night along its edges; `depth` is how dark they are.
 */
const polished = (parts: readonly Part[], tint: Rgb, depth: number): Part[] => {
  const hue = matt(...tint).colour;
  return parts.map((part) => {
    const { shape, paint } = part,
      normal = normalOf(shape, 0.004);
    return {
      ...part,
      paint: (x, y, z): Material => {
        const own = typeof paint === 'function' ? paint(x, y, z) : paint;
        const [u, v, front] = normal(x, y, z),
          f = max(0, front);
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

export const honour = (kind: Trophy, tint: Rgb): Part[] =>
  polished(
    trophy(kind),
    // Flat pillars would be dark or tinted from top to bottom, and no longer gold.
    kind === 'playoffs' ? mix(tint, [255, 196, 96], 0.85) : tint,
    kind === 'playoffs' ? 0.3 : 0.74,
  );
