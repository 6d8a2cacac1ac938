/** What lies over or under the game's own frames: wet light on buttons, steel behind titles. */
import { orange } from '../courts/arena';
import { icon } from '../compose';
import type { Drawing, Drawings } from '../drawing';
import { cloud } from '../brushes/noise';
import { painting } from '../brushes/painting';
import { laurel, seams } from '../things/props';
import { crest } from '../things/valley';
import { bronze, enamel, gold, silver } from '../solid/materials';
import { cylinder, posed, ring } from '../solid/shapes';
import { type Material, photo } from '../solid/studio';
import { black, glow, light, line, mix, n, path, type Rgb, stop, wash, white } from '../brushes/svg';

export const gloss: Drawing = (w, h) =>
  path(`M0 0H${w}V${n(h * 0.36)}Q${n(w / 2)} ${n(h * 0.56)} 0 ${n(h * 0.36)}Z`, [
    stop(0, white, 0.34),
    stop(1, white, 0.1),
  ]) +
  wash(0, 0, w, h * 0.05, [stop(0, white, 0.75), stop(1, white, 0.1)]) +
  wash(0, h * 0.72, w, h * 0.28, [stop(0, black, 0), stop(1, black, 0.2)]);

const { abs, atan2, cos, exp, hypot, max, min } = Math;

/** The outline and the seams of a ball as high as the plate is long, cut into it. */
const engraving = (w: number, h: number) => (x: number, y: number) => {
  const reach = h * 1.5;
  const [u, v] = [(x - w / 2) / reach, (y - h * 1.02) / reach];
  const inside = 1 - u * u - v * v;
  const line = min(inside > 0 ? seams(u, v, Math.sqrt(inside)) : 9, abs(hypot(u, v) - 1));
  return -exp(-((line / 0.011) ** 2)) - 0.5 * exp(-(((line - 0.035) / 0.006) ** 2));
};

/**
 * Steel brushed towards the middle of its foot, so that the lamp above fans out over it, and lit from below in the colour of
 * the dialog's subject.
 */
const titlePlate =
  (hue: Rgb): Drawing =>
  (w, h) => {
    const height = engraving(w, h);
    const steel = mix([58, 88, 204], hue, 0.16);
    return (
      painting(w, 0, h, (x, y) => {
        const angle = atan2(x - w / 2, h * 1.5 - y);
        const grain = 0.9 + 0.2 * cloud(angle * 420, 3) * cloud(angle * 90, 9);
        const fan = 0.4 + 0.95 * max(0, cos(angle * 1.9)) ** 5 + 0.35 * max(0, cos(angle * 4.4 + 3.14)) ** 6;
        const relief = height(x, y) - height(x - h * 0.008, y - h * 0.011);
        const tone = fan * grain * (1.06 - (0.62 * y) / h) * (1 + 0.3 * height(x, y)) + relief * -0.55;
        const lit = mix(steel, mix(hue, white, 0.78), min(0.75, max(0, tone - 0.75) * 0.55));
        return mix([6, 9, 34], lit, min(1, max(0.16, tone)));
      }) +
      light(
        glow(w / 2, h * 1.04, w * 0.62, h * 0.72, hue, 0.95) +
          glow(w / 2, h, w * 0.4, h * 0.16, mix(hue, white, 0.5), 0.8),
      ) +
      // The title's own ground.
      glow(w / 2, h * 0.5, w * 0.4, h * 0.34, mix(hue, [8, 9, 15], 0.9), 0.62) +
      wash(0, 0, w, h * 0.025, [stop(0, white, 0.7), stop(1, white, 0.1)]) +
      wash(0, h * 0.94, w, h * 0.03, [stop(0, black, 0), stop(1, black, 0.6)]) +
      wash(
        0,
        h * 0.97,
        w,
        h * 0.03,
        [stop(0, hue, 0.5), stop(0.5, mix(hue, white, 0.6)), stop(1, hue, 0.5)],
        [0, 0, 1, 0],
      )
    );
  };

