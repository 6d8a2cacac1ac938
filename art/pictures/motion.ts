/** Pieces that animated documents move: sizes and anchors are theirs. */
import { cast, flyingBall, icon } from '../compose';
import type { Drawing, Drawings } from '../drawing';
import { bolt, starPoints } from '../outlines';
import { hand } from '../players';
import { badge, ball, basket, blueBall, clover, coin, cutOut, energy, guard, ivory, level, net, skill } from '../props';
import { glyph } from '../solid/letters';
import { enamel, gold, lit, silver } from '../solid/materials';
import {
  common,
  cut,
  limb,
  melt,
  plate,
  polygon,
  type Pose,
  posed,
  ring,
  type Shape,
  sphere,
  type Vec,
} from '../solid/shapes';
import { type Material, type Part, photo, place, rgb } from '../solid/studio';
import {
  black,
  dice,
  glow,
  light,
  line,
  masked,
  mirror,
  mix,
  n,
  path,
  rays,
  type Rgb,
  sparks,
  stop,
  wash,
  white,
} from '../svg';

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

/** Burst whose core is not the middle of the picture: the document turns it there. */
const burstAt =
  (x: number, y: number, tint: Rgb, strength = 1, count = 26): Drawing =>
  (w, h) => {
    const reach = Math.min(x, y, 1 - x, 1 - y) * w;
    const [cx, cy] = [x * w, y * h];
    return (
      rays(cx, cy, reach, mix(tint, white, 0.3), strength * 1.2, count) +
      glow(cx, cy, reach, reach, tint, strength) +
      glow(cx, cy, reach * 0.45, reach * 0.45, mix(tint, white, 0.8), strength)
    );
  };

const basketFromSide = (paint: Material) => {
  const all = basket(paint, { board: [1.8, 1.2], lift: 0.42, ring: 0.3 });
  return place([all[0], all[1], all[2], all[3], all[4]], { turn: [6, -62, 0] });
};
const netAlone = (paint: Material) => [
  ...place([net(0.3, 0)], { turn: [10, 0, 0] }),
  ...place([{ shape: ring(0.3, 0.03), paint }], { turn: [10, 0, 0] }),
];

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

/** Splinters flying away from the broken shield, a star of light behind them. */
const shatter =
  (tint: Rgb, splinter: Rgb): Drawing =>
  (w, h) => {
    const [cx, cy] = [(307 / 570) * w, (255 / 571) * h];
    const reach = Math.min(cx, cy, w - cx, h - cy);
    const roll = dice(12);
    let shards = '';
    for (let i = 0; i < 30; i++) {
      const a = (i / 30) * Math.PI * 2 + roll() * 0.2;
      const far = reach * (0.46 + roll() * 0.44);
      const size = reach * (0.04 + roll() * 0.07);
      const [x, y] = [cx + Math.cos(a) * far, cy + Math.sin(a) * far];
      const corner = (t: number, k: number) =>
        `${n(x + Math.cos(a + t) * size * k)} ${n(y + Math.sin(a + t) * size * k)}`;
      shards += path(`M${corner(0, 1.7)}L${corner(2, 0.8)}L${corner(4.1, 1)}Z`, [
        stop(0, mix(splinter, white, 0.7)),
        stop(1, mix(splinter, black, 0.2)),
      ]);
    }
    const spikes = starPoints(14, reach * 0.94, reach * 0.4, 7)
      .map(([x, y]) => `${n(cx + x)} ${n(cy - y)}`)
      .join('L');
    return (
      glow(cx, cy, reach, reach, tint, 1) +
      path(`M${spikes}Z`, mix(tint, white, 0.2), undefined, 'fill-opacity="0.35"') +
      rays(cx, cy, reach, mix(tint, white, 0.6), 1.6, 22) +
      glow(cx, cy, reach * 0.62, reach * 0.62, white, 1) +
      shards
    );
  };

const redFace = enamel(206, 16, 12, 0.12);
const turnedShield = (face: Material, rim: Material) => place(guard(face, rim), { turn: [-4, 12, 0] });

