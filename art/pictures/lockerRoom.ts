/** The team's own room, for good news and for bad: its lamps and lockers stand around whatever is told in the middle. */
import type { Drawing, Drawings } from '../drawing';
import { outOfFocus } from '../brushes/lens';
import { blueKit, type Kit, whiteKit } from '../people/kits';
import { shirt } from '../people/shirt';
import { lit, matt } from '../solid/materials';
import { box, hypot, type Outline, posed, type Vec } from '../solid/shapes';
import { type Material, type Part, photo, place, rgb } from '../solid/studio';
import { sportsBag } from '../things/gear';
import { ball } from '../things/props';
import { clipped, glow, light, n, type Rgb, stop, wash } from '../brushes/svg';

const { abs, exp, max, min } = Math;

/** In metres from the middle of the room: its floor, ceiling, side walls and the wall at its end. */
const FLOOR = -1.12;
const CEILING = 2.1;
const SIDE = 1.9;
const END = -5.4;

const wood = matt(150, 88, 48);
const steel: Material = { colour: rgb(24, 38, 92), rough: 1, glow: rgb(20, 32, 78) };
const lamp: Vec = [1.9, 1.45, 0.95];
const lampLight: Vec = [0.5, 0.42, 0.34];

/** The way from one locker to the next. */
const BAY = 1.7;
const bays = [0, 1, 2].map((i) => -0.95 - i * BAY);

/** What is in a locker has the light of the lamp under its shelf. */
const underLamp = (parts: readonly Part[]): Part[] =>
  parts.map((part) => ({
    ...part,
    paint: (x, y, z) => {
      const own = typeof part.paint === 'function' ? part.paint(x, y, z) : part.paint;
      const near = 1.6 * exp((y - 0.95) * 1.1);
      return lit(own, own.colour.map((c, i) => c * near * lampLight[i]) as unknown as Vec);
    },
  }));

const guests: Kit = { ...whiteKit, trim: blueKit.shirt };

const lockers = (k: 1 | -1): Part[] => {
  const long = BAY * bays.length;
  const along = (wide: number, tall: number, x: number, y: number) =>
    posed(box(wide, tall, long, 0.02), { at: [k * x, y, bays[1]] });
  return [
    ...underLamp([
      { shape: along(0.06, 2.2, SIDE - 0.05, 0.1), paint: wood },
      { shape: along(0.66, 0.09, SIDE - 0.33, -0.62), paint: wood },
      ...[0, 1, 2, 3].map((i) => ({
        shape: posed(box(0.5, 1.6, 0.07, 0.015), { at: [k * (SIDE - 0.25), 0.22, bays[0] + (0.5 - i) * BAY] }),
        paint: wood,
      })),
      ...bays.flatMap((z, i) =>
        place(shirt({ ...(i % 2 ? guests : blueKit), number: (k < 0 ? ['7', '23', '11'] : ['4', '15', '8'])[i] }), {
          at: [k * (SIDE - 0.42), -0.14, z],
          size: 1.5,
          turn: [0, -k * 60, 0],
        }),
      ),
    ]),
    { shape: along(0.6, 0.42, SIDE - 0.3, 1.24), paint: steel },
    { shape: along(0.06, 0.05, SIDE - 0.56, 1), paint: lit(wood, lamp) },
    { shape: along(0.5, 0.46, SIDE - 0.25, -0.89), paint: steel },
    { shape: posed(box(0.1, 4, 10, 0.01), { at: [k * (SIDE + 0.05), 0.4, -0.9] }), paint: steel },
  ];
};

