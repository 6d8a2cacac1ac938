/** Trophies. Places 1 to 3 differ in metal only, so their outlines are equal to the pixel. */
import { flow, star } from './outlines';
import { handles, chased, wings } from './goldsmith';
import { hand } from '../people/hands';
import { type Kit, whiteKit } from '../people/kits';
import { statue } from '../people/player';
import { type Stance, stances } from '../people/stances';
import { ball, seams } from './props';
import { enamel, gold, iron } from '../solid/materials';
import { box, cylinder, hypot, jewel, type Point, polygon, posed, ring, type Shape, turned } from '../solid/shapes';
import { type Material, type Part, place } from '../solid/studio';

/**
 * Builds the trophies by name: trophy looks the builder up in trophies, calls it with the metal
 * and tilts the finished parts by 9 degrees. Bodies are profiles spun by lathe, with balls, stars,
 * handles or a figure placed on them, and base closes them off below. Profiles start at -0.74,
 * just under the top of the base's coloured band at -0.72, so the two overlap without a gap.
 * Moving the base therefore means moving the feet as well.
 */
const { cos, sin } = Math;

/** Turned body from half an outline, foot to rim; the inside is closed a little below the rim. */
const lathe = (half: readonly Point[], steps = 8): Shape => {
  // The profile is rounded, then mirrored to close the outline. The 16 points of the cup give 121
  // on one side and 242 in all. Profiles begin and end at x = 0.001, so the mirrored ends lie next
  // to each other and do not coincide.
  const skin = flow(half, false, steps);
  return turned(polygon([...skin, ...[...skin].reverse().map(([x, y]): Point => [-x, y])], 420));
};

/** Round base: dark stone, a band in the colour of the competition, metal rings above and below. */
const base = (colour: Material, metal: Material, y = -0.8, r = 0.46): Part[] => [
  { shape: posed(cylinder(r, 0.13, 0.02), { at: [0, y - 0.13, 0] }), paint: iron },
  { shape: posed(cylinder(r * 0.93, 0.16, 0.015), { at: [0, y, 0] }), paint: colour },
  { shape: posed(cylinder(r * 0.97, 0.035, 0.014), { at: [0, y - 0.07, 0] }), paint: metal },
  { shape: posed(cylinder(r * 0.97, 0.04, 0.014), { at: [0, y + 0.09, 0] }), paint: metal },
];

/**
 * Skin and seam are the same metal, so the seams show by their grooves alone.
 */
const metalBall = (metal: Material): Part[] => ball(metal, metal);

/**
 * The profile climbs from the foot over stem and bowl to the rim at 0.92, then turns inwards and
 * down to the axis at 0.76, which closes the cup just below its rim.
 */
const cup = (metal: Material): Part[] => [
  {
    shape: chased(
      lathe([
        [0.001, -0.74],
        [0.34, -0.74],
        [0.32, -0.66],
        [0.14, -0.54],
        [0.09, -0.38],
        [0.17, -0.29],
        [0.1, -0.2],
        [0.24, -0.08],
        [0.39, 0.16],
        [0.45, 0.46],
        [0.46, 0.72],
        [0.54, 0.84],
        [0.54, 0.92],
        [0.43, 0.91],
        [0.38, 0.84],
        [0.001, 0.76],
      ]),
      -0.14,
      0.24,
      14,
      0.034,
    ),
    paint: metal,
  },
  { shape: posed(ring(0.465, 0.03), { at: [0, 0.7, 0] }), paint: metal },
  ...handles(metal, [0.4, 0.42], [0.2, 0.36], 0.052),
  ...place([{ shape: jewel(star, 0.6, Infinity, 0.08), paint: metal }], {
    at: [0, 0.42, 0.45],
    size: 0.24,
    turn: [-4, 0, 0],
  }),
  ...base(enamel(226, 140, 0), metal),
];

