/** Grounds of whole screens: calm where texts and cards lie. */
import { away, bowl, courtFloor, home, vignette } from '../courts/arena';
import { emeraldLight, rehued } from '../backdrops';
import type { Drawing, Drawings } from '../drawing';
import { floorBelowBasket } from '../courts/floors';
import { gym } from '../courts/grounds';
import { sportsBag } from '../things/gear';
import { bottle } from '../things/heaps';
import { outOfFocus } from '../brushes/lens';
import { ball } from '../things/props';
import { matt } from '../solid/materials';
import { box, posed, type Shape } from '../solid/shapes';
import { type Part, photo, place, type Shot } from '../solid/studio';
import { beam, glow, light, masked, n, sparks, stop, wash, white } from '../brushes/svg';

/** Rendered smaller, by this factor, and enlarged: these grounds are softly out of focus anyway. */
const softPhoto = (parts: readonly Part[], w: number, h: number, by: number, shot: Omit<Shot, 'width' | 'height'>) =>
  `<g transform="scale(${by})">${photo(parts, { width: w / by, height: h / by, ...shot })}</g>`;

/** The way to the court: an arched passage with lamps in its walls. */
const tunnel = (): Part[] => {
  // Below 0 inside the passage, above 0 in its walls. Up to y 0.9 it is a box between x -1.1 and
  // 1.1 with its floor at y -1.1; above that, a half circle of radius 1.1 round y 0.9 closes it at
  // y 2. Both formulas give |x| - 1.1 at y 0.9, so wall and vault meet without a step. It ignores
  // z, so the passage has no end of its own.
  const hollow: Shape = (x, y) => (y < 0.9 ? Math.max(Math.abs(x) - 1.1, -1.1 - y) : Math.hypot(x, y - 0.9) - 1.1);
  const concrete = matt(62, 96, 190);
  // The ribs lie 1.1 apart, from z 2.9 down to -2.6. The lamps begin at 2.34 with the same step,
  // so the first five lie between two ribs and the last two behind the last rib. Change one step
  // and the other has to follow, or lamps run into ribs.
  return [
    {
      // The minus sign turns the hollow inside out: what is left is a block 6 wide, 10 high and
      // 8.8 deep with the passage cut right through it. Its corners lie about 7.3 from the centre,
      // within the reach of 8.
      shape: (x, y, z) => Math.max(-hollow(x, y, z), Math.abs(x) - 3, Math.abs(y) - 5, Math.abs(z + 1) - 4.4),
      paint: concrete,
      centre: [0, 0, -1],
      reach: 8,
    },
    ...[0, 1, 2, 3, 4, 5].map((i): Part => ({
      // Taking the absolute value leaves a shell 0.14 thick along the wall, half of it sunk in,
      // and the second term cuts a slice 0.2 deep out of that. The last term drops what lies below
      // y -1, or each rib would also cross the floor at -1.1 as a sill.
      shape: (x, y, z) => Math.max(Math.abs(hollow(x, y, z)) - 0.07, Math.abs(z - 2.9 + i * 1.1) - 0.1, -1 - y),
      paint: matt(16, 28, 84),
      centre: [0, 0.4, 2.9 - i * 1.1],
      reach: 2.6,
    })),
    ...[-1, 1].flatMap((k) =>
      [0, 1, 2, 3, 4, 5, 6].map((i) => ({
        shape: posed(box(0.05, 0.07, 0.72, 0.02), { at: [k * 1.07, 0.72, 2.34 - i * 1.1] }),
        paint: { colour: [0.5, 0.7, 1], rough: 0.5, glow: [0.7, 1.1, 1.9] } as const,
      })),
    ),
  ];
};

