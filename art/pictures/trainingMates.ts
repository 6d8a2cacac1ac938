/** Those who train with the player lean on the plate that names their court. */
import type { Drawing, Drawings } from '../drawing';
import { cast } from '../people/cast';
import { type Figure, figure } from '../people/figure';
import { gestures } from '../people/gestures';
import { add } from '../people/joints';
import { blueKit } from '../people/kits';
import { portrait } from '../people/portraits';
import { gripOf, mirrored, type Stance } from '../people/stances';
import { matt } from '../solid/materials';
import type { Vec } from '../solid/shapes';
import { type Part, rgb } from '../solid/studio';
import { black, glow, type Rgb } from '../brushes/svg';

/** The plate's upper edge, and how far it stands before them, in metres. */
const LEDGE = { y: 0.545, z: 0.3 };

/** Fingers hang over the plate's edge; described as the right hand. */
const grips = { elbow: [0.36, 0.44, 0], hand: [0.26, 0.575, 0.31], palm: [0, -1, 0.1], curl: 0.95 } as const;
const over = ([x, y, z]: Vec): Vec => [-x, y, z];

const holding = (stance: Stance): Stance => ({
  ...stance,
  head: add(stance.head, [0, -0.035, 0.05]),
  elbows: [over(grips.elbow), stance.elbows[1]],
  hands: [over(grips.hand), stance.hands[1]],
  palms: [grips.palm, stance.palms?.[1]],
  curl: [grips.curl, gripOf(stance, 1)],
});

/** The chin nearly rests on the plate. */
const peeps: Stance = {
  ...holding(gestures.flexes),
  head: [0, 0.74, 0.16],
  elbows: [over(grips.elbow), grips.elbow],
  hands: [over(grips.hand), grips.hand],
  palms: [grips.palm, grips.palm],
  curl: grips.curl,
};

const mates: readonly (Omit<Figure, 'kit'> & { shirt: Rgb })[] = [
  {
    who: cast.sora,
    shirt: [240, 96, 16],
    mood: 'bliss',
    stance: mirrored(holding(gestures.hugs)),
    holds: [0],
    turn: [0, 10, 0],
    nod: [0, 0, -8],
  },
  { who: cast.adou, shirt: [226, 228, 236], mood: 'grin', stance: peeps, nod: [4, 0, 6] },
  {
    who: cast.lind,
    shirt: [16, 100, 220],
    mood: 'laugh',
    stance: holding(gestures.waves),
    turn: [0, -10, 0],
    nod: [0, 0, 8],
  },
];

/** The plate hides what is behind it. */
const behindPlate = (parts: readonly Part[]): Part[] =>
  parts.map(({ shape, ...part }) => ({
    ...part,
    shape: (x, y, z) => Math.max(shape(x, y, z), -Math.max(y - LEDGE.y, z - LEDGE.z)),
  }));

const SPAN = 0.668;
const TOP = 1.0705;

/** Metres from one to the next: the outer ones stand at the plate's ends. */
const APART = 1.1;
/** Where fingers lie on the plate, in metres from the middle. */
const GRIPS = [0.27 - APART, -0.27, 0.27, APART - 0.27];

const leaning: Drawing = (width, height) => {
  const metre = height / SPAN;
  const shades = GRIPS.map((x) =>
    glow(width / 2 + x * metre, (TOP - LEDGE.y + 0.03) * metre, 0.11 * metre, 0.05 * metre, black, 0.9),
  );
  return (
    shades.join('') +
    portrait(
      behindPlate(
        mates.flatMap(({ shirt, ...mate }, i) =>
          figure({
            ...mate,
            kit: { ...blueKit, shirt: matt(...shirt), number: undefined },
            at: [(i - 1) * APART, 0, 0],
          }),
        ),
      ),
      rgb(255, 180, 90),
      { width, height, span: SPAN, look: [0, TOP - SPAN / 2], distance: 8 },
    )
  );
};

export const pictures: Drawings = { training_mates: leaning };