/**
 * The bowl closes at 0.5 and the ball's lowest point is at 0.47, so the ball sits slightly sunk
 * and does not float. The base is narrower here to suit the slimmer foot.
 */
const league = (metal: Material): Part[] => [
  {
    shape: chased(
      lathe([
        [0.001, -0.74],
        [0.32, -0.74],
        [0.28, -0.66],
        [0.11, -0.52],
        [0.075, -0.32],
        [0.14, -0.25],
        [0.09, -0.18],
        [0.19, -0.06],
        [0.29, 0.2],
        [0.31, 0.4],
        [0.37, 0.5],
        [0.36, 0.55],
        [0.22, 0.53],
        [0.001, 0.5],
      ]),
      -0.1,
      0.34,
      12,
      0.028,
    ),
    paint: metal,
  },
  ...wings(metal),
  ...place(metalBall(metal), { at: [0, 0.74, 0], size: 0.27, turn: [14, -24, 8] }),
  ...base(enamel(146, 24, 22), metal, -0.8, 0.42),
];

/**
 * Five pillars in a ring; 1.2566 is 72 degrees in radians, while turn takes degrees. Raising each
 * centre by half its height puts all the feet at -0.72, and the tops climb from -0.3 to 0.38. The
 * column in the middle carries the dish and the ball.
 */
const playoffs = (metal: Material): Part[] => [
  ...[0, 1, 2, 3, 4].map((i) => ({
    shape: posed(box(0.17, 0.42 + i * 0.17, 0.17, 0.016), {
      at: [0.2 * cos(i * 1.2566 - 2.4), -0.72 + (0.42 + i * 0.17) / 2, 0.2 * sin(i * 1.2566 - 2.4)],
      turn: [0, -i * 72 + 10, 0],
    }),
    paint: metal,
  })),
  { shape: posed(cylinder(0.15, 1.2, 0.02), { at: [0, -0.14, 0] }), paint: metal },
  {
    shape: lathe([
      [0.001, 0.36],
      [0.15, 0.38],
      [0.2, 0.46],
      [0.3, 0.52],
      [0.29, 0.56],
      [0.001, 0.54],
    ]),
    paint: metal,
  },
  ...place(metalBall(metal), { at: [0, 0.72, 0], size: 0.32, turn: [14, -24, 8] }),
  ...base(enamel(104, 46, 186), metal),
];

/**
 * Bowl and lid are separate profiles that meet at 0.36, so each can have its own chasing. The star
 * stands astride the knob: its lower tips reach down to about 0.62, below the knob's top at 0.72.
 */
const supercup = (metal: Material): Part[] => [
  {
    shape: chased(
      lathe([
        [0.001, -0.74],
        [0.34, -0.74],
        [0.3, -0.66],
        [0.12, -0.54],
        [0.08, -0.42],
        [0.14, -0.36],
        [0.1, -0.3],
        [0.26, -0.16],
        [0.44, 0.08],
        [0.47, 0.28],
        [0.52, 0.34],
        [0.5, 0.38],
        [0.001, 0.36],
      ]),
      -0.26,
      0.16,
      14,
      0.032,
    ),
    paint: metal,
  },
  {
    shape: chased(
      lathe([
        [0.001, 0.36],
        [0.47, 0.38],
        [0.46, 0.42],
        [0.34, 0.54],
        [0.14, 0.62],
        [0.06, 0.66],
        [0.07, 0.7],
        [0.001, 0.72],
      ]),
      0.4,
      0.62,
      14,
      0.014,
    ),
    paint: metal,
  },
  ...handles(metal, [0.46, 0.12], [0.22, 0.27], 0.05, 0.12),
  ...place([{ shape: jewel(star, 0.5, Infinity, 0.1), paint: metal }], { at: [0, 0.91, 0], size: 0.36 }),
  ...base(enamel(18, 132, 52), metal),
];

