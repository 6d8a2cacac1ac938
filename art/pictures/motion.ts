/** Pieces that animated documents move: sizes and anchors are theirs. */
import { coin } from '../things/coin';
import { energy } from '../things/energy';
import { cast, flyingBall, icon } from '../compose';
import type { Drawing, Drawings } from '../drawing';
import { badge, cutOut, ivory } from '../things/marks';
import { bolt } from '../things/outlines';
import { glove } from '../people/hands';
import { skill } from '../things/crystal';
import { ball, blueBall, guard, level } from '../things/props';
import { glyph } from '../solid/letters';
import { enamel, gold, lit } from '../solid/materials';
import { cut, limb, melt, plate, polygon, posed, sphere, type Vec } from '../solid/shapes';
import { type Material, type Part, photo, place, rgb } from '../solid/studio';
import { black, glow, light, masked, mirror, mix, n, path, type Rgb, stop, wash, white } from '../brushes/svg';

const turn: Vec = [20, -30, 15];
const call = glyph(
  '<path d="M12 4V13.5" stroke-width="5"/><circle cx="12" cy="20" r="2.8" fill="#000" stroke="none"/>',
);
const ink: Material = { colour: [0.02, 0.018, 0.03], rough: 0.3 };
const alert = (face: Material) =>
  icon(() => badge(face, call, ink, { colour: [0.95, 0.9, 0.8], metal: 1, rough: 0.2 }), [0, 0, 0], 0.03);

const down = polygon([
  [-0.3, 2.2],
  [0.3, 2.2],
  [0.3, -0.9],
  [0.9, -0.9],
  [0, -2],
  [-0.9, -0.9],
  [-0.3, -0.9],
]);
const wedge = polygon([
  [-0.34, 1],
  [0.34, 1],
  [0.34, 0.06],
  [0.86, 0.06],
  [0, -1],
  [-0.86, 0.06],
  [-0.34, 0.06],
]);

/** The energy bolt of the header as a vessel: its silhouette, its glass, and what is in it. */
const vessel = (): Part => ({
  shape: plate((x, y) => bolt(x, y) - 0.07, 0.34, 0.06, 0.03),
  paint: { colour: [0.008, 0.014, 0.016], rough: 0.6 },
});
const vesselGlass = (): Part => ({
  shape: cut(
    vessel().shape,
    plate((x, y) => bolt(x, y) + 0.06, 1),
  ),
  paint: { colour: rgb(196, 255, 170), metal: 0.6, rough: 0.2, glow: rgb(30, 90, 20) },
});

const chevronSign =
  (colour: Rgb, turned: boolean): Drawing =>
  (w, h) => {
    const d = (k: number) =>
      `M${n(w * (0.3 - k))} ${n(h * 0.12)}L${n(w * (0.52 + k * 0.4))} ${n(h * 0.12)}L${n(w * (0.82 + k))} ${n(h * 0.5)}L${n(w * (0.52 + k * 0.4))} ${n(h * 0.88)}H${n(w * (0.3 - k))}L${n(w * (0.6 - k))} ${n(h * 0.5)}Z`;
    const sign =
      light(glow(w * 0.55, h / 2, w * 0.44, h * 0.48, colour, 0.7)) +
      path(d(0), [stop(0, mix(colour, white, 0.5)), stop(0.4, colour), stop(1, mix(colour, black, 0.3))]);
    return turned ? mirror(sign, w) : sign;
  };

const flying: Drawing = (w, h) =>
  `<g transform="translate(0 ${n(h * 0.14)})">${flyingBall(blueBall, [0, 148, 246])(w, Math.round(h * 0.72))}</g>`;
const lightSpot: Drawing = (w, h) =>
  glow(w / 2, h / 2, w * 0.46, h * 0.2, white, 1, -48) + glow(w / 2, h / 2, w * 0.3, h * 0.12, white, 0.8, -48);

