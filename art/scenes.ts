/** Backdrops with one composition for a whole family. */
import {
  bowl,
  calm,
  courtFloor,
  floodlight,
  goldLight,
  night,
  onFloor,
  ridge,
  slate,
  titleShade,
  type View,
  vignette,
} from './arena';
import { cast } from './compose';
import type { Drawing } from './drawing';
import { type Kit, player, type Stance, whiteKit } from './players';
import { ball, basket, goldStar, pennant } from './props';
import { word } from './solid/letters';
import { enamel, gold, lit } from './solid/materials';
import type { Vec } from './solid/shapes';
import { type Material, type Paint, type Part, photo, place, rgb } from './solid/studio';
import {
  at,
  beam,
  black,
  clipped,
  dice,
  glow,
  light,
  line,
  masked,
  mix,
  n,
  path,
  rays,
  type Rgb,
  smoke,
  soft,
  sparks,
  stop,
  wash,
  white,
} from './svg';

/** Banner: lettering at the left, the goods in the middle, nothing at the right. */
export const banner =
  (tint: Rgb, left: string[], goods: () => Part[], paint: Paint = lit(gold, [0.34, 0.17, 0.015])): Drawing =>
  (w, h) =>
    wash(
      0,
      0,
      w,
      h,
      [stop(0, mix(night, tint, 0.55)), stop(0.55, mix(night, tint, 0.34)), stop(1, mix(night, tint, 0.1))],
      [0, 0, 1, 0.1],
    ) +
    light(
      rays(w * 0.5, h * 0.55, w * 0.4, mix(tint, white, 0.25), 0.9, 26) +
        glow(w * 0.5, h * 0.55, w * 0.24, h * 0.9, tint, 0.9),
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
      ? photo(
          left.flatMap((text, i) => cast(word(text), paint, 1, [0, -i * 0.84, 0])),
          { width: w * 0.31, height: h * 0.86, margin: 0.01 },
          w * 0.025,
          h * 0.07,
        )
      : '') +
    sparks(w * 0.33, h * 0.04, w * 0.34, h * 0.8, 12, mix(tint, white, 0.5), h * 0.014) +
    wash(w * 0.66, 0, w * 0.34, h, [stop(0, night, 0), stop(0.4, night, 0.55), stop(1, night, 0.6)], [0, 0, 1, 0]) +
    vignette(w, h, 0.25);

/** Three pennants, the nearest largest and sharpest. */
export const pennants = (w: number, h: number, cloth: Material) =>
  [0.7, 0.785, 0.89]
    .map((x, i) => {
      const tall = h * (0.5 + i * 0.11);
      return soft(
        photo(
          place(pennant(cloth), { turn: [0, -24 + i * 8, 0] }),
          { width: tall * 0.62, height: tall },
          w * x - tall * 0.31,
          h * 0.17,
        ),
        [1.4, 0.5, 0.01][i],
      );
    })
    .join('');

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
    crowdBlur: 1,
  }) +
  calm(w, h, 0.3, 0.82, 0.8, mix([14, 14, 20], tint, 0.16)) +
  motif(w, h) +
  titleShade(w, h);

/** Knock-out tree of light, running together at the right. */
export const bracket = (w: number, h: number) => {
  const x = [0.7, 0.78, 0.86, 0.93].map((v) => w * v),
    mid = h * 0.56,
    step = h * 0.17;
  const pair = (i: number, y: number, gap: number) =>
    `M${n(x[i])} ${n(y - gap)}H${n(x[i + 1])}V${n(y + gap)}H${n(x[i])}M${n(x[i + 1])} ${n(y)}`;
  const d =
    [-1.5, -0.5, 0.5, 1.5].map((k) => pair(0, mid + k * step, step * 0.24)).join('') +
    [-1, 1].map((k) => pair(1, mid + k * step, step * 0.5)).join('') +
    pair(2, mid, step) +
    `H${n(x[3] + w * 0.03)}`;
  return light(soft(line(d, [170, 110, 255], h * 0.022, 0.9), h * 0.014)) + line(d, [226, 206, 255], h * 0.008, 0.95);
};

