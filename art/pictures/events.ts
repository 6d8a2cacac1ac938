/** Bands of seasons, missions and training events. */
import { coin } from '../things/coin';
import { energy } from '../things/energy';
import { bowl, courtFloor, goldLight, night, slate, titleShade, vignette } from '../courts/arena';
import { emeraldLight } from '../backdrops';
import type { Drawing, Drawings } from '../drawing';
import { chalkBoard, climbingCourts, ticket } from '../things/gear';
import { emerald, emeraldBall, specialCards, specialGift, specialShield } from '../things/gifts';
import { bolts } from '../things/bolts';
import { chest, heap } from '../things/heaps';
import { starPoints } from '../things/outlines';
import { skill } from '../things/crystal';
import { heartGem, medal } from '../things/props';
import { branch, goodsBand, shadowUnder } from '../scenes';
import { glyph } from '../solid/letters';
import { enamel, gold, lit } from '../solid/materials';
import { common, cut, cylinder, ellipsoid, limb, melt, posed, ring, type Shape } from '../solid/shapes';
import { type Material, type Part, photo, place } from '../solid/studio';
import { confetti } from '../splashes';
import {
  beam,
  black,
  glow,
  light,
  masked,
  mix,
  n,
  path,
  rays,
  type Rgb,
  sparks,
  stop,
  wash,
  white,
} from '../brushes/svg';

/** The lucky season's grand prize: a golden dish with four lobes, heaped with energy. */
const cloverDish = (): Part[] => {
  // The four lobes sit at 45, 135, 225 and 315 degrees, so the first is centred near x 0.51, z
  // 0.35. The same `grow` goes into all three sizes, which lets one function give both the outer
  // body and the smaller hollow.
  const lobes = (grow: number): Shape =>
    melt(
      0.16,
      ...[0, 1, 2, 3].map((i) =>
        posed(ellipsoid(0.82 + grow, 0.5 + grow, 0.62 + grow), {
          at: [Math.cos(i * 1.571 + 0.785) * 0.72, 0.5, Math.sin(i * 1.571 + 0.785) * 0.5],
        }),
      ),
    );
  // A shape is negative inside, so `y - 0.5` keeps what lies below 0.5, the middle of the lobes.
  // Taking out the lobes that are 0.07 smaller then leaves a thin bowl, open at the top, for the
  // bolts to stand in.
  return [
    {
      shape: cut(
        common(lobes(0), (_x, y) => y - 0.5),
        lobes(-0.07),
      ),
      paint: gold,
    },
    { shape: posed(cylinder(0.5, 0.1, 0.03), { at: [0, 0.04, 0] }), paint: gold },
    ...bolts([0, 0.3, 0.2], 0.88, 2),
  ];
};

/** Velvet with a gold line at both edges and stars that hardly show. */
const velvet = (w: number, h: number, tint: Rgb, faint = 0.05) => {
  const points = starPoints(5, 1, 0.47);
  // All stars are gathered into one path, so a single fill and opacity serve the lot.
  let stars = '';
  const step = h * 0.21;
  // Rows lie only 0.9 of a step apart, so the loop must run one step past the edge. With h = 100 a
  // step is 21: row 5 lands at y = 94.5 and is kept, though 5 * 21 is already beyond 100.
  for (let j = 0; j * step < h + step; j++)
    for (let i = 0; i * step < w + step; i++) {
      // Odd rows move half a step to the right, so their stars stand between those of the rows
      // above and below.
      const [x, y] = [(i + (j % 2) / 2) * step, j * step * 0.9];
      // The margin of 0.16 of a step is wider than the 0.13 by which a star is scaled, so no star
      // is cut by an edge. This also drops the whole first row, at y = 0, and the first star of
      // each even row, at x = 0.
      if (x > w - step * 0.16 || y > h - step * 0.16 || x < step * 0.16 || y < step * 0.16) continue;
      // `b` is subtracted because SVG counts y downwards.
      stars += `M${points.map(([a, b]) => `${n(x + a * step * 0.13)} ${n(y - b * step * 0.13)}`).join('L')}Z`;
    }
  return (
    wash(0, 0, w, h, [
      stop(0, mix(night, tint, 0.42)),
      stop(0.5, mix(night, tint, 0.24)),
      stop(1, mix(night, tint, 0.12)),
    ]) + path(stars, [255, 220, 150], undefined, `fill-opacity="${faint}"`)
  );
};
/**
 * The second line starts at 0.982 of the height and is 0.018 thick, so it ends exactly at the
 * lower edge; change both numbers together. Callers add the lines last, to keep shade and sparks
 * from lying over them.
 */
