/** The first rows at a court: supporters in their club's shirts, out of focus like all that is not the game. */
import { outOfFocus } from '../brushes/lens';
import { type Kit, whiteKit, worn } from '../people/kits';
import { backlit, player } from '../people/player';
import { type Stance, stances } from '../people/stances';
import { matt } from '../solid/materials';
import { box, posed, type Vec } from '../solid/shapes';
import { type Part, photo, place } from '../solid/studio';
import { dice, mix, n, type Rgb, stop, wash } from '../brushes/svg';
import { knitted } from './cloth';

const cheering = (hands: readonly [Vec, Vec], elbows: readonly [Vec, Vec], more: Partial<Stance> = {}): Stance => ({
  ...stances.standing,
  ...more,
  hands,
  elbows,
});

const WIDE_UP = cheering(
  [
    [-0.4, 1.06, 0.08],
    [0.42, 1.02, 0.06],
  ],
  [
    [-0.48, 0.74, 0.04],
    [0.5, 0.72, 0.04],
  ],
  { curl: 1.1 },
);
const FIST = cheering(
  [
    [-0.2, 0.28, 0.3],
    [0.34, 1.1, 0.08],
  ],
  [
    [-0.44, 0.22, 0.06],
    [0.5, 0.76, 0.02],
  ],
  { curl: 1.3, twist: -12 },
);
const CLAPPING = cheering(
  [
    [-0.05, 0.5, 0.36],
    [0.05, 0.52, 0.36],
  ],
  [
    [-0.42, 0.3, 0.16],
    [0.42, 0.3, 0.16],
  ],
  { twist: 12 },
);
const WATCHING = cheering(
  [
    [-0.12, 0.08, 0.34],
    [0.1, 0.06, 0.34],
  ],
  [
    [-0.4, 0.14, 0.08],
    [0.4, 0.14, 0.08],
  ],
  { look: -22 },
);

/** Held up between both hands. */
export const scarf = (colour: Rgb): Part => ({
  shape: posed(box(1.06, 0.17, 0.02, 0.008), { at: [0.01, 1.09, 0.09], turn: [0, 0, -2] }),
  paint: knitted(colour, 0.53),
});

/** A few supporters, of whom a whole stand is made. */
const supporters = (side: Rgb, size: number, seed: number) => {
  const plain: Kit = { ...whiteKit, shirt: matt(...side), trim: matt(236, 240, 248), number: undefined };
  const pale: Kit = { ...plain, shirt: matt(224, 228, 238), trim: matt(...side) };
  const deep: Kit = { ...plain, shirt: matt(...mix(side, [24, 26, 38], 0.6)), trim: matt(...side) };
  return (
    [
      [WATCHING, plain, []],
      [WIDE_UP, plain, []],
      [CLAPPING, pale, []],
      [WIDE_UP, deep, [scarf(side)]],
      [FIST, plain, []],
      [WATCHING, deep, []],
      [CLAPPING, plain, []],
    ] as const
  ).map(([stance, kit, held], i) =>
    photo(
      // The lamps hang over the court: edges catch them, the rest lies in half-light.
      backlit(
        place([...player(stance, worn(kit, i + seed)), ...held], { turn: [0, (i % 3) * 14 - 14, 0] }),
        matt(...side),
        { front: 0.62, warm: 0.7, cool: 0.5 },
      ),
      { width: size, height: size, span: 1.5, look: [0, 0.55], distance: 14 },
    ),
  );
};

interface Stand {
  /** Colours of those who sit at the left and at the right. */
  sides: readonly [Rgb, Rgb];
  /** Where the front row ends, as a share of the height. */
  foot: number;
  /** Height of whoever stands in the front row, from the waist up. */
  size: number;
  rows?: number;
}

/** Rows one above the other, the farther the darker. */
export const spectators = (w: number, h: number, { sides, foot, size, rows = 4 }: Stand) => {
  const roll = dice(5);
  const crowds = sides.map((side, i) => supporters(side, Math.round(size), i * 2 + 1));
  let people = '';
  for (let row = rows - 1; row >= 0; row--) {
    const y = foot - size * (0.8 + row * 0.34),
      scale = 1 - row * 0.1;
    for (let x = -size * 0.4 * (row % 2); x < w + size; x += size * (0.34 + roll() * 0.09)) {
      // Few sit among the others' supporters.
      const crowd = crowds[x / w + (roll() - 0.5) * 0.08 < 0.5 ? 0 : 1];
      const who = crowd[Math.floor(roll() * crowd.length)],
        flip = roll() < 0.5 ? 1 : -1;
      people += `<g transform="translate(${n(x)} ${n(y + (roll() - 0.5) * size * 0.08)}) scale(${n(scale * flip)} ${n(scale)}) translate(${n(-size / 2)} 0)">${who}</g>`;
    }
    // Whoever sits farther back sits in the dark.
    people += wash(0, 0, w, foot, [stop(0, [12, 13, 22], 0.24), stop(1, [12, 13, 22], row ? 0.36 : 0.06)]);
  }
  return outOfFocus(w, h, people, h * 0.004);
};