/** A frame of light runs around the ceiling: the title stands in its dark middle. */
const frameOfLight: Outline = (x, z) => {
  const u = abs(x) - 1.1,
    v = abs(z + 1.5) - 2.45;
  return abs(hypot(max(u, 0), max(v, 0)) + min(max(u, v), 0) - 0.4);
};
const ceiling: Part[] = [
  {
    shape: posed(box(2 * SIDE, 0.1, 10, 0.01), { at: [0, CEILING + 0.05, -0.9] }),
    paint: (x, _y, z) => {
      const near = exp(-frameOfLight(x, z) * 4.5);
      return { colour: rgb(16, 30, 96), rough: 1, glow: [0.004 + 0.2 * near, 0.01 + 0.22 * near, 0.05 + 0.32 * near] };
    },
  },
  {
    shape: (x, y, z) => hypot(max(frameOfLight(x, z) - 0.045, 0), max(abs(y - CEILING) - 0.03, 0)) - 0.01,
    paint: lit(wood, lamp),
    centre: [0, CEILING, -1.5],
    reach: 3.4,
  },
];

const polished: Material = { colour: rgb(40, 84, 190), metal: 0.55, rough: 0.2 };

const room: Part[] = [
  ...ceiling,
  { shape: posed(box(2 * SIDE, 0.1, 10, 0.01), { at: [0, FLOOR - 0.05, -0.9] }), paint: polished },
  {
    shape: posed(box(2 * SIDE, 4, 0.1, 0.01), { at: [0, 0.4, END - 0.05] }),
    paint: (x, y) => {
      const near = exp(-((x / 1.2) ** 2) - ((y - 0.6) / 1.1) ** 2);
      return { colour: [0, 0, 0], rough: 1, glow: [0.01 + 0.05 * near, 0.03 + 0.2 * near, 0.14 + 0.6 * near] };
    },
  },
];

const belongings = (): Part[] => [
  ...place(sportsBag(), { at: [-1, FLOOR, -0.35], size: 0.34, turn: [0, 58, 0] }),
  ...place(sportsBag(blueKit.shirt, blueKit.trim), { at: [1.12, FLOOR, -0.7], size: 0.34, turn: [0, -64, 0] }),
  ...place(ball(), { at: [0.86, FLOOR + 0.15, -0.1], size: 0.15, turn: [20, -30, 15] }),
];

const NIGHT: Rgb = [8, 14, 52];

/** Our eyes' height and their way to the room's middle, and how much of it the picture's height shows. */
const EYES = 0.36;
const AWAY = 6;
const SPAN = 5.2;
/** The studio's mirrors see a few metres far: in a model of the room that is all of it. */
const MODEL = 0.68;

const seen = (w: number, h: number, parts: readonly Part[]) =>
  photo(place(parts, { size: MODEL }), {
    width: w,
    height: h,
    span: SPAN * MODEL,
    look: [0, EYES * MODEL],
    distance: AWAY * MODEL,
  });

const lockerRoom: Drawing = (w, h) => {
  // Where the floor begins at the left: beside us and at the end of the room.
  const [near, far] = [3, END].map((z) => {
    const metre = ((h / SPAN) * AWAY) / (AWAY - z);
    return [w / 2 - (SIDE - 0.5) * metre, h / 2 + (EYES - FLOOR) * metre];
  });
  const things = belongings();
  const all = seen(w, h, [...room, ...lockers(1), ...lockers(-1), ...things]);
  return (
    all +
    // The floor is polished, but no mirror.
    clipped(
      outOfFocus(w, h, all, w * 0.008),
      `<path d="M${n(near[0])} ${n(near[1])}L${n(far[0])} ${n(far[1])}H${n(w - far[0])}L${n(w - near[0])} ${n(near[1])}Z"/>`,
    ) +
    seen(w, h, things) +
    light(
      glow(w / 2, h * 0.45, w * 0.5, h * 0.2, [120, 190, 255], 0.2) +
        glow(w / 2, h * 0.07, w * 0.9, h * 0.06, [255, 206, 140], 0.3) +
        glow(w / 2, h * 0.304, w * 0.5, h * 0.03, [255, 206, 140], 0.3),
    ) +
    wash(0, h * 0.58, w, h * 0.42, [stop(0, NIGHT, 0), stop(0.3, NIGHT, 0.4), stop(1, NIGHT, 0.6)])
  );
};

export const pictures: Drawings = { bg_locker_room: lockerRoom };