const goldLines = (w: number, h: number) =>
  [0, h * 0.982]
    .map((y) =>
      wash(
        0,
        y,
        w,
        h * 0.018,
        [
          stop(0, [160, 104, 24]),
          stop(0.3, [255, 214, 120]),
          stop(0.6, [226, 160, 40]),
          stop(0.8, [255, 220, 140]),
          stop(1, [150, 96, 20]),
        ],
        [0, 0, 1, 0],
      ),
    )
    .join('');

/** Half a wreath standing at an edge. */
const podiumHall = (w: number, h: number, tint: Rgb) =>
  bowl({ w, h, tint: mix(tint, slate, 0.5), rim: 0.3, floor: 0.72, lamps: [], glare: 0.4, crowdBlur: 4 }) +
  `<rect width="${w}" height="${h}" fill="#10111a" fill-opacity="0.5"/>` +
  light(
    [0.1, 0.3, 0.7, 0.9]
      .map((x) => beam(w * x, 0, w * 0.02, w * (0.5 + (x - 0.5) * 0.2), h * 0.88, w * 0.24, goldLight, 0.75, 0.4))
      .join('') + glow(w / 2, h * 0.86, w * 0.26, h * 0.11, [255, 214, 140], 1),
  );

/**
 * The ring is turned upright to face the viewer, the coloured disc lies behind it and the thing
 * floats in front. At this size and height the ring just reaches the ground: 0.9 - 0.84 * 1.09 is
 * about -0.02.
 */
const boosterOrb = (thing: () => Part[], paint: Material, x: number): Part[] =>
  place(
    [
      { shape: posed(ring(1, 0.09), { turn: [90, 0, 0] }), paint: gold },
      { shape: posed(ellipsoid(0.98, 0.98, 0.3), { at: [0, 0, -0.3] }), paint },
      ...place(thing(), { at: [0, 0, 0.3], size: 0.7 }),
    ],
    { at: [x, 0.9, -0.1], size: 0.84 },
  );
/** They lean on each other in a chest, each with its face to the viewer. */
const coinsInRows = () =>
  [4, 5, 4, 5].flatMap((count, row) =>
    Array.from({ length: count }, (_, i) => {
      // Counted from the middle of the row: -1.5 to 1.5 for four coins, -2 to 2 for five. The
      // alternating counts put the coins of one row before the gaps of the row behind.
      const side = i - (count - 1) / 2;
      // Each row is 0.16 lower and 0.17 nearer than the last, so it leaves the faces behind it in
      // view. The square of `side` bends a row into an arch: the outer coins of five hang 0.12
      // below the middle one.
      return place(coin(), {
        at: [side * 0.29, 1.2 - row * 0.16 - side * side * 0.03, -0.28 + row * 0.17],
        turn: [-26, side * 9, side * 34 + row * 20],
        size: 0.25,
      });
    }).flat(),
  );
/** A chest full of gold between the two boosters. */
const passGoods = (lacquer?: Material): Part[] => [
  ...boosterOrb(() => place(energy(), { turn: [0, -16, 0] }), enamel(10, 60, 30, 0.1), -3.1),
  ...boosterOrb(() => place(skill(), { turn: [12, 0, -6] }), enamel(84, 30, 8, 0.1), 3.1),
  ...place([...chest(lacquer), ...coinsInRows()], { at: [0, 0, -0.5], size: 1.5 }),
];
/**
 * These fill the gaps between the chest in the middle and the orbs at 3.1 on either side, a little
 * nearer to the viewer than both. The pass of the special season puts its gifts there instead.
 */
const passHeaps = (): Part[] => [
  ...bolts([-1.66, 0, 0.6], 0.46),
  ...heap(6, { at: [1.66, 0, 0.6], wide: 0.56, tall: 0.3, size: 0.34, seed: 4 }),
];
/**
 * `goods` is a function, so the parts are built when the picture is drawn and not when the module
 * loads. Later layers cover earlier ones: the shadow has to come before the photo to lie behind
 * the goods.
 */
const passBand =
  (ground: Rgb, tint: Rgb, goods: () => Part[]): Drawing =>
  (w, h) =>
    velvet(w, h, ground) +
    light(
      rays(w / 2, h * 0.46, w * 0.55, mix(tint, white, 0.25), 0.5, 28) +
        glow(w / 2, h * 0.5, w * 0.44, h * 0.7, tint, 0.6),
    ) +
    shadowUnder(w / 2, h * 0.88, w * 0.34, h * 0.06) +
    photo(
      place(goods(), { turn: [12, 0, 0] }),
      { width: w * 0.84, height: h * 0.86, margin: 0.01, stands: true },
      w * 0.08,
      h * 0.07,
    ) +
    sparks(w * 0.1, h * 0.06, w * 0.8, h * 0.6, 18, [255, 220, 150], h * 0.008) +
    goldLines(w, h);

