/** Who has won the season's star holds it up beside the ladder that leads there. */
import type { Drawing, Drawings } from '../drawing';
import { heroic } from '../crowds/heroic';
import { cast } from '../people/cast';
import { portrait } from '../people/portraits';
import { type Stance, stances } from '../people/stances';
import { goldStar } from '../things/props';
import { enamel, gold, lit } from '../solid/materials';
import { cylinder, posed, ring } from '../solid/shapes';
import { type Part, place, rgb } from '../solid/studio';
import { glow, light, rays } from '../brushes/svg';

const lifts: Stance = {
  ...stances.standing,
  hip: [0, 0, 0],
  chest: [0, 0.45, 0],
  head: [0, 0.79, 0.06],
  twist: 0,
  look: 0,
  elbows: [
    [-0.46, 0.78, 0.04],
    [0.46, 0.78, 0.04],
  ],
  hands: [
    [-0.27, 1.2, 0.06],
    [0.27, 1.2, 0.06],
  ],
  palms: [
    [0.8, 0.6, 0.2],
    [-0.8, 0.6, 0.2],
  ],
  curl: 0.5,
};

/** Metres: the column's upper side, and what the picture shows; and how much larger than life the winner is. */
const TOP = 1.25;
const SPAN = 4.17;
const SIZE = 1.16;

const column = (): Part[] => {
  const violet = enamel(96, 38, 190, 0.2);
  return [
    {
      shape: posed(cylinder(0.4, TOP, 0.02), { at: [0, TOP / 2 - 0.1, 0] }),
      paint: (x, _y, z) => (Math.abs(((Math.atan2(x, z) * 18) / Math.PI) % 1) < 0.12 ? gold : violet),
    },
    { shape: posed(cylinder(0.5, 0.14, 0.03), { at: [0, TOP - 0.07, 0] }), paint: gold },
    { shape: posed(cylinder(0.46, 0.1, 0.02), { at: [0, TOP - 0.2, 0] }), paint: violet },
    { shape: posed(ring(0.42, 0.03), { at: [0, TOP - 0.3, 0] }), paint: gold },
    { shape: posed(cylinder(0.52, 0.2, 0.03), { at: [0, 0.1, 0] }), paint: gold },
  ];
};

const champion: Drawing = (w, h) => {
  const star = h * 0.115;
  return (
    light(
      rays(w / 2, star, w * 0.5, [255, 206, 110], 0.7, 16) + glow(w / 2, star, w * 0.5, w * 0.5, [255, 190, 90], 0.9),
    ) +
    portrait(
      place(
        [
          ...column(),
          ...place(heroic({ who: cast.tavi, shirt: [255, 122, 16], stance: lifts, mood: 'laugh', nod: [-4, 0, 4] }), {
            at: [0, TOP + 0.75, 0],
          }),
          ...place(goldStar(lit(gold, [0.2, 0.1, 0.01])), {
            at: [0, TOP + 2 * SIZE, 0.06],
            size: 0.44,
            turn: [0, 12, 0],
          }),
        ],
        { turn: [5, 0, 0] },
      ),
      rgb(255, 190, 110),
      { width: w, height: h, span: SPAN, look: [0, SPAN / 2 - 0.04], distance: 12 },
    )
  );
};

export const pictures: Drawings = { mvp_champion: champion };
