/** A title has just been won: the trophy with the lamps behind it, and the bowl on such a night. */
import { bowl } from '../arena';
import { standing } from '../compose';
import type { Drawing, Drawings } from '../drawing';
import { honour } from '../honours';
import { outOfFocus } from '../lens';
import { ledBoards, mirroredBelow } from '../sideline';
import { spectators } from '../spectators';
import {
  at,
  beam,
  black,
  dice,
  glow,
  light,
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
} from '../svg';
import type { Trophy } from '../trophies';

interface Sheet {
  x: number;
  y: number;
  /** Radians. */
  turn: number;
  /** Height to width. */
  flat: number;
  /** Half its length. */
  long: number;
  colour: Rgb;
}

/** A piece of paper. */
export const sheet = ({ x, y, turn, flat, long, colour }: Sheet) => {
  const corner = (u: number, v: number) =>
    `${n(x + long * (u * Math.cos(turn) - v * flat * Math.sin(turn)))} ${n(y + long * (u * Math.sin(turn) + v * flat * Math.cos(turn)))}`;
  return path(`M${corner(-1, -1)}L${corner(1, -1)}L${corner(1, 1)}L${corner(-1, 1)}Z`, [
    stop(0, mix(colour, white, 0.3)),
    stop(1, mix(colour, black, 0.35)),
  ]);
};
export const coloursOf = (tint: Rgb): readonly Rgb[] => [tint, [255, 204, 64], mix(tint, white, 0.4), [235, 238, 246]];

interface Sheets {
  tint: Rgb;
  count: number;
  /** Half the length of a piece, as a share of the height. */
  size: number;
  seed: number;
  across?: boolean;
}

/** Paper in the air; by default the middle is left to the words. */
const paper = (w: number, h: number, { tint, count, size, seed, across }: Sheets) => {
  const roll = dice(seed);
  return Array.from({ length: count }, (_, i) => {
    const y = (across ? roll() : i % 2 ? roll() ** 1.4 * 0.3 : 1 - roll() ** 1.4 * 0.3) * h,
      [x, turn, flat, long] = [roll() * w, roll() * Math.PI, 0.2 + roll() * 0.6, h * size * (0.7 + 0.6 * roll())];
    return sheet({ x, y, turn, flat, long, colour: coloursOf(tint)[i % 4] });
  }).join('');
};

/** Small pieces far away, larger ones, and some so near that they are out of focus. */
const confetti = (w: number, h: number, tint: Rgb) =>
  outOfFocus(w, h, paper(w, h, { tint: mix(tint, black, 0.3), count: 90, size: 0.008, seed: 5 }), h * 0.002) +
  paper(w, h, { tint, count: 44, size: 0.016, seed: 8 }) +
  outOfFocus(w, h, paper(w, h, { tint, count: 11, size: 0.046, seed: 31 }), h * 0.013);

export interface Lamps {
  tint: Rgb;
  /** Where lamps are brightest. */
  hot: Rgb;
}
export interface Night extends Lamps {
  trophy: Trophy;
}
export const nights: Record<string, Night> = {
  league: { tint: [236, 30, 22], hot: [255, 150, 84], trophy: 'league' },
  cup: { tint: [255, 160, 8], hot: [255, 224, 140], trophy: 'cup' },
  playoffs: { tint: [136, 58, 255], hot: [214, 176, 255], trophy: 'playoffs' },
  supercup: { tint: [24, 190, 70], hot: [190, 255, 160], trophy: 'supercup' },
  world_nations_cup: { tint: [8, 176, 220], hot: [160, 240, 255], trophy: 'worldNationsCup' },
  mvp: { tint: [255, 120, 10], hot: [255, 208, 120], trophy: 'mvp' },
};

/** Shares of the height: where the boards around the court begin, and the floor. */
const BOARDS = 0.8;
const FLOOR = 0.885;

const disc = (x: number, y: number, r: number) =>
  `M${n(x - r)} ${n(y)}a${n(r)} ${n(r)} 0 1 0 ${n(2 * r)} 0a${n(r)} ${n(r)} 0 1 0 ${n(-2 * r)} 0Z`;

/**
 * The stands in the light of the competition, down to the boards around the court. What these throw on the floor fades
 * into the floor of the dialog. Paper flies only for winners.
 */