export const spotlitStar = (w: number, h: number) =>
  light(
    beam(w * 0.83, 0, w * 0.03, w * 0.83, h * 0.86, w * 0.3, [255, 206, 120], 1.1, 0.6) +
      glow(w * 0.83, h * 0.88, w * 0.2, h * 0.1, [255, 200, 110], 1),
  ) + photo(place(goldStar(), { turn: [-58, 0, 0] }), { width: w * 0.2, height: h * 0.22 }, w * 0.73, h * 0.77);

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

/** Lowest quarter of a shortcut card: a name stands there. */
export const nameShade = (w: number, h: number, tint: Rgb) =>
  wash(0, h * 0.62, w, h * 0.38, [
    stop(0, night, 0),
    stop(0.34, mix(night, tint, 0.08), 0.9),
    stop(1, mix(night, tint, 0.05), 0.97),
  ]);

/** One beam from above on an empty spot of the floor. */
export const stage = (w: number, h: number, tint: Rgb, y = 0.66) =>
  light(
    beam(w / 2, 0, w * 0.16, w / 2, h * y, w * 0.84, mix(tint, white, 0.45), 1, 0.5) +
      glow(w / 2, h * y, w * 0.46, h * 0.085, mix(tint, white, 0.5), 1) +
      glow(w / 2, h * y * 0.7, w * 0.5, h * 0.4, tint, 0.6) +
      glow(w / 2, 0, w * 0.3, h * 0.12, mix(tint, white, 0.7), 1),
  );

export const shortcut =
  (tint: Rgb): Drawing =>
  (w, h) =>
    bowl({ w, h, tint, rim: 0.3, floor: 0.56, lamps: [], glare: 0.7, crowdBlur: 1.4 }) +
    stage(w, h, tint) +
    nameShade(w, h, tint) +
    vignette(w, h, 0.5);

export const academy =
  (tint: Rgb, board: Rgb, behind?: (w: number, h: number) => string): Drawing =>
  (w, h) => {
    const view = { w: w * 2, h, near: 1.3, far: 0.66, scale: w / 17 };
    return (
      wash(0, 0, w, h, [
        stop(0, [34, 40, 62]),
        stop(0.4, mix([120, 92, 90], tint, 0.35)),
        stop(0.62, mix([190, 130, 96], tint, 0.4)),
      ]) +
      ridge(w, h * 0.52, h * 0.1, h * 0.1, [stop(0, [54, 50, 62]), stop(1, [30, 30, 40])], 4, h) +
      ridge(w, h * 0.64, h * 0.05, h * 0.14, [stop(0, [26, 27, 36]), stop(1, [16, 17, 24])], 8, h) +
      (behind?.(w, h * 0.66) ?? '') +
      at(
        -w * 0.84,
        0,
        `${courtFloor(view, { board, line: [222, 218, 206], left: board, right: mix(board, tint, 0.35), apron: mix(board, black, 0.45) }, true)}${sideBasket(view, 1, enamel(212, 70, 24, 0.4))}`,
      ) +
      floodlight(w * 0.93, h * 0.16, h * 0.09, mix(tint, white, 0.5), [w * 0.7, h]) +
      light(glow(w * 0.8, h * 0.8, w * 0.26, h * 0.3, tint, 0.5)) +
      calm(w, h, 0.4, 0.8, 0.82) +
      titleShade(w, h) +
      vignette(w, h, 0.4)
    );
  };

/** Basket behind its base line, seen from the side; `end` is -1 at the left, 1 at the right. */
export const sideBasket = (view: View, end: 1 | -1, paint: Material) => {
  const [x, y] = onFloor(view)(end * 12.4, 7.5),
    [x1] = onFloor(view)(end * 11.4, 7.5),
    metre = Math.abs(x - x1),
    size = metre * 5;
  return (
    soft(
      `<ellipse cx="${n(x + end * metre * 1.9)}" cy="${n(y)}" rx="${n(metre * 1.1)}" ry="${n(metre * 0.22)}" fill="#000" opacity="0.6"/>`,
      metre * 0.12,
    ) +
    photo(
      place(basket(paint), { turn: [0, -end * 68, 0] }),
      { width: size, height: size, span: 5, look: [0, 2.3], distance: 30 },
      x - size / 2,
      y - size * 0.96,
    )
  );
};

