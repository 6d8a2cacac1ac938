/** Trophies for places 1 to 3. */
import { standing } from '../compose';
import { podium } from '../things/courtside';
import type { Drawings } from '../drawing';
import { laurel } from '../things/props';
import { bronze, gold, silver } from '../solid/materials';
import { photo, place } from '../solid/studio';
import { black, glow, light, n, rays, sparks, white } from '../brushes/svg';
import { trophies, trophy } from '../things/trophies';

/**
 * The keys are the endings of the picture names, so they must stay as the game asks for them.
 */
const places = { '': gold, _2: silver, _3: bronze } as const;
/**
 * From the name in the picture to the name that trophy takes; they differ only for
 * world_nations_cup.
 */
const kinds = { cup: 'cup', league: 'league', playoffs: 'playoffs', world_nations_cup: 'worldNationsCup' } as const;

/**
 * Four kinds in three metals give twelve pictures, such as trophy_cup_2 in silver. Inside the
 * callback, place is the ending of a name and hides the imported function.
 */
const podiums: Drawings = Object.fromEntries(
  Object.entries(kinds).flatMap(([name, kind]) =>
    Object.entries(places).map(([place, metal]) => [`trophy_${name}${place}`, standing(() => trophy(kind, metal))]),
  ),
);
const singles: Drawings = {
  trophy_supercup: standing(() => trophy('supercup')),
  trophy_mvp: standing(() => trophy('mvp')),
  trophy_shadow: (w, h) => glow(w / 2, h / 2, w / 2, h / 2, black, 0.95),
};

export const pictures: Drawings = {
  ...podiums,
  ...singles,
  // Rays and two glows share one centre at 0.46 of the height; the flat glow at 0.89 lights the
  // ground below. The sparks are added outside the light group.
  trophy_light: (w, h) =>
    light(
      rays(w / 2, h * 0.46, w * 0.5, [255, 206, 110], 0.9, 20) +
        glow(w / 2, h * 0.46, w * 0.46, h * 0.46, [255, 170, 50], 0.85) +
        glow(w / 2, h * 0.46, w * 0.26, h * 0.36, [255, 222, 140], 0.8) +
        glow(w / 2, h * 0.89, w * 0.4, h * 0.07, [255, 214, 130], 0.9),
    ) + sparks(w * 0.16, h * 0.1, w * 0.68, h * 0.6, 9, [255, 236, 180], h * 0.014),
  // Without a fill, SVG paints a shape black.
  trophy_black_overlay: (w, h) => `<rect width="${w}" height="${h}"/>`,
  // Two upright glows, a narrow one within a wider one, are turned together by 24 degrees round
  // the middle.
  trophy_glow_overlay: (w, h) =>
    `<g transform="rotate(24 ${n(w / 2)} ${n(h / 2)})">${glow(w / 2, h / 2, w * 0.26, h * 0.42, white, 1)}${glow(w / 2, h / 2, w * 0.12, h * 0.4, white, 0.9)}</g>`,
  // Trophy and podium go into a single photo and are tipped by 9 degrees together, so the trophy
  // stays on its step. The laurel is drawn before them and thus stands behind.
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
