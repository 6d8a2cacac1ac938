/** Hoopvale's home: an open bowl under floodlights, wooded ridges behind it, dusk above. */
import { boards as planks } from './floors';
import { outOfFocus } from '../brushes/lens';
import { clouds, smooth } from '../brushes/noise';
import { painting } from '../brushes/painting';
import { stands } from './stands';
import { ridge } from './woods';
import {
  beam,
  black,
  css,
  dice,
  glow,
  light,
  line,
  masked,
  mix,
  n,
  path,
  type Rgb,
  stop,
  wash,
  white,
} from '../brushes/svg';

export const slate: Rgb = [60, 62, 77];
export const night: Rgb = [27, 28, 36];
export const orange: Rgb = [243, 105, 6];
export const goldLight: Rgb = [255, 190, 70];
export const home: Rgb = [0, 148, 246];
export const away: Rgb = [212, 1, 0];

/**
 * `x` is the middle of the pole and `y` its upper end, the same point the lamp is centred on.
 */
const mast = (x: number, y: number, size: number) =>
  `<rect x="${n(x - size * 0.05)}" y="${n(y)}" width="${n(size * 0.1)}" height="${n(size * 3)}" fill="rgb(18,19,26)"/>`;

/** A lamp field with bloom and a beam towards the court. */
const lamp = (x: number, y: number, size: number, colour: Rgb, [tx, ty]: readonly [number, number]) => {
  const bulbs: string[] = [];
  // Subtracting 2 and 1 centres the five by three grid on the lamp. For a size of 100 the
  // outermost bulbs lie 44 to the side and 20 up or down, which with their radius of 8.5 stays
  // inside the housing of 62 by 36 to each side.
  for (let j = 0; j < 3; j++)
    for (let i = 0; i < 5; i++)
      bulbs.push(
        `<circle cx="${n(x + (i - 2) * size * 0.22)}" cy="${n(y + (j - 1) * size * 0.2)}" r="${n(size * 0.085)}" fill="${css(mix(colour, white, 0.94))}"/>`,
      );
  // The order matters: beam and bloom go over the housing, the bulbs over these so that they stay
  // crisp, and the last two glows over the bulbs to make them dazzle.
  return (
    `<rect x="${n(x - size * 0.62)}" y="${n(y - size * 0.36)}" width="${n(size * 1.24)}" height="${n(size * 0.72)}" rx="${n(size * 0.06)}" fill="rgb(22,23,32)"/>` +
    light(
      beam(x, y, size * 0.9, tx, ty, Math.abs(ty - y) * 0.75, colour, 0.5, 0) +
        glow(x, y, size * 5, size * 4, colour, 0.55) +
        glow(x, y, size * 1.6, size * 1.3, mix(colour, white, 0.6), 0.9),
    ) +
    bulbs.join('') +
    light(
      glow(x, y, size * 9, size * 0.5, mix(colour, white, 0.4), 0.5) + glow(x, y, size * 1.3, size * 0.9, white, 0.8),
    )
  );
};

/**
 * For a lamp with nothing between it and its pole. `bowl` calls the two halves separately, because
 * its stands have to come between them.
 */
export const floodlight = (x: number, y: number, size: number, colour: Rgb, towards: readonly [number, number]) =>
  mast(x, y, size) + lamp(x, y, size, colour, towards);

/** Boards around the court: panels of light in the colours of the night, without any word on them. */
const boards = (w: number, y: number, tall: number, bow: number, tint: Rgb) => {
  // A parabola that is 0 in the middle of the picture and 0.35 of `bow` at both edges, so the band
  // hangs lower at its ends. The painted area below is taller by the same amount, or the ends
  // would be cut off.
  const sag = (x: number) => bow * 0.35 * ((2 * x) / w - 1) ** 2;
  const bright = mix(tint, white, 0.5);
  return painting(w, y, y + tall + bow * 0.35, (x, at) => {
    const v = (at - y - sag(x)) / tall;
    if (v < 0 || v > 1) return undefined;
    if (v < 0.09) return mix(bright, white, 0.5);
    // Eleven panels fill the width. `across` is 0 in the middle of a panel and 0.5 at its joint,
    // so the limit of 0.492 leaves a dark seam of 1.6 % of a panel.
    const panel = (x / w) * 11,
      across = Math.abs(panel - Math.floor(panel) - 0.5);
    if (across > 0.492) return mix(tint, black, 0.75);
    // Chevrons that repeat every 3.2 board heights. The sign changes at half the width, so those
    // on the left point right and those on the right point left, all towards the middle.
    const arrow = Math.abs(((x / tall + Math.abs(v - 0.5) * (x < w / 2 ? 1.4 : -1.4)) % 3.2) - 1.6) < 0.22;
    return mix(mix(mix(tint, white, 0.16), black, 0.15 + 0.5 * v), bright, arrow ? 0.42 : 0.16 * (1 - across));
  });
};