/** The slanted bracket that holds the steel at its left end with a bolt. */
const titleBracket: Drawing = (w, h) => {
  const shape = (by: number) =>
    `M0 0H${n(w * (0.88 + by))}L${n(w * (0.5 + by))} ${n(h / 2)}L${n(w * (0.88 + by))} ${h}H0Z`;
  const [cx, cy, r] = [w * 0.25, h / 2, h * 0.048];
  const disc = (radius: number, face: readonly [Rgb, Rgb]) =>
    wash(cx - radius, cy - radius, radius * 2, radius * 2, [stop(0, face[0]), stop(1, face[1])], undefined, radius);
  return (
    path(shape(0.11), black, undefined, 'fill-opacity="0.22"') +
    path(shape(0.05), black, undefined, 'fill-opacity="0.45"') +
    path(shape(0), [
      stop(0, [112, 142, 232]),
      stop(0.5, [62, 86, 178]),
      stop(0.5, [44, 64, 148]),
      stop(1, [22, 32, 92]),
    ]) +
    line(`M${n(w * 0.88)} 0L${n(w * 0.5)} ${n(h / 2)}L${n(w * 0.88)} ${h}`, [176, 184, 212], h * 0.012, 0.75) +
    wash(0, 0, w * 0.88, h * 0.025, [stop(0, white, 0.6), stop(1, white, 0.08)]) +
    `<circle cx="${n(cx)}" cy="${n(cy + r * 0.25)}" r="${n(r * 1.25)}" fill="#0a0b10" fill-opacity="0.7"/>` +
    disc(r, [
      [206, 212, 232],
      [84, 88, 110],
    ]) +
    disc(r * 0.6, [
      [74, 78, 98],
      [150, 156, 180],
    ])
  );
};

/** Ball over two peaks, let into the metal as muted enamel: a dark edge above, a light one below. */
const pressedEmblem: Drawing = (w, h) => {
  const r = h * 0.4,
    x = w / 2,
    y = h * 0.47;
  const ball = `M${n(x - r)} ${n(y)}a${n(r)} ${n(r)} 0 1 1 ${n(r * 2)} 0a${n(r)} ${n(r)} 0 1 1 ${n(-r * 2)} 0Z`;
  const seams =
    `M${n(x)} ${n(y - r)}V${n(y + r)}M${n(x - r)} ${n(y)}H${n(x + r)}` +
    [-1, 1]
      .map(
        (k) =>
          `M${n(x + k * r * 0.72)} ${n(y - r * 0.7)}Q${n(x + k * r * 0.2)} ${n(y)} ${n(x + k * r * 0.72)} ${n(y + r * 0.7)}`,
      )
      .join('');
  const peaks = `M${crest.map(([u, v]) => `${n(x + u * r)} ${n(y - v * r)}`).join('L')}Z`;
  const edge = [12, 13, 22] as const;
  return (
    `<g transform="translate(0 ${n(h * 0.03)})">${line(ball + peaks, [190, 200, 232], h * 0.04, 0.34)}</g>` +
    path(ball, [stop(0, [150, 74, 26]), stop(1, [206, 104, 34])]) +
    line(seams, edge, h * 0.035) +
    line(ball, edge, h * 0.04) +
    path(peaks, [stop(0, [156, 164, 232]), stop(1, [40, 54, 130])]) +
    line(peaks, edge, h * 0.04)
  );
};

const LEAVES = 9;
/** The left one of the two that make a wreath. */
const laurelBranch: Drawing = (width, height) =>
  photo(laurel(gold, LEAVES, 1.45).slice(0, 2 * LEAVES), { width, height });

