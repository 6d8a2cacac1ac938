/** Two players of a national team hold up its flag, which lies behind this picture: any flag, so only its folds are drawn. */
import type { Drawing, Drawings } from '../drawing';
import { outOfFocus } from '../lens';
import { cast } from '../people/cast';
import { figure } from '../people/figure';
import { type Kit, whiteKit } from '../people/kits';
import { portrait } from '../people/portraits';
import { mirrored, type Stance, stances } from '../people/stances';
import { matt } from '../solid/materials';
import { place } from '../solid/studio';
import { black, clipped, masked, n, path, type Rgb, stop, wash, white } from '../svg';

/** Where the flag lies, as shares of the width and the height. */
const FLAG = { left: 0.184, top: 0.04, wide: 0.632, tall: 0.925 };

/** One fist holds the corner of a cloth beside the head, the other arm is behind the back. */
const holds: Stance = {
  ...stances.standing,
  hip: [0, 0, 0],
  chest: [0, 0.45, 0],
  head: [0, 0.8, 0.03],
  twist: 0,
  look: 0,
  elbows: [
    [-0.3, 0.26, -0.24],
    [0.44, 0.56, 0.16],
  ],
  hands: [
    [-0.14, 0.06, -0.26],
    [0.3, 0.84, 0.22],
  ],
  palms: [undefined, [-0.5, 0, -1]],
  curl: 1.25,
};

/** Cloth hangs from its upper edge: folds open downwards. */
const folds: Drawing = (w, h) => {
  const fold = (x: number, wide: number, colour: Rgb, alpha: number) =>
    path(
      `M${n(w * x)} 0C${n(w * (x + wide * 0.2))} ${n(h * 0.4)} ${n(w * (x - wide * 0.5))} ${n(h * 0.7)} ${n(w * (x - wide * 0.4))} ${n(h)}H${n(w * (x + wide))}C${n(w * (x + wide * 0.7))} ${n(h * 0.6)} ${n(w * (x + wide * 0.6))} ${n(h * 0.3)} ${n(w * (x + wide * 0.16))} 0Z`,
      [stop(0, colour, alpha * 0.5), stop(0.5, colour, alpha), stop(1, colour, alpha)],
    );
  return outOfFocus(
    w,
    h,
    [0.06, 0.25, 0.41, 0.6, 0.8]
      .map((x, i) => fold(x, 0.1 + (i % 2) * 0.03, black, 0.36) + fold(x + 0.095, 0.07, white, 0.26))
      .join(''),
    w * 0.014,
  );
};

const flagHeldUp: Drawing = (w, h) => {
  const kit: Kit = { ...whiteKit, trim: matt(16, 150, 196), shorts: matt(226, 230, 240), number: undefined };
  const { left, top, wide, tall } = FLAG;
  const [x, y, width, height] = [w * left, h * top, w * wide, h * tall];
  return (
    clipped(
      `<g transform="translate(${n(x)} ${n(y)})">${folds(width, height)}</g>`,
      `<rect x="${n(x)}" y="${n(y)}" width="${n(width)}" height="${n(height)}"/>`,
    ) +
    masked(
      portrait(
        [
          ...place(figure({ who: cast.lind, kit, stance: holds, mood: 'laugh', turn: [0, 16, 0], nod: [0, 6, -3] }), {
            at: [-0.95, 0, 0],
          }),
          ...place(
            figure({ who: cast.adou, kit, stance: mirrored(holds), mood: 'laugh', turn: [0, -16, 0], nod: [0, -6, 3] }),
            { at: [0.95, 0, 0] },
          ),
        ],
        matt(80, 220, 240).colour,
        { width: w, height: h, span: 1.72, look: [0, 0.26], distance: 9 },
      ),
      wash(0, 0, w, h, [stop(0, white), stop(0.84, white), stop(1, white, 0)]),
    )
  );
};

export const pictures: Drawings = { flag_held_up: flagHeldUp };
