/** What shows where there is nothing to show yet: a hall after everybody has left, one lamp over what has stayed. */
import { bowl } from '../arena';
import { newspaper, podium } from '../courtside';
import type { Drawing, Drawings } from '../drawing';
import { groundBelow } from '../floors';
import { gym } from '../grounds';
import { outOfFocus } from '../lens';
import { cloud } from '../noise';
import { blueKit } from '../people/kits';
import { shirt } from '../people/shirt';
import { ball } from '../props';
import { shadowUnder } from '../scenes';
import { mirroredBelow } from '../sideline';
import { bronze, enamel, gold, matt, silver } from '../solid/materials';
import { box, limb, posed } from '../solid/shapes';
import { type Material, type Part, photo, place } from '../solid/studio';
import { trophy } from '../trophies';
import { beam, black, css, glow, light, line, masked, n, stop, wash, white } from '../svg';

const steel: Material = { colour: [0.2, 0.22, 0.28], metal: 1, rough: 0.35 };
const lamp = [255, 214, 160] as const;
const night = [16, 17, 25] as const;

interface Left {
  /** Metres that fill the picture's width, and how many of them the things take. */
  across: number;
  wide: number;
  /** Where the things stand, as a share of the height. */
  foot: number;
  things: () => Part[];
}

/** The things stand beyond the side line, `foot` down the picture; whatever is written above them has a dark ground. */
const leftBehind =
  ({ across, wide, foot, things }: Left): Drawing =>
  (w, h) => {
    const horizon = foot - 0.24;
    const wall = foot - 0.09;
    const metre = w / across;
    const tall = Math.round(metre * 1.5);
    const standing = `<g transform="translate(0 ${n(h * foot - tall)})">${photo(place(things(), { turn: [9, 0, 0] }), {
      width: w,
      height: tall,
      span: 1.5,
      look: [0, 0.71],
      distance: 11,
      exposure: 0.85,
    })}</g>`;
    const floor = groundBelow(w, h, wall, gym([150, 98, 56], [150, 98, 56], [58, 62, 88], lamp), (x, y) => {
      const k = (y / h - horizon) / (foot - horizon);
      return [(1.6 * x) / (metre * k) + 4, 16.2 + 9 / k - 9];
    });
    return (
      outOfFocus(
        w,
        h,
        bowl({ w, h: (h * wall) / 0.94, tint: [96, 112, 170], rim: 0.34, floor: 0.94, lamps: [], glare: 0.4 }),
        h * 0.006,
      ) +
      floor +
      wash(0, 0, w, h, [
        stop(0, night, 0.16),
        stop(wall - 0.1, night, 0.26),
        stop(foot, night, 0.1),
        stop(1, night, 0.4),
      ]) +
      mirroredBelow(w, h, h * (foot - 0.004), standing, 0.75) +
      // The lamp hangs above: below the seats it is darkest.
      shadowUnder(w / 2, h * (foot - 0.014), metre * wide * 0.42, h * 0.013, 0.9) +
      standing +
      // The lamp reaches the middle, the rest is guessed.
      masked(
        `<rect width="${w}" height="${h}" fill="${css(night)}"/>`,
        `<rect width="${w}" height="${h}" fill="#fff" fill-opacity="0.34"/>` +
          glow(w / 2, h * (foot - 0.05), metre * 2.1, h * 0.34, black, 0.9),
      ) +
      light(
        beam(w / 2, -h * 0.1, w * 0.05, w / 2, h * foot, w * 0.62, lamp, 0.4, 0.5) +
          glow(w / 2, h * (foot + 0.035), w * 0.42, h * 0.05, lamp, 0.42),
      )
    );
  };

const plank = (y: number, z: number, tall: number, deep: number, lean = 0): Part => ({
  shape: posed(box(2.5, tall, deep, 0.025), { at: [0, y, z], turn: [lean, 0, 0] }),
  paint: (x, v, u) => {
    const grain = 0.62 + 0.5 * cloud(x * 1.3 + 9 * y, (v + u) * 60) + 0.2 * cloud(x * 0.7, 7 * y + z);
    return matt(172 * grain, 104 * grain, 56 * grain);
  },
});

const bench = (): Part[] => [
  ...[-0.14, 0.02, 0.18].map((z) => plank(0.45, z, 0.05, 0.14)),
  ...[0.66, 0.86].map((y, i) => plank(y, -0.26 - i * 0.04, 0.15, 0.05, -10)),
  ...[-1, 1].flatMap((k): Part[] => [
    { shape: limb([k * 0.98, 0.42, -0.2], [k * 0.98, 0.96, -0.34], 0.028), paint: steel },
    { shape: limb([k * 0.98, 0.02, 0.2], [k * 0.98, 0.42, 0.14], 0.03), paint: steel },
    { shape: limb([k * 0.98, 0.02, -0.3], [k * 0.98, 0.42, -0.18], 0.03), paint: steel },
    { shape: limb([k * 0.98, 0.4, 0.24], [k * 0.98, 0.4, -0.24], 0.026), paint: steel },
  ]),
];

