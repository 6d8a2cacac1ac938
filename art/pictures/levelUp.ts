/** Two of the team cheer in the violet light of a new level; the middle is left to its badge. */
import { vignette } from '../arena';
import type { Drawing, Drawings } from '../drawing';
import { cast } from '../people/cast';
import { figure } from '../people/figure';
import { blueKit } from '../people/kits';
import { portrait } from '../people/portraits';
import { mirrored } from '../people/stances';
import { matt } from '../solid/materials';
import { place } from '../solid/studio';
import { glow, light, rays, sparks, stop, wash } from '../svg';
import { cheers } from './winners';

const fans = [
  { who: cast.reya, side: -1 },
  { who: cast.dore, side: 1 },
] as const;

const levelUp: Drawing = (w, h) =>
  wash(0, 0, w, h, [stop(0, [40, 24, 104]), stop(0.6, [28, 20, 76]), stop(1, [13, 12, 30])]) +
  light(
    rays(w / 2, h * 0.5, w * 0.56, [150, 110, 255], 1.2, 34) +
      glow(w / 2, h / 2, w * 0.36, h * 0.8, [110, 80, 255], 0.9),
  ) +
  sparks(w * 0.1, 0, w * 0.8, h, 26, [196, 176, 255], h * 0.009) +
  portrait(
    fans.flatMap(({ who, side }) =>
      place(
        figure({
          who,
          kit: { ...blueKit, number: undefined },
          stance: side < 0 ? mirrored(cheers) : cheers,
          mood: 'laugh',
          turn: [0, -side * 18, 0],
          nod: [-3, -side * 8, -side * 5],
        }),
        { at: [side * 1.18, 0, 0] },
      ),
    ),
    matt(160, 110, 255).colour,
    { width: w, height: h, span: 1.32, look: [0, 0.7], distance: 8 },
  ) +
  vignette(w, h, 0.4);

export const pictures: Drawings = { bg_level_up_modal: levelUp };