/** The one panel that leads on a screen: bright where the lamps above strike its edge, warm where the floor throws light back. */
const leadingLight: Drawing = (w, h) =>
  glow(w * 0.24, 0, w * 0.42, h * 0.8, white, 0.2) +
  wash(0, 0, w, h * 0.045, [stop(0, white, 0.7), stop(1, white, 0.15)]) +
  glow(w / 2, h, w * 0.4, h * 0.4, orange, 0.4);

/** Behind the pages of a dialog hang two lamps, so that nothing there stands before a plain colour. */
const cornerLamps: Drawing = (w, h) =>
  [0, 1]
    .map((k) => glow(w * k, 0, w * 0.7, h * 0.46, white, 0.13) + glow(w * k, h, w * 0.5, h * 0.3, white, 0.05))
    .join('');

/** The steel of a panel is folded at its right end; each fold catches more of the light. */
const panelFolds: Drawing = (w, h) =>
  [0.56, 0.7, 0.84]
    .map((at) => {
      const [top, foot] = [w * at, w * (at - 0.07)];
      return (
        path(`M${n(top)} 0H${w}V${h}H${n(foot)}Z`, [stop(0, white, 0.075), stop(1, white, 0.02)]) +
        line(`M${n(top)} 0L${n(foot)} ${h}`, white, h * 0.008, 0.2)
      );
    })
    .join('');

/** Steel folded towards the title from both sides, and under it the light of a strip that the theme's colour shines through. */
const headerPlate: Drawing = (w, h) => {
  const fold = (at: number, strength: number) => {
    const [x, lean] = [w * at, h * 0.55];
    const half = (side: (x: number) => number) =>
      path(`M${n(side(0))} 0H${n(side(x + lean))}L${n(side(x))} ${h}H${n(side(0))}Z`, [
        stop(0, black, strength * 0.6),
        stop(1, black, strength),
      ]) + line(`M${n(side(x + lean))} 0L${n(side(x))} ${h}`, white, h * 0.022, 0.3);
    return half((value) => value) + half((value) => w - value);
  };
  return (
    glow(w / 2, 0, w * 0.46, h * 1.1, white, 0.34) +
    fold(0.2, 0.13) +
    fold(0.13, 0.16) +
    fold(0.06, 0.18) +
    wash(0, 0, w, h * 0.05, [stop(0, white, 0.75), stop(1, white, 0.2)]) +
    wash(0, h * 0.82, w, h * 0.12, [stop(0, black, 0), stop(1, black, 0.5)]) +
    wash(0, h * 0.93, w, h * 0.07, [stop(0, white, 0.12), stop(0.5, white, 0.85), stop(1, white, 0.12)], [0, 0, 1, 0])
  );
};

/** A broad rim round a face of the same hue, dark enough for a white number. */
const placeMedal = (metal: Material, face: Rgb) =>
  icon(
    () => [
      { shape: posed(cylinder(0.9, 0.2, 0.05), { turn: [90, 0, 0] }), paint: enamel(...face, 0.4) },
      { shape: posed(ring(0.82, 0.2), { turn: [90, 0, 0] }), paint: metal },
    ],
    [-14, 12, 0],
  );

export const pictures: Drawings = {
  emblem_pressed: pressedEmblem,
  button_gloss: gloss,
  modal_title_plate: titlePlate(orange),
  modal_title_plate_warning: titlePlate([236, 24, 14]),
  modal_title_plate_reward: titlePlate([44, 190, 84]),
  modal_title_plate_level: titlePlate([122, 76, 240]),
  modal_title_plate_placed: titlePlate([38, 110, 230]),
  modal_title_bracket: titleBracket,
  laurel_branch: laurelBranch,
  steel_light_leading: leadingLight,
  modal_lamplight: cornerLamps,
  panel_folds: panelFolds,
  modal_header_plate: headerPlate,
  place_gold: placeMedal(gold, [168, 84, 4]),
  place_silver: placeMedal(silver, [74, 90, 130]),
  place_bronze: placeMedal(bronze, [120, 44, 18]),
};