interface Bowl {
  w: number;
  h: number;
  tint: Rgb;
  /** Heights as shares of the picture. */
  rim?: number;
  /**
   * Where the polished floor begins; the boards stand directly on this height and the stands end
   * at the boards' upper edge.
   */
  floor?: number;
  /** Leaves the sky to what lies behind. */
  skyless?: boolean;
  lamps?: readonly (readonly [number, number])[];
  glare?: number;
  seed?: number;
  /**
   * Takes effect only above 1.5. The people then get 0.6 of it and the hills 0.3; smaller values
   * leave both sharp.
   */
  crowdBlur?: number;
}

/** Dusk: what is left of the day lies behind the hills and lights the clouds from below. */
const dusk = (w: number, h: number, high: Rgb, low: Rgb, horizon: number) => {
  // Painted at a quarter of the size and scaled up by four at the end, which needs a sixteenth of
  // the points; the sky is soft enough for that.
  const [wide, tall] = [w / 4, (h * horizon) / 4];
  const sky = painting(wide, 0, tall, (x, y) => {
    const t = y / tall;
    const drift = smooth(0.46, 0.8, clouds((x / wide) * 2.6 + 3, t * 7 + (x / wide) * 0.8)) * (1 - t * 0.5);
    // The power keeps the low colour near the horizon: halfway down, 0.5 ** 2.4 gives only 0.19 of
    // it. Clouds also gain strength downwards, from 0.1 to 0.5 of their drift.
    return mix(mix(mix(high, night, 0.6 * (1 - t)), low, t ** 2.4), mix(low, white, 0.12), drift * (0.1 + 0.4 * t));
  });
  return `<g transform="scale(4)">${sky}</g>`;
};

/** The whole bowl as a backdrop. */
export const bowl = ({
  w,
  h,
  tint,
  rim = 0.4,
  floor = 0.72,
  lamps = [
    [0.1, 0.26],
    [0.9, 0.26],
  ],
  glare = 0.8,
  seed = 11,
  crowdBlur = 0,
  skyless,
}: Bowl) => {
  const sky = mix([30, 36, 62], tint, 0.3),
    low = mix([222, 150, 108], tint, 0.56),
    dark = mix([13, 15, 23], tint, 0.1),
    bow = h * 0.09,
    strip = h * 0.035;
  // Shared by all three ridges, which end where the stands begin. They are drawn from far to near:
  // each next one lies lower, has a larger `grow` and a darker wood, and takes its own seed so
  // that the outlines differ.
  const crest = { seed, foot: h * rim };
  const people = stands(w, { top: h * rim, foot: h * floor - strip, bow, tint, glare, seed });
  const hills =
    ridge(w, { ...crest, y: h * (rim - 0.15), lift: h * 0.08, grow: 0, wood: mix(sky, low, 0.5), mist: low }) +
    ridge(w, {
      ...crest,
      seed: seed + 1,
      y: h * (rim - 0.1),
      lift: h * 0.07,
      grow: h * 0.022,
      wood: mix(dark, sky, 0.75),
      mist: mix(sky, low, 0.62),
    }) +
    ridge(w, {
      ...crest,
      seed: seed + 2,
      y: h * (rim - 0.045),
      lift: h * 0.07,
      grow: h * 0.045,
      wood: mix(dark, sky, 0.2),
      mist: mix(sky, low, 0.3),
    });
  // Painted from back to front. The masts come before the people, so the stands stand before their
  // lower ends; the lamps come last, so their bloom falls over everything. Each beam aims below
  // the picture and is drawn in towards the middle: a lamp at 0.1 of the width points at 0.4.
  return (
    (skyless ? '' : dusk(w, h, sky, low, rim)) +
    (crowdBlur > 1.5 ? outOfFocus(w, h, hills, crowdBlur * 0.3) : hills) +
    lamps.map(([x, y]) => mast(x * w, y * h, h * 0.085)).join('') +
    (crowdBlur > 1.5 ? outOfFocus(w, h, people, crowdBlur * 0.6) : people) +
    polished({ w, h, tint, floor, lamps }) +
    boards(w, h * floor - strip, strip, bow, tint) +
    light(glow(w * 0.5, h * floor, w * 0.62, h * (floor - rim) * 0.8, mix(tint, white, 0.3), 0.3)) +
    lamps
      .map(([x, y]) => lamp(x * w, y * h, h * 0.085, mix(tint, white, 0.6), [w * (0.5 + (x - 0.5) * 0.25), h * 1.1]))
      .join('')
  );
};

