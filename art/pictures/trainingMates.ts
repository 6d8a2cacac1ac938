/** Those who train with the player lean on the plate that names their court. */
import type { Drawing, Drawings } from '../drawing';
import { cast } from '../people/cast';
import { type Figure, figure } from '../people/figure';
import { gestures } from '../people/gestures';
import { blueKit } from '../people/kits';
import { portrait } from '../people/portraits';
import { mirrored, type Stance } from '../people/stances';
import { matt } from '../solid/materials';
import { place, rgb } from '../solid/studio';
import type { Rgb } from '../svg';

/** The chin nearly rests on the folded arms. */
const folded: Stance = {
  ...gestures.flexes,
  elbows: [
    [-0.44, 0.56, 0.16],
    [0.44, 0.56, 0.16],
  ],
  hands: [
    [0.02, 0.55, 0.36],
    [-0.06, 0.57, 0.32],
  ],
  palms: [
    [0, -1, 0.1],
    [0, -1, 0.1],
  ],
  curl: 0.3,
};

const mates: readonly (Omit<Figure, 'kit'> & { shirt: Rgb })[] = [
  {
    who: cast.sora,
    shirt: [240, 96, 16],
    mood: 'grin',
    stance: mirrored(gestures.hugs),
    holds: [0],
    turn: [0, 10, 0],
    nod: [0, 0, -6],
  },
  { who: cast.adou, shirt: [226, 228, 236], mood: 'laugh', stance: folded, nod: [0, 0, -5] },
  { who: cast.lind, shirt: [16, 100, 220], mood: 'laugh', stance: gestures.waves, turn: [0, -10, 0], nod: [0, 0, 6] },
];

const leaning: Drawing = (width, height) =>
  portrait(
    mates.flatMap(({ shirt, ...mate }, i) =>
      place(figure({ ...mate, kit: { ...blueKit, shirt: matt(...shirt), number: undefined } }), {
        at: [(i - 1) * 0.9, 0, 0],
      }),
    ),
    rgb(255, 180, 90),
    { width, height, span: 0.545, look: [0, 0.798], distance: 8 },
  );

export const pictures: Drawings = { training_mates: leaning };
