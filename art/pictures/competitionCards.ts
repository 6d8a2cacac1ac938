/** Cards of the competitions: a poster for each, with light where its trophy stands, and the same poster after the lamps went out. */
import { bowl, vignette } from '../arena';
import { cone } from '../courtside';
import type { Drawing, Drawings } from '../drawing';
import { ball } from '../props';
import { type Material, type Part, photo, place } from '../solid/studio';
import { glow, light, masked, mix, rays, type Rgb, sparks, stop, wash, white } from '../svg';
import { trophy } from '../trophies';

const midnight: Rgb = [7, 9, 26];
const dusk: Rgb = [20, 23, 42];

const anodised = (hue: Rgb): Material => ({
  colour: [(hue[0] / 255) ** 1.6, (hue[1] / 255) ** 1.6, (hue[2] / 255) ** 1.6],
  metal: 1,
  rough: 0.26,
});

interface Poster {
  hue: Rgb;
  /** Stands at the right, larger than the card and made of its colour. */
  emblem: (paint: Material) => Part[];
}

/** What is written between trophy and emblem is white, so the middle is deep in colour but never bright. */
const poster =
  ({ hue, emblem }: Poster, isLit: boolean): Drawing =>
  (w, h) => {
    const [x, y] = [w * 0.205, h * 0.47];
    // Without lamps the writing is grey, and the trophy half as strong: it needs more light behind it.
    const deep = mix(hue, midnight, isLit ? 0.66 : 0.8);
    const bright = mix(hue, white, 0.35);
    const power = isLit ? 1 : 0.8;
    const giant = photo(
      place(emblem(anodised(hue)), { turn: [0, -24, -9] }),
      { width: h * 1.4, height: h * 1.4 },
      w * 0.84 - h * 0.7,
      h * 0.04,
    );
    return (
      bowl({ w, h, tint: hue, rim: 0.3, floor: 0.82, lamps: [], glare: 1.1, crowdBlur: 6 }) +
      wash(
        0,
        0,
        w,
        h,
        [stop(0, mix(hue, midnight, 0.3), 0.5), stop(0.4, deep, 0.84), stop(0.72, deep, 0.8), stop(1, deep, 0.5)],
        [0, 0, 1, 0],
      ) +
      masked(
        giant,
        wash(
          0,
          0,
          w,
          h,
          [stop(0.6, white, 0), stop(0.8, white, 0.72 * power), stop(1, white, 0.84 * power)],
          [0, 0, 1, 0],
        ),
      ) +
      light(
        (isLit ? rays(x, y, w * 0.5, bright, 0.95, 22) : '') +
          glow(x, y, h * 0.95, h * 0.85, hue, power) +
          glow(x, y, h * 0.5, h * 0.5, bright, 0.7 * power) +
          (isLit ? '' : glow(x, y, h * 0.34, h * 0.5, [255, 206, 120], 0.9)) +
          glow(x, h * 0.88, h * 0.62, h * 0.1, mix(hue, white, 0.6), 0.9 * power),
      ) +
      (isLit
        ? light(sparks(w * 0.02, h * 0.05, w * 0.4, h * 0.8, 22, mix(hue, white, 0.7), h * 0.012))
        : wash(w * 0.36, 0, w * 0.64, h, [stop(0, dusk, 0), stop(1, dusk, 0.42)], [0, 0, 1, 0])) +
      vignette(w, h, 0.3)
    );
  };

const gear = (): Part[] => [
  ...place(cone(), { at: [-0.75, -0.2, 0] }),
  ...place(ball(), { at: [0.35, 0, 0.3], size: 0.9, turn: [20, -30, 15] }),
];

const posters = {
  league: { hue: [214, 34, 30], emblem: (paint) => trophy('league', paint) },
  cup: { hue: [236, 140, 8], emblem: (paint) => trophy('cup', paint) },
  playoffs: { hue: [130, 62, 232], emblem: (paint) => trophy('playoffs', paint) },
  supercup: { hue: [24, 168, 70], emblem: (paint) => trophy('supercup', paint) },
  world_nations_cup: { hue: [10, 168, 206], emblem: (paint) => trophy('worldNationsCup', paint) },
  training: { hue: [40, 112, 226], emblem: gear },
} satisfies Record<string, Poster>;

export const pictures: Drawings = Object.fromEntries(
  Object.entries(posters).flatMap(([name, card]: [string, Poster]) => [
    [`bg_competition_${name}`, poster(card, true)],
    ...(name === 'league' ? [] : [[`bg_competition_${name}_disabled`, poster(card, false)]]),
  ]),
);