export const confetti = (w: number, h: number, colour: Rgb, count: number, hole: number, seed = 9) => {
  const roll = dice(seed);
  let out = '';
  for (let i = 0; i < count; i++) {
    const a = roll() * Math.PI * 2,
      r = hole + (0.46 - hole) * roll(),
      s = h * (0.01 + roll() * 0.014);
    out += `<rect x="${n(-s)}" y="${n(-s / 2)}" width="${n(s * 2)}" height="${n(s * (0.4 + roll()))}" rx="${n(s * 0.15)}" fill="rgb(${mix(colour, white, roll() * 0.8).map(Math.round)})" opacity="${n(0.95 - r)}" transform="translate(${n(w / 2 + Math.cos(a) * r * w)} ${n(h / 2 + Math.sin(a) * r * h)}) rotate(${n(roll() * 180)})"/>`;
  }
  return out;
};

/** Round burst with an empty middle: a trophy stands there. */
export const burst =
  (tint: Rgb): Drawing =>
  (w, h) =>
    masked(
      rays(w / 2, h / 2, w * 0.5, mix(tint, white, 0.25), 1.1, 26) + glow(w / 2, h / 2, w * 0.48, h * 0.48, tint, 0.9),
      `<rect width="${w}" height="${h}" fill="#fff"/>` + glow(w / 2, h / 2, w * 0.2, h * 0.2, [0, 0, 0], 0.8),
    ) + confetti(w, h, tint, 46, 0.2);

/** Light and smoke spreading from the foot in the middle. */
export const splash =
  (tint: Rgb): Drawing =>
  (w, h) =>
    masked(
      rays(w / 2, h * 0.86, w * 0.5, mix(tint, white, 0.3), 0.9, 34, 0.8) +
        smoke(w, h, mix(tint, white, 0.14), glow(w * 0.5, h * 0.8, w * 0.5, h * 0.62, white, 1.5), {
          strength: 1.1,
          size: 0.4,
          seed: 5,
        }) +
        glow(w / 2, h * 0.86, w * 0.44, h * 0.4, tint, 1) +
        glow(w / 2, h * 0.88, w * 0.2, h * 0.18, mix(tint, white, 0.6), 0.9) +
        sparks(w * 0.14, h * 0.12, w * 0.72, h * 0.66, 30, mix(tint, white, 0.4), h * 0.011) +
        confetti(w, h, tint, 60, 0.1, 4),
      glow(w / 2, h * 0.62, w * 0.56, h * 0.62, white, 3),
    );

export const competitionCard =
  (tint: Rgb): Drawing =>
  (w, h) =>
    bowl({ w, h, tint, rim: 0.42, floor: 0.8, lamps: [[0.13, 0.2]], glare: 0.7, crowdBlur: 1.2 }) +
    light(
      glow(w * 0.17, h * 0.9, w * 0.2, h * 0.2, mix(tint, white, 0.4), 0.9) +
        glow(w * 0.15, h * 0.4, w * 0.3, h * 0.8, tint, 0.55),
    ) +
    wash(
      w * 0.2,
      0,
      w * 0.8,
      h,
      [stop(0, night, 0), stop(0.28, mix(night, tint, 0.12), 0.82), stop(1, mix(night, tint, 0.1), 0.86)],
      [0, 0, 1, 0],
    ) +
    [0.86, 0.93]
      .map((x) =>
        path(
          `M${n(w * x)} 0l${n(h * 0.16)} 0L${n(w * x - h * 0.2)} ${h}l${n(-h * 0.16)} 0Z`,
          tint,
          undefined,
          'fill-opacity="0.16"',
        ),
      )
      .join('') +
    vignette(w, h, 0.35);