const globe = (metal: Material): Part[] => [
  {
    // Grooves like those of the ball but deeper, 0.05 at the seam. Past 1.1 the seams are skipped,
    // as they cannot touch the surface there.
    shape: (x, y, z) => {
      const r = hypot(x, y, z);
      return r - 1 + (r < 1.1 ? 0.05 * Math.max(0, 1 - seams(x, y, z) / 0.05) : 0);
    },
    // The metal lines end at 0.04, just inside the groove that fades out at 0.05.
    paint: (x, y, z) => (seams(x, y, z) < 0.04 ? metal : enamel(12, 150, 168)),
    centre: [0, 0, 0],
    reach: 1.02,
  },
];

/**
 * The hands are mirrored by k and stand at either side of the globe's lower half, which reaches
 * down to 0.08.
 */
const worldNationsCup = (metal: Material): Part[] => [
  ...[1, -1].flatMap((k) =>
    place(hand(0.55, metal), { at: [k * 0.33, 0.12, 0.02], turn: [0, -k * 90, -k * 14], size: 0.56 }),
  ),
  {
    shape: lathe([
      [0.001, -0.74],
      [0.34, -0.74],
      [0.28, -0.64],
      [0.2, -0.5],
      [0.2, -0.36],
      [0.26, -0.24],
      [0.001, -0.2],
    ]),
    paint: metal,
  },
  ...place(globe(metal), { at: [0, 0.48, 0], size: 0.4, turn: [12, -24, 10] }),
  ...base(enamel(10, 170, 190), metal),
];

/**
 * Copies both the kit and the person in it, so the shared whiteKit keeps its own build.
 */
const champion: Kit = { ...whiteKit, who: { ...whiteKit.who, build: 1.3 } };
/**
 * Starts from the standing pose and replaces the joints named here. The hands belong to the star
 * in mvp: after its scale of 0.76 and lift of 0.08 they are near x = 0.26, y = 0.82, beside the
 * star's lower tips at 0.28 and 0.71. Move one and the other must follow. The feet come down at
 * about -0.63, on top of the disc.
 */
const lifting: Stance = {
  ...stances.standing,
  hip: [0.02, -0.05, 0.02],
  chest: [-0.02, 0.4, 0],
  head: [0, 0.77, 0.06],
  twist: -6,
  look: 4,
  elbows: [
    [-0.6, 0.64, 0.06],
    [0.58, 0.66, 0.06],
  ],
  hands: [
    [-0.34, 0.98, 0.1],
    [0.34, 0.98, 0.1],
  ],
  palms: [
    [0.8, 0.5, 0.2],
    [-0.8, 0.5, 0.2],
  ],
  knees: [
    [-0.34, -0.42, 0.17],
    [0.27, -0.46, 0.04],
  ],
  feet: [
    [-0.42, -0.92, 0.06],
    [0.35, -0.95, -0.06],
  ],
};

/** A broad player who lifts a great star over his head. */
const mvp = (metal: Material, prize = metal): Part[] => [
  ...place(statue(lifting, metal, champion), { at: [0, 0.08, 0], size: 0.76, turn: [0, -8, 0] }),
  ...place([{ shape: jewel(star, 0.6, Infinity, 0.1), paint: prize }], {
    at: [0, 1.1, 0.08],
    size: 0.48,
    turn: [0, -8, 0],
  }),
  { shape: posed(cylinder(0.5, 0.07, 0.03), { at: [0, -0.67, 0] }), paint: metal },
  ...base(iron, metal, -0.78, 0.56),
];

/**
 * The keys are also the allowed kinds, since Trophy is derived from them. The builders are called
 * with the metal alone, so the star of mvp takes the figure's metal.
 */
export const trophies = { cup, league, playoffs, supercup, worldNationsCup, mvp };
export type Trophy = keyof typeof trophies;

/** Seen from slightly above, so that rims and base show their roundness. */
export const trophy = (kind: Trophy, metal: Material = gold): Part[] =>
  place(trophies[kind](metal), { turn: [9, 0, 0] });