export const pictures: Drawings = {
  '19_balls_2/ball': icon(ball, turn, 0.005),
  Icon_Shoot_Completed: icon(ball, turn, 0.005),
  'loading/ball': icon(ball, turn, 0.005),
  'loading/white_ball': icon(
    () => ball({ colour: [1, 1, 1], rough: 0.5, glow: [0.3, 0.31, 0.34] }, { colour: [0.2, 0.21, 0.28], rough: 0.6 }),
    turn,
    0.005,
  ),
  Alert_Orange: alert(enamel(248, 112, 6, 0.16)),
  Alert_Yellow: alert(enamel(255, 196, 10, 0.16)),
  Arrow: (width, height) => photo(cast(down, ivory), { width, height, margin: 0.01 }),
  Arrow_Player: icon(() => [
    ...cutOut((x, y) => wedge(x, y) - 0.09, ivory, 0.26, [0, 0, -0.06]),
    ...cutOut(wedge, enamel(248, 104, 6, 0.16), 0.36, [0, 0, 0.06]),
  ]),
  Energy_Shape: icon(() => [vessel()], [0, -16, 0]),
  'Energy-Mask': (w, h) =>
    icon(() => [vesselGlass()], [0, -16, 0])(w, h) +
    path(`M${n(w * 0.48)} ${n(h * 0.08)}H${n(w * 0.7)}L${n(w * 0.36)} ${n(h * 0.52)}H${n(w * 0.24)}Z`, [
      stop(0, white, 0.5),
      stop(1, white, 0.05),
    ]),
  Energy_Drop: icon(() => [
    {
      shape: melt(0.3, posed(sphere(0.6), { at: [0, -0.4, 0] }), limb([0, -0.1, 0], [0, 0.94, 0], 0.34, 0.03)),
      paint: lit(enamel(60, 230, 50, 0.08), rgb(10, 110, 10)),
    },
  ]),
  Energy_Liquid: (w, h) => {
    const wave = (y: number, k: number) =>
      `M0 ${n(h * y)}C${n(w * 0.14)} ${n(h * (y - k))} ${n(w * 0.22)} ${n(h * (y - k))} ${n(w * 0.34)} ${n(h * y)}S${n(w * 0.54)} ${n(h * (y + k))} ${n(w * 0.67)} ${n(h * y)}S${n(w * 0.88)} ${n(h * (y - k))} ${w} ${n(h * y)}V${h}H0Z`;
    return (
      path(wave(0.13, 0.11), [stop(0, [24, 138, 40]), stop(1, [10, 84, 26])]) +
      path(wave(0.17, -0.1), [stop(0, [150, 255, 110]), stop(0.12, [70, 226, 56]), stop(1, [20, 140, 34])]) +
      glow(w * 0.3, h * 0.5, w * 0.2, h * 0.3, [200, 255, 160], 0.35)
    );
  },
  Mask_Attack_Button_Matchplay: (w, h) =>
    `<rect width="${w}" height="${h}" rx="${n(h * 0.2)}" fill="#fff" fill-opacity="0.5"/>`,
  Mask_Collect_Button: (w, h) =>
    `<rect width="${w}" height="${h}" rx="${n(h * 0.17)}" fill="#fff" fill-opacity="0.5"/>`,
  'Mask_Attack_Button_Matchplay/Glow': lightSpot,
  'Mask_Collect_Button/Glow': lightSpot,
  Shadow: (w, h) => glow(w / 2, h / 2, w / 2, h / 2, black, 1),
  Tap_Circle: (w, h) =>
    masked(
      glow(w / 2, h / 2, w / 2, h / 2, white, 1.6),
      `<rect width="${w}" height="${h}" fill="#fff"/><circle cx="${n(w / 2)}" cy="${n(h / 2)}" r="${n(w * 0.3)}" fill="#000"/>`,
    ) +
    `<circle cx="${n(w / 2)}" cy="${n(h / 2)}" r="${n(w * 0.32)}" fill="none" stroke="#fff" stroke-width="${n(w * 0.07)}"/>`,
  home_possession: flying,
  away_possession: (w, h) => mirror(flying(w, h), w),
  block: icon(
    () => [
      ...place(ball(), { at: [0.52, 0.3, -0.6], size: 0.78, turn }),
      ...place(glove(enamel(0, 128, 240, 0.2)), { at: [-0.26, -0.16, 0.4], turn: [0, 24, 8] }),
    ],
    [0, 0, 0],
    0.04,
  ),
  energy: icon(energy, [0, -16, 0], 0.04),
  gold: icon(coin, [-2, -20, 0], 0.04),
  level: icon(level, [-4, 12, 0], 0.04),
  shield: icon(guard, [-4, 12, 0], 0.04),
  special_shield: icon(() => guard(enamel(6, 140, 78), gold), [-4, 12, 0], 0.04),
  skill: icon(skill, [12, 0, -6], 0.04),
  blue_arrow: chevronSign([0, 116, 206], false),
  red_arrow: chevronSign([226, 20, 8], true),
  'intro_animation/image_2': (w, h) =>
    masked(
      wash(0, h * 0.03, w, h * 0.94, [
        stop(0, [34, 36, 50], 0.96),
        stop(0.5, [16, 17, 25], 0.96),
        stop(1, [28, 30, 42], 0.96),
      ]) +
        wash(0, h * 0.03, w, h * 0.018, [stop(0, [255, 214, 150]), stop(1, [255, 180, 90])]) +
        wash(0, h * 0.952, w, h * 0.018, [stop(0, [255, 200, 120]), stop(1, [255, 160, 70])]),
      wash(0, 0, w, h, [stop(0, white, 0), stop(0.26, white), stop(0.74, white), stop(1, white, 0)], [0, 0, 1, 0]),
    ),
};
