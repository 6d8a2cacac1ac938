/** Plates and strips that texts, bars and badges lie on. */
import { away, home } from '../courts/arena';
import type { Drawing, Drawings } from '../drawing';
import { climbingCourts } from '../things/gear';
import { giftBox } from '../things/gifts';
import { panel } from '../plates';
import { clover, laurel } from '../things/props';
import { branch } from '../scenes';
import { type Material, photo, place } from '../solid/studio';
import {
  black,
  css,
  frame,
  glow,
  light,
  line,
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

/** Keeps the middle between two fades; shares of the width. */
const between = (w: number, h: number, from: number, full: number, fade: number, to: number) =>
  wash(
    0,
    0,
    w,
    h,
    [
      stop(0, white, from > 0 ? 0 : 1),
      stop(from, white, from > 0 ? 0 : 1),
      stop(full, white),
      stop(fade, white),
      stop(to, white, 0),
      stop(1, white, 0),
    ],
    [0, 0, 1, 0],
  );

/** Badge with a square left end and a slanted right one. */
const timeBadge =
  (slant: number): Drawing =>
  (w, h) => {
    const shape = (m: number) =>
      `M${n(m)} ${n(m)}H${n(w - m * 0.6)}L${n(w - h * slant - m * 1.2)} ${n(h - m)}H${n(m)}Z`;
    return (
      path(shape(0), [stop(0, [150, 180, 236]), stop(0.5, [70, 100, 170]), stop(1, [34, 52, 104])]) +
      path(shape(h * 0.06), [stop(0, [30, 48, 98]), stop(0.5, [22, 35, 74]), stop(1, [14, 22, 50])]) +
      path(
        `M${n(h * 0.06)} ${n(h * 0.06)}H${n(w - h * 0.2)}l${n(-h * 0.16)} ${n(h * 0.3)}H${n(h * 0.06)}Z`,
        white,
        undefined,
        'fill-opacity="0.07"',
      )
    );
  };

const weave: Drawing = (w, h) => {
  const step = 12;
  let [up, down] = ['', ''];
  for (let j = -1; j * step < h + step; j++)
    for (let i = -1; i * step < w + step; i++) {
      const [x, y] = [i * step, j * step];
      if ((i + j) % 2) up += `M${x} ${y + step}L${x + step} ${y}`;
      else down += `M${x} ${y}L${x + step} ${y + step}`;
    }
  return line(up, [220, 226, 250], 3, 0.07) + line(down, [220, 226, 250], 3, 0.035);
};

/** Strip of the lucky season in one of its states. */
const luckyStrip =
  (face: Rgb, metal: Rgb, gloss: number): Drawing =>
  (w, h) =>
    panel(0, 0, w, h, {
      round: 0,
      rim: h * 0.035,
      metal,
      face: [stop(0, mix(face, white, 0.16)), stop(0.5, face), stop(1, mix(face, black, 0.45))],
    }) +
    path(`M${n(w * 0.06)} 0H${n(w * 0.34)}L${n(w * 0.2)} ${h}H0Z`, [
      stop(0, white, gloss),
      stop(1, white, gloss * 0.1),
    ]);

const roundStep = (x: number, y: number, rx: number, tall: number, lit: boolean) => {
  const ry = rx * 0.13;
  const [high, side, low]: Rgb[] = lit
    ? [
        [214, 150, 40],
        [138, 82, 12],
        [70, 38, 6],
      ]
    : [
        [96, 94, 76],
        [58, 58, 50],
        [26, 28, 28],
      ];
  return (
    path(
      `M${n(x - rx)} ${n(y)}A${n(rx)} ${n(ry)} 0 0 0 ${n(x + rx)} ${n(y)}V${n(y + tall)}A${n(rx)} ${n(ry)} 0 0 1 ${n(x - rx)} ${n(y + tall)}Z`,
      [stop(0, low), stop(0.3, mix(side, high, 0.2)), stop(0.5, side), stop(1, low)],
      [0, 0, 1, 0],
    ) +
    path(
      `M${n(x - rx)} ${n(y)}A${n(rx)} ${n(ry)} 0 0 1 ${n(x + rx)} ${n(y)}A${n(rx)} ${n(ry)} 0 0 1 ${n(x - rx)} ${n(y)}Z`,
      [stop(0, side), stop(1, high)],
      undefined,
      `stroke="${css(mix(high, white, 0.45))}" stroke-width="${n(tall * 0.07)}"`,
    )
  );
};

const grandStage =
  (lit: boolean): Drawing =>
  (w, h) => {
    const green: Rgb = lit ? [30, 140, 62] : [30, 52, 44];
    return (
      panel(0, 0, w, h, {
        round: h * 0.06,
        rim: h * 0.022,
        metal: lit ? [232, 176, 46] : [110, 92, 50],
        face: [stop(0, mix(green, black, 0.4)), stop(0.7, green), stop(1, mix(green, black, 0.55))],
      }) +
      masked(
        light(
          lit
            ? rays(w / 2, h * 0.52, w * 0.47, [255, 214, 100], 0.7, 44) +
                glow(w / 2, h * 0.5, w * 0.34, h * 0.6, [255, 190, 60], 0.85) +
                sparks(w * 0.14, h * 0.08, w * 0.72, h * 0.6, 22, [255, 230, 150], h * 0.012)
            : glow(w / 2, h * 0.6, w * 0.3, h * 0.4, [90, 130, 100], 0.4),
        ) +
          // The prize stands on the upper step, its amount on that one's front.
          [
            [0.26, 0.9, 0.12],
            [0.16, 0.7, 0.22],
          ]
            .map(([rx, y, tall]) => roundStep(w / 2, h * y, w * rx, h * tall, lit))
            .join(''),
        `<g fill="#fff">${frame(h * 0.03, h * 0.03, w - h * 0.06, h * 0.94, h * 0.04)}</g>`,
      )
    );
  };

/** Three players rise behind a badge. */
const countBadge =
  (colour: Rgb): Drawing =>
  (w, h) => {
    const d = (m: number) =>
      `M${n(m)} ${n(h * 0.36 + m * 0.6)}Q${n(w / 2)} ${n(h * 0.3 + m)} ${n(w - m)} ${n(h * 0.36 + m * 0.6)}V${n(h * 0.76)}L${n(w / 2)} ${n(h - m * 1.3)}L${n(m)} ${n(h * 0.76)}Z`;
    const somebodyAt = (x: number, foot: number, r: number, tone: Rgb) => {
      const y = foot - r * 2.1;
      const shoulders = `M${n(x - r * 1.75)} ${n(foot + r)}V${n(y + r * 2.3)}Q${n(x - r * 1.7)} ${n(y + r * 1.25)} ${n(x)} ${n(y + r * 1.2)}T${n(x + r * 1.75)} ${n(y + r * 2.3)}V${n(foot + r)}Z`;
      const rim = `stroke="#10131c" stroke-width="${n(w * 0.028)}"`;
      const face = [stop(0, mix(tone, white, 0.5)), stop(0.5, tone), stop(1, mix(tone, black, 0.4))];
      return (
        path(shoulders, face, undefined, rim) +
        path(
          `M${n(x - r)} ${n(y)}A${n(r)} ${n(r * 1.14)} 0 1 1 ${n(x + r)} ${n(y)}A${n(r)} ${n(r * 1.14)} 0 1 1 ${n(x - r)} ${n(y)}Z`,
          face,
          [0, 0, 0.5, 1],
          rim,
        )
      );
    };
    const pale = mix(colour, white, 0.45);
    return (
      somebodyAt(w * 0.2, w * 0.385, w * 0.082, mix(pale, black, 0.22)) +
      somebodyAt(w * 0.8, w * 0.385, w * 0.082, mix(pale, black, 0.22)) +
      somebodyAt(w * 0.5, w * 0.335, w * 0.104, pale) +
      path(d(0), [stop(0, mix(colour, white, 0.6)), stop(0.3, colour), stop(1, mix(colour, black, 0.5))]) +
      path(d(w * 0.06), [
        stop(0, mix(colour, black, 0.1)),
        stop(0.6, mix(colour, black, 0.3)),
        stop(1, mix(colour, black, 0.55)),
      ])
    );
  };

/** Wreath of the team somebody lost: tarnished silver, one branch snapped, three leaves falling. */
const brokenWreath: Drawing = (w, h) => {
  const tarnished: Material = { colour: [0.4, 0.43, 0.52], metal: 1, rough: 0.34 };
  const leaves = laurel(tarnished, 12);
  const whole = leaves.slice(0, 38),
    snapped = leaves.slice(38, 45);
  // It hangs from where it broke.
  const [x, y] = [0.985, 0.17];
  const hanging = place(place(snapped, { at: [-x, -y, 0] }), { at: [x + 0.03, y - 0.04, 0.05], turn: [0, 0, -172] });
  const falling = (
    [
      [0.62, -1.12, 40],
      [1.3, -0.98, 110],
      [1.0, -1.24, 200],
    ] as const
  ).flatMap(([u, v, turn], i) => {
    const [cx = 0, cy = 0] = leaves[45 + i].centre ?? [];
    return place(place([leaves[45 + i]], { at: [-cx, -cy, 0] }), { at: [u, v, 0.1], turn: [24, 30 * i, turn] });
  });
  return (
    light(glow(w / 2, h / 2, w / 2, h / 2, [90, 110, 160], 0.7)) +
    photo(
      [...whole, ...hanging, ...falling],
      { width: w * 0.94, height: h * 0.94, span: 3.14, look: [0, -0.08] },
      w * 0.03,
      h * 0.03,
    )
  );
};

const stripes = (w: number, h: number, tint: Rgb) =>
  line(`M0 ${n(h * 0.02)}H${w}M0 ${n(h * 0.98)}H${w}`, tint, h * 0.03, 0.9);

export const pictures: Drawings = {
  bg_booster_time_large: timeBadge(0.7),
  bg_booster_time_small: timeBadge(0.7),
  bg_card_texture: weave,
  bg_kicked_team_logo: brokenWreath,
  bg_lucky_card_bonus: (w, h) =>
    panel(0, 0, w, h, {
      round: h * 0.18,
      rim: h * 0.06,
      metal: [226, 170, 40],
      face: [stop(0, [58, 168, 78]), stop(1, [12, 78, 40])],
    }) +
    wash(
      h * 0.09,
      h * 0.09,
      w - h * 0.18,
      h * 0.3,
      [stop(0, white, 0.24), stop(1, white, 0.02)],
      [0, 0, 0, 1],
      h * 0.1,
    ),
  bg_lucky_card_progress: (w, h) => {
    const r = h * 0.3;
    const shape = (m: number) =>
      `M${n(m)} ${h}V${n(r + m)}Q${n(m)} ${n(m)} ${n(r + m)} ${n(m)}H${n(w - r - m)}Q${n(w - m)} ${n(m)} ${n(w - m)} ${n(r + m)}V${h}Z`;
    return (
      path(shape(0), [stop(0, [255, 220, 130]), stop(0.3, [206, 146, 34]), stop(1, [130, 86, 16])]) +
      path(shape(h * 0.045), [stop(0, [24, 78, 46]), stop(1, [10, 38, 25])])
    );
  },
  bg_lucky_grand_reward_active: grandStage(true),
  bg_lucky_grand_reward_locked: grandStage(false),
  bg_lucky_reward_collected: luckyStrip([18, 66, 38], [104, 122, 84], 0.05),
  bg_lucky_reward_locked: luckyStrip([34, 62, 66], [92, 124, 122], 0.07),
  bg_matchplay_ranking: (w, h) => {
    const shape = `M0 0H${n(w * 0.98)}L${n(w * 0.62)} ${h}H0Z`;
    return (
      masked(
        path(shape, [stop(0, [22, 54, 116]), stop(0.6, [14, 34, 80]), stop(1, [10, 22, 54])]),
        wash(0, 0, w, h, [stop(0, white), stop(0.46, white, 0.9), stop(1, white, 0.12)], [0, 0, 1, 0]),
      ) +
      path(`M${n(w * 0.945)} 0H${n(w * 0.98)}L${n(w * 0.62)} ${h}H${n(w * 0.585)}Z`, [
        stop(0, [120, 190, 255], 0.1),
        stop(0.4, [130, 200, 255], 0.95),
        stop(1, [60, 140, 240], 0.5),
      ])
    );
  },
  bg_mvp_rankings_tier: (w, h) =>
    masked(
      wash(0, 0, w, h, [stop(0, [236, 150, 30]), stop(0.5, [196, 96, 10]), stop(1, [120, 50, 6])]) +
        light(glow(w / 2, 0, w * 0.4, h * 0.8, [255, 210, 120], 0.5)) +
        stripes(w, h, [255, 226, 150]),
      between(w, h, 0, 0.16, 0.84, 1),
    ) +
    masked(
      wash(0, 0, w, h, [stop(0, [60, 26, 6], 0.7), stop(1, [30, 14, 6], 0.8)]),
      wash(
        0,
        0,
        w,
        h,
        [stop(0, white, 0.9), stop(0.2, white, 0), stop(0.8, white, 0), stop(1, white, 0.9)],
        [0, 0, 1, 0],
      ),
    ) +
    branch(w, h, -1) +
    branch(w, h, 1),
  bg_play_blue_players_count: countBadge(home),
  bg_play_red_players_count: countBadge(away),
  bg_shop_free_items: (w, h) =>
    wash(0, 0, w, h, [stop(0, [44, 66, 164]), stop(0.5, [26, 40, 116]), stop(1, [14, 20, 66])]) +
    light(
      rays(w / 2, h * 0.4, w * 0.6, [96, 176, 255], 0.7, 26) +
        glow(w / 2, h * 0.5, w * 0.5, h * 0.95, [40, 120, 255], 0.8) +
        glow(w / 2, h * 0.45, w * 0.16, h * 0.6, [150, 220, 255], 0.5),
    ) +
    wash(0, 0, w, h * 0.03, [stop(0, white, 0.4), stop(1, white, 0.1)]),
  bg_shop_gifts_info: (w, h) =>
    panel(w * 0.26, h * 0.08, w * 0.74, h * 0.84, {
      round: h * 0.14,
      rim: h * 0.035,
      metal: [96, 112, 156],
      face: [stop(0, [26, 34, 62]), stop(1, [16, 20, 38])],
    }) + photo(place(giftBox(), { turn: [20, -30, 0] }), { width: w * 0.46, height: h, margin: 0.01 }),
  bg_training_rankings: (w, h) =>
    masked(
      // On wide screens the stands go on at both sides.
      masked(
        wash(0, 0, w, h, [stop(0, [38, 66, 106]), stop(1, [18, 30, 56])]) +
          light(glow(w * 0.84, h * 0.4, w * 0.24, h * 0.7, [255, 196, 80], 0.55)),
        wash(0, 0, w, h, [stop(0, white, 0), stop(0.2, white), stop(0.8, white), stop(1, white, 0)], [0, 0, 1, 0]),
      ) +
        photo(
          place(climbingCourts(), { turn: [24, -8, 0] }),
          { width: w * 0.96, height: h * 0.9, margin: 0.01, distance: 16 },
          w * 0.02,
          h * 0.08,
        ),
      wash(0, 0, w, h, [stop(0, white, 0), stop(0.34, white), stop(1, white)]),
    ),
  clover_mini_card: (w, h) =>
    panel(0, 0, w, h, {
      round: w * 0.16,
      rim: w * 0.07,
      metal: [52, 56, 74],
      face: [stop(0, [240, 243, 250]), stop(1, [170, 178, 200])],
    }) + photo(place(clover(), { turn: [-4, 8, 0] }), { width: w * 0.8, height: h * 0.7 }, w * 0.1, h * 0.15),
  mission_medals_finished_bg: (w, h) =>
    masked(
      wash(0, 0, w, h, [stop(0, [52, 176, 74]), stop(0.5, [26, 124, 52]), stop(1, [12, 70, 34])]) +
        stripes(w, h, [170, 255, 180]),
      wash(0, 0, w, h, [stop(0, white, 0), stop(0.55, white), stop(1, white)], [0, 0, 1, 0]),
    ),
};
