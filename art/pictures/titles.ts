/** A title has just been won: the trophy with the lamps behind it, and the bowl on such a night. */
import { TROPHY_SPOTS, type TrophySpot } from '../../src/frame/celebration/trophySpots';
import { standing } from '../compose';
import type { Drawing, Drawings } from '../drawing';
import { outOfFocus } from '../brushes/lens';
import {
  goldenRain,
  harbour,
  type Lamps,
  mountains,
  parade,
  type Place,
  rain,
  stadium,
  street,
  sunset,
  tunnel,
} from '../places';
import { fansAround } from '../crowds/fans';
import { barrier } from '../courts/hall';
import { rgb } from '../solid/studio';
import {
  at,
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
  stop,
  wash,
  white,
} from '../brushes/svg';
import { type Trophy, trophy } from '../things/trophies';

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
const sheet = ({ x, y, turn, flat, long, colour }: Sheet) => {
  const corner = (u: number, v: number) =>
    `${n(x + long * (u * Math.cos(turn) - v * flat * Math.sin(turn)))} ${n(y + long * (u * Math.sin(turn) + v * flat * Math.cos(turn)))}`;
  return path(`M${corner(-1, -1)}L${corner(1, -1)}L${corner(1, 1)}L${corner(-1, 1)}Z`, [
    stop(0, mix(colour, white, 0.3)),
    stop(1, mix(colour, black, 0.35)),
  ]);
};
const coloursOf = (tint: Rgb): readonly Rgb[] => [tint, [255, 204, 64], mix(tint, white, 0.4), [235, 238, 246]];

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

/** Where a great moment is celebrated, and in which light. */
interface Stage extends Lamps {
  place: Place;
}
interface Night extends Stage {
  trophy: Trophy;
}
export const nights: Record<string, Night> = {
  league: { tint: [236, 30, 22], hot: [255, 150, 84], place: street, trophy: 'league' },
  cup: { tint: [255, 160, 8], hot: [255, 224, 140], place: goldenRain, trophy: 'cup' },
  playoffs: { tint: [136, 58, 255], hot: [214, 176, 255], place: harbour, trophy: 'playoffs' },
  supercup: { tint: [24, 190, 70], hot: [190, 255, 160], place: mountains, trophy: 'supercup' },
  world_nations_cup: { tint: [8, 176, 220], hot: [160, 240, 255], place: parade, trophy: 'worldNationsCup' },
  mvp: { tint: [255, 120, 10], hot: [255, 208, 120], place: sunset, trophy: 'mvp' },
};

/** The stand, and the barrier before it. */
const STAND = { foot: 0.97, bow: 0.045, rows: 4, sizes: [0.42, 0.3], dusk: 0.5, focus: [1, 0.011] } as const;
const BARRIER = { top: 0.82, bow: 0.045, tall: 0.07, nearer: 0.5 };

/**
 * The lower end of the same place, full of people behind a barrier, which stands on the floor of the dialog; what has been won is
 * in its middle.
 */
const crowded =
  ({ tint, hot, place }: Stage, seed: number, isWon = true): Drawing =>
  (w, h) => {
    const [cx, cy] = [w / 2, h * 0.42];
    const shirts = mix(tint, black, 0.2),
      sides = [shirts, shirts] as const;
    /** From the right to the left along the barrier, as far below its upper edge as said. */
    const along = (down: number) => {
      const [y, aside] = [h * (BARRIER.top + down), h * (BARRIER.bow + BARRIER.nearer * down)];
      return `${n(w)} ${n(y + aside)}Q${n(w / 2)} ${n(y - aside)} 0 ${n(y + aside)}`;
    };
    const shadow = outOfFocus(w, h, line(`M${along(BARRIER.tall)}`, black, h * 0.04, 0.8), h * 0.01);
    return (
      clipped(
        outOfFocus(w, h, place(w, h, { tint, hot }), h * 0.004) +
          fansAround(w, h, { ...STAND, sides, lamp: rgb(...hot), isLost: !isWon, seed }) +
          wash(0, 0, w, h, [stop(0, [9, 8, 14], 0.3), stop(0.5, [9, 8, 14], 0)]) +
          light(
            glow(cx, cy, w * 0.42, h * 0.72, tint, 0.8) +
              rays(cx, cy, w * 0.4, mix(tint, hot, 0.5), 0.8, 13, 1, 3) +
              glow(cx, cy, w * 0.2, h * 0.46, mix(tint, hot, 0.4), 0.6),
          ),
        `<path d="M0 0H${n(w)}L${along(BARRIER.tall / 2)}Z"/>`,
      ) +
      shadow +
      barrier(w, h, BARRIER, sides) +
      // None before their faces.
      (isWon ? masked(confetti(w, h, tint), wash(0, 0, w, h, [stop(0.45, white), stop(0.65, white, 0)])) : '')
    );
  };

