/** Who hopes for a gift, each behind his card, which hides him from the waist down and has his number. */
import type { Drawing, Drawings } from '../drawing';
import { type Arm, arms, pose } from '../people/arms';
import { cast } from '../people/cast';
import { type Figure, figure } from '../people/figure';
import { upright } from '../people/joys';
import { blueKit, type Kit } from '../people/kits';
import { portrait } from '../people/portraits';
import type { Stance } from '../people/stances';
import { rgb } from '../solid/studio';

/** Me! One hand is up, the other on the chest. */
const waves: Stance = {
  ...upright,
  hip: [0.03, 0, 0],
  head: [0.03, 0.79, 0.05],
  elbows: [
    [-0.33, 0.72, 0.08],
    [0.32, 0.18, 0.1],
  ],
  hands: [
    [-0.29, 1.06, 0.16],
    [0.1, 0.33, 0.2],
  ],
  palms: [
    [0.2, 0, 1],
    [-0.2, 0, -1],
  ],
  curl: [0.15, 0.3],
};

/** Both fists below the chin. */
const wishes: Arm = { ...arms.clenches, elbow: [0.34, 0.2, 0.14], hand: [0.13, 0.42, 0.26] };

type Hope = Pick<Figure, 'stance' | 'turn' | 'nod'>;
const waving: Hope = { stance: waves, turn: [0, 8, 0], nod: [0, 0, 4] };
const wishing: Hope = { stance: pose(wishes, wishes), turn: [0, 0, 4], nod: [-6, 0, -12] };
const cheering: Hope = {
  stance: pose(arms.clenches, { ...arms.punches, hand: [0.3, 1.06, 0.06] }),
  turn: [0, -8, 5],
  nod: [-4, 0, -10],
};

const hopefuls = {
  tavi: { who: cast.tavi, ...waving },
  sora: { who: cast.sora, ...wishing },
  okoro: { who: cast.okoro, ...cheering },
  holm: { who: cast.holm, ...wishing },
  reya: { who: cast.reya, ...waving },
  ren: { who: cast.ren, ...cheering },
};

const kit: Kit = { ...blueKit, chevron: blueKit.trim, number: undefined };

const hoping =
  (hopeful: Figure): Drawing =>
  (width, height) =>
    portrait(figure(hopeful), rgb(255, 196, 120), {
      width,
      height,
      span: 1.46,
      look: [0, 0.7],
      distance: 6,
    });

export const pictures: Drawings = Object.fromEntries(
  Object.entries(hopefuls).map(([name, hopeful]) => [`hopeful_${name}`, hoping({ kit, mood: 'laugh', ...hopeful })]),
);
