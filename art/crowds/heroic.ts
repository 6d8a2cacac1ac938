/** Players known from afar: large heads, short and strong legs. */
import type { Person } from '../people/cast';
import { figure } from '../people/figure';
import type { Side } from '../people/joints';
import { blueKit } from '../people/kits';
import type { Expressed } from '../people/moods';
import type { Stance } from '../people/stances';
import { matt } from '../solid/materials';
import type { Vec } from '../solid/shapes';
import { type Part, place } from '../solid/studio';
import type { Rgb } from '../brushes/svg';

/** Between these heights lie a figure's thighs and shins. */
const [HIP, ANKLE] = [-0.06, -0.86];
const SHORTER = 0.7;
/**
 * 0.8 × 0.3 = 0.24, which is how far the feet move up.
 */
const SHORT = (HIP - ANKLE) * (1 - SHORTER);

/**
 * Takes a height on the shortened figure and tells which height of the full one to look up. The
 * branches meet without a gap: at -0.62 the middle one gives -0.06 - 0.56 / 0.7 = -0.86, as does
 * -0.62 - 0.24. It goes by height alone, so a hand below the hip is lifted too.
 */
const squat = (y: number) => (y > HIP ? y : y > HIP - (HIP - ANKLE) * SHORTER ? HIP + (y - HIP) / SHORTER : y - SHORT);

const shortLegged = (parts: readonly Part[]): Part[] =>
  place(parts, {}).map(({ shape, paint, centre, reach = 0 }) => ({
    // Within the squeezed stretch distances change up to 1 / 0.7 times as fast; the factor keeps
    // them from being overstated.
    shape: (x, y, z) => shape(x, squat(y), z) * SHORTER,
    paint: typeof paint === 'function' ? (x, y, z) => paint(x, squat(y), z) : paint,
    centre,
    reach: reach + SHORT,
  }));

export interface Hero {
  who: Person;
  shirt: Rgb;
  stance: Stance;
  mood: Expressed;
  turn?: Vec;
  nod?: Vec;
  holds?: readonly Side[];
}

export const heroic = ({ who, shirt, ...pose }: Hero): Part[] =>
  shortLegged(
    figure({
      ...pose,
      who: { ...who, build: who.build * 1.16, neck: who.neck * 1.1, head: [who.head[0] * 1.3, who.head[1] * 1.26] },
      kit: { ...blueKit, number: undefined, shirt: matt(...shirt), shorts: matt(...shirt) },
    }),
  );