/** The way up through the courts, over light in the colours of the event. */
const eventModal =
  (top: Rgb, foot: Rgb, tint: Rgb, sign?: Part[]): Drawing =>
  (w, h) =>
    wash(0, 0, w, h, [stop(0, top), stop(1, foot)]) +
    light(
      rays(w / 2, h * 0.6, w * 0.6, mix(tint, white, 0.4), 0.5, 30) +
        glow(w / 2, h * 0.6, w * 0.46, h * 0.7, tint, 0.6),
    ) +
    shadowUnder(w * 0.5, h * 0.89, w * 0.42, h * 0.07) +
    photo(
      place(climbingCourts(sign), { turn: [24, -8, 0] }),
      { width: w * 0.94, height: h * 0.86, margin: 0.01, distance: 16 },
      w * 0.03,
      h * 0.07,
    ) +
    vignette(w, h, 0.4);

/** Court floor with beams that meet on its empty middle. */
const eventFloor =
  (tint: Rgb, board: Rgb, key: Rgb, lamp: Rgb): Drawing =>
  (w, h) => {
    const view = { w, h, near: 1.12, far: 0.5, scale: w / 22 };
    // The beams start far apart and nearly meet below: the one from 0.14 of the width ends at
    // 0.44, the one from 0.86 at 0.56. Each is 0.24 wide at its foot, so they overlap in one pool,
    // which the glow brightens.
    return (
      bowl({ w, h: h * 0.56, tint, rim: 0.3, floor: 0.93, lamps: [], glare: 0.6, crowdBlur: 4 }) +
      courtFloor(view, { board, line: mix(lamp, white, 0.5), left: key, right: key, apron: mix(key, black, 0.4) }) +
      light(
        [0.14, 0.36, 0.64, 0.86]
          .map((x) => beam(w * x, 0, w * 0.02, w * (0.5 + (x - 0.5) * 0.16), h * 0.84, w * 0.24, lamp, 0.8, 0.5))
          .join('') + glow(w / 2, h * 0.82, w * 0.26, h * 0.1, mix(lamp, white, 0.5), 1),
      ) +
      titleShade(w, h) +
      vignette(w, h, 0.55)
    );
  };

/**
 * Each entry is x, y, an angle and a size. The one angle serves for two turns, so -30 gives [10,
 * -30, -24]; the depth is the same for all.
 */
const tickets = (places: readonly (readonly [number, number, number, number])[]): Part[] =>
  places.flatMap(([x, y, t, size]) => place(ticket(), { at: [x, y, 0.4], turn: [10, t, t * 0.8], size }));

/**
 * Ticks and goal lines share these heights, 5.3 apart, so that each tick stays level with its
 * line.
 */
const rows = [4, 9.3, 14.6, 19.9];
/**
 * A tick dips 1.5 below its row and rises to 2.1 above it, between x 1.5 and 6; the goal lines
 * begin at 10. Ticks are a glyph of their own because the board paints them in another, glowing
 * material.
 */
const done = glyph(
  `<g stroke-width="1.6">${rows.map((y) => `<path d="M1.500 ${y}l1.500 1.500l3 -3.600"/>`).join('')}</g>`,
);
const goals = glyph(`<g stroke-width="1.4">${rows.map((y) => `<path d="M10 ${y}h12"/>`).join('')}</g>`);

/** The board with every goal ticked, the medal it has brought leaning on it, and the tickets for the draw. */
const allDone = (): Part[] => [
  ...place(
    chalkBoard(goals, {
      wide: 2.1,
      tall: 1.9,
      marks: done,
      mark: lit(enamel(60, 220, 70, 0.4), [0.02, 0.22, 0.03]),
    }),
    { at: [0, 1.06, 0], turn: [-8, 14, 0] },
  ),
  ...place(medal(gold, enamel(14, 92, 214, 0.4)), { at: [1.26, 0.76, 0.7], size: 0.78, turn: [-6, -12, -6] }),
  ...place(ticket(), { at: [-1.72, 0.86, 0.3], size: 0.62, turn: [-14, 14, 40] }),
  ...place(ticket({ ...gold, rough: 0.3 }), { at: [-1.66, 0.4, 0.7], size: 0.66, turn: [-14, 14, 10] }),
  ...tickets([
    [-1.9, 1.86, 28, 0.3],
    [2.3, 1.6, -26, 0.3],
  ]),
];

