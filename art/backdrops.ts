/** Grounds of cards: a dim bowl or an academy behind whatever stands there. */
import { bowl, floodlight, night, onFloor, type View, vignette } from './courts/arena';
import { basket } from './things/courtside';
import type { Drawing } from './drawing';
import { type Floor, playingFloor } from './courts/floors';
import { enamel } from './solid/materials';
import { type Material, photo, place } from './solid/studio';
import { ridge } from './courts/woods';
import {
  at,
  black,
  clipped,
  glow,
  light,
  line,
  mix,
  n,
  path,
  rays,
  type Rgb,
  soft,
  stop,
  wash,
  white,
} from './brushes/svg';

/** Calm and dark enough for a name in white, in the card's own colour. */
export const nameShade = (w: number, h: number, tint: Rgb) =>
  wash(0, h * 0.62, w, h * 0.38, [
    stop(0, mix(night, tint, 0.62), 0),
    stop(0.3, mix(night, tint, 0.62), 0.9),
    stop(1, mix(night, tint, 0.36), 1),
  ]);

/** All the light of the card falls on an empty spot of the floor, and stands behind what is put there. */
export const stage = (w: number, h: number, tint: Rgb, y = 0.66) =>
  wash(0, 0, w, h, [stop(0, mix(night, tint, 0.85), 0.75), stop(0.5, tint, 0.5), stop(1, mix(night, tint, 0.6), 0.6)]) +
  light(
    rays(w / 2, h * 0.36, w * 0.72, mix(tint, white, 0.2), 0.75, 22, 1.1) +
      glow(w / 2, h * 0.38, w * 0.62, h * 0.4, tint, 1) +
      glow(w / 2, h * 0.36, w * 0.36, h * 0.26, mix(tint, white, 0.25), 0.8) +
      glow(w / 2, h * y, w * 0.5, h * 0.07, mix(tint, white, 0.5), 1),
  );

export const shortcut =
  (tint: Rgb): Drawing =>
  (w, h) =>
    bowl({ w, h, tint, rim: 0.3, floor: 0.56, lamps: [], glare: 0.7, crowdBlur: 1.4 }) +
    stage(w, h, tint) +
    nameShade(w, h, tint) +
    vignette(w, h, 0.2);

/** Hills behind a court under the open sky, whose colours are given from above to the hills; a lamp has just gone on. */
export const hills =
  ([high, middle, low]: readonly [Rgb, Rgb, Rgb], lamp: Rgb): Drawing =>
  (w, h) =>
    wash(0, 0, w, h, [stop(0, high), stop(0.46, middle), stop(0.85, low)]) +
    ridge(w, {
      y: h * 0.6,
      lift: h * 0.15,
      grow: h * 0.08,
      wood: mix(high, middle, 0.45),
      mist: mix(middle, low, 0.45),
      seed: 4,
      foot: h * 0.94,
    }) +
    ridge(w, {
      y: h * 0.79,
      lift: h * 0.09,
      grow: h * 0.17,
      wood: mix(high, black, 0.4),
      mist: mix(high, middle, 0.4),
      seed: 8,
      foot: h * 0.94,
    }) +
    floodlight(w * 0.93, h * 0.24, h * 0.14, lamp, [w * 0.7, h * 1.5]);

export const academy =
  (tint: Rgb, court: Floor, shade: Rgb, behind: Drawing): Drawing =>
  (w, h) => {
    const view = { w: w * 2, h, near: 1.3, far: 0.66, scale: w / 17 };
    return (
      behind(w, h * 0.66) +
      at(-w * 0.84, 0, `${playingFloor(view, court, 0.597)}${sideBasket(view, 1, enamel(212, 70, 24, 0.4))}`) +
      light(
        glow(w * 0.8, h * 0.8, w * 0.3, h * 0.34, tint, 0.7) + glow(w / 2, h * 0.5, w * 0.5, h * 0.36, tint, 0.35),
      ) +
      // The player's name lies on the centre circle.
      glow(w * 0.12, h, w * 0.46, h * 0.46, shade, 1.2) +
      glow(w * 0.14, h * 0.92, w * 0.24, h * 0.26, shade, 0.9) +
      vignette(w, h, 0.2)
    );
  };

