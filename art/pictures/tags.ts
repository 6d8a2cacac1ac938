/** Tags and small badges. */
import { dark, icon } from '../compose';
import type { Drawing, Drawings } from '../drawing';
import { cutOut, ivory } from '../things/marks';
import { panel } from '../plates';
import { glyph, word } from '../solid/letters';
import { enamel, gold, lit, silver } from '../solid/materials';
import { cut, cylinder, ellipsoid, type Outline, plate, polygon, posed, ring, type Vec } from '../solid/shapes';
import { type Material, photo, place } from '../solid/studio';
import { glow, light, masked, mirror, n, path, sparks, stop, wash, white } from '../brushes/svg';

const priceTag = polygon([
  [-1.2, 0],
  [-0.92, 0.5],
  [1.2, 0.5],
  [1.2, -0.5],
  [-0.92, -0.5],
]);
const offerTag =
  (face: Material): Drawing =>
  (width, height) =>
    photo(
      [
        {
          shape: cut(plate(priceTag, 0.16, 0.04), posed(cylinder(0.1, 1), { at: [-0.84, 0, 0], turn: [90, 0, 0] })),
          paint: gold,
        },
        {
          shape: cut(
            posed(
              plate((x, y) => priceTag(x, y) + 0.06, 0.1, 0.02),
              { at: [0, 0, 0.06] },
            ),
            posed(cylinder(0.15, 1), { at: [-0.84, 0, 0], turn: [90, 0, 0] }),
          ),
          paint: face,
        },
      ],
      { width, height, margin: 0.01 },
    );

const percent = glyph(
  '<circle cx="7" cy="7" r="3.2" stroke-width="2.8"/><circle cx="17" cy="17" r="3.2" stroke-width="2.8"/><path d="M18.5 4.5L5.5 19.5" stroke-width="2.8"/>',
);
const plus = glyph('<path d="M12 4V20M4 12H20" stroke-width="6"/>');
const waves = glyph(
  '<path d="M5.6 8.5Q3.8 12 5.6 15.5M2.6 6Q-0.6 12 2.6 18M18.4 8.5Q20.2 12 18.4 15.5M21.4 6Q24.6 12 21.4 18" stroke-width="1.9"/>',
);
const stub = polygon([
  [-1.1, 0],
  [-0.66, 0.62],
  [1.1, 0.62],
  [1.1, -0.62],
  [-0.66, -0.62],
]);
const two = word('2');
const armMark = word('C');
const smallTag = (face: Material, mark: Outline, turn: Vec = [0, 0, 0]) =>
  icon(
    () => [
      { shape: plate(stub, 0.24, 0.05), paint: gold },
      {
        shape: posed(
          plate((x, y) => stub(x, y) + 0.08, 0.16, 0.02),
          { at: [0, 0, 0.08] },
        ),
        paint: face,
      },
      ...cutOut(mark, ivory, 0.2, [0.2, 0, 0.2], 0.5),
    ],
    turn,
  );
const burst = (x: number, y: number) => {
  const a = Math.atan2(y * 1.5, x);
  return (Math.hypot(x / 1.5, y) - 0.94 - 0.06 * Math.cos(a * 18)) * 0.8;
};

/** Long ribbon with folded ends and a plain face. */
const ribbonTag: Drawing = (w, h) => {
  const fold = w * 0.05;
  const end = `M0 ${n(h * 0.2)}H${n(fold * 1.9)}V${h}H0L${n(fold * 0.6)} ${n(h * 0.6)}Z`;
  const tail =
    path(end, [stop(0, [170, 14, 10]), stop(1, [112, 6, 6])]) +
    path(`M${n(fold)} ${n(h * 0.84)}H${n(fold * 1.9)}V${h}Z`, [70, 2, 2]);
  return (
    tail +
    mirror(tail, w) +
    wash(fold, 0, w - fold * 2, h * 0.84, [
      stop(0, [255, 96, 70]),
      stop(0.1, [230, 34, 20]),
      stop(0.6, [206, 14, 10]),
      stop(1, [160, 8, 8]),
    ]) +
    wash(fold, h * 0.06, w - fold * 2, h * 0.04, [stop(0, [255, 214, 130], 0.9), stop(1, [255, 190, 90], 0.6)]) +
    wash(fold, h * 0.74, w - fold * 2, h * 0.04, [stop(0, [255, 200, 110], 0.7), stop(1, [226, 150, 50], 0.5)])
  );
};