/** Polished boards that give back the lamps as long soft streaks, and the lit band before the stands. */
const polished = ({ w, h, tint, floor = 0.72, lamps = [] }: Bowl) => {
  const y = h * floor,
    deep = h - y;
  const wood = mix([150, 104, 74], tint, 0.34),
    shine = mix(tint, white, 0.35);
  return (
    painting(w, y, h, (px, py) => {
      // `t` runs from 0 at the far edge to 1 at the bottom. `far` falls from 6.25 to about 0.86
      // and scales both plank coordinates, so the boards run away from the viewer and narrow
      // towards the back.
      const t = (py - y) / deep,
        far = 1 / (0.16 + t),
        grain = planks(far * 7, (px / w - 0.5) * far * 10);
      const lit = grain ** 1.6 * (0.3 + 0.34 * (1 - t) ** 2) * (1 - 0.5 * (2 * (px / w) - 1) ** 2);
      // The sixth power holds the reflection close to the stands: a quarter of the way down only
      // 0.18 of it is left.
      return mix(mix([13, 13, 19], wood, lit), shine, 0.55 * grain * (1 - t) ** 6);
    }) +
    light(
      lamps
        .map(([x]) =>
          glow(w * (0.5 + (x - 0.5) * 0.9), y + deep * 0.46, w * 0.016, deep * 0.54, mix(tint, white, 0.6), 0.5),
        )
        .join(''),
    )
  );
};

/** Darkens where texts will stand, softly, so that no edge shows. */
export const calm = (w: number, h: number, from: number, to: number, strength = 0.75, shade: Rgb = [12, 13, 19]) =>
  wash(
    0,
    0,
    w,
    h,
    [
      stop(0, shade, strength),
      stop(from, shade, strength),
      stop((from * 2 + to) / 3, shade, strength * 0.74),
      stop((from + to * 2) / 3, shade, strength * 0.26),
      stop(to, shade, 0),
    ],
    [0, 0, 1, 0],
  );

export const titleShade = (w: number, h: number) =>
  wash(0, 0, w, h * 0.36, [stop(0, [12, 13, 19], 0.8), stop(0.6, [12, 13, 19], 0.55), stop(1, [12, 13, 19], 0)]);

/**
 * In the mask white shows and black hides, so the black glow in the middle keeps the dark sheet
 * away from the centre and leaves it at the edges.
 */
export const vignette = (w: number, h: number, strength = 0.7) =>
  masked(
    `<rect width="${w}" height="${h}" fill="${css([8, 9, 14])}" opacity="${strength}"/>`,
    `<rect width="${w}" height="${h}" fill="#fff"/>` + glow(w / 2, h / 2, w * 0.85, h * 0.95, black, 1),
  );

// The court seen from its side line, in true perspective

export interface View {
  w: number;
  h: number;
  /** Share of the height where near and far side line lie. */ near: number;
  /**
   * Smaller than `near`, since the far line lies higher in the picture.
   */
  far: number;
  /** Pixels per metre at the near line. */ scale: number;
}

/** Floor point in metres from the middle of the court (x along it, z away from the viewer, 0 to 15) to pixels. */
export const onFloor = ({ w, h, near, far, scale }: View) => {
  const depth = 26; // metres from the eye to the near line; a long lens keeps both ends upright
  // Solved so that z = 15 lands exactly on `far`. With near 0.9 and far 0.6 the horizon is 0.08,
  // and 0.08 + 0.82 * 26 / 41 gives 0.6 again. `playingFloor` inverts this projection with the
  // same 26 and 41, so both must change together.
  const horizon = near - (near - far) * ((depth + 15) / 15);
  return (x: number, z: number): [number, number] => {
    // Shrinks with distance: 1 at the near line, 0.63 at the far one. Points nearer than the near
    // line have a negative `z`, which must stay above -26.
    const k = depth / (depth + z);
    return [w / 2 + x * scale * k, h * (horizon + (near - horizon) * k)];
  };
};

interface CourtPaint {
  board: Rgb;
  line: Rgb;
  left: Rgb;
  right: Rgb;
  apron: Rgb;
}

/**
 * Everything is laid out in metres and goes through `put` point by point; only line widths are set
 * in pixels, from the near line's scale, and do not thin out with distance.
 */
