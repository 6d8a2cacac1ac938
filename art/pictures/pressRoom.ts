/** Where news is told: whoever sits behind the microphones points up at it, or has none today. */
import type { Drawing, Drawings } from '../drawing';
import { newspaper } from '../things/courtside';
import { cast, type Person } from '../people/cast';
import { figure } from '../people/figure';
import { upright } from '../people/joys';
import type { Expressed } from '../people/moods';
import { whiteKit } from '../people/kits';
import { portrait } from '../people/portraits';
import type { Stance } from '../people/stances';
import { ball } from '../things/props';
import { studioLamp } from '../things/studioLamp';
import { enamel, iron, matt, silver } from '../solid/materials';
import { box, cylinder, hypot, limb, posed, sphere, type Vec } from '../solid/shapes';
import { type Material, type Part, photo, place, rgb } from '../solid/studio';
import { at, beam, glow, light, line, mix, n, type Rgb, stop, wash, white } from '../brushes/svg';

const { abs, cos, max, sin } = Math;

const wall: Rgb = [16, 92, 122];
const night: Rgb = [8, 16, 30];
const lamp: Rgb = [255, 236, 206];

const shrugs: Stance = {
  ...upright,
  chest: [0, 0.47, 0],
  head: [0.02, 0.825, 0.015],
  elbows: [
    [-0.36, 0.2, 0.1],
    [0.36, 0.2, 0.1],
  ],
  hands: [
    [-0.41, 0.46, 0.26],
    [0.41, 0.46, 0.26],
  ],
  palms: [
    [0.2, 1, 0.5],
    [-0.2, 1, 0.5],
  ],
  curl: 0.16,
};

/** Straight up, where the news stands. */
const pointsUp: Stance = {
  ...upright,
  chest: [0, 0.47, 0],
  head: [-0.01, 0.83, 0.015],
  elbows: [
    [-0.38, 0.42, 0.12],
    [0.34, 0.16, 0.12],
  ],
  hands: [
    [-0.42, 0.78, 0.2],
    [0.4, 0.36, 0.3],
  ],
  palms: [
    [0.3, 0.1, 1],
    [-0.2, 1, 0.5],
  ],
  curl: [{ curl: 1.35, index: 0 }, 0.16],
};

const TABLE = 0.1;
const steel: Material = { colour: [0.12, 0.13, 0.17], metal: 1, rough: 0.35 };
const foam: Material = { colour: rgb(58, 62, 76), rough: 1 };

/** The signs of the stations, on a field from -1 to 1. */
const signs = {
  ring: (x, y) => abs(hypot(x, y) - 0.48) < 0.15,
  peak: (x, y) => y > -0.5 && y < 0.62 - 1.5 * abs(x),
  bars: (x, y) => abs(x) < 0.6 && abs(y) < 0.62 && abs(abs(y) - 0.22) > 0.1,
} satisfies Record<string, (x: number, y: number) => boolean>;

/** Soft and full of pores. */
const windscreen: Part = {
  shape: (x, y, z) =>
    (hypot(x, (y - 0.145) * 0.82, z) - 0.07 + 0.0016 * sin(x * 400) * sin(y * 400 + 1) * sin(z * 400 + 2)) * 0.8,
  paint: foam,
  centre: [0, 0.145, 0],
  reach: 0.1,
};
/** Woven wire, held by a smooth ring. */
const grille: Part[] = [
  {
    shape: posed(sphere(0.066), { at: [0, 0.135, 0] }),
    paint: (x, y) => {
      const wire = max(cos((x + y) * 420), cos((x - y) * 420));
      return wire > 0.45 ? silver : iron;
    },
  },
  { shape: posed(cylinder(0.07, 0.009, 0.004), { at: [0, 0.135, 0] }), paint: silver },
];

interface Microphone {
  x: number;
  tall: number;
  colour: Material;
  sign: keyof typeof signs;
  head: readonly Part[];
}

/** On its stand, it leans towards whoever speaks. */
const microphone = ({ x, tall, colour, sign, head }: Microphone): Part[] => {
  const foot: Vec = [x * 1.12, TABLE, 0.64],
    neck: Vec = [x, TABLE + tall, 0.6];
  return [
    { shape: posed(cylinder(0.055, 0.022, 0.008), { at: foot }), paint: steel },
    { shape: limb(foot, neck, 0.012), paint: silver },
    ...place(
      [
        {
          shape: box(0.125, 0.11, 0.125, 0.014),
          paint: (u, v, w) => (w > 0.055 && signs[sign](u / 0.06, v / 0.055) ? matt(246, 247, 252) : colour),
        },
        { shape: posed(cylinder(0.034, 0.05, 0.006), { at: [0, 0.07, 0] }), paint: silver },
        ...head,
      ],
      { at: neck, turn: [-10, x * -36, x * 30] },
    ),
  ];
};