/** The light of gold: in that of some places it would be copper. */
const golden: Rgb = [255, 232, 170];

/** Where each group of winners has its trophy. */
const lifted: Record<string, TrophySpot | undefined> = TROPHY_SPOTS;

/** Behind what they lift. */
const halo = (w: number, h: number, { aside, foot, tall, lean }: TrophySpot) => {
  const a = (lean * Math.PI) / 180,
    up = 0.6 * tall;
  const [x, y] = [w / 2 + h * (aside + up * Math.sin(a)), h * (1 - foot - up * Math.cos(a))];
  return light(glow(x, y, h * 0.62, h * 0.56, golden, 0.6) + rays(x, y, h * 0.7, golden, 0.7, 15, 1, 5));
};

/** Where the team stands with its trophy, paper coming down. */
const stage =
  ({ tint, hot, place }: Stage, isWon: boolean, trophy?: TrophySpot): Drawing =>
  (w, h) =>
    outOfFocus(w, h, place(w, h, { tint, hot }), h * 0.003) +
    (trophy ? halo(w, h, trophy) : '') +
    wash(0, h * 0.5, w, h * 0.5, [stop(0, [9, 8, 14], 0), stop(1, [9, 8, 14], 0.5)]) +
    (isWon
      ? outOfFocus(w, h, paper(w, h, { across: true, tint, count: 46, size: 0.012, seed: 4 }), h * 0.0015) +
        outOfFocus(w, h, paper(w, h, { across: true, tint, count: 9, size: 0.034, seed: 9 }), h * 0.008)
      : '');

/** The lamps, seen in polished metal. */
const glint = (x: number, y: number, reach: number) =>
  [
    [1, 0.12],
    [0.12, 1],
    [0.36, 0.36],
  ]
    .map(([a, b]) => glow(x, y, reach * a, reach * b, white))
    .join('');

/** The trophy in a light that is gold like itself. */
const won =
  ({ hot, trophy: kind }: Night): Drawing =>
  (w, h) => {
    const wide = h * 0.74;
    return (
      glow(w / 2, h * 0.44, w * 0.5, h * 0.43, mix(hot, golden, 0.5), 1) +
      glow(w / 2, h * 0.44, w * 0.42, h * 0.34, golden, 1) +
      glow(w / 2, h * 0.95, w * 0.46, h * 0.05, mix(hot, white, 0.3), 0.9) +
      at((w - wide) / 2, h * 0.01, standing(() => trophy(kind))(wide, h * 0.965)) +
      // Every trophy has something round or a star there.
      glint(w * 0.462, h * 0.09, h * 0.09)
    );
  };

const silver: Stage = { tint: [74, 88, 122], hot: [186, 202, 236], place: rain };
const bronze: Stage = { tint: [122, 72, 44], hot: [244, 180, 130], place: rain };

/** Every stage has a floor and a banner of the same name. */
export const stages: Record<string, Stage> = {
  ...nights,
  second: silver,
  third: bronze,
  violet: { tint: [124, 66, 255], hot: [214, 176, 255], place: tunnel },
  amber: { tint: [255, 140, 10], hot: [255, 214, 130], place: stadium },
  blue: { tint: [14, 104, 255], hot: [150, 206, 255], place: stadium },
};

export const pictures: Drawings = {
  ...Object.fromEntries(
    Object.entries(nights).flatMap(([name, night], i) => [
      [`won_${name}`, won(night)],
      [`bg_claim_${name}`, crowded(night, i)],
    ]),
  ),
  ...Object.fromEntries(
    Object.entries(stages).map(([name, one]) => [
      `stage_${name}`,
      stage(one, one.place !== rain, lifted[`winners_${name}`]),
    ]),
  ),
  bg_placed: crowded(silver, 6, false),
};
