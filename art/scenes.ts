/** Backdrops with one composition for a whole family. */
import { bowl, calm, goldLight, night, titleShade, vignette } from './courts/arena';
import { cast } from './compose';
import { pennant } from './things/courtside';
import type { Drawing } from './drawing';
import { deepened } from './plates';
import { polished } from './things/polish';
import { goldStar, laurel } from './things/props';
import { word } from './solid/letters';
import { enamel, gold, lit } from './solid/materials';
import { type Material, type Paint, type Part, photo, place } from './solid/studio';
import {
  beam,
  black,
  glow,
  light,
  line,
  masked,
  mix,
  n,
  path,
  rays,
  type Rgb,
  soft,
  sparks,
  stop,
  wash,
  white,
} from './brushes/svg';

/** Cast letters, pale where the lamps reach them and deep orange at their feet. */
export const goldenLetters: Paint = (_x, y) => {
  // Runs from 0 at y = 0.3125 to 1 at y = -0.3125. Red stays at 255 while green falls from 226 to
  // 110 and blue from 92 to 4. Without the limits, y = -0.5 would give t = 1.3 and a blue below
  // zero.
  const t = Math.max(0, Math.min(1, 0.5 - y * 1.6));
  return lit(enamel(255, 226 - 116 * t, 92 - 88 * t, 0.2), [0.3, 0.2 - 0.15 * t, 0.03 - 0.03 * t]);
};

/** Slanted words below each other, rising to the right. */
export const headline = (lines: readonly string[], paint: (line: number) => Paint = () => goldenLetters): Part[] =>
  place(
    lines.flatMap((text, i) => cast(word(text, { slant: 8 }), paint(i), 1, [0, -i * 0.84, 0])),
    { turn: [0, 0, 3] },
  );

/** Banner: lettering at the left, the goods in the middle, nothing at the right. */
export const banner =
  (tint: Rgb, left: string[], goods: () => Part[]): Drawing =>
  (w, h) => {
    const deep = deepened(tint);
    // A stripe whose foot starts at x and whose top lies 0.4 of the height further right. For h =
    // 200, x = 20 and wide = 50 it has its foot from 20 to 70 and its top from 100 to 150.
    const slanted = (x: number, wide: number) =>
      path(`M${n(x + h * 0.4)} 0h${n(wide)}L${n(x + wide)} ${n(h)}h${n(-wide)}Z`, [
        stop(0, white, 0.13),
        stop(1, white, 0.02),
      ]);
    // The words end at 0.34 of the width, where the goods begin, and the goods end at 0.66, where
    // the dark wash begins. That wash starts at no strength, so it leaves no seam beside the
    // goods. With no words their photo is left out altogether.
    return (
      wash(
        0,
        0,
        w,
        h,
        [stop(0, mix(deep, tint, 0.35)), stop(0.5, mix(deep, tint, 0.2)), stop(1, mix(night, deep, 0.5))],
        [0, 0, 1, 0.1],
      ) +
      slanted(w * 0.02, w * 0.05) +
      slanted(w * 0.085, w * 0.015) +
      light(
        rays(w * 0.5, h * 0.55, w * 0.46, mix(tint, white, 0.3), 1, 26) +
          glow(w * 0.5, h * 0.55, w * 0.26, h * 1, tint, 1) +
          glow(w * 0.5, h * 0.5, w * 0.15, h * 0.6, mix(tint, white, 0.5), 0.7),
      ) +
      soft(
        `<ellipse cx="${w * 0.5}" cy="${h * 0.9}" rx="${w * 0.13}" ry="${h * 0.05}" fill="#000" fill-opacity="0.6"/>`,
        h * 0.025,
      ) +
      photo(
        place(goods(), { turn: [14, 0, 0] }),
        { width: w * 0.32, height: h * 0.94, margin: 0.02, stands: true },
        w * 0.34,
        h * 0.01,
      ) +
      (left.length
        ? photo(headline(left), { width: w * 0.32, height: h * 0.92, margin: 0.01 }, w * 0.02, h * 0.04)
        : '') +
      sparks(w * 0.33, h * 0.04, w * 0.34, h * 0.8, 12, mix(tint, white, 0.5), h * 0.014) +
      wash(w * 0.66, 0, w * 0.34, h, [stop(0, night, 0), stop(0.4, night, 0.55), stop(1, night, 0.6)], [0, 0, 1, 0]) +
      vignette(w, h, 0.25)
    );
  };