/** The same picture without colour and darker. */
export const disabled =
  (drawing: Drawing): Drawing =>
  (w, h) =>
    drawing(w, h) +
    `<rect width="${w}" height="${h}" fill="#7d8090" style="mix-blend-mode:saturation"/><rect width="${w}" height="${h}" fill="#14151c" opacity="0.42"/>`;

export const fadeSides = (w: number, h: number) =>
  wash(
    0,
    0,
    w,
    h,
    [
      stop(0, white, 0),
      stop(0.16, white, 0),
      stop(0.34, white),
      stop(0.66, white),
      stop(0.84, white, 0),
      stop(1, white, 0),
    ],
    [0, 0, 1, 0],
  );

/** Against the light a face is only shadow. */
const faceless = (parts: Part[]) =>
  parts.map((part, i) => (i === 1 ? { ...part, paint: { colour: [0.008, 0.007, 0.009], rough: 0.8 } as const } : part));

/** A player against the light in the smoke of the competition; both sides fade out, the head stays below the top eighth. */
export const hero =
  (
    tint: Rgb,
    stance: Stance,
    extra: Part[],
    turn: Vec,
    look: readonly [number, number],
    span: number,
    kit: Kit = whiteKit,
  ): Drawing =>
  (w, h) => {
    const glare = rgb(...(mix(tint, white, 0.35) as [number, number, number])).map((c) => c * 3.4) as unknown as Vec;
    const cloud = (strength: number, seed: number, size: number) =>
      smoke(w, h, mix(tint, white, 0.12), glow(w / 2, h * 0.58, w * 0.44, h * 0.6, white, 1.2), {
        strength,
        seed,
        size,
      });
    return masked(
      light(glow(w / 2, h * 0.5, w * 0.34, h * 0.52, tint, 0.85)) +
        cloud(0.9, 3, 0.5) +
        photo(place([...faceless(player(stance, kit)), ...extra], { turn }), {
          width: w,
          height: h,
          span,
          look,
          distance: 5,
          against: glare,
        }) +
        smoke(w, h, mix(tint, white, 0.2), glow(w / 2, h * 1.02, w * 0.42, h * 0.42, white, 1.3), {
          strength: 0.9,
          seed: 8,
          size: 0.4,
        }) +
        sparks(w * 0.28, h * 0.1, w * 0.44, h * 0.8, 16, mix(tint, white, 0.4), h * 0.008),
      fadeSides(w, h),
    );
  };

export const held = (at: Vec, size = 0.125) => place(ball(), { at, size, turn: [20, 40, 20] });

export const shadowUnder = (x: number, y: number, rx: number, ry: number, strength = 0.75) =>
  glow(x, y, rx * 1.5, ry * 1.9, black, strength);

interface Goods {
  /** Share of the width and height the things may fill. */
  wide?: number;
  tall?: number;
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
    const deep = mix(night, tint, 0.22);
    return (
      wash(0, 0, w, h, [stop(0, mix(night, tint, 0.34)), stop(0.7, deep), stop(1, mix(night, black, 0.35))]) +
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
      vignette(w, h, 0.7)
    );
  };

/** A quiet room: wall with a round light on it, floor with a soft edge. */
export const room = (w: number, h: number, tint: Rgb, { light: power = 0.6, floor = 0.78, x = 0.5 } = {}) =>
  wash(0, 0, w, h * floor, [stop(0, mix(night, tint, 0.2)), stop(1, mix(slate, tint, 0.25))]) +
  light(glow(w * x, h * 0.42, w * 0.36, h * 0.62, mix(tint, white, 0.2), power)) +
  wash(0, h * floor, w, h * (1 - floor), [
    stop(0, mix(slate, tint, 0.3)),
    stop(0.12, mix(night, tint, 0.24)),
    stop(1, mix(night, black, 0.3)),
  ]) +
  light(glow(w * x, h * floor, w * 0.34, h * 0.12, mix(tint, white, 0.4), power * 0.9)) +
  vignette(w, h, 0.6);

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
    clipped(line(wire, [150, 186, 190], 1.4, 0.42), `<rect x="0" y="${n(y)}" width="${w}" height="${n(h - y)}"/>`) +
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
