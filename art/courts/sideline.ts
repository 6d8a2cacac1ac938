/** A court seen from its side line through a long lens: both baskets stand upright at the picture's ends. */
import { type Floor, groundBelow } from './floors';
import { net } from '../things/courtside';
import { outOfFocus } from '../brushes/lens';
import { word } from '../solid/letters';
import { enamel } from '../solid/materials';
import { box, cut, limb, plate, posed, ring, type Vec } from '../solid/shapes';
import { type Material, type Part, photo, place } from '../solid/studio';
import {
  beam,
  black,
  clipped,
  css,
  glow,
  light,
  masked,
  mix,
  n,
  type Rgb,
  soft,
  type Stop,
  stop,
  wash,
  white,
} from '../brushes/svg';

/** Where near and far side line lie, as shares of the height. */
const NEAR = 0.985;
const FAR = 0.53;
/** Metres from the eye to the near side line. */
const EYE = 52;
/** Where the floor begins. */
export const GROUND = 0.505;
const HORIZON = NEAR - (NEAR - FAR) * ((EYE + 15) / 15);

/** Pixels per metre at the near side line. */
const scaleOf = (w: number) => w / 28.6;

/** Floor point in metres from the middle of the court, z away from the viewer, to pixels. */
const fromSide = (w: number, h: number, x: number, z: number): readonly [number, number] => {
  const k = EYE / (EYE + z);
  return [w / 2 + x * scaleOf(w) * k, h * (HORIZON + (NEAR - HORIZON) * k)];
};

export const floorFromSide = (w: number, h: number, court: Floor, top: number) =>
  groundBelow(w, h, top, court, (x, y) => {
    const k = (y / h - HORIZON) / (NEAR - HORIZON);
    return [x / (scaleOf(w) * k), EYE / k - EYE];
  });

const steel: Material = { colour: [0.34, 0.37, 0.46], metal: 1, rough: 0.32 };

/** The board faces the other basket; turned a little towards the viewer, it is still known for a board. */
const TURN = 72;
const RING = 0.3;
const BOARD = { wide: 1.96, tall: 1.16, y: 3.56, z: -RING - 0.2 };

/** What stands behind the glass: a padded column on its heavy foot, the arms that carry the board. */
const stand = (paint: Material, pad: Material): Part[] => {
  const z = -1.34;
  const arm = (from: Vec, to: Vec, thick: number): Part => ({
    shape: limb(from, to, thick, thick * 0.8),
    paint: steel,
  });
  return [
    ...[-0.3, 0.3].map((x) => arm([x * 0.5, 2.36, z + 0.1], [x, 3.86, BOARD.z - 0.1], 0.05)),
    ...[-0.3, 0.3].map((x) => arm([x * 0.5, 2.2, z + 0.1], [x, 3.2, BOARD.z - 0.1], 0.06)),
    arm([0, 0.3, z - 0.3], [0, 2.3, z - 0.02], 0.1),
    { shape: posed(box(0.46, 0.3, 0.4, 0.05), { at: [0, 2.28, z] }), paint: steel },
    {
      shape: posed(box(0.5, 1.78, 0.34, 0.09), { at: [0, 1.26, z + 0.1], turn: [-3, 0, 0] }),
      paint: (_x, y) => (Math.abs(y - 1.86) < 0.07 ? paint : pad),
    },
    { shape: posed(box(1.02, 0.34, 1.1, 0.07), { at: [0, 0.2, z - 0.1] }), paint: enamel(34, 37, 52, 0.45) },
    { shape: posed(box(1.05, 0.06, 1.13, 0.02), { at: [0, 0.33, z - 0.1] }), paint },
    { shape: posed(box(1.06, 0.07, 1.14, 0.02), { at: [0, 0.035, z - 0.1] }), paint: steel },
  ];
};

const clock = (): Part[] => {
  const { tall, y, z } = BOARD;
  return [
    { shape: posed(box(0.7, 0.34, 0.16, 0.03), { at: [0, y + tall / 2 + 0.15, z] }), paint: enamel(16, 17, 24, 0.3) },
    {
      shape: posed(plate(word('24'), 0.04, 0.004), { at: [0, y + tall / 2 + 0.15, z + 0.09], size: 0.27 }),
      paint: { colour: [1, 0.1, 0.04], rough: 0.5, glow: [1.6, 0.24, 0.08] },
    },
  ];
};