/** Drum of wire on its stand, tickets in it and around it. */
const raffleDrum = (): Part[] => {
  // A distance to wire bent around the x axis: a thin tube from which only lengthwise wires and
  // hoops are kept.
  const cage: Shape = (x, y, z) => {
    const r = Math.hypot(y, z);
    // Eighteen wires, one every 20 degrees. The 90 keeps the number positive, since `%` would give
    // a negative rest for negative angles, and being whole it moves no wire. Both ends of the
    // angle's range give 0, so no seam shows.
    const a = ((Math.atan2(y, z) / Math.PI) * 9 + 90) % 1;
    // Turns both fractions back into lengths: 20 degrees are 0.35 radians, times `r` for the arc,
    // and a hoop comes every 1 / 3.4, about 0.29. Hoops thus stand at 0.15, 0.44 and 0.74 on
    // either side of the middle.
    const wire = Math.min(Math.abs(a - 0.5) * r * 0.35, Math.abs(((x * 3.4 + 50) % 1) - 0.5) * 0.29);
    // The largest value wins, so a point must be within the tube's wall, between its ends and on a
    // wire at once. The factor 0.7 understates the distance, so that stepping along by it is less
    // likely to jump over thin wire.
    return Math.max(Math.abs(r - 0.86) - 0.02, Math.abs(x) - 0.95, wire - 0.022) * 0.7;
  };
  // `reach` must enclose the whole cage: its farthest rim is hypot(0.95, 0.88), about 1.3, from
  // the centre. Make it larger if the drum grows. The tickets inside all lie below the axle, the
  // lowest 0.67 from it, well within the radius of 0.86.
  return [
    { shape: posed(cage, { at: [0, 1.3, 0] }), paint: gold, centre: [0, 1.3, 0], reach: 1.35 },
    ...[-1, 1].flatMap((k): Part[] => [
      { shape: posed(ring(0.86, 0.07), { at: [k * 0.95, 1.3, 0], turn: [0, 0, 90] }), paint: gold },
      { shape: limb([k * 1.05, 1.3, 0], [k * 1.2, 0.05, 0.5], 0.06), paint: enamel(120, 20, 24, 0.3) },
      { shape: limb([k * 1.05, 1.3, 0], [k * 1.2, 0.05, -0.5], 0.06), paint: enamel(120, 20, 24, 0.3) },
    ]),
    ...tickets([
      [-0.4, 1, 24, 0.3],
      [0.3, 0.86, -30, 0.32],
      [0.1, 1.2, 60, 0.3],
      [-0.2, 0.76, -12, 0.32],
      [0.5, 1.14, 14, 0.28],
    ]),
  ];
};
/**
 * The drum is set back and turned a little, which leaves the front to the golden ticket. These
 * loose tickets use the scene's measures, those in the drum its own, so they do not turn with it.
 */
const raffle = () => [
  ...place(raffleDrum(), { at: [-0.2, 0, -0.6], turn: [0, -18, 0] }),
  ...bolts([1.9, 0, 0.2], 0.6),
  ...bolts([-2.1, 0, 0.2], 0.52),
  ...place(ticket({ ...gold, rough: 0.3 }), { at: [0, 0.5, 1.2], size: 0.94, turn: [-14, -10, 6] }),
  ...tickets([
    [-1.5, 1.9, 30, 0.34],
    [1.5, 2, -40, 0.36],
    [2.4, 1.3, 20, 0.3],
    [-2.6, 1.2, -24, 0.3],
  ]),
];

/**
 * Each value is a function of width and height. The `heartGem()` handed to the modal is built
 * once, on loading, whereas the reward picture builds its gems at every drawing.
 */