/** The own team's bench, out of focus behind three spots of light. */
const benches: Drawing = (w, h) => {
  // Where hall and floor meet. The bowl below gets the height y / 0.94 and the floor share 0.94,
  // so its floor begins at y again: for h = 1000, 553.2 * 0.94 = 520. The sharp floor is given the
  // same share, 0.52, as a plain number, so both must change together.
  const y = h * 0.52;
  // The seat is 0.12 thick round y 0.5, so its top is at 0.56, where bag and bottles are put. The
  // strip is 0.2 of the height and is later moved down by 0.36, so it spans 0.36 to 0.56 and
  // crosses the edge of the floor.
  const bench = softPhoto(
    [
      { shape: posed(box(5, 0.12, 0.6, 0.03), { at: [0, 0.5, 0] }), paint: matt(170, 104, 56) },
      { shape: posed(box(5, 0.5, 0.08, 0.03), { at: [0, 0.98, -0.28], turn: [-8, 0, 0] }), paint: matt(214, 98, 26) },
      ...[-2.1, -0.7, 0.7, 2.1].map((x) => ({
        shape: posed(box(0.1, 0.5, 0.5, 0.02), { at: [x, 0.25, 0] }),
        paint: matt(50, 54, 72),
      })),
      ...place(sportsBag(), { at: [-0.9, 0.56, 0.05], size: 0.34, turn: [0, 14, 0] }),
      ...place(bottle(), { at: [0.2, 0.56, 0.1], size: 0.3 }),
      ...place(bottle(), { at: [0.46, 0.56, 0], size: 0.3 }),
      ...place(ball(), { at: [1.05, 0.78, 0.05], size: 0.2, turn: [20, -30, 15] }),
    ],
    w,
    Math.round(h * 0.2),
    3,
    { span: 1.3, look: [0, 0.58], distance: 9 },
  );
  // Layers from back to front; each covers those before it. The blurred ground includes a plain
  // brown floor, which shows alone down to 0.54 of the height. The sharp boards fade in from there
  // and are full at 0.64. Beams and dark washes follow the boards so that they act on both floors
  // alike.
  return (
    outOfFocus(
      w,
      h,
      bowl({ w, h: y / 0.94, tint: [56, 120, 236], rim: 0.4, floor: 0.94, lamps: [], glare: 1.3 }) +
        wash(0, y, w, h - y, [stop(0, [176, 112, 62]), stop(0.3, [110, 70, 46]), stop(1, [34, 26, 28])]) +
        `<g transform="translate(0 ${n(h * 0.36)})">${bench}</g>`,
      w * 0.007,
    ) +
    // The boards come into focus towards the viewer.
    masked(
      floorBelowBasket(w, h, 0.52, {
        ...gym([196, 128, 70], [22, 84, 176], [120, 76, 46], [255, 226, 190]),
        arcs: [
          [150, 88, 50],
          [150, 88, 50],
        ],
      }),
      wash(0, 0, w, h, [stop(0, white, 0), stop(0.54, white, 0), stop(0.64, white), stop(1, white)]),
    ) +
    light(
      [0.19, 0.5, 0.81]
        .map(
          (x) =>
            beam(w * x, 0, w * 0.06, w * x, h * 0.615, w * 0.3, [255, 208, 140], 0.85, 0.4) +
            glow(w * x, h * 0.6, w * 0.155, h * 0.026, [255, 226, 180], 1),
        )
        .join(''),
    ) +
    // The team's colour and the evening's behind those who wait.
    light(
      glow(w / 2, h * 0.4, w * 0.8, h * 0.14, [40, 130, 255], 0.3) +
        glow(w / 2, h * 0.2, w * 0.7, h * 0.09, [255, 130, 60], 0.5),
    ) +
    wash(0, 0, w, h * 0.26, [stop(0, [12, 13, 19], 0.7), stop(0.6, [12, 13, 19], 0.4), stop(1, [12, 13, 19], 0)]) +
    wash(0, h * 0.66, w, h * 0.34, [
      stop(0, [12, 13, 19], 0),
      stop(0.6, [12, 13, 19], 0.2),
      stop(1, [12, 13, 19], 0.5),
    ]) +
    vignette(w, h, 0.45)
  );
};

export const pictures: Drawings = {
  // The hall is a small blurred picture, 0.6 by 0.36 of the screen, laid where the passage opens,
  // so it must come before the tunnel, whose walls cover its edges. Its bowl has the floor at 0.8
  // of 0.3 h, which is 0.24 h, and its court begins at 0.66 of 0.36 h, nearly the same height.
  bg_join_team: (w, h) =>
    wash(0, 0, w, h, [stop(0, [10, 18, 50]), stop(1, [10, 18, 50])]) +
    `<g transform="translate(${n(w * 0.2)} ${n(h * 0.33)})">${outOfFocus(w * 0.6, h * 0.36, bowl({ w: w * 0.6, h: h * 0.3, tint: [255, 176, 96], rim: 0.3, floor: 0.8, glare: 1.4 }) + courtFloor({ w: w * 0.6, h: h * 0.36, near: 1.3, far: 0.66, scale: w * 0.04 }, { board: [214, 146, 78], line: [250, 246, 236], left: home, right: away, apron: [180, 112, 60] }), w * 0.005)}</g>` +
    // Rendered at a third, its arches would have steps.
    softPhoto(tunnel(), w, h, 1.5, { span: 5.2, look: [0, 0.5], distance: 6.4 }) +
    light(
      glow(w / 2, h * 0.5, w * 0.7, h * 0.24, [255, 150, 70], 0.85) +
        glow(w / 2, h * 0.5, w * 0.34, h * 0.15, [255, 206, 140], 0.6),
    ) +
    wash(0, 0, w, h, [
      stop(0, [10, 16, 48], 0.7),
      stop(0.3, [10, 16, 48], 0.16),
      stop(0.64, [10, 16, 48], 0.16),
      stop(0.72, [10, 16, 48], 0.6),
      stop(1, [10, 16, 48], 0.8),
    ]) +
    // The hall's light falls on the way to it, that of the lamps on the walls.
    light(
      beam(w / 2, h * 0.662, w * 0.5, w / 2, h, w * 1.1, [255, 160, 90], 1, 0) +
        glow(w / 2, h * 0.5, w * 0.3, h * 0.15, [255, 180, 90], 0.9) +
        glow(w / 2, h * 0.668, w * 0.3, h * 0.02, [255, 214, 160], 0.7) +
        [0, 1].map((x) => glow(w * x, h * 0.46, w * 0.32, h * 0.22, [50, 120, 255], 0.6)).join(''),
    ) +
    vignette(w, h, 0.3),
  bg_gifts_screen: benches,
  // Only the benches are rehued; the pools of light and the sparks are added afterwards and so
  // keep their gold. The three pools repeat the places and sizes of those in benches and have to
  // move with them.
  special_season_bg_gifts_screen: (w, h) =>
    rehued(benches, emeraldLight)(w, h) +
    light([0.19, 0.5, 0.81].map((x) => glow(w * x, h * 0.6, w * 0.155, h * 0.026, [255, 206, 110], 0.9)).join('')) +
    sparks(0, h * 0.1, w, h * 0.5, 30, [255, 206, 110], h * 0.0014, 5),
};