/** Frame with a pad along its lower edge, ring and net. */
const board = (paint: Material): Part[] => {
  const { wide, tall, y, z } = BOARD;
  const sheet = (less: number, thick: number) => posed(box(wide - less, tall - less, thick, 0.012), { at: [0, y, z] });
  const square = (w: number, h: number, thick: number) => posed(box(w, h, thick), { at: [0, y - 0.16, z + 0.03] });
  const pale = enamel(226, 231, 242, 0.3);
  return [
    { shape: cut(sheet(0, 0.07), sheet(0.11, 0.4)), paint: pale },
    {
      shape: cut(sheet(-0.1, 0.16), sheet(0.13, 0.5), posed(box(4, 2, 4), { at: [0, y - tall / 2 + 1.32, z] })),
      paint,
    },
    { shape: cut(square(0.66, 0.5, 0.03), square(0.55, 0.39, 0.3)), paint: pale },
    { shape: posed(ring(RING, 0.034), { at: [0, 3.05, 0] }), paint: enamel(240, 88, 12, 0.3) },
    { shape: posed(box(0.2, 0.06, 0.22, 0.01), { at: [0, 3.02, z + 0.12] }), paint: enamel(240, 88, 12, 0.3) },
    net(RING, 3.05),
  ];
};

/**
 * The basket at one end, -1 the left one: outside all cards that stand on the court, below everything that hangs over its
 * upper third, mirrored in a polished floor.
 */
export const basketAt = (
  w: number,
  h: number,
  end: 1 | -1,
  { paint, pad, shine, hasClock }: { paint: Rgb; pad: Rgb; shine: number; hasClock: boolean },
) => {
  const metre = h * 0.0855;
  const angle = (TURN * Math.PI) / 180;
  const foot = fromSide(w, h, 0, 6.6)[1];
  const middle = (end > 0 ? w : 0) - end * h * 0.176;
  const size = Math.round(metre * 5.2);
  const [left, top] = [middle - size / 2, foot - metre * 4.9];
  const shot = (parts: readonly Part[]) =>
    photo(
      place(parts, { turn: [0, -end * TURN, 0] }),
      { width: size, height: size, span: 5.2, look: [0, 2.3], distance: 40 },
      left,
      top,
    );
  /** A point of the glass in pixels. */
  const onGlass = (u: number, v: number) => {
    const x = u * BOARD.wide * 0.5 * Math.cos(angle) - end * BOARD.z * Math.sin(angle);
    return `${n(middle + x * metre)} ${n(foot - (BOARD.y + v * BOARD.tall * 0.5) * metre)}`;
  };
  const glassPane = `M${onGlass(-0.96, -0.93)}L${onGlass(0.96, -0.93)}L${onGlass(0.96, 0.93)}L${onGlass(-0.96, 0.93)}Z`;
  const streak = (from: number, to: number, alpha: number) =>
    `<path d="M${onGlass(from, -0.93)}L${onGlass(to, -0.93)}L${onGlass(to + 0.5, 0.93)}L${onGlass(from + 0.5, 0.93)}Z" fill="#fff" fill-opacity="${alpha}"/>`;
  const colour = enamel(...paint, 0.3);
  const whole =
    shot(stand(colour, enamel(...pad, 0.5))) +
    `<path d="${glassPane}" fill="${css(mix(white, paint, 0.16))}" fill-opacity="0.3"/>` +
    clipped(streak(-0.9, -0.42, 0.26) + streak(-0.3, -0.16, 0.2), `<path d="${glassPane}"/>`) +
    shot([...board(colour), ...(hasClock ? clock() : [])]);
  return (
    (shine
      ? masked(
          `<g transform="translate(0 ${n(foot * 2)}) scale(1 -1)">${whole}</g>`,
          wash(left, foot, size, metre * 2.6, [stop(0, white, shine), stop(1, white, 0)]),
        )
      : '') +
    soft(
      `<ellipse cx="${n(middle + end * metre * 1.72 * Math.sin(angle))}" cy="${n(foot)}" rx="${n(metre * 0.95)}" ry="${n(metre * 0.16)}" fill="#000" opacity="0.6"/>`,
      metre * 0.08,
    ) +
    whole
  );
};