const MICROPHONES: readonly Microphone[] = [
  { x: -0.38, tall: 0.07, colour: enamel(20, 116, 236, 0.3), sign: 'peak', head: [windscreen] },
  { x: -0.2, tall: 0.11, colour: enamel(246, 176, 16, 0.3), sign: 'bars', head: grille },
  { x: -0.02, tall: 0.045, colour: enamel(214, 24, 30, 0.3), sign: 'ring', head: [windscreen] },
  { x: 0.16, tall: 0.1, colour: enamel(20, 156, 84, 0.3), sign: 'peak', head: [windscreen] },
  { x: 0.34, tall: 0.07, colour: enamel(130, 62, 220, 0.3), sign: 'bars', head: grille },
];

interface Speaker {
  who: Person;
  stance: Stance;
  mood: Expressed;
  nod: Vec;
  number: string;
}

const atTheTable = ({ number, ...speaker }: Speaker): Part[] => [
  ...place(figure({ ...speaker, kit: { ...whiteKit, shirt: matt(236, 96, 16), trim: matt(244, 244, 250), number } }), {
    at: [0, -0.04, 0],
  }),
  {
    shape: posed(box(3.4, 0.05, 0.34, 0.015), { at: [0, TABLE - 0.025, 0.62] }),
    paint: enamel(20, 44, 74, 0.3),
  },
  {
    shape: posed(box(3.3, 0.7, 0.04, 0.01), { at: [0, TABLE - 0.4, 0.8] }),
    paint: (_x, y) =>
      y > TABLE - 0.09 ? { colour: rgb(255, 120, 20), rough: 0.5, glow: [0.5, 0.14, 0.01] } : matt(16, 40, 66),
  },
  ...MICROPHONES.flatMap(microphone),
  ...place(ball(), { at: [-0.57, TABLE + 0.115, 0.62], size: 0.115, turn: [20, -30, 15] }),
  ...place(newspaper(), { at: [0.56, TABLE + 0.12, 0.6], size: 0.125, turn: [-14, -16, -4] }),
];

/** The wall before which everybody is photographed: balls and peaks in turn. */
const marks = (w: number, h: number) => {
  const step = w * 0.105,
    r = step * 0.21;
  let all = '';
  for (let row = 0; row * step * 0.8 < h; row++)
    for (let i = 0; i < 11; i++) {
      const [x, y] = [(i - (row % 2) / 2) * step, (row + 0.4) * step * 0.8];
      all += at(
        x,
        y,
        (i + row) % 2
          ? `<circle r="${n(r)}" fill="none" stroke="#fff" stroke-width="${n(r * 0.16)}"/>` +
              line(
                `M${n(-r)} 0H${n(r)}M0 ${n(-r)}V${n(r)}M${n(-r * 0.7)} ${n(-r * 0.7)}Q0 0 ${n(-r * 0.7)} ${n(r * 0.7)}M${n(r * 0.7)} ${n(-r * 0.7)}Q0 0 ${n(r * 0.7)} ${n(r * 0.7)}`,
                white,
                r * 0.13,
              )
          : `<path d="M${n(-r * 1.3)} ${n(r * 0.7)}L${n(-r * 0.2)} ${n(-r * 0.9)}L${n(r * 0.3)} ${n(-r * 0.1)}L${n(r * 0.6)} ${n(-r * 0.5)}L${n(r * 1.4)} ${n(r * 0.7)}Z" fill="#fff"/>`,
      );
    }
  return `<g opacity="0.13">${all}</g>`;
};

/** The game's sign in light tubes: a ball that rises behind two peaks. */
const tubes = (x: number, y: number, r: number) => {
  const warm: Rgb = [255, 132, 40],
    cool: Rgb = [150, 226, 255];
  const tube = (d: string, hue: Rgb) =>
    [
      [0.2, 0.16],
      [0.11, 0.3],
      [0.05, 1],
    ]
      .map(([width, alpha]) => line(d, width < 0.1 ? mix(hue, white, 0.55) : hue, r * width, alpha))
      .join('');
  return (
    light(glow(x, y, r * 2.6, r * 2.2, warm, 0.4)) +
    at(
      x,
      y,
      tube(`M${n(-r * 0.98)} ${n(r * 0.2)}A${n(r)} ${n(r)} 0 1 1 ${n(r * 0.98)} ${n(r * 0.2)}`, warm) +
        tube(
          `M0 ${n(-r)}V${n(-r * 0.1)}M${n(-r * 0.72)} ${n(-r * 0.69)}Q${n(-r * 0.3)} ${n(-r * 0.3)} ${n(-r * 0.42)} ${n(r * 0.02)}M${n(r * 0.72)} ${n(-r * 0.69)}Q${n(r * 0.3)} ${n(-r * 0.3)} ${n(r * 0.4)} ${n(-r * 0.02)}`,
          warm,
        ) +
        tube(
          `M${n(-r * 1.5)} ${n(r * 0.95)}L${n(-r * 0.5)} ${n(r * 0.02)}L${n(r * 0.08)} ${n(r * 0.56)}L${n(r * 0.5)} ${n(r * 0.14)}L${n(r * 1.5)} ${n(r * 0.95)}Z`,
          cool,
        ),
    )
  );
};