/** The shield in three pieces: the cracks are the same for every colour. */
const brokenShield = (face: Material, rim: Material) => {
  const parts = guard(face, rim);
  const crack = (x: number, y: number) => x - 0.1 + 0.14 * Math.sin(y * 7) + 0.06 * Math.sin(y * 17);
  const cross = (x: number, y: number) => y + 0.1 - 0.3 * x + 0.07 * Math.sin(x * 13);
  const piece = (inside: Shape, pose: Pose) =>
    place(
      parts.map((part) => ({
        ...part,
        shape: common(part.shape, (x, y, z) => inside(x, y, z) * 0.6),
        centre: [0, 0, 0] as const,
        reach: 1.4,
      })),
      pose,
    );
  return place(
    [
      ...piece((x, y) => crack(x, y), { at: [-0.17, 0.06, 0], turn: [0, 0, 7] }),
      ...piece((x, y) => Math.max(-crack(x, y), -cross(x, y)), { at: [0.2, 0.12, 0], turn: [0, 0, -9] }),
      ...piece((x, y) => Math.max(-crack(x, y), cross(x, y)), { at: [0.14, -0.16, 0.1], turn: [0, 0, -20] }),
    ],
    { turn: [-4, 12, 0] },
  );
};

/** Curved stroke of light that sweeps around a box; both ends fade. */
const swish =
  (behind: boolean): Drawing =>
  (w, h) => {
    const y = behind ? 0.24 : 0.76;
    const arc = (k: number) => {
      const bow = (behind ? -1 : 1) * h * (0.3 + k * 0.04);
      const [a, b] = [h * (0.5 - (behind ? -1 : 1) * 0.16), h * (0.5 + (behind ? 1 : -1) * 0.04)];
      return `M${n(w * (0.06 + k * 0.02))} ${n(a)}Q${n(w * 0.5)} ${n(h * y + bow)} ${n(w * (0.94 - k * 0.02))} ${n(b)}`;
    };
    const fade = wash(
      0,
      0,
      w,
      h,
      [
        stop(0, white, 0),
        stop(0.08, white, 0),
        stop(0.3, white),
        stop(0.72, white),
        stop(0.93, white, 0),
        stop(1, white, 0),
      ],
      [0, 0, 1, 0],
    );
    return masked(
      line(arc(0), [255, 170, 40], h * 0.2, 0.22) +
        line(arc(0), [255, 196, 70], h * 0.12, 0.45) +
        line(arc(1), [255, 226, 140], h * 0.06, 0.8) +
        line(arc(2), [255, 252, 236], h * 0.026, 1),
      fade,
    );
  };

/** Sparks that shoot up out of an opening at the lower middle. */
const fountain =
  (tint: Rgb): Drawing =>
  (w, h) => {
    const roll = dice(31);
    const [cx, cy] = [w * 0.5, h * 0.9];
    let out = '';
    for (let i = 0; i < 70; i++) {
      const a = -Math.PI / 2 + (roll() - 0.5) * 1.5;
      const far = h * (0.14 + 0.68 * roll() ** 0.7);
      const [x, y] = [cx + Math.cos(a) * far * 0.62, cy + Math.sin(a) * far];
      const r = h * (0.004 + 0.012 * roll() ** 2);
      out +=
        glow(x, y, r * 5, r * 5, tint, 0.7) +
        path(
          `M${n(x)} ${n(y - r * 2.4)}l${n(r * 0.6)} ${n(r * 1.8)}l${n(r * 1.8)} ${n(r * 0.6)}l${n(-r * 1.8)} ${n(r * 0.6)}l${n(-r * 0.6)} ${n(r * 1.8)}l${n(-r * 0.6)} ${n(-r * 1.8)}l${n(-r * 1.8)} ${n(-r * 0.6)}l${n(r * 1.8)} ${n(-r * 0.6)}Z`,
          mix(tint, white, 0.2 + roll() * 0.8),
        );
    }
    return (
      glow(cx, h * 0.66, w * 0.34, h * 0.33, tint, 0.8) +
      glow(cx, h * 0.84, w * 0.24, h * 0.15, mix(tint, white, 0.7), 0.9) +
      out
    );
  };

const bonusGlow: Drawing = (w, h) =>
  rays(w / 2, h / 2, w * 0.5, [120, 190, 255], 0.7, 34) +
  glow(w / 2, h / 2, w * 0.5, h * 0.5, [40, 130, 255], 1) +
  glow(w / 2, h / 2, w * 0.26, h * 0.26, [190, 226, 255], 0.8);