/** Boards of light along the far side, in the colours of both halves, without any word on them. */
export const ledBoards = (w: number, y: number, tall: number, sides: readonly [Rgb, Rgb]) => {
  const band = (from: number, to: number) =>
    wash(
      0,
      y,
      w,
      tall,
      [
        stop(0, mix(sides[0], black, from)),
        stop(0.44, mix(sides[0], black, to)),
        stop(0.5, [24, 26, 40]),
        stop(0.56, mix(sides[1], black, to)),
        stop(1, mix(sides[1], black, from)),
      ],
      [0, 0, 1, 0],
    );
  let bars = '';
  for (let i = -1; i < 40; i++) {
    const x = (i / 39) * w,
      lean = tall * 0.7 * (x < w / 2 ? 1 : -1);
    bars += `<path d="M${n(x)} ${n(y + tall)}l${n(lean)} ${n(-tall / 2)}l${n(-lean)} ${n(-tall / 2)}h${n(w * 0.008)}l${n(lean)} ${n(tall / 2)}l${n(-lean)} ${n(tall / 2)}Z" fill="#fff" fill-opacity="${i % 3 ? 0.08 : 0.24}"/>`;
  }
  return (
    band(0.45, 0.1) +
    clipped(bars, `<rect x="0" y="${n(y)}" width="${w}" height="${n(tall)}"/>`) +
    wash(0, y, w, tall, [stop(0, white, 0.35), stop(0.1, white, 0), stop(0.72, black, 0), stop(1, black, 0.45)]) +
    wash(0, y - tall * 0.07, w, tall * 0.1, [stop(0, [196, 206, 226]), stop(1, [70, 76, 96])])
  );
};

/** What stands behind the line `y`, given back by polished boards: upside down, drawn out, soon gone. */
export const mirroredBelow = (w: number, h: number, y: number, content: string, strength = 0.5) => {
  const deep = h * 0.3;
  const image = outOfFocus(
    w,
    deep,
    `<g transform="translate(0 ${n(y * 1.5)}) scale(1 -1.5)">${content}</g>`,
    h * 0.012,
  );
  return masked(
    light(`<svg x="0" y="${n(y)}" width="${w}" height="${n(deep)}" viewBox="0 0 ${w} ${n(deep)}">${image}</svg>`),
    wash(0, y, w, deep, [stop(0, white, strength), stop(0.35, white, strength * 0.45), stop(1, white, 0)]),
  );
};

/** Crossed beams from the roof onto the court. */
export const spotlights = (w: number, h: number, lamp: Rgb) =>
  light(
    [0.1, 0.3, 0.5, 0.7, 0.9]
      .map(
        (x) =>
          [-1, 1]
            .map((way) => beam(w * (x + way * 0.03), 0, w * 0.012, w * (x - way * 0.07), h, w * 0.1, lamp, 0.9, 0.3))
            .join('') +
          [-0.03, 0.03].map((aside) => glow(w * (x + aside), 0, w * 0.03, h * 0.12, mix(lamp, white, 0.5), 1)).join(''),
      )
      .join(''),
  );

/** The lamps go on over a court that has just been reached. */
export const lampsOn = (w: number, h: number, lamp: Rgb, glare: number) =>
  light(
    [0.12, 0.31, 0.5, 0.69, 0.88]
      .map(
        (x) =>
          beam(w * x, 0, w * 0.014, w * (0.5 + (x - 0.5) * 0.86), h * 0.9, w * 0.26, lamp, 0.34 + glare, 0.3) +
          glow(w * x, 0, w * 0.05, h * 0.1, mix(lamp, white, 0.5), 0.9),
      )
      .join('') + glow(w / 2, h * 0.66, w * 0.5, h * 0.4, lamp, 0.26 + glare),
  );

/** Dusk on the floor below `y`, except under lamps: their pools have a middle and two radii, as shares of the picture. */
export const duskAround = (
  w: number,
  h: number,
  y: number,
  dusk: readonly Stop[],
  pools: readonly (readonly [x: number, y: number, across: number, deep: number])[],
) =>
  masked(
    wash(0, y, w, h - y, dusk),
    wash(0, y, w, h - y, [stop(0, white), stop(1, white)]) +
      pools.map(([x, middle, across, deep]) => glow(w * x, h * middle, w * across, h * deep, black)).join(''),
  );
