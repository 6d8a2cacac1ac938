/** Whoever joins a team is applauded by it, from both sides of the screen's foot; the middle is left to a button. */
import type { Drawing, Drawings } from '../drawing';
import { cast } from '../people/cast';
import { figure } from '../people/figure';
import { blueKit } from '../people/kits';
import { portrait } from '../people/portraits';
import { matt } from '../solid/materials';
import { place } from '../solid/studio';
import { applauds } from './winners';

const { adou, reya, sora, tavi } = cast;

/** Metres from the middle, up and towards us, and degrees by which they are turned to the middle. */
const teammates = [
  { who: tavi, mood: 'grin', at: [-1.21, 0, -0.1], turn: 26 },
  { who: reya, mood: 'laugh', at: [-0.76, -0.06, 0.1], turn: 16 },
  { who: adou, mood: 'laugh', at: [0.77, 0, 0.1], turn: -16 },
  { who: sora, mood: 'grin', at: [1.25, -0.05, -0.22], turn: -26 },
] as const;

const welcome: Drawing = (w, h) =>
  portrait(
    teammates.flatMap(({ who, mood, at, turn }, i) =>
      place(
        figure({
          who,
          mood,
          kit: { ...blueKit, number: undefined },
          stance: applauds(i * 0.02),
          turn: [0, turn, 0],
          nod: [0, turn / 3, 0],
        }),
        { at },
      ),
    ),
    matt(120, 160, 255).colour,
    { width: w, height: h, span: 1.25, look: [0, 0.54], distance: 8 },
  );

export const pictures: Drawings = { team_welcomes: welcome };