/** Slanted sheet of light that shoots in from the side. */
const panelOfLight =
  (colour: Rgb, turned: boolean): Drawing =>
  (w, h) => {
    const slant = h * 0.34;
    const d = `M0 0H${n(w - slant)}L${w} ${h}H0Z`;
    const sheet =
      path(
        d,
        [
          stop(0, mix(colour, black, 0.5), 0),
          stop(0.4, mix(colour, black, 0.2), 0.75),
          stop(1, mix(colour, white, 0.12)),
        ],
        [0, 0, 1, 0],
      ) +
      line(
        `M${n(w - slant - h * 0.02)} ${n(h * 0.02)}L${n(w - h * 0.028)} ${n(h * 0.98)}`,
        mix(colour, white, 0.75),
        h * 0.025,
      ) +
      line(
        `M${n(w - slant - h * 0.16)} ${n(h * 0.03)}L${n(w - h * 0.17)} ${n(h * 0.97)}`,
        mix(colour, white, 0.5),
        h * 0.01,
        0.6,
      );
    return turned ? mirror(sheet, w) : sheet;
  };

const flying: Drawing = (w, h) =>
  `<g transform="translate(0 ${n(h * 0.14)})">${flyingBall(blueBall, [0, 148, 246])(w, Math.round(h * 0.72))}</g>`;
const lightSpot: Drawing = (w, h) =>
  glow(w / 2, h / 2, w * 0.46, h * 0.2, white, 1, -48) + glow(w / 2, h / 2, w * 0.3, h * 0.12, white, 0.8, -48);

export const pictures: Drawings = {
  '19_balls_2/ball': icon(ball, turn, 0.005),
  Icon_Shoot_Completed: icon(ball, turn, 0.005),
  'loading/ball': icon(ball, turn, 0.005),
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
      ...place(hand(0.5, enamel(0, 128, 240, 0.2)), { at: [-0.26, -0.16, 0.4], turn: [0, 24, 8] }),
    ],
    [0, 0, 0],
    0.04,
  ),
  energy: icon(energy, [0, -16, 0], 0.04),
  gold: icon(coin, [-8, -18, 0], 0.04),
  level: icon(level, [-4, 12, 0], 0.04),
  shield: icon(guard, [-4, 12, 0], 0.04),
  special_shield: icon(() => guard(enamel(6, 140, 78), gold), [-4, 12, 0], 0.04),
  skill: icon(skill, [12, 0, -6], 0.04),
  blueBasket: icon(() => basketFromSide(enamel(0, 128, 240, 0.3))),
  redBasket: icon(() => basketFromSide(enamel(212, 14, 6, 0.3))),
  blueBasketNet: icon(() => netAlone(enamel(0, 128, 240, 0.3))),
  redBasketNet: icon(() => netAlone(enamel(212, 14, 6, 0.3))),
  blue_arrow: chevronSign([0, 148, 246], false),
  red_arrow: chevronSign([226, 20, 8], true),
  hoop_win: burstAt(388 / 729, 336 / 729, [255, 180, 40], 1.1),
  'collect/glow': burstAt(388 / 729, 336 / 729, [255, 255, 255], 0.9, 18),
  lucky_pick_glow: burstAt(0.5, 0.5, [255, 190, 60], 1, 34),
  broken_shield_image: shatter([255, 60, 40], [230, 40, 26]),
  special_season_broken_shield_image: shatter([70, 220, 120], [232, 170, 44]),
  icon_shield_red_header: (width, height) => photo(turnedShield(redFace, silver), { width, height, margin: 0.01 }),
  'shooting/special_season_icon_shield': (width, height) =>
    photo(turnedShield(enamel(6, 140, 78), gold), { width, height, margin: 0.01 }),
  icon_shield_red_broken: icon(() => brokenShield(redFace, silver)),
  special_season_icon_shield_broken: icon(() => brokenShield(enamel(6, 140, 78), gold)),
  img_0: swish(false),
  img_4: swish(true),
  img_0_flare: swish(false),
  img_4_flare: swish(true),
  'missions-gift-open-animation/img_1': fountain([255, 196, 70]),
  'missions-gift-open-animation/img_5': bonusGlow,
  'gift-open-animation/img_1': fountain([255, 196, 70]),
  'gift-open-animation/img_5': bonusGlow,
  'intro_animation/image_0': panelOfLight([0, 128, 230], false),
  'intro_animation/image_1': panelOfLight([206, 14, 8], true),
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
  lucky_pick_clover: (w, h) =>
    light(glow(w / 2, h / 2, w / 2, h / 2, [120, 220, 60], 0.7)) +
    photo(
      [
        ...place(clover({ ...gold, rough: 0.24 }), { at: [0, 0, -0.16], size: 1.1 }),
        ...clover(enamel(40, 184, 56, 0.14)),
      ],
      { width: w * 0.84, height: h * 0.84 },
      w * 0.08,
      h * 0.08,
    ) +
    sparks(w * 0.08, h * 0.08, w * 0.84, h * 0.84, 22, [255, 226, 140], h * 0.012),
};
