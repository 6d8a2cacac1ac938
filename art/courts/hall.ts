/** The old hall of the jump shots: ribs of timber, and in its end wall a round window with a ball's seams, through which the evening shines. */
import { beforeBasket, boards, HORIZON } from './floors';
import { chance, clouds, smooth } from '../brushes/noise';
import { painting } from '../brushes/painting';
import { seams } from '../things/props';
import { hypot } from '../solid/shapes';
import { black, mix, type Rgb, white } from '../brushes/svg';

const { abs, atan2, exp, floor, max, min, PI, sqrt } = Math;

/** The height of the eyes above the floor and the way to the end wall, in metres. */
const EYES = 5.84;
const END = 30;
/** Metres of the hall that a picture's width and height show at a distance of one metre. */
const WIDE = 0.733;
const TALL = 1.585;

/** The window's middle as a height above the floor, and its radius. */
const MIDDLE = 14.6;
const ROSE = 6.9;
/** The vault lies around the window's middle. */
const VAULT = 8.3;
const RIB = 2.4;

const sun: Rgb = [255, 214, 132];
const ember: Rgb = [242, 104, 22];
const timber: Rgb = [128, 70, 38];

const PANES = 4.5;
/** Leaded glass, each pane of its own shade; the seams are its stone. */
const glass = (u: number, v: number): Rgb => {
  const r = hypot(u, v);
  // As if it had just been thrown: upright seams would be a cross.
  const bar = seams(u * 0.94 + v * 0.34, v * 0.94 - u * 0.34, sqrt(max(0, 1 - r * r)));
  const ring = r * PANES,
    spokes = floor(ring) * 6 + 8,
    turn = ((atan2(v, u) / PI + 1) / 2) * spokes;
  const lead = min(abs(ring - Math.round(ring)) / PANES, (abs(turn - Math.round(turn)) / spokes) * r * 6.3);
  const pane = chance(floor(ring) + 3, floor(turn));
  const low = hypot(u * 0.9, v + 0.32);
  const shine = mix(mix(sun, white, 0.4 * (1 - smooth(0, 0.4, low))), ember, smooth(0.1, 0.95, low));
  const lit = mix(mix(shine, [196, 44, 30], 0.28 * pane * smooth(0.3, 1, low)), white, 0.16 * (1 - pane));
  const seen = mix(lit, [120, 40, 16], 0.4 * (1 - smooth(0.003, 0.012, lead)));
  return mix([44, 18, 20], seen, smooth(0.034, 0.05, bar));
};

/** Mouldings around the window catch its light. */
const frame = (r: number): Rgb => {
  const step = (r - 1) / 0.2;
  const edge = abs(((step * 3) % 1) - 0.5) * 2;
  return mix([46, 18, 18], [255, 172, 84], 0.06 + 0.8 * edge ** 4 * (1 - step * 0.6));
};

/** Whose supporters sit at the left and at the right: their lamps shine on both halves of the hall. */
export type Sides = readonly [Rgb, Rgb];

export const vaulted = (w: number, h: number, foot: number, [left, right]: Sides) =>
  painting(w, 0, foot, (px, py) => {
    const x = (px / w - 0.5) * WIDE,
      y = (HORIZON - py / h) * TALL;
    const side = mix(mix(left, right, smooth(0.15, 0.85, px / w)), black, 0.14);
    // Where the ray meets the vault, or the walls below it.
    const a = x * x + y * y,
      b = y * (EYES - MIDDLE),
      c = (EYES - MIDDLE) ** 2 - VAULT ** 2;
    const arch = (-b + sqrt(max(0, b * b - a * c))) / a;
    const far = EYES + y * arch > MIDDLE ? arch : VAULT / abs(x);
    if (far >= END) {
      const u = (x * END) / ROSE,
        v = (EYES + y * END - MIDDLE) / ROSE,
        r = hypot(u, v);
      if (r < 1) return glass(u, v);
      if (r < 1.2) return frame(r);
      return mix(mix([52, 28, 34], side, 0.3), ember, 0.4 * exp(-(r - 1.2) * 5));
    }
    const height = EYES + y * far,
      near = far / END;
    const along = far / RIB,
      bay = along - floor(along);
    const round = atan2(height - MIDDLE, x * far) / PI;
    const purlin = abs(((round * 14) % 1) - 0.5);
    const dusk = exp(-(1 - near) * 3.4);
    const grain = 0.82 + 0.36 * clouds(round * 60, far * 0.7);
    const plank = mix(mix([20, 14, 26], side, 0.22), timber, 0.8 * dusk);
    const lit = mix(black, plank, grain * (purlin > 0.44 ? 1.35 : 1) * (0.55 + 0.45 * smooth(0.3, 0.9, bay)));
    // Ribs turn their backs to us; the evening draws their far edges.
    if (bay > 0.34) return lit;
    const rim = smooth(0.2, 0.3, bay);
    return mix(mix(black, plank, 0.5 * grain), mix([255, 150, 66], side, 0.15), rim * (0.25 + 0.65 * dusk));
  });

