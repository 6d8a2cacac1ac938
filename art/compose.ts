/** Props in their frames: single things, piles, things in flight, cast words. */
import type { Drawing } from './drawing';
import { polished } from './things/polish';
import { type Outline, plate, posed, type Vec } from './solid/shapes';
import { type Material, type Paint, type Part, photo, place } from './solid/studio';
import { clipped, css, glow, light, mix, n, path, rays, type Rgb, sparks, stop, wash, white } from './brushes/svg';

/** One prop, filling its picture. */
export const icon =
  (parts: () => Part[], turn: Vec = [0, 0, 0], margin = 0.02): Drawing =>
  (width, height) =>
    photo(polished(place(parts(), { turn })), { width, height, margin });

export const standing =
  (parts: () => Part[]): Drawing =>
  (width, height) =>
    photo(polished(parts()), { width, height, stands: true, margin: 0.008, distance: 14 });

export const tail = (w: number, h: number, colour: Rgb) =>
  path(
    `M${n(w * 0.02)} ${n(h * 0.5)}C${n(w * 0.3)} ${n(h * 0.36)} ${n(w * 0.4)} ${n(h * 0.1)} ${n(w * 0.66)} ${n(h * 0.04)}L${n(w * 0.66)} ${n(h * 0.96)}C${n(w * 0.4)} ${n(h * 0.9)} ${n(w * 0.3)} ${n(h * 0.64)} ${n(w * 0.02)} ${n(h * 0.5)}Z`,
    [stop(0, colour, 0), stop(0.5, colour, 0.5), stop(1, mix(colour, white, 0.3), 0.95)],
    [0, 0, 1, 0],
  ) +
  [0.2, 0.5, 0.8]
    .map((y, i) =>
      wash(
        w * (0.06 + (i % 2) * 0.08),
        h * (0.1 + y * 0.78),
        w * 0.5,
        h * 0.035,
        [stop(0, white, 0), stop(1, white, 0.9)],
        [0, 0, 1, 0],
        h * 0.02,
      ),
    )
    .join('');

/** The ball that stands for possession: it flies to the right, the tail stays behind. */
export const flyingBall =
  (skin: () => Part[], colour: Rgb): Drawing =>
  (w, h) => {
    const size = Math.min(h, w * 0.76);
    return (
      tail(w, h, colour) +
      photo(
        place(skin(), { turn: [20, -30, 15] }),
        { width: size, height: size, margin: 0.015 },
        w - size,
        (h - size) / 2,
      )
    );
  };

export const tilted = (parts: Part[]) => place(parts, { turn: [18, 0, 0] });

export const pile =
  (parts: () => Part[], margin = 0.015): Drawing =>
  (width, height) =>
    photo(polished(tilted(parts())), { width, height, margin, stands: true });

/** Golden rays in the prize's colour, the prize before them, sparks over all. */
export const fanfare =
  (hue: Rgb, prize: (w: number, h: number) => string): Drawing =>
  (width, height) =>
    light(
      rays(width / 2, height * 0.52, width * 0.5, mix(hue, [255, 200, 90], 0.6), 1, 30, (height * 0.95) / width) +
        glow(width / 2, height * 0.52, width * 0.48, height * 0.47, mix(hue, [255, 190, 70], 0.35), 1),
    ) +
    prize(width, height) +
    sparks(width * 0.08, height * 0.05, width * 0.84, height * 0.8, 22, [255, 214, 120], height * 0.012);

const flung = [
  [-1.7, 0.5, -2, 0.62, 34],
  [1.7, 0.55, -2, 0.6, -32],
  [-2.5, -0.1, -3, 0.5, 62],
  [2.5, -0.05, -3, 0.5, -60],
  [-1.15, 1.05, -3.4, 0.46, 16],
  [1.2, 1.1, -3.4, 0.44, -18],
] as const;

/** The same things in a deeper tone of their colour, so that what stands before them keeps its outline. */
const receding = (parts: readonly Part[], depth: number): Part[] => {
  const deeper = (colour: Vec): Vec => {
    const brightest = Math.max(...colour) || 1;
    return colour.map((c) => (c / brightest) ** depth * brightest * (1.3 - depth * 0.3)) as unknown as Vec;
  };
  const dimmed = (m: Material): Material => ({ ...m, colour: deeper(m.colour), glow: m.glow && deeper(m.glow) });
  return parts.map(({ paint, ...rest }) => ({
    ...rest,
    paint: typeof paint === 'function' ? (x, y, z) => dimmed(paint(x, y, z)) : dimmed(paint),
  }));
};