export const pictures: Drawings = {
  icon_offer_tag: offerTag(enamel(214, 16, 12, 0.2)),
  anniversary_season_icon_offer_tag: offerTag(enamel(116, 52, 206, 0.2)),
  icon_header_offer_tag: smallTag(enamel(214, 16, 12, 0.2), percent, [0, -10, 12]),
  icon_mvp_anniversary_offer_tag: smallTag(enamel(116, 52, 206, 0.2), (x, y) => two(x / 2, y / 2 - 0.03) * 2),
  icon_mvp_reward_tag: smallTag({ ...gold, rough: 0.26 }, plus, [0, 10, 12]),
  icon_live: (w, h) =>
    photo(
      [
        { shape: ellipsoid(1, 1, 0.6), paint: lit(enamel(226, 10, 6, 0.12), [0.3, 0, 0]) },
        { shape: posed(ring(1.02, 0.12), { turn: [90, 0, 0] }), paint: silver },
      ],
      { width: w * 0.42, height: h * 0.5 },
      w * 0.29,
      h * 0.25,
    ) + photo(cutOut(waves), { width: w, height: h * 0.92 }, 0, h * 0.04),
  icon_offer_tag_better_pack: ribbonTag,
  icon_offer_tag_special_offer: (w, h) =>
    photo(
      [
        { shape: plate(burst, 0.2, 0.05), paint: enamel(214, 16, 12, 0.2) },
        {
          shape: cut(
            plate(burst, 0.26, 0.05),
            plate((x, y) => burst(x, y) + 0.07, 1),
          ),
          paint: gold,
        },
        ...cutOut(word('SPECIAL'), ivory, 0.14, [0, 0.24, 0.14], 0.62),
        ...cutOut(word('OFFER'), ivory, 0.14, [0, -0.26, 0.14], 0.72),
      ],
      { width: w, height: h, margin: 0.01 },
    ),
  s31_icon_pack_gift_bg: (w, h) =>
    panel(0, 0, w, h, {
      round: h / 2,
      rim: h * 0.07,
      metal: [232, 176, 46],
      face: [stop(0, [50, 130, 240]), stop(0.5, [14, 92, 214]), stop(1, [8, 48, 130])],
    }) +
    wash(h * 0.3, h * 0.12, w - h * 0.6, h * 0.3, [stop(0, white, 0.3), stop(1, white, 0.02)], [0, 0, 0, 1], h * 0.15),
  icon_2y_anniversary: (w, h) =>
    photo(
      [
        {
          shape: plate(
            (x, y) => Math.max(Math.abs(x) - 1.2, Math.abs(y) - 0.72, (Math.abs(x) + Math.abs(y)) * 0.707 - 1.14),
            0.24,
            0.06,
          ),
          paint: gold,
        },
        {
          shape: posed(
            plate(
              (x, y) => Math.max(Math.abs(x) - 1.08, Math.abs(y) - 0.6, (Math.abs(x) + Math.abs(y)) * 0.707 - 1.02),
              0.16,
              0.03,
            ),
            { at: [0, 0, 0.08] },
          ),
          paint: enamel(110, 48, 200, 0.2),
        },
        ...cutOut(word('2Y'), { ...gold, glow: [0.2, 0.1, 0.01] }, 0.2, [0, -0.04, 0.18], 1.24),
      ],
      { width: w, height: h, margin: 0.01 },
    ),
  icon_captain_tag: (width, height) =>
    photo(
      place(
        [
          {
            // Cloth around an arm that is not there.
            shape: (x, y, z) =>
              Math.max(
                Math.abs(Math.hypot(x * 0.92, z) - 1 + 0.016 * Math.sin(y * 7 + x * 3)) - 0.05,
                Math.abs(y - 0.05 * Math.sin(x * 2.4)) - 0.62,
              ) * 0.75,
            paint: (x, y, z) =>
              Math.abs(y - 0.05 * Math.sin(x * 2.4)) > 0.47
                ? dark
                : z > 0 && armMark(x / 1.8, y / 1.36) < 0
                  ? dark
                  : { ...gold, metal: 0, colour: [0.95, 0.5, 0.02], rough: 0.6 },
            centre: [0, 0, 0],
            reach: 1.35,
          },
        ],
        { turn: [14, -12, -5] },
      ),
      { width, height, margin: 0.01 },
    ),
  bg_multiplier_change_alert: (w, h) =>
    masked(
      wash(0, 0, w, h, [
        stop(0, [255, 150, 40]),
        stop(0.12, [243, 105, 6]),
        stop(0.6, [214, 74, 0]),
        stop(1, [150, 40, 0]),
      ]) +
        light(glow(w / 2, h * 0.2, w * 0.4, h * 0.5, [255, 190, 90], 0.7)) +
        wash(0, h * 0.05, w, h * 0.05, [stop(0, [255, 230, 170]), stop(1, [255, 200, 110], 0.3)]) +
        wash(0, h * 0.9, w, h * 0.04, [stop(0, [255, 190, 90], 0.3), stop(1, [255, 220, 150])]),
      path(
        `M0 ${n(h / 2)}L${n(w * 0.16)} ${n(h * 0.04)}H${n(w * 0.84)}L${w} ${n(h / 2)}L${n(w * 0.84)} ${n(h * 0.96)}H${n(w * 0.16)}Z`,
        [stop(0, white, 0), stop(0.2, white), stop(0.8, white), stop(1, white, 0)],
        [0, 0, 1, 0],
      ),
    ) +
    sparks(w * 0.04, 0, w * 0.16, h, 8, [255, 190, 90], h * 0.025) +
    sparks(w * 0.8, 0, w * 0.16, h, 8, [255, 190, 90], h * 0.025, 5),
};
