/** Two players of a national team, from head to foot; each holds an upper corner of its flag, which the game hangs between them. */
import type { Drawing, Drawings } from '../drawing';
import { cast } from '../people/cast';
import { figure } from '../people/figure';
import { upright } from '../people/joys';
import { type Kit, whiteKit } from '../people/kits';
import { portrait } from '../people/portraits';
import { mirrored, type Stance } from '../people/stances';
import { matt } from '../solid/materials';
import { place } from '../solid/studio';

/** Astride, one arm at the side: the number is in sight. */
const stands: Stance = {
  ...upright,
  knees: [
    [-0.2, -0.44, 0.1],
    [0.16, -0.45, 0.04],
  ],
  feet: [
    [-0.3, -0.92, 0.08],
    [0.2, -0.93, -0.06],
  ],
  elbows: [
    [-0.3, 0.76, 0.08],
    [0.31, 0.16, 0.04],
  ],
  hands: [
    [-0.3, 0.99, 0.2],
    [0.24, -0.17, 0.1],
  ],
  palms: [
    [0.4, 0, -1],
    [-1, 0, -0.2],
  ],
  curl: 1.3,
};

const standsStraight: Stance = { ...mirrored(stands), knees: upright.knees, feet: upright.feet };

const calledUp: Drawing = (w, h) => {
  const kit: Kit = { ...whiteKit, trim: matt(8, 120, 196), shorts: matt(226, 230, 240), shoes: matt(16, 120, 200) };
  return portrait(
    [
      ...place(
        figure({
          who: cast.okoro,
          kit: { ...kit, number: '8' },
          stance: standsStraight,
          mood: 'grin',
          turn: [0, 14, 0],
          nod: [-3, 6, 4],
        }),
        { at: [-0.86, -0.03, 0] },
      ),
      ...place(
        figure({
          who: cast.holm,
          kit: { ...kit, number: '14' },
          stance: stands,
          mood: 'laugh',
          turn: [0, -14, 0],
          nod: [-3, -6, -4],
        }),
        { at: [0.89, 0, 0] },
      ),
    ],
    matt(70, 200, 255).colour,
    { width: w, height: h, span: 2.27, look: [0, 0.05], distance: 9 },
  );
};

export const pictures: Drawings = { flag_held_up: calledUp };
