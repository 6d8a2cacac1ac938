/** Three players of a national team at a parapet, over which hangs the banner that calls somebody up. The game sews the flag on it. */
import type { Drawing, Drawings } from '../drawing';
import { arms, pose } from '../people/arms';
import { cast } from '../people/cast';
import { figure } from '../people/figure';
import { upright } from '../people/joys';
import { type Kit, whiteKit } from '../people/kits';
import { portrait } from '../people/portraits';
import { mirrored, type Stance } from '../people/stances';
import { matt } from '../solid/materials';
import { common } from '../solid/shapes';
import { type Part, place } from '../solid/studio';

const { abs, atan2, exp, hypot, max, min, sin } = Math;

const kit: Kit = { ...whiteKit, trim: matt(8, 120, 196), shorts: matt(226, 230, 240), shoes: matt(16, 120, 200) };
const cyan = matt(70, 200, 255).colour;

/** Metres: the side of the banner, its middle, and how far it is before the players. */
const SIDE = 1.2;
const MIDDLE = -0.12;
const AHEAD = 0.32;

/** One hand reaches over the banner's left corner, its fingers in front of the cloth; the other one is behind it. */
const holds: Stance = {
  ...upright,
  hip: [0.02, 0, 0],
  chest: [0.02, 0.45, 0],
  head: [0.0, 0.79, 0.04],
  elbows: [
    [-0.27, 0.26, -0.06],
    [0.32, 0.18, -0.06],
  ],
  hands: [
    [-0.125, 0.395, 0.2],
    [0.24, -0.08, 0.02],
  ],
  palms: [[0, -1, 0.3], undefined],
  curl: [0.95, 0.4],
};
/** A fist beside the head, the other arm behind whoever is at the right. */
const rejoices = pose(
  { elbow: [0.42, 0.74, 0.16], hand: [0.3, 1.0, 0.16], palm: [-0.2, 0, 1], curl: 1.35 },
  arms.embraces,
);

/** Metres: how high the parapet's rail is, which runs behind the banner and before the players. */
const RAIL = 0.096;

const players = (): Part[] => [
  ...place(figure({ who: cast.bell, kit: { ...kit, number: '7' }, stance: rejoices, mood: 'bliss', nod: [-6, 0, 5] }), {
    at: [0, 0.07, -0.3],
    size: 1.1,
  }),
  ...place(
    figure({
      who: cast.ren,
      kit: { ...kit, number: '8' },
      stance: holds,
      mood: 'laugh',
      turn: [0, 8, 0],
      nod: [-3, 4, 7],
    }),
    { at: [-0.5, 0, 0], size: 1.1 },
  ),
  ...place(
    figure({
      who: cast.baptiste,
      kit: { ...kit, number: '12' },
      stance: mirrored(holds),
      mood: 'laugh',
      turn: [0, -8, 0],
      nod: [-3, -4, -7],
    }),
    { at: [0.5, 0, 0], size: 1.1 },
  ),
];

/** Behind their banner, down to some height; the cut falls towards us, so that we do not look into it. */
const team = (foot: number): Part[] => [
  banner,
  ...players().map((part) => ({ ...part, shape: common(part.shape, (_x, y, z) => foot - 0.1 * z - y) })),
];

/** How far the upper edge hangs down between the hands, and the folds that run down from them. */
const sag = (x: number) => 0.05 * (1 - (x / (SIDE / 2)) ** 2);
const fold = (x: number, y: number) => {
  const slack = 0.5 + abs(x);
  // Where a hand pulls, folds run together.
  const [aside, down] = [SIDE / 2 - 0.02 - abs(x), SIDE / 2 - y];
  const pulled = 0.045 * exp(-hypot(aside, down) / 0.16) * sin(9 * atan2(aside, down));
  return pulled + slack * (0.05 * sin(11 * x * (1 - 0.35 * y) + 0.6) + 0.02 * sin(25 * x * (1 - 0.5 * y) + 2 * y));
};

/** The cloth is nearer than its middle says, so it is a little smaller than its picture. */
const HALF = SIDE / 2 - 0.026;

/** How far a point of the cloth is inside its edges; below 0 it is outside. */
const inside = (x: number, y: number) =>
  min(HALF - abs(x) - 0.014 * (1 + sin(7 * y + 3 * x)), SIDE / 2 - sag(x) - y, HALF - 0.012 + y - 0.012 * sin(9 * x));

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

/** Metres from edge to edge, and from the middle of the banner to the picture's upper edge. */
const ACROSS = 1.68;
const ABOVE = 1.507;

const calledUp: Drawing = (w) => {
  const tall = (2 * ABOVE * w) / ACROSS;
  return shot(team(RAIL - 0.06), w, tall, 2 * ABOVE);
};

export const pictures: Drawings = {
  flag_held_up: calledUp,
  // The rail lies below this picture, so nothing of the players may cover it.
  bg_national_team_selected_flag: (w, h) => shot(team(RAIL + 0.014), w, h, SIDE),
};
