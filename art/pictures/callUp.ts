/** Three players of a national team behind the banner that calls somebody up; the game sews the flag on it. */
import { admirers } from '../admirers';
import type { Drawing, Drawings } from '../drawing';
import { cast } from '../people/cast';
import { figure } from '../people/figure';
import { upright } from '../people/joys';
import { type Kit, whiteKit } from '../people/kits';
import { portrait } from '../people/portraits';
import { mirrored, type Stance } from '../people/stances';
import { matt } from '../solid/materials';
import { type Part, place } from '../solid/studio';
import { black, glow, masked, stop, wash, white } from '../svg';

const { abs, max, min, sin } = Math;

const kit: Kit = { ...whiteKit, trim: matt(8, 120, 196), shorts: matt(226, 230, 240), shoes: matt(16, 120, 200) };
const cyan = matt(70, 200, 255).colour;

/** Metres: the side of the banner, its middle, and how far it is before the players. */
const SIDE = 1.2;
const MIDDLE = -0.12;
const AHEAD = 0.32;

/** One hand holds the banner's left corner, the other one is behind the cloth. */
const holds: Stance = {
  ...upright,
  hip: [0.02, 0, 0],
  chest: [0.02, 0.45, 0],
  head: [0.0, 0.79, 0.04],
  elbows: [
    [-0.36, 0.16, 0.02],
    [0.32, 0.18, -0.06],
  ],
  hands: [
    [-0.1, 0.4, 0.29],
    [0.24, -0.08, 0.02],
  ],
  palms: [[0.4, 0, -1], undefined],
  curl: [1.35, 0.4],
};
/** In the air, a fist beside the head, the other arm behind whoever is at the right, the feet behind the banner. */
const leaps: Stance = {
  ...upright,
  knees: [
    [-0.16, -0.34, 0.16],
    [0.16, -0.34, 0.16],
  ],
  feet: [
    [-0.16, -0.44, -0.3],
    [0.16, -0.44, -0.3],
  ],
  elbows: [
    [-0.4, 0.76, 0.16],
    [0.42, 0.42, -0.1],
  ],
  hands: [
    [-0.25, 1.02, 0.16],
    [0.56, 0.26, -0.14],
  ],
  palms: [[0.2, 0, 1], undefined],
  curl: [1.35, 0.4],
};

const team = (): Part[] => [
  banner,
  ...place(figure({ who: cast.reya, kit: { ...kit, number: '7' }, stance: leaps, mood: 'laugh', nod: [-3, 0, 3] }), {
    at: [0, 0.13, -0.3],
  }),
  ...place(
    figure({
      who: cast.okoro,
      kit: { ...kit, number: '8' },
      stance: holds,
      mood: 'laugh',
      turn: [0, 8, 0],
      nod: [-3, 4, 5],
    }),
    { at: [-0.5, 0, 0] },
  ),
  ...place(
    figure({
      who: cast.holm,
      kit: { ...kit, number: '14' },
      stance: mirrored(holds),
      mood: 'grin',
      turn: [0, -8, 0],
      nod: [-3, -4, -5],
    }),
    { at: [0.5, 0, 0] },
  ),
];

/** How far the upper edge hangs down between the hands, and the folds that run down from them. */
const sag = (x: number) => 0.05 * (1 - (x / (SIDE / 2)) ** 2);
const fold = (x: number, y: number) => {
  const slack = 0.5 + abs(x);
  return slack * (0.05 * sin(11 * x * (1 - 0.35 * y) + 0.6) + 0.02 * sin(25 * x * (1 - 0.5 * y) + 2 * y));
};

/** How far a point of the cloth is inside its edges; below 0 it is outside. */
const inside = (x: number, y: number) =>
  min(
    SIDE / 2 - abs(x) - 0.014 * (1 + sin(7 * y + 3 * x)),
    SIDE / 2 - sag(x) - y,
    SIDE / 2 - 0.02 + y - 0.012 * sin(9 * x),
  );

const banner: Part = {
  shape: (x, y, z) => {
    const v = y - MIDDLE;
    return max(-inside(x, v), abs(z - AHEAD - fold(x, v)) - 0.006) * 0.6;
  },
  paint: (x, y) => {
    const v = y - MIDDLE,
      hem = inside(x, v);
    if (hem < 0.012 || (hem > 0.024 && hem < 0.03)) return matt(232, 240, 250);
    const t = v / SIDE + 0.5;
    return matt(10, 44 + 34 * t, 96 + 40 * t);
  },
  centre: [0, MIDDLE, AHEAD],
  reach: 0.9,
};

/** The same camera for the whole team and for the square that the banner fills: one fits on the other. */
const shot = (parts: readonly Part[], w: number, h: number, span: number) =>
  portrait(
    parts,
    cyan,
    { width: w, height: h, span, look: [0, MIDDLE], distance: 9 },
    { right: 1.2, left: 0.5, front: 0.86 },
  );

const ACROSS = 1.68;
const GROUND = -1.025;

const calledUp: Drawing = (w, h) => {
  const metre = w / ACROSS;
  const shadow = (x: number, wide: number, strength: number) =>
    glow(w / 2 + x * metre, h / 2 + (MIDDLE - GROUND) * metre, wide * metre, wide * 0.24 * metre, black, strength);
  return (
    shadow(0, 1, 0.7) + [-0.75, -0.4, 0.4, 0.75].map((x) => shadow(x, 0.22, 1)).join('') + shot(team(), w, h, h / metre)
  );
};

/** Those at home who have always believed in him; they come close, where the lamps no longer reach. */
const family: Drawing = (w, h) =>
  masked(
    admirers(w, h, { tint: [20, 130, 214], hot: [150, 214, 255] }, 0, 0.16),
    wash(0, 0, w, h, [stop(0, white), stop(0.8, white), stop(1, white, 0)]),
  );

export const pictures: Drawings = {
  nations_family: family,
  flag_held_up: calledUp,
  bg_national_team_selected_flag: (w, h) => shot(team(), w, h, SIDE),
};
