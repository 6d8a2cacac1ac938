/** Teams behind the banner of a great moment, from the chest up, with its light on them. */
import type { Drawing } from '../drawing';
import { type Figure, figure } from '../people/figure';
import { litFromBelow } from '../people/footlight';
import { type Kit, whiteKit } from '../people/kits';
import { portrait } from '../people/portraits';
import type { Vec } from '../solid/shapes';
import { type Part, rgb } from '../solid/studio';
import type { Rgb } from '../brushes/svg';

export type Celebrant = Omit<Figure, 'kit'> & { at: Vec };

/** From the chest to the top of what they lift. */
export const TALL = 1.25;
export const CHEST = 0.32;
export const DISTANCE = 4;
/** What is below this lies behind the banner. */
const BANNER = CHEST + 0.09;

export type Colours = Pick<Kit, 'shirt' | 'trim'>;

export const dressed = (colours: Colours, people: readonly Celebrant[]) =>
  people.flatMap((winner) => figure({ ...winner, kit: { ...whiteKit, ...colours, number: undefined } }));

export interface Lights {
  /** Behind them. */
  lamps: Vec;
  banner: Rgb;
}

export const taken = (parts: readonly Part[], { lamps, banner }: Lights, width: number, height: number, span = TALL) =>
  portrait(litFromBelow(parts, rgb(...banner), BANNER), lamps, {
    width,
    height,
    span,
    look: [0, CHEST + span / 2],
    distance: DISTANCE,
  });

export const team =
  (colours: Colours, people: readonly Celebrant[], lights: Lights, span?: number): Drawing =>
  (width, height) =>
    taken(dressed(colours, people), lights, width, height, span);

export const pale: Lights = { lamps: rgb(110, 124, 160), banner: [70, 84, 124] };