/** Three pennants, the nearest largest and sharpest. */
export const pennants = (w: number, h: number, cloth: Material, trim?: Material) =>
  [0.7, 0.785, 0.89]
    .map((x, i) => {
      const tall = h * (0.5 + i * 0.11);
      // The list of blurs has one entry for each x above, so a further pennant needs a further
      // entry. The numbers don't grow with h, so a small picture looks softer than a large one.
      return soft(
        photo(
          place(pennant(cloth, trim), { turn: [0, -24 + i * 8, 0] }),
          { width: tall * 0.62, height: tall },
          w * x - tall * 0.31,
          h * 0.17,
        ),
        [1.4, 0.5, 0.01][i],
      );
    })
    .join('');

/**
 * The motif is painted over the calmed crowd but under the title's shade. bracket and spotlitStar
 * fit as they are, while pennants needs a wrapper that gives it its cloth.
 */
export const header = (tint: Rgb, motif: (w: number, h: number) => string) => (w: number, h: number) =>
  bowl({
    w,
    h,
    tint,
    rim: 0.5,
    floor: 0.84,
    lamps: [
      [0.6, 0.27],
      [0.965, 0.27],
    ],
    // A name and a result stand before the people.
    crowdBlur: 5,
  }) +
  calm(w, h, 0.3, 0.82, 0.8, mix([10, 12, 34], tint, 0.36)) +
  light(glow(w * 0.16, h * 0.62, w * 0.3, h * 0.62, tint, 0.6)) +
  motif(w, h) +
  titleShade(w, h);

/** Knock-out tree of light, running together at the right. */
export const bracket = (w: number, h: number) => {
  const x = [0.7, 0.78, 0.86, 0.93].map((v) => w * v),
    mid = h * 0.56,
    step = h * 0.17;
  // Two arms at y - gap and y + gap, joined by an upright at the next column. The last move draws
  // nothing: it leaves the pen at the middle of the upright, where a line for the winner can go
  // on.
  const pair = (i: number, y: number, gap: number) =>
    `M${n(x[i])} ${n(y - gap)}H${n(x[i + 1])}V${n(y + gap)}H${n(x[i])}M${n(x[i + 1])} ${n(y)}`;
  // The arms of each round meet the middles of the round before: pairs at -1 and 1 with a gap of
  // half a step reach -1.5, -0.5, 0.5 and 1.5. The pair of the last round has to come last, as the
  // closing H goes on from where it leaves the pen.
  const d =
    [-1.5, -0.5, 0.5, 1.5].map((k) => pair(0, mid + k * step, step * 0.24)).join('') +
    [-1, 1].map((k) => pair(1, mid + k * step, step * 0.5)).join('') +
    pair(2, mid, step) +
    `H${n(x[3] + w * 0.03)}`;
  // One path drawn twice: wide and blurred as a glow, then thin and sharp on top.
  return light(soft(line(d, [170, 110, 255], h * 0.022, 0.9), h * 0.014)) + line(d, [226, 206, 255], h * 0.008, 0.95);
};

/**
 * Beam, shadow and star share the middle at 0.83 of the width, and the photo's lower edge lies at
 * 0.89 of the height, where the shadow is. shadowUnder is a constant declared further down, so
 * this may be called only once the module has loaded.
 */
export const spotlitStar = (w: number, h: number) =>
  light(
    beam(w * 0.83, 0, w * 0.03, w * 0.83, h * 0.86, w * 0.3, [255, 206, 120], 1.1, 0.6) +
      glow(w * 0.83, h * 0.88, w * 0.2, h * 0.1, [255, 200, 110], 1),
  ) +
  shadowUnder(w * 0.83, h * 0.89, w * 0.07, h * 0.025) +
  photo(
    polished(place(goldStar(), { turn: [-4, 16, 0] })),
    { width: w * 0.24, height: h * 0.5, stands: true, margin: 0.01 },
    w * 0.71,
    h * 0.39,
  );

/**
 * The two beams lean towards the middle. The dark rectangle shows through a round mask, so it dims
 * the centre and fades out to the sides, and the sparks keep to the outer quarters.
 */