/**
 * Basket behind its base line, seen from the side; `end` is -1 at the left, 1 at the right. It is as tall as shows above
 * the cards that stand before it, and far enough out to show beside them.
 */
const sideBasket = (view: View, end: 1 | -1, paint: Material, tall = 1.4, pad?: Material) => {
  const [x, y] = onFloor(view)(end * 14.1, 7.5),
    [x1] = onFloor(view)(end * 13.1, 7.5),
    metre = Math.abs(x - x1) * tall,
    size = metre * 5;
  return (
    soft(
      `<ellipse cx="${n(x + end * metre * 1.9)}" cy="${n(y)}" rx="${n(metre * 1.1)}" ry="${n(metre * 0.22)}" fill="#000" opacity="0.6"/>`,
      metre * 0.12,
    ) +
    photo(
      place(basket(paint, { ring: 0.3, board: [2, 1.35], lift: 0.52 }, pad), { turn: [0, -end * 72, 0] }),
      { width: size, height: size, span: 5, look: [0, 2.3], distance: 30 },
      x - size / 2,
      y - size * 0.96,
    )
  );
};

/** Panels side by side under a row of lamps, for everything with a roof. */
export const hall = (w: number, h: number, wall: Rgb, lamp: Rgb, glass: Rgb, count: number) => {
  let out = wash(0, 0, w, h, [stop(0, mix(wall, black, 0.75)), stop(0.5, mix(wall, black, 0.3)), stop(1, wall)]);
  for (let i = 0; i < count; i++) {
    const x = (i / count) * w,
      wide = w / count;
    out +=
      wash(
        x + wide * 0.03,
        h * 0.3,
        wide * 0.94,
        h * 0.32,
        [stop(0, mix(glass, black, 0.6)), stop(1, mix(glass, black, 0.1))],
        [0, 0, 0.2, 1],
        h * 0.012,
      ) +
      path(
        `M${n(x + wide * 0.2)} ${n(h * 0.3)}h${n(wide * 0.2)}l${n(-wide * 0.14)} ${n(h * 0.32)}h${n(-wide * 0.2)}Z`,
        white,
        undefined,
        'fill-opacity="0.08"',
      ) +
      wash(
        x + wide * 0.015,
        h * 0.66,
        wide * 0.97,
        h * 0.34,
        [stop(0, mix(wall, white, 0.12)), stop(0.06, mix(wall, black, 0.1)), stop(1, mix(wall, black, 0.36))],
        [0, 0, 0, 1],
        h * 0.01,
      ) +
      wash(x + wide * 0.3, h * 0.1, wide * 0.4, h * 0.018, [stop(0, mix(lamp, white, 0.6)), stop(1, lamp)]) +
      light(glow(x + wide / 2, h * 0.12, wide * 0.6, h * 0.2, lamp, 0.6));
  }
  return out;
};

export const fence = (w: number, h: number) => {
  const y = h * 0.36,
    step = h * 0.045;
  let wire = '';
  for (let x = -h; x < w; x += step)
    wire += `M${n(x)} ${n(h)}l${n(h - y)} ${n(y - h)}M${n(x)} ${n(y)}l${n(h - y)} ${n(h - y)}`;
  let posts = '';
  for (let i = 0; i <= 12; i++)
    posts += wash((i / 12) * w - h * 0.012, y - h * 0.02, h * 0.024, h - y, [
      stop(0, [150, 170, 180]),
      stop(1, [50, 62, 72]),
    ]);
  return (
    clipped(line(wire, [190, 206, 226], 1.4, 0.2), `<rect x="0" y="${n(y)}" width="${w}" height="${n(h - y)}"/>`) +
    posts +
    line(`M0 ${n(y)}H${w}`, [170, 190, 198], h * 0.012, 0.9)
  );
};

/** The same drawing in another hue; light and shade stay. */
export const rehued =
  (drawing: Drawing, [r, g, b]: Rgb): Drawing =>
  (w, h) =>
    `${drawing(w, h)}<rect width="${w}" height="${h}" fill="rgb(${r},${g},${b})" style="mix-blend-mode:hue"/>`;

export const emeraldLight: Rgb = [16, 170, 100];

export const goldenLight: Rgb = [226, 160, 30];