export const pictures: Drawings = {
  bg_clover_last_tier_modal: goodsBand([200, 170, 40], cloverDish, { rays: 1.1, tilt: 15 }),
  bg_mvp_pass: passBand([60, 70, 190], [90, 100, 240], () => [...passGoods(), ...passHeaps()]),
  // The ground has the colour of the open pass, with stars slightly stronger than the default. The
  // vignette comes before the gold lines, so it does not dim them.
  bg_mvp_pass_locked_rewards: (w, h) => velvet(w, h, [60, 70, 190], 0.07) + vignette(w, h, 0.4) + goldLines(w, h),
  // The dark wash follows the branches, so it shades their tops too; it fades out at 0.3 of the
  // height.
  bg_mvp_ranking_rewards: (w, h) =>
    podiumHall(w, h, [214, 140, 60]) +
    branch(w, h, -1) +
    branch(w, h, 1) +
    wash(0, 0, w, h * 0.3, [stop(0, [12, 13, 19], 0.7), stop(1, [12, 13, 19], 0)]) +
    vignette(w, h, 0.4),
  // The beam ends at 0.84 of the height, within the plate's photo, which spans 0.68 to 0.98. The
  // last glow is added after the photo, so its light falls onto the plate and not behind it.
  special_season_bg_mvp_confirm_booster: (w, h) =>
    velvet(w, h, [10, 130, 76], 0.03) +
    light(
      beam(w / 2, 0, w * 0.12, w / 2, h * 0.84, w * 0.34, [150, 255, 200], 0.8, 0.5) +
        glow(w / 2, h * 0.5, w * 0.34, h * 0.6, [30, 170, 100], 0.7),
    ) +
    photo(
      place(
        [
          { shape: cylinder(1, 0.24, 0.04), paint: enamel(8, 84, 50, 0.2) },
          { shape: posed(ring(1, 0.06), { at: [0, 0.12, 0] }), paint: gold },
          { shape: posed(ring(1, 0.05), { at: [0, -0.1, 0] }), paint: gold },
          {
            shape: posed(cylinder(0.9, 0.02), { at: [0, 0.13, 0] }),
            paint: lit(enamel(140, 230, 180, 0.2), [0.1, 0.5, 0.26]),
          },
        ],
        { turn: [16, 0, 0] },
      ),
      { width: w * 0.4, height: h * 0.3 },
      w * 0.3,
      h * 0.68,
    ) +
    light(glow(w / 2, h * 0.8, w * 0.17, h * 0.07, [190, 255, 220], 1)) +
    vignette(w, h, 0.5),
  bg_missions_completed: goodsBand([60, 110, 230], allDone, { rays: 0.8, tall: 0.9 }),
  bg_missions_raffle_win: goodsBand([220, 150, 40], raffle, { rays: 0.9 }),
  bg_trainings_event_modal: eventModal([54, 115, 160], [6, 67, 112], [80, 170, 240]),
  s45_bg_trainings_event_modal: eventModal([160, 54, 54], [112, 6, 6], [255, 110, 110], heartGem()),
  bg_trainings_event_reward: eventFloor([50, 110, 190], [34, 92, 160], [16, 60, 120], [130, 200, 255]),
  // Gems 0 and 3, the outer ones, hang at 0.5 of the height, the inner two at 0.3. Taking off 0.08
  // of the height centres each on its x: at 1000 by 500 the first starts at 80 - 40 = 40.
  s45_bg_trainings_event_reward: (w, h) =>
    eventFloor([190, 50, 50], [150, 40, 44], [110, 14, 20], [255, 170, 170])(w, h) +
    [0.08, 0.2, 0.8, 0.92]
      .map((x, i) =>
        photo(heartGem(), { width: h * 0.16, height: h * 0.16 }, w * x - h * 0.08, h * (i % 3 ? 0.3 : 0.5)),
      )
      .join(''),
  // The mask holds back only confetti and sparks: full at both sides, gone between 0.4 and 0.6 of
  // the width, so the middle stays free for what is shown there. Ground and glow lie outside it
  // and run through.
  anniversary_season_bg_missions_reward: (w, h) =>
    wash(0, 0, w, h, [stop(0, [92, 52, 172]), stop(1, [42, 3, 108])]) +
    light(glow(w / 2, h / 2, w * 0.36, h * 0.7, [170, 120, 255], 0.8)) +
    masked(
      confetti(w, h, [255, 196, 70], 130, 0.2, 14) + sparks(0, 0, w, h, 40, [255, 210, 110], h * 0.008),
      wash(
        0,
        0,
        w,
        h,
        [
          stop(0, white),
          stop(0.26, white, 0.8),
          stop(0.4, white, 0),
          stop(0.6, white, 0),
          stop(0.74, white, 0.8),
          stop(1, white),
        ],
        [0, 0, 1, 0],
      ),
    ) +
    vignette(w, h, 0.4),
  special_season_bg_mvp_pass: passBand(emeraldLight, [60, 220, 140], () => [
    ...passGoods(emerald),
    ...place(specialGift(), { at: [-1.7, 0.46, 0.7], size: 0.58, turn: [0, -30, 0] }),
    ...place(emeraldBall(), { at: [-0.6, 0.36, 1.1], size: 0.38, turn: [20, -30, 15] }),
    ...place(specialShield(), { at: [0.5, 0.5, 1.1], size: 0.44 }),
    ...place(specialCards(), { at: [1.7, 0.6, 0.6], size: 0.62 }),
  ]),
};