const standsOf =
  ({ tint, hot }: Lamps, isWon = true): Drawing =>
  (w, h) => {
    const [cx, cy] = [w / 2, h * 0.46];
    const stand =
      bowl({ w, h, tint, rim: 0.16, floor: 0.95, lamps: [], glare: 1.3, crowdBlur: h * 0.007 }) +
      wash(0, 0, w, h, [stop(0, [9, 8, 14], 0.72), stop(0.5, [9, 8, 14], 0.5), stop(1, [9, 8, 14], 0.62)]) +
      spectators(w, h, {
        sides: [mix(tint, black, 0.3), mix(tint, black, 0.3)],
        foot: h * (BOARDS + 0.08),
        size: h * 0.34,
        rows: 2,
      }) +
      light(
        glow(cx, cy, w * 0.6, h * 1.3, tint, 0.95) +
          [0.28, 0.5, 0.72, 0.94]
            .map((to) => beam(w * to, -h * 0.06, w * 0.015, w * (to * 0.7 + 0.15), h * 0.98, w * 0.15, hot, 0.5, 0.2))
            .join('') +
          rays(cx, cy, w * 0.46, mix(tint, hot, 0.5), 1.2, 13, 1, 3) +
          rays(cx, cy, w * 0.3, hot, 0.9, 19, 1, 12) +
          glow(cx, cy, w * 0.22, h * 0.74, mix(tint, hot, 0.4), 0.85),
      ) +
      ledBoards(w, h * BOARDS, h * (FLOOR - BOARDS), [tint, tint]) +
      light(glow(cx, (h * (BOARDS + FLOOR)) / 2, w * 0.2, h * 0.08, mix(tint, hot, 0.5), 1));
    return masked(
      stand +
        wash(0, h * FLOOR, w, h * (1 - FLOOR), [stop(0, mix(tint, black, 0.7)), stop(1, mix(tint, black, 0.5))]) +
        mirroredBelow(w, h, h * FLOOR, stand, 0.8) +
        (isWon ? confetti(w, h, tint) : '') +
        light(
          sparks(0, 0, w, h * 0.3, 10, [255, 226, 160], h * 0.01) + sparks(0, h * 0.7, w, h * 0.3, 8, hot, h * 0.01, 8),
        ),
      wash(0, 0, w, h, [stop(0, white), stop(FLOOR, white), stop(0.998, white, 0)]),
    );
  };

/** Where the team stands with its trophy: lamps in a half circle behind them, their beams in the haze, paper coming down. */
const stage =
  ({ tint, hot }: Lamps): Drawing =>
  (w, h) => {
    const warm: Rgb = [255, 214, 150];
    const banks = [0.07, 0.27, 0.73, 0.93].map((x) => [w * x, h * (0.2 + 0.34 * (2 * x - 1) ** 2)] as const);
    return (
      bowl({ w, h, tint, rim: 0.3, floor: 0.96, lamps: [], glare: 1.2, crowdBlur: h * 0.012 }) +
      wash(0, 0, w, h, [stop(0, [8, 7, 12], 0.9), stop(0.4, [9, 8, 14], 0.62), stop(1, [9, 8, 14], 0.5)]) +
      light(
        glow(w / 2, h * 0.55, w * 0.62, h * 0.85, tint, 1) +
          rays(w / 2, h * 0.4, w * 0.62, mix(tint, hot, 0.5), 1.1, 15, 1, 5) +
          glow(w / 2, h * 0.36, w * 0.3, h * 0.52, mix(hot, warm, 0.5), 0.95) +
          banks
            .map(([x, y]) =>
              beam(x, y, h * 0.05, w * 0.5 + (x - w / 2) * 0.3, h * 1.05, h * 0.62, mix(hot, warm, 0.5), 0.75, 0),
            )
            .join(''),
      ) +
      outOfFocus(
        w,
        h,
        banks
          .flatMap(([x, y]) =>
            [-1.5, -0.5, 0.5, 1.5].flatMap((i) =>
              [-0.5, 0.5].map((j) =>
                path(disc(x + i * h * 0.042, y + j * h * 0.044, h * 0.0175), mix(hot, white, 0.7)),
              ),
            ),
          )
          .join(''),
        h * 0.004,
      ) +
      light(banks.map(([x, y]) => glow(x, y, h * 0.34, h * 0.26, mix(hot, warm, 0.5), 0.95)).join('')) +
      outOfFocus(w, h, paper(w, h, { across: true, tint, count: 46, size: 0.012, seed: 4 }), h * 0.0015) +
      outOfFocus(w, h, paper(w, h, { across: true, tint, count: 9, size: 0.034, seed: 9 }), h * 0.008)
    );
  };

/** The trophy against the lamps: its outline catches their colour, their light spreads around it. */
const won =
  ({ tint, hot, trophy }: Night): Drawing =>
  (w, h) => {
    const wide = h * 0.74;
    return (
      glow(w / 2, h * 0.44, w * 0.5, h * 0.43, mix(tint, hot, 0.7), 1) +
      glow(w / 2, h * 0.44, w * 0.42, h * 0.34, mix(hot, white, 0.45), 1) +
      glow(w / 2, h * 0.95, w * 0.46, h * 0.05, mix(hot, white, 0.3), 0.9) +
      at((w - wide) / 2, h * 0.01, standing(() => honour(trophy, mix(tint, hot, 0.35)))(wide, h * 0.965))
    );
  };

const silver: Lamps = { tint: [74, 88, 122], hot: [186, 202, 236] };
const bronze: Lamps = { tint: [122, 72, 44], hot: [244, 180, 130] };

/** Every stage has a floor and a banner of the same name. */
export const stages: Record<string, Lamps> = {
  ...nights,
  second: silver,
  third: bronze,
  violet: { tint: [124, 66, 255], hot: [214, 176, 255] },
  amber: { tint: [255, 140, 10], hot: [255, 214, 130] },
  blue: { tint: [14, 104, 255], hot: [150, 206, 255] },
};

export const pictures: Drawings = {
  ...Object.fromEntries(
    Object.entries(nights).flatMap(([name, night]) => [
      [`won_${name}`, won(night)],
      [`bg_claim_${name}`, standsOf(night)],
    ]),
  ),
  ...Object.fromEntries(Object.entries(stages).map(([name, lamps]) => [`stage_${name}`, stage(lamps)])),
  bg_placed: standsOf(silver, false),
};
