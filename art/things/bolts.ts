/**
 * Energy in quantity. Two bolts side by side are the runes of the SS, which some countries forbid. So whoever needs more than one
 * takes a group from here: there is none of two, and no two of a group lean alike.
 */
import { energy } from './energy';
import { dish, hoard } from './heaps';
import type { Vec } from '../solid/shapes';
import { type Part, place } from '../solid/studio';

/** By how much a bolt is turned that stands in the middle, beside it and at the end. */
const LEANS = [-10, 15, 44];

/** They meet at their feet, the tallest in the middle. Whoever falls to the left is mirrored; `middle` says where the middle one does. */
const fan = (count: 3 | 5, middle: 1 | -1): Part[] =>
  Array.from({ length: count }, (_, i) => {
    const side = i - (count - 1) / 2;
    const far = Math.abs(side);
    const isMirrored = (side || middle) < 0;
    const upright = place(energy(), { at: [0.34, 1.1, 0] });
    return place(isMirrored ? place(upright, { turn: [0, 180, 0] }) : upright, {
      at: [side * 0.62, far * 0.12, -far * 0.24],
      turn: [0, 0, isMirrored ? LEANS[far] : -LEANS[far]],
      size: 1 - far * 0.24 + side * 0.03,
    });
  }).flat();

/** A group that stands at `at`, or in whatever is there; a second row makes it eight. */
export const bolts = (at: Vec = [0, 0, 0], size = 1, rows: 1 | 2 = 1): Part[] =>
  place([...fan(3, 1), ...(rows > 1 ? place(fan(5, -1), { at: [0, 0.42, -0.5], size: 1.16 }) : [])], { at, size });

export const bowlOfBolts = (size: number): Part[] => [...dish(), ...bolts([0, 0.3, 0.1], size, 2)];

/** Energy behind gold, in whatever is open at this height. */
export const treasure = (height: number, size = 1): Part[] => [
  ...bolts([0, height - 0.1 * size, 0], 0.56 * size),
  ...hoard([3], [0, height + 0.1 * size, 0.3], 0.28 * size),
];
