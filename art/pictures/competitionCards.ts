/** Cards of the competitions: the place of each, with light where its trophy stands, and the same place after the lamps went out. */
import { vignette } from '../courts/arena';
import type { Drawing, Drawings } from '../drawing';
import { glow, light, mix, rays, type Rgb, sparks, stop, wash, white } from '../brushes/svg';
import { STAND, venues } from '../courts/venues';

interface Card {
  hue: Rgb;
  place: Drawing;
}

const amber: Rgb = [255, 190, 84];

/** The name is white on a lit card and grey on another, so the ground right of the trophy is deep in colour but never bright. */
const card =
  ({ hue, place }: Card, isLit: boolean): Drawing =>
  (w, h) => {
    const [x, y] = [w * STAND, h * 0.47];
    const deep = mix(hue, [6, 8, 30], isLit ? 0.72 : 0.86);
    const bright = mix(hue, white, 0.4);
    const [trophySide, nameSide] = isLit ? [0, 0.36] : [0.26, 0.52];
    return (
      place(w, h) +
      wash(
        0,
        0,
        w,
        h,
        [stop(0, deep, trophySide), stop(0.26, deep, trophySide), stop(0.44, deep, nameSide), stop(1, deep, nameSide)],
        [0, 0, 1, 0],
      ) +
      glow(w * 0.64, h * 0.52, w * 0.46, h * 0.62, deep, isLit ? 0.75 : 1) +
      light(
        (isLit
          ? rays(x, y, w * 0.4, bright, 0.8, 22) + glow(x, y, h * 0.8, h * 0.75, hue, 0.8)
          : glow(x, y, h * 0.36, h * 0.52, amber, 0.8)) +
          glow(x, h * 0.88, h * 0.62, h * 0.1, mix(hue, white, 0.6), isLit ? 1 : 0.6),
      ) +
      (isLit ? light(sparks(w * 0.02, h * 0.05, w * 0.4, h * 0.8, 18, mix(hue, white, 0.7), h * 0.012)) : '') +
      vignette(w, h, 0.3)
    );
  };

const cards = {
  league: { hue: [226, 34, 30], place: venues.floodlit },
  cup: { hue: [236, 132, 8], place: venues.goldenHour },
  playoffs: { hue: [136, 62, 236], place: venues.city },
  supercup: { hue: [18, 170, 92], place: venues.northernLights },
  world_nations_cup: { hue: [10, 150, 220], place: venues.orbit },
  training: { hue: [40, 112, 226], place: venues.morning },
} satisfies Record<string, Card>;

export const pictures: Drawings = Object.fromEntries(
  Object.entries(cards).flatMap(([name, one]: [string, Card]) => [
    [`bg_competition_${name}`, card(one, true)],
    ...(name === 'league' ? [] : [[`bg_competition_${name}_disabled`, card(one, false)]]),
  ]),
);