/** Three large ones in front, small ones flying out behind. */
export const jackpot = (thing: () => Part[], hue: Rgb, turn: Vec = [0, 0, 0]): Drawing =>
  fanfare(hue, (width, height) =>
    photo(
      polished([
        ...flung.flatMap(([x, y, z, size, t]) =>
          place(receding(thing(), 2.6), { at: [x, y, z], size, turn: [turn[0], turn[1], t] }),
        ),
        ...[-1, 1].flatMap((k) =>
          place(receding(thing(), 2), { at: [k * 1.16, -0.16, -0.6], size: 0.76, turn: [turn[0], turn[1], k * -26] }),
        ),
        ...place(thing(), { at: [0, 0, 0.4], size: 1.1, turn: [turn[0], turn[1], turn[2]] }),
      ]),
      { width, height, margin: 0.05, distance: 6 },
    ),
  );

/** Where they are, how large and how they lean: each free of the others, the nearest largest. */
const thrown = [
  [1.34, 0.5, 0.5, 0.5, -24],
  [1.9, -0.36, 0.3, 0.4, -60],
  [2.2, 1.16, -0.3, 0.34, -40],
  [1.02, 1.46, -0.3, 0.34, -14],
] as const;

/** One large thing that throws others out to both sides. */
export const eruption = (hero: () => Part[], small: () => Part[], hue: Rgb): Drawing =>
  fanfare(hue, (width, height) =>
    photo(
      polished([
        ...thrown.flatMap(([x, y, z, size, lean], i) => [
          ...place(small(), { at: [x, y, z], size, turn: [0, 0, lean] }),
          ...place(small(), { at: [-x * 1.02, y + (i % 2 ? 0.12 : -0.1), z], size, turn: [0, 0, -lean - 8] }),
        ]),
        ...place(hero(), { turn: [8, 0, 0], size: 1.12 }),
      ]),
      { width, height, margin: 0.03, distance: 7 },
    ),
  );

export const dark: Material = { colour: [0.012, 0.014, 0.03], rough: 0.35 };

/** A cast word on its own dark backing, so that it reads on any ground. */
export const cast = (
  outline: Outline,
  paint: Paint,
  size = 1,
  at: readonly [number, number, number] = [0, 0, 0],
  back = dark,
): Part[] =>
  place(
    [
      { shape: plate((x, y) => outline(x, y) - 0.062, 0.16, 0.03), paint: back },
      { shape: posed(plate(outline, 0.2, 0.045, 0.008), { at: [0, 0, 0.12] }), paint },
    ],
    { at, size },
  );

/** One large thing, small ones bursting out behind it. */
export const bouquet = (thing: () => Part[], turn: Vec = [0, 0, 0]): Part[] => [
  ...[
    [-0.98, -0.16, -0.6, 0.74, 26],
    [1, -0.2, -0.7, 0.7, -28],
    [0.66, 0.92, -1.5, 0.6, -16],
    [-0.7, 0.98, -1.6, 0.56, 20],
    [-1.7, 0.66, -1.8, 0.44, 54],
    [1.72, 0.6, -1.8, 0.46, -50],
  ].flatMap(([x, y, z, size, t]) =>
    place(receding(thing(), z < -1 ? 2.4 : 1.9), { at: [x, y, z], size, turn: [turn[0], turn[1], t] }),
  ),
  ...place(thing(), { at: [0, -0.14, 0.4], turn }),
];

/** A glass ball over what is drawn behind it: rim light, a window high on the left, warm light from below. */
export const glass = (x: number, y: number, r: number, tint: Rgb) =>
  clipped(
    light(
      glow(x, y + r * 1.05, r * 1.1, r * 0.7, mix(tint, white, 0.3), 0.9) +
        path(
          `M${n(x - r * 0.78)} ${n(y - r * 0.16)}Q${n(x - r * 0.66)} ${n(y - r * 0.82)} ${n(x + r * 0.1)} ${n(y - r * 0.84)}Q${n(x - r * 0.3)} ${n(y - r * 0.5)} ${n(x - r * 0.78)} ${n(y - r * 0.16)}Z`,
          [stop(0, white, 0.85), stop(1, white, 0.12)],
        ) +
        glow(x + r * 0.62, y + r * 0.5, r * 0.3, r * 0.16, white, 0.7, -48),
    ),
    `<circle cx="${n(x)}" cy="${n(y)}" r="${n(r)}"/>`,
  ) +
  `<circle cx="${n(x)}" cy="${n(y)}" r="${n(r * 0.975)}" fill="none" stroke="${css(mix(tint, white, 0.6))}" stroke-opacity="0.8" stroke-width="${n(r * 0.05)}"/>`;