/** How far from the middle the lamps stand, as a share of the width. */
const ASIDE = 0.268;

/** Polished boards in front of the wall, on which the lamps stand and shine. */
const floor = (w: number, h: number) => {
  const y = h * 0.845;
  return (
    wash(0, y, w, h - y, [stop(0, [30, 58, 92]), stop(1, [12, 26, 50])]) +
    wash(0, y - h * 0.012, w, h * 0.012, [stop(0, [8, 30, 50]), stop(1, [4, 16, 30])]) +
    light([-1, 1].map((k) => glow(w * (0.5 + k * ASIDE), h * 0.885, w * 0.13, h * 0.025, lamp, 0.45)).join(''))
  );
};

/** The lamps stand at both sides of the sign and look at whoever speaks. */
const lamps = (w: number, h: number) => {
  const [unit, width] = [w * 0.053, w * 0.26];
  const tall = (h * 0.75) / unit;
  return ([-1, 1] as const)
    .map((k) => {
      const x = w * (0.5 + k * ASIDE);
      return (
        light(glow(x, h * 0.13, w * 0.3, h * 0.22, lamp, 0.5)) +
        photo(
          studioLamp(tall, [16, k * -22, 0]),
          { width, height: h, span: h / unit, look: [0, tall - (h * 0.37) / unit], distance: 60 },
          Math.round(x - width / 2),
        ) +
        light(glow(x - k * w * 0.015, h * 0.14, w * 0.1, w * 0.09, lamp, 0.4))
      );
    })
    .join('');
};

const wallAndFloor: Drawing = (w, h) =>
  wash(0, 0, w, h, [stop(0, wall), stop(1, [10, 60, 92])]) +
  marks(w, h) +
  light(glow(w / 2, h * 0.68, w * 0.5, h * 0.42, [70, 200, 230], 0.6));

const speaks = (w: number, h: number, speaker: Speaker, span = 2.78) =>
  portrait(place(atTheTable(speaker), { turn: [5, 0, 0] }), rgb(120, 220, 255), {
    width: w,
    height: h,
    span,
    look: [0, span / 2 - 0.155],
    distance: 6,
  }) + wash(0, h * 0.86, w, h * 0.14, [stop(0, night, 0), stop(1, night, 0.5)]);

const noNews: Drawing = (w, h) =>
  wallAndFloor(w, h) +
  // The text lies in the lamps' lee.
  wash(0, 0, w, h, [
    stop(0, night, 0.5),
    stop(0.3, night, 0.35),
    stop(0.5, night, 0.45),
    stop(0.75, night, 0),
    stop(1, night, 0.1),
  ]) +
  tubes(w / 2, h * 0.22, w * 0.125) +
  floor(w, h) +
  lamps(w, h) +
  light(
    [-1, 1]
      .map((k) => beam(w * (0.5 + k * 0.235), h * 0.14, w * 0.1, w * (0.5 - k * 0.05), h, w * 0.7, lamp, 0.3, 0.1))
      .join(''),
  ) +
  speaks(w, h, { who: cast.dore, stance: shrugs, mood: 'grin', nod: [-7, 6, -9], number: '5' }, 3.15);

const news: Drawing = (w, h) =>
  wallAndFloor(w, h) +
  wash(0, 0, w, h, [stop(0, night, 0.6), stop(0.4, night, 0.4), stop(0.7, night, 0)]) +
  floor(w, h) +
  light([-1, 1].map((k) => beam(w * (0.5 + k * 0.3), 0, w * 0.08, w / 2, h, w * 0.7, lamp, 0.3, 0.1)).join('')) +
  speaks(w, h, { who: cast.okoro, stance: pointsUp, mood: 'laugh', nod: [-4, -8, 6], number: '7' });

export const pictures: Drawings = { bg_no_news: noNews, bg_news: news };