export const courtFloor = (view: View, paint: CourtPaint) => {
  const put = onFloor(view),
    { w, h } = view;
  const d = (points: readonly (readonly [number, number])[], close = true) =>
    `M${points.map(([x, z]) => put(x, z).map(n).join(' ')).join('L')}${close ? 'Z' : ''}`;
  // Forty straight pieces, both ends included. Each point is projected by itself, because a circle
  // on the floor is no longer a circle in the picture.
  const arc = (cx: number, cz: number, r: number, from = 0, to = 360) =>
    Array.from({ length: 41 }, (_, i) => {
      const a = ((from + ((to - from) * i) / 40) * Math.PI) / 180;
      return [cx + r * Math.cos(a), cz + r * Math.sin(a)] as const;
    });
  const quad = (x0: number, x1: number, z0: number, z1: number) =>
    d([
      [x0, z0],
      [x1, z0],
      [x1, z1],
      [x0, z1],
    ]);
  const top = put(0, 17.5)[1];
  const roll = dice(4);

  let boards = '';
  // Rows of 0.42 metres reach past both side lines. Each starts at a random offset, so the joints
  // do not line up, and the faint white or black lets the paint beneath show through.
  for (let z = -0.6; z < 17; z += 0.42)
    for (let x = -22 + roll() * 3; x < 22;) {
      const long = 2 + roll() * 3.4;
      boards += `<path d="${quad(x, x + long, z, z + 0.42)}" fill="${roll() < 0.5 ? '#fff' : '#000'}" fill-opacity="${n(0.015 + roll() * 0.05)}"/>`;
      x += long;
    }
  const stroke = (pts: readonly (readonly [number, number])[], close = false) =>
    line(d(pts, close), paint.line, view.scale * 0.055, 0.92);
  const end = (k: 1 | -1, colour: Rgb) => {
    const hoop = k * 12.4,
      side = k > 0 ? 180 : 0,
      open = 78;
    // The arc meets the straight pieces by itself: 78 degrees at radius 6.75 end 1.4 metres before
    // the hoop and 6.6 to the side, which is x = 11 and z = 0.9 or 14.1. `k` also turns the
    // direction, so at both ends the arc starts on the near side; otherwise the outline would
    // cross itself.
    const three = [
      [k * 14, 0.9],
      [k * 11, 0.9],
      ...arc(hoop, 7.5, 6.75, side + k * open, side - k * open),
      [k * 11, 14.1],
      [k * 14, 14.1],
    ] as const;
    // `k` chooses the direction of the sweep, so that at either end the half circle bulges towards
    // the middle of the court.
    const half = (cx: number, r: number) => stroke(arc(cx, 7.5, r, 90, 90 + k * 180));
    return (
      path(d(three), [stop(0, colour, 0.4), stop(1, colour, 0.62)]) +
      path(quad(k * 14, k * 8.2, 5.05, 9.95), [stop(0, mix(colour, black, 0.15)), stop(1, colour)]) +
      stroke(three) +
      stroke([
        [k * 14, 5.05],
        [k * 8.2, 5.05],
        [k * 8.2, 9.95],
        [k * 14, 9.95],
      ]) +
      half(k * 8.2, 1.8) +
      half(hoop, 1.25)
    );
  };
  // The view box equals the element's own place and size, so coordinates stay those of the picture
  // while anything above `top`, 2.5 metres behind the far line, is cut off. Lines follow the
  // coloured areas to stay on top.
  return (
    `<svg x="0" y="${n(top)}" width="${w}" height="${n(h - top)}" viewBox="0 ${n(top)} ${w} ${n(h - top)}">` +
    `<rect y="${n(top)}" width="${w}" height="${n(h - top)}" fill="${css(paint.apron)}"/>` +
    path(quad(-14, 14, 0, 15), [
      stop(0, mix(paint.board, black, 0.35)),
      [0.5, paint.board],
      stop(1, mix(paint.board, white, 0.08)),
    ]) +
    boards +
    end(-1, paint.left) +
    end(1, paint.right) +
    path(d(arc(0, 7.5, 1.8)), [stop(0, mix(paint.left, paint.right, 0.5), 0.5), stop(1, black, 0.3)]) +
    stroke(arc(0, 7.5, 1.8), true) +
    stroke([
      [0, 0],
      [0, 15],
    ]) +
    stroke(
      [
        [-14, 0],
        [14, 0],
        [14, 15],
        [-14, 15],
      ],
      true,
    ) +
    '</svg>'
  );
};

/**
 * Looked up by key; any key not listed gives undefined, which the Record type does not show.
 */
export const competition: Record<string, Rgb> = {
  league: [176, 44, 36],
  cup: [255, 180, 0],
  playoffs: [124, 66, 204],
  supercup: [40, 158, 68],
  world_nations_cup: [20, 201, 218],
  trainings: [84, 128, 176],
};
