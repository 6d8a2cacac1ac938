/** Players whom we look in the face: who, in which kit, how he stands and what he feels. */
import { ball } from '../things/props';
import { inward, type Vec } from '../solid/shapes';
import { type Part, place } from '../solid/studio';
import type { Person } from './cast';
import { headOf } from './heads';
import { BALL, ballIn, type Frame, type Side, within } from './joints';
import type { Kit } from './kits';
import { type Expressed, moodOf, type Sides } from './moods';
import { player } from './player';
import type { Stance } from './stances';

const { atan2, max, min, PI, sqrt } = Math;

export interface Figure {
  who: Person;
  kit: Kit;
  stance: Stance;
  mood?: Expressed;
  /** Where he stands in a group, in metres from its middle: only who knows this can look at us. */
  at?: Vec;
  /** Degrees about x, y and z by which the figure is turned, and how the head is held beyond the stance. */
  turn?: Vec;
  nod?: Vec;
  /** Degrees to the right and up that the eyes look past us. */
  gaze?: Sides;
  /** Which hands hold a ball. */
  holds?: readonly Side[];
}

/** Whoever looks at us turns his head as well, by this part of the way; the eyes do the rest. */
const TOWARDS = 0.6;

const point = (x: number, y: number, z: number): Vec => [x, y, z];
const atMost = (degrees: number, most: number) => min(most, max(-most, degrees));

/** Where we usually stand before a group, as high as its eyes. */
const US: Vec = [0, 0, 6];

/** Where the eyes have to look from this head to meet ours, which are at `us`. */
const atUs = (skull: Frame, us: Vec, nod: Vec, [right, up]: Sides): Sides => {
  const theirs = within({ ...skull, at: [0, 0, 0] })(point)(...us);
  const [x, y, z] = inward({ turn: nod })(point)(...theirs);
  const degrees = 180 / PI;
  return [atMost(atan2(x, z) * degrees + right, 18), atMost(atan2(y, sqrt(x * x + z * z)) * degrees + up, 14)];
};

export const figure = ({
  who,
  kit,
  stance,
  mood = 'confident',
  at = [0, 0, 0],
  turn = [0, 0, 0],
  nod = [0, 0, 0],
  gaze = [0, 0],
  holds = [],
}: Figure): Part[] => {
  const body = player(stance, { ...kit, who }, (skull, worn) => {
    const us = inward({ at, turn })(point)(...US);
    const [away] = atUs(skull, us, nod, [0, 0]);
    const held: Vec = gaze[0] ? nod : [nod[0], nod[1] + TOWARDS * away, nod[2]];
    return headOf(skull, worn, moodOf(mood, who.manner, atUs(skull, us, held, gaze)), held);
  });
  const held = holds.length ? place(ball(), { at: ballIn(stance, ...holds), size: BALL, turn: [20, 40, 20] }) : [];
  return place([...body, ...held], { at, turn });
};
