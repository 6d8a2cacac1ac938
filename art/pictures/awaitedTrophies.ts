/** Trophies that are still to be won: dark outlines under lit glass, where those won stand in golden light. */
import type { Drawing, Drawings } from '../drawing';
import { polished } from '../things/polish';
import { gold, matt, silver } from '../solid/materials';
import { cylinder, posed, type Vec } from '../solid/shapes';
import { type Part, photo, place } from '../solid/studio';
import { clipped, glow, line, masked, n, path, type Rgb, stop, wash, white } from '../brushes/svg';
import { type Trophy, trophy } from '../things/trophies';

const kinds: Record<string, Trophy> = {
  league: 'league',
  cup: 'cup',
  playoffs: 'playoffs',
  supercup: 'supercup',
  world_nations_cup: 'worldNationsCup',
  mvp: 'mvp',
};

/** As dark as it may be for its form to show: bright silver would be a second place. */
const DIM = 0.1;

const dimmed = (parts: readonly Part[]): Part[] =>
  parts.map((part) => ({
    ...part,
    paint: (x, y, z) => {
      const own = typeof part.paint === 'function' ? part.paint(x, y, z) : part.paint;
      const less = (colour: Vec) => colour.map((c) => c * DIM) as unknown as Vec;
      return { ...own, colour: less(own.colour), ...(own.glow && { glow: less(own.glow) }) };
    },
  }));

/** Waits for a trophy that is still to be won: lit glass on a plinth, as tall as the trophy will be. */
const glassCase: Drawing = (w, h) => {
  const [left, right, top, foot] = [w * 0.11, w * 0.89, h * 0.015, h * 0.9];
  const bend = h * 0.27;
  const dome = `M${n(left)} ${n(foot)}V${n(top + bend)}C${n(left)} ${n(top + bend * 0.36)} ${n(w * 0.26)} ${n(top)} ${n(w / 2)} ${n(top)}S${n(right)} ${n(top + bend * 0.36)} ${n(right)} ${n(top + bend)}V${n(foot)}`;
  const cool: Rgb = [206, 224, 255];
  const warm: Rgb = [255, 208, 150];
  return (
    clipped(
      wash(left, top, right - left, foot - top, [stop(0, cool, 0.2), stop(0.4, cool, 0.05), stop(1, warm, 0.2)]) +
        glow(w / 2, h * 0.5, w * 0.56, h * 0.56, [150, 196, 255], 0.62) +
        glow(w / 2, h * 0.05, w * 0.4, h * 0.2, white, 0.7) +
        glow(left, h * 0.5, w * 0.16, h * 0.5, cool, 0.55) +
        glow(right, h * 0.55, w * 0.12, h * 0.42, warm, 0.45) +
        path(
          `M${n(w * 0.17)} ${n(h * 0.72)}V${n(h * 0.3)}Q${n(w * 0.18)} ${n(h * 0.14)} ${n(w * 0.36)} ${n(h * 0.075)}Q${n(w * 0.27)} ${n(h * 0.16)} ${n(w * 0.27)} ${n(h * 0.3)}V${n(h * 0.66)}Z`,
          [stop(0, white, 0.62), stop(0.4, white, 0.3), stop(1, white, 0.03)],
        ),
      `<path d="${dome}Z"/>`,
    ) +
    line(dome, cool, w * 0.02, 0.8) +
    masked(line(dome, white, w * 0.022), glow(w * 0.22, h * 0.16, w * 0.5, h * 0.3, white, 1)) +
    photo(
      place(
        [
          { shape: cylinder(1, 0.2, 0.04), paint: matt(74, 42, 26) },
          { shape: posed(cylinder(0.94, 0.1, 0.03), { at: [0, 0.13, 0] }), paint: gold },
          { shape: posed(cylinder(0.84, 0.1, 0.02), { at: [0, 0.145, 0] }), paint: matt(84, 20, 24) },
        ],
        { turn: [9, 0, 0] },
      ),
      { width: w, height: h * 0.15, stands: true, margin: 0.01, distance: 14 },
      0,
      h * 0.85,
    )
  );
};

export const pictures: Drawings = {
  trophy_glass: glassCase,
  ...Object.fromEntries(
    Object.entries(kinds).map(([name, kind]): [string, Drawing] => [
      `awaited_${name}`,
      (width, height) =>
        photo(dimmed(polished(trophy(kind, silver))), { width, height, stands: true, margin: 0.008, distance: 14 }),
    ]),
  ),
};
