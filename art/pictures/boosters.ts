/** Boosters and large gifts for helpers. */
import { energy, turnedBolt } from '../things/energy';
import { night } from '../courts/arena';
import { bouquet, flyingBall, glass, icon } from '../compose';
import type { Drawing, Drawings } from '../drawing';
import { bow } from '../things/gifts';
import { flow } from '../things/outlines';
import { skill, turnedStone } from '../things/crystal';
import { blueBall, redBall, turnedBall } from '../things/props';
import { enamel, gold } from '../solid/materials';
import { jewel, plate, polygon, posed, ring } from '../solid/shapes';
import { type Material, type Part, photo, place } from '../solid/studio';
import { css, glow, light, mix, n, type Rgb } from '../brushes/svg';

/** A booster: its thing in a glass ball, held by a golden ring with an arrow going round. */
const booster =
  (thing: () => Part[], tint: Rgb, size: number, aside: (w: number, h: number) => string = () => ''): Drawing =>
  (w, h) => {
    const r = h * 0.41;
    const [cx, cy] = [w / 2, h / 2];
    return (
      aside(w, h) +
      `<circle cx="${n(cx)}" cy="${n(cy)}" r="${n(r)}" fill="${css(mix(tint, night, 0.84))}"/>` +
      light(glow(cx, cy, r, r, tint, 0.9)) +
      photo(thing(), { width: r * 2 * size, height: r * 2 * size, margin: 0.01 }, cx - r * size, cy - r * size) +
      glass(cx, cy, r, tint) +
      photo(
        [
          { shape: posed(ring(1, 0.075), { turn: [90, 0, 0] }), paint: gold },
          ...[1, -1].flatMap((k) =>
            place([{ shape: plate(arrowHead, 0.26, 0.06), paint: gold }], {
              at: [k * 1, k * 0.02, 0.08],
              size: 0.3,
              turn: [0, 0, k > 0 ? 0 : 180],
            }),
          ),
        ],
        { width: h * 0.98, height: h * 0.98, span: 2.42, look: [0, 0] },
        cx - h * 0.49,
        cy - h * 0.49,
      )
    );
  };

const arrowHead = polygon([
  [-0.9, -0.5],
  [0, 0.9],
  [0.9, -0.5],
  [0, -0.16],
]);

/** Wings of enamelled feathers at both sides of a booster, the longest on top. */
const wings = (face: Material) => (w: number, h: number) =>
  photo(
    [-1, 1].flatMap((k) =>
      [0, 1, 2, 3].flatMap((i): Part[] =>
        place(
          [
            { shape: jewel(feather, 0.5, 0.09, 0.05), paint: face },
            { shape: plate((x, y) => feather(x, y) - 0.05, 0.06, 0.02), paint: gold },
          ],
          {
            at: [k * (0.84 - i * 0.03), 0.3 - i * 0.2, -0.3 - i * 0.08],
            size: 0.8 - i * 0.1,
            turn: [0, 0, -k * (50 + i * 19)],
          },
        ),
      ),
    ),
    { width: w, height: h, span: 2.44, look: [0, 0] },
  );

const feather = polygon(
  flow(
    [
      [-0.16, 0],
      [-0.2, 0.5],
      [-0.08, 1],
      [0.14, 1.3],
      [0.18, 0.9],
      [0.2, 0.4],
      [0.14, 0],
    ],
    true,
    6,
  ),
);

const tied = (thing: () => Part[], y: number, z: number, ribbon: Material): Part[] => [
  ...thing(),
  ...place(bow(ribbon), { at: [0, y, z], size: 0.8 }),
];

/** Three balls in flight, the nearest largest. */
const flight =
  (skin: () => Part[], tint: Rgb): Drawing =>
  (w, h) => {
    const one = (x: number, y: number, size: number) =>
      `<g transform="translate(${n(x * w)} ${n(y * h)})">${flyingBall(skin, tint)(Math.round(w * size), Math.round(h * size))}</g>`;
    return one(0.02, 0.0, 0.46) + one(0, 0.55, 0.42) + one(0.2, 0.1, 0.8);
  };

const burstOfBalls: Drawing = (w, h) => {
  const one = (x: number, y: number, size: number) =>
    `<g transform="translate(${n(x * w)} ${n(y * h)})">${flyingBall(blueBall, [0, 148, 246])(Math.round(w * size), Math.round(h * size))}</g>`;
  return (
    light(glow(w / 2, h / 2, w * 0.5, h * 0.5, [40, 140, 255], 0.7)) +
    one(0.14, 0, 0.34) +
    one(0.62, 0.02, 0.36) +
    one(0, 0.36, 0.3) +
    one(0.08, 0.7, 0.3) +
    one(0.68, 0.66, 0.32) +
    one(0.14, 0.14, 0.74)
  );
};

export const pictures: Drawings = {
  icon_booster_energy: booster(turnedBolt, [60, 220, 50], 0.74),
  icon_booster_possession: booster(turnedBall(blueBall), [40, 140, 255], 0.78, wings(enamel(20, 110, 230))),
  icon_booster_skill: booster(turnedStone, [255, 120, 20], 0.74, wings(enamel(240, 96, 8))),
  icon_gift_energy: icon(() => tied(turnedBolt, -0.04, 0.5, { ...gold, rough: 0.24 })),
  icon_gift_skill: icon(() => tied(turnedStone, -0.2, 0.86, { ...gold, rough: 0.24 })),
  icon_gift_energy_jackpot: (w, h) =>
    light(glow(w / 2, h / 2, w * 0.5, h * 0.5, [70, 220, 50], 0.7)) +
    photo(bouquet(energy, [0, -14, 0]), { width: w, height: h, margin: 0.01 }),
  icon_gift_skill_jackpot: (w, h) =>
    light(glow(w / 2, h / 2, w * 0.5, h * 0.5, [255, 120, 20], 0.7)) +
    photo(bouquet(skill, [12, 0, -4]), { width: w, height: h, margin: 0.01 }),
  icon_gift_possession_jackpot: burstOfBalls,
  icon_gift_possession: flight(blueBall, [0, 148, 246]),
  icon_gift_possession_red: flight(redBall, [230, 20, 8]),
};