interface Barrier {
  /** As of the stand. */
  top: number;
  bow: number;
  /** Its height in the middle, as a share of the picture's, and how much taller it is at the sides, which are nearer. */
  tall?: number;
  nearer?: number;
}

/** Boards before the front row, hung with fans of cloth in the colours of both sides. */
export const barrier = (
  w: number,
  h: number,
  { top, bow, tall = 0.026, nearer = 1.1 }: Barrier,
  [left, right]: Sides,
) => {
  // Farther fans are smaller, like the boards.
  const away = 1 / sqrt(nearer),
    many = (0.39 * away * w) / (tall * h);
  return painting(w, h * top, h * (top + bow + tall * (1 + nearer)), (px, py) => {
    const u = (2 * px) / w - 1;
    const v = (py / h - top - bow * u * u) / (tall * (1 + nearer * u * u));
    if (v < 0 || v > 1) return undefined;
    if (v < 0.12) return mix([255, 196, 112], [120, 60, 30], v * 6);
    const along = atan2(u, away) * many + 20.5,
      across = (along - floor(along) - 0.5) * 2;
    const r = hypot(across, (v - 0.12) * 1.15);
    const side = u < 0 ? left : right;
    const fold = 0.72 + 0.28 * abs(Math.sin(atan2(v, across) * 9));
    const cloth = r < 0.36 || (r > 0.62 && r < 0.8) ? mix(side, [255, 244, 226], 0.85) : side;
    const lit = 0.42 + 0.4 * abs(u);
    return r < 0.98 ? mix(black, cloth, fold * lit) : mix(black, [110, 58, 34], lit * (v > 0.9 ? 0.5 : 1));
  });
};

/** The basket's foot stands at 63 % of the height. */
const place = beforeBasket(0.648, 2.7);

/** How far a point lies from the lines: base line, key and its half circle, all but what would lie behind the buttons. */
const toLine = (x: number, across: number) => {
  return min(
    across < 7.5 ? abs(x - 14) : 9,
    x > 8.2 && x < 14 ? abs(across - 2.45) : 9,
    across < 2.45 ? abs(x - 8.2) : 9,
    x < 8.2 ? abs(hypot(x - 8.2, across) - 1.8) : 9,
  );
};

/** Polished boards, in which window and stands are mirrored. */
export const polished = (w: number, h: number, top: number, key: Rgb, [left, right]: Sides) =>
  painting(w, h * top, h, (px, py) => {
    const across = px / w - 0.5,
      at = py / h;
    const [x, z] = place(across, at),
      aside = abs(z - 7.5);
    const isKey = x > 8.2 && x < 14 && aside < 2.45;
    const wood = x > 14 ? ([52, 30, 40] as const) : isKey ? key : ([222, 130, 66] as const);
    const grain = boards(x, z);
    const line = 1 - smooth(0.045, 0.07, toLine(x, aside));
    const bare = mix(wood, [255, 238, 208], 0.95 * line);
    // The light falls on the place of the duel, and the corners lie in dusk.
    const pool = exp(-((across / 0.5) ** 2) - ((at - 0.71) / 0.18) ** 2);
    const lit = mix(black, bare, min(1, grain * (0.4 + 0.66 * pool)));
    const window = exp(-((across / 0.17) ** 2) - ((at - 0.82) / 0.12) ** 2);
    const stands = exp(-((at - top) / 0.11)) * smooth(0.04, 0.36, abs(across));
    const gloss = 0.75 + 0.5 * (grain - 0.9);
    const glare = mix(black, [255, 190, 120], 0.5 * window * gloss);
    const glint = mix(black, mix(across < 0 ? left : right, white, 0.1), 0.8 * stands * gloss);
    return [0, 1, 2].map((i) => 255 - ((255 - lit[i]) * (255 - glare[i]) * (255 - glint[i])) / 65025) as unknown as Rgb;
  });
