/** Trophies for places 1 to 3. */
import { standing } from '../compose';
import { podium } from '../courtside';
import type { Drawing, Drawings } from '../drawing';
import { smooth } from '../goldsmith';
import { laurel } from '../props';
import { bronze, gold, matt, silver } from '../solid/materials';
import { cylinder, posed } from '../solid/shapes';
import { type Part, photo, place } from '../solid/studio';
import { black, clipped, glow, light, line, masked, n, path, rays, type Rgb, sparks, stop, wash, white } from '../svg';
import { trophies, trophy } from '../trophies';

const places = { '': gold, _2: silver, _3: bronze } as const;
const kinds = { cup: 'cup', league: 'league', playoffs: 'playoffs', world_nations_cup: 'worldNationsCup' } as const;

/** Silver as a room shows in it: bright windows at both sides and above, dark between. Evenly grey it would look like glass. */
const silverware = (parts: readonly Part[]): Part[] =>
  parts.map((part) => {
    const { shape, paint } = part,
      e = 0.012;
    return {
      ...part,
      paint: (x, y, z) => {
        const own = typeof paint === 'function' ? paint(x, y, z) : paint;
        if (own !== silver) return own;
        const a = shape(x + e, y - e, z - e),
          b = shape(x - e, y - e, z + e),
          c = shape(x - e, y + e, z - e),
          d = shape(x + e, y + e, z + e);
        const [right, up, front] = [a - b - c + d, -a - b + c + d, -a + b - c + d];
        const l = Math.hypot(right, up, front) || 1;
        const windows = Math.max(smooth(0.1, -0.5, right / l), smooth(0.55, 0.85, right / l), smooth(0.3, 0.8, up / l));
        const lit = 0.18 + 1.82 * windows;
        return { ...own, colour: [0.8 * lit ** 1.15, 0.9 * lit ** 1.05, lit] };
      },
    };
  });

const podiums: Drawings = Object.fromEntries(
  Object.entries(kinds).flatMap(([name, kind]) =>
    Object.entries(places).map(([place, metal]) => [
      `trophy_${name}${place}`,
      standing(() => silverware(trophy(kind, metal))),
    ]),
  ),
);
const singles: Drawings = {
  trophy_supercup: standing(() => trophy('supercup')),
  trophy_mvp: standing(() => trophy('mvp')),
  trophy_shadow: (w, h) => glow(w / 2, h / 2, w / 2, h / 2, black, 0.95),
};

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
        // The trophy before it is nearly black, so its outline needs light behind it.
        glow(w / 2, h * 0.58, w * 0.5, h * 0.46, [255, 196, 96], 1.1) +
        glow(left, h * 0.5, w * 0.16, h * 0.5, cool, 0.55) +
        glow(right, h * 0.55, w * 0.12, h * 0.42, warm, 0.45) +
        path(
          `M${n(w * 0.17)} ${n(h * 0.72)}V${n(h * 0.3)}Q${n(w * 0.18)} ${n(h * 0.14)} ${n(w * 0.36)} ${n(h * 0.075)}Q${n(w * 0.27)} ${n(h * 0.16)} ${n(w * 0.27)} ${n(h * 0.3)}V${n(h * 0.66)}Z`,
          [stop(0, white, 0.62), stop(0.4, white, 0.3), stop(1, white, 0.03)],
        ),
      `<path d="${dome}Z"/>`,
    ) +
    line(dome, cool, w * 0.016, 0.5) +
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
  ...podiums,
  ...singles,
  trophy_black_overlay: (w, h) => `<rect width="${w}" height="${h}"/>`,
  trophy_glow_overlay: (w, h) =>
    `<g transform="rotate(24 ${n(w / 2)} ${n(h / 2)})">${glow(w / 2, h / 2, w * 0.26, h * 0.42, white, 1)}${glow(w / 2, h / 2, w * 0.12, h * 0.4, white, 0.9)}</g>`,
  bg_trophy_ranking_qualified: (w, h) =>
    light(
      glow(w / 2, h * 0.42, w * 0.5, h * 0.42, [255, 180, 50], 0.8) +
        rays(w / 2, h * 0.42, h * 0.42, [255, 200, 90], 0.8, 28),
    ) +
    photo(laurel(gold, 11), { width: w * 0.92, height: h * 0.74, margin: 0.01 }, w * 0.04, h * 0.04) +
    photo(
      place([...podium(), ...place(trophies.mvp(gold), { at: [0, 2.06, 0], size: 0.86 })], { turn: [9, 0, 0] }),
      { width: w * 0.84, height: h * 0.96, stands: true, margin: 0.005 },
      w * 0.08,
      h * 0.04,
    ) +
    sparks(w * 0.08, h * 0.04, w * 0.84, h * 0.6, 20, [255, 220, 140], h * 0.01),
};