const chair = (x: number, number: string): Part[] => [
  { shape: posed(box(0.5, 0.07, 0.46, 0.03), { at: [x, 0.45, 0.04] }), paint: enamel(34, 40, 66, 0.4) },
  {
    shape: posed(box(0.48, 0.46, 0.05, 0.03), { at: [x, 0.78, -0.22], turn: [-7, 0, 0] }),
    paint: enamel(34, 40, 66, 0.4),
  },
  ...[-1, 1].flatMap((k): Part[] => [
    { shape: limb([x + k * 0.21, 0.02, 0.24], [x + k * 0.2, 0.42, 0.2], 0.02), paint: steel },
    { shape: limb([x + k * 0.21, 0.02, -0.26], [x + k * 0.2, 0.9, -0.24], 0.02), paint: steel },
  ]),
  ...place(shirt({ ...blueKit, number }), { at: [x, 0.52, -0.2], size: 0.86 }),
];

/** A hall's floor from behind the base line, so faint that it suits whatever stands on it: warm wood below the blue night. */
const faintFloor: Drawing = (w, h) => {
  const floor = groundBelow(
    w,
    h,
    0,
    { ...gym([190, 116, 62], [64, 92, 200], [46, 40, 70], [255, 226, 190]), line: [236, 214, 196] },
    (x, y) => {
      const k = (y / h + 0.12) / 1.12;
      return [7 / k - 20.4, 7.5 + (10 * x) / (w * k)];
    },
  );
  return masked(
    floor + light(glow(w / 2, h * 0.62, w * 0.4, h * 0.3, [255, 178, 100], 0.4)),
    wash(0, 0, w, h, [stop(0, white, 0), stop(0.3, white, 0.14), stop(0.62, white, 0.4), stop(1, white, 0.3)]),
  );
};

/** The season's three best cups have kept their places. */
const honours = (): Part[] => [
  ...place(podium(enamel(34, 62, 150, 0.24)), { size: 0.64 }),
  ...(
    [
      [0, 1.26, gold],
      [-0.94, 0.9, silver],
      [0.94, 0.68, bronze],
    ] as const
  ).flatMap(([x, y, metal]) =>
    place(trophy('cup', metal), { at: [x * 0.64, (y + 0.06) * 0.64 + 0.25, 0], size: 0.25 }),
  ),
];

/** Four lamps on the beam that carries the roof; the nearer the ground, the less is left of their light. */
const roofLamps: Drawing = (w, h) => {
  const cool = [214, 226, 255] as const;
  const strut = Array.from(
    { length: 25 },
    (_, i) => `${i ? 'L' : 'M'}${n((w * (i - 0.5)) / 23)} ${n(h * (i % 2 ? 0.025 : 0.1))}`,
  );
  return (
    line(`M0 ${n(h * 0.025)}H${w}M0 ${n(h * 0.1)}H${w}${strut.join('')}`, [120, 132, 172], h * 0.008, 0.5) +
    [0.14, 0.38, 0.62, 0.86]
      .map((x) => {
        const [cx, cy, wide, tall] = [w * x, h * 0.15, w * 0.085, h * 0.036];
        return (
          beam(cx, cy, wide, w * (0.5 + (x - 0.5) * 1.3), h, w * 0.42, cool, 0.34, 0) +
          glow(cx, cy, wide * 2.4, h * 0.2, cool, 0.34) +
          wash(
            cx - wide / 2,
            cy - tall / 2,
            wide,
            tall,
            [stop(0, cool, 0.6), stop(1, white, 0.7)],
            undefined,
            tall / 3,
          ) +
          line(`M${n(cx)} ${n(h * 0.1)}V${n(cy - tall / 2)}`, [120, 132, 172], h * 0.01, 0.7)
        );
      })
      .join('')
  );
};

export const pictures: Drawings = {
  modal_lamps: roofLamps,
  modal_floor: faintFloor,
  bg_team_rankings: leftBehind({ across: 3.5, wide: 2.1, foot: 0.9, things: honours }),
  bg_no_news: leftBehind({
    across: 4.6,
    wide: 2.5,
    foot: 0.84,
    things: () => [
      ...bench(),
      ...place(newspaper(), { at: [-0.42, 0.7, -0.08], size: 0.22, turn: [-16, 14, 4] }),
      ...place(ball(), { at: [0.42, 0.62, 0.02], size: 0.145, turn: [20, -30, 15] }),
    ],
  }),
  bg_no_friends: leftBehind({
    across: 6.2,
    wide: 7.2,
    foot: 0.935,
    things: () =>
      ['12', '7', '11', '23', '4', '15', '9', '30', '8', '21', '5'].flatMap((number, i) =>
        chair((i - 5) * 0.66, number),
      ),
  }),
};