export const empty =
  (tint: Rgb): Drawing =>
  (w, h) =>
    bowl({
      w,
      h,
      tint,
      rim: 0.34,
      floor: 0.7,
      lamps: [
        [0.06, 0.2],
        [0.94, 0.2],
      ],
      crowdBlur: 2.5,
    }) +
    light(
      beam(w * 0.3, 0, w * 0.02, w * 0.46, h * 0.86, w * 0.26, goldLight, 0.7, 0.5) +
        beam(w * 0.7, 0, w * 0.02, w * 0.54, h * 0.86, w * 0.26, goldLight, 0.7, 0.5) +
        glow(w / 2, h * 0.88, w * 0.3, h * 0.1, goldLight, 0.9),
    ) +
    masked(
      `<rect width="${w}" height="${h}" fill="#0f1017"/>`,
      glow(w / 2, h * 0.42, w * 0.34, h * 0.62, white, 0.85),
    ) +
    sparks(0, 0, w * 0.24, h, 12, [255, 214, 120], h * 0.009) +
    sparks(w * 0.76, 0, w * 0.24, h, 12, [255, 214, 120], h * 0.009, 6) +
    vignette(w, h, 0.5);

/**
 * A glow in black, made larger than the radii given because it fades outwards: 100 by 20 becomes
 * 150 by 38. It must be painted before the thing that stands on it.
 */
export const shadowUnder = (x: number, y: number, rx: number, ry: number, strength = 0.75) =>
  glow(x, y, rx * 1.5, ry * 1.9, black, strength);

interface Goods {
  /** Share of the width and height the things may fill. */
  wide?: number;
  tall?: number;
  /**
   * The strength of the rays, not their number, which is fixed at 28.
   */
  rays?: number;
  seed?: number;
  tilt?: number;
}

/** Goods on a dark ground: rays and one glow behind them, a soft shadow below, sparks last. */
export const goodsBand =
  (
    tint: Rgb,
    goods: () => Part[],
    { wide = 1, tall = 0.86, rays: power = 0.7, seed = 3, tilt = 13 }: Goods = {},
  ): Drawing =>
  (w, h) => {
    const deep = deepened(tint);
    // The goods stay centred and their photo ends at 0.95 of the height whatever their size. For
    // 1000 by 400, wide = 0.6 and tall = 0.86 give a left edge of 200, a top of 36 and a foot at
    // 380. A tall above 0.95 would begin over the upper edge. The shadow's width follows wide, but
    // its height on the picture is fixed.
    return (
      wash(0, 0, w, h, [
        stop(0, mix(night, deep, 0.8)),
        stop(0.7, mix(night, deep, 0.6)),
        stop(1, mix(night, deep, 0.2)),
      ]) +
      light(
        rays(w / 2, h * 0.5, w * 0.62, mix(tint, white, 0.25), power, 28) +
          glow(w / 2, h * 0.45, w * 0.42, h * 0.78, tint, 0.9),
      ) +
      shadowUnder(w / 2, h * 0.86, w * 0.3 * wide, h * 0.07) +
      photo(
        place(goods(), { turn: [tilt, 0, 0] }),
        { width: w * wide, height: h * tall, margin: 0.03, stands: true },
        (w * (1 - wide)) / 2,
        h * (0.95 - tall),
      ) +
      light(sparks(w * 0.14, h * 0.04, w * 0.72, h * 0.7, 22, mix(tint, white, 0.5), h * 0.008, seed)) +
      vignette(w, h, 0.5)
    );
  };

/** A quiet room: wall with a round light on it, floor with a soft edge. */
export const room = (w: number, h: number, tint: Rgb, { light: power = 0.6, floor = 0.78, x = 0.5 } = {}) =>
  wash(0, 0, w, h * floor, [stop(0, mix(night, tint, 0.32)), stop(1, mix(night, tint, 0.66))]) +
  light(glow(w * x, h * 0.42, w * 0.36, h * 0.62, mix(tint, white, 0.2), power)) +
  wash(0, h * floor, w, h * (1 - floor), [
    stop(0, mix(night, tint, 0.74)),
    stop(0.12, mix(night, tint, 0.44)),
    stop(1, mix(night, black, 0.3)),
  ]) +
  light(glow(w * x, h * floor, w * 0.34, h * 0.12, mix(tint, white, 0.4), power * 0.9)) +
  vignette(w, h, 0.6);

/** One branch of the golden wreath, upright at the left or right end. */
export const branch = (w: number, h: number, k: 1 | -1) =>
  photo(
    laurel(gold, 11).filter((_, i) => i < 22 === k < 0),
    { width: h * 0.5, height: h * 0.86 },
    k < 0 ? w * 0.02 : w * 0.98 - h * 0.5,
    h * 0.07,
  );
