/** People who train beside a court, or watch whoever plays on it. */
import { outOfFocus } from './lens';
import { cast } from './people/cast';
import { defence } from './people/defence';
import { figure } from './people/figure';
import { gestures, onFinger } from './people/gestures';
import { BALL, type Side } from './people/joints';
import { applauds } from './people/joys';
import { jumpShot } from './people/jumpShot';
import { blueKit, type Kit } from './people/kits';
import type { Expressed } from './people/moods';
import { portrait } from './people/portraits';
import { manners } from './people/rivals';
import { type Stance, stances } from './people/stances';
import { ball } from './props';
import { matt } from './solid/materials';
import type { Vec } from './solid/shapes';
import { type Part, place, rgb, silhouette } from './solid/studio';
import { black, glow, masked, n, type Rgb, stop, wash, white } from './svg';

/**
 * A ball can come through `holds`, which goes to `figure` together with the stance, or through
 * `ball`, which `partsOf` places itself, in the figure's own coordinates before any turn.
 */
interface Exercise {
  stance: Stance;
  mood: Expressed;
  holds?: readonly Side[];
  /** A ball in nobody's hands. */
  ball?: Vec;
}

/** Low over the ball, the other arm keeps everybody away. */
const dribbling: Stance = {
  ...stances.standing,
  hip: [0, -0.16, -0.14],
  chest: [0, 0.22, 0.08],
  head: [0, 0.54, 0.24],
  twist: 0,
  look: 0,
  elbows: [
    [-0.42, 0.14, 0.1],
    [0.42, 0.06, 0.14],
  ],
  hands: [
    [-0.36, 0.14, 0.38],
    [0.42, -0.16, 0.34],
  ],
  palms: [
    [0.2, 0.1, 1],
    [0, -1, 0.1],
  ],
  curl: 0.25,
  knees: [
    [-0.26, -0.44, 0.26],
    [0.24, -0.46, 0.12],
  ],
  feet: [
    [-0.26, -0.92, 0.12],
    [0.26, -0.92, -0.16],
  ],
};

/**
 * Only the second arm comes from the spinning gesture; hip, chest and the first arm are those of
 * `standing`. The overrides must follow the spread, or the gesture's own pose would win.
 */
const spinning: Stance = {
  ...gestures.spins,
  hip: stances.standing.hip,
  chest: stances.standing.chest,
  head: [0, 0.79, 0.06],
  elbows: [stances.standing.elbows[0], gestures.spins.elbows[1]],
  hands: [stances.standing.hands[0], gestures.spins.hands[1]],
  palms: [undefined, gestures.spins.palms?.[1]],
};

/**
 * `satisfies` checks the entries yet keeps their names as keys, from which `Trainee.does` takes
 * its choices. The ball of `spins` is worked out from the stance, but that of `dribbles` is fixed
 * 0.26 below the second hand, so those two must be moved together.
 */
const exercises = {
  dribbles: { stance: dribbling, mood: 'confident', ball: [0.42, -0.42, 0.36] },
  shoots: { stance: jumpShot[6], mood: 'calm', holds: [0] },
  spins: { stance: spinning, mood: 'grin', ball: onFinger(spinning, 1) },
  claps: { stance: applauds(0), mood: 'laugh' },
  waits: { ...manners.handsOnHips, mood: 'confident' },
  guards: { stance: defence.guards, mood: 'scowl' },
} satisfies Record<string, Exercise>;

export interface Trainee {
  who: keyof typeof cast;
  does: keyof typeof exercises;
  /** Where he stands, as a share of the picture's width, and the degrees by which he looks to the right. */
  x: number;
  turn?: number;
  colour: 'blue' | 'orange' | 'white';
}

const kits: Record<Trainee['colour'], Kit> = {
  blue: { ...blueKit, number: undefined, shirt: matt(16, 100, 220), shorts: matt(14, 62, 150) },
  orange: { ...blueKit, number: undefined, shirt: matt(240, 96, 16), shorts: matt(30, 44, 92) },
  white: { ...blueKit, number: undefined, shirt: matt(226, 228, 236), shorts: matt(30, 44, 92) },
};

const partsOf = ({ who, does, turn = 0, colour }: Trainee): Part[] => {
  // The annotation widens the entry to `Exercise`; without it, `holds` and `ball` could not be
  // read from entries that lack them.
  const { stance, mood, holds, ball: free }: Exercise = exercises[does];
  const angle: Vec = [0, turn, 0];
  const body = figure({ who: cast[who], kit: kits[colour], stance, mood, holds, turn: angle, gaze: [turn * 0.8, 0] });
  // The ball is first put beside the unturned body and only then turned about the origin by the
  // same angle, so that it swings round with the hand.
  return free ? [...body, ...place(place(ball(), { at: free, size: BALL }), { turn: angle })] : body;
};

/** Metres from the upper to the lower edge of a person's picture, and the height above his hips that is its middle. */
const SPAN = 2.6;
const LOOK = 0.2;

interface Ground {
  /** Where they stand, and how tall they are, in pixels. */
  foot: number;
  tall: number;
  /** The light behind them. */
  lamp: Rgb;
}

const spot = ({ foot, tall }: Ground) => {
  const size = (tall / 1.95) * SPAN;
  // With `tall` at 195, a metre takes 100 pixels and the picture is 260 high. Its middle lies 0.2
  // above the hips, so the level 0.96 below them is 116 pixels under the middle, and `top` is
  // `foot` - 246.
  return { size, top: foot - size * (0.5 + (LOOK + 0.96) / SPAN) };
};

export const trainees = (w: number, people: readonly Trainee[], ground: Ground) => {
  const { size, top } = spot(ground);
  return people
    .map(
      (one) =>
        glow(one.x * w, ground.foot, ground.tall * 0.24, ground.tall * 0.045, black, 0.9) +
        `<g transform="translate(${n(one.x * w - size / 2)} ${n(top)})">${portrait(partsOf(one), rgb(...ground.lamp), { width: size, height: size, span: SPAN, look: [0, LOOK], distance: 14 })}</g>`,
    )
    .join('');
};

/** Their shadows when the sun stands low behind them at `sun`. */
export const longShadows = (
  w: number,
  h: number,
  people: readonly Trainee[],
  ground: Ground,
  sun: (x: number) => number,
) => {
  const { size, top } = spot(ground);
  const { foot } = ground;
  const long = 1.5;
  const shadows = people
    .map((one) => {
      const shade = silhouette(partsOf(one), {
        width: size / 2,
        height: size / 2,
        span: SPAN,
        look: [0, LOOK],
        distance: 14,
      });
      // `sun` takes and returns pixels. The lean continues a line from the sun, taken at the upper
      // edge, through the feet: with the feet at (300, 400) and the sun at 100 it is 200 / 400 =
      // 0.5.
      const lean = (one.x * w - sun(one.x * w)) / foot;
      // Read from the right: the half-size silhouette is doubled, its feet are put at the origin,
      // it is flipped and sheared, then moved into place. With a lean of 0.5, a point 100 above
      // the feet lands 150 below them and 75 to the right.
      return `<g transform="translate(${n(one.x * w)} ${n(foot)}) matrix(1 0 ${n(-lean * long)} ${-long} 0 0) translate(${n(-size / 2)} ${n(top - foot)}) scale(2)">${shade}</g>`;
    })
    .join('');
  return masked(
    outOfFocus(w, h, shadows, h * 0.004),
    wash(0, foot, w, h - foot, [stop(0, white, 0.5), stop(0.7, white, 0.12), stop(1, white, 0)]),
  );
};
