/** The tree of the winter calendar. Its boxes leave it room: they fill only a part of their pictures, whose sizes the tree sets. */
import { giftColour, hangingIn, TREE_ROWS } from '../../src/events/advent/adventGifts';
import { bowl, floodlight } from '../courts/arena';
import { aurora } from '../courts/aurora';
import type { Drawing, Drawings } from '../drawing';
import { fir } from '../things/fir';
import { giftBox } from '../things/gifts';
import { ball, goldStar } from '../things/props';
import { enamel, matt } from '../solid/materials';
import type { Shape } from '../solid/shapes';
import { type Part, photo, place } from '../solid/studio';
import { at, glow, light, masked, path, soft, sparks, stop, wash, white as pure } from '../brushes/svg';
import {
  bigBox,
  closedBox,
  fitting,
  forgottenBox,
  front,
  openedBigBox,
  openedBox,
  orange,
  white,
} from '../things/winterBoxes';

/** Of the tree's width: a box's picture, the way to the next one, and from one row to the next. */
const PLACE = 0.195;
const BESIDE = 0.1938;
const PITCH = 0.1713;
const PLACE_RATIO = 201 / 215;

const hung =
  (parts: () => Part[]): Drawing =>
  (width, height) =>
    glow(width * 0.54, height * 0.62, width * 0.46, height * 0.37, [0, 14, 20], 1.2) +
    photo(parts(), {
      width,
      height,
      span: (1.95 * height) / (width * PLACE_RATIO),
      look: [-0.04, -0.15],
      distance: 16,
    });

/** The boxes of a row, open and lit, each where the closed one hangs that covers it. */
const openRow = (w: number, top: number, days: readonly number[]) => {
  const [wide, tall] = [w * PLACE, w * PLACE * PLACE_RATIO];
  const box = hung(() => openedBox(giftColour(days[0]) === 'orange' ? orange : white))(wide, tall);
  return days.map((_, i) => {
    const { lift, degrees } = hangingIn(days, i);
    const x = w / 2 + (i - (days.length - 1) / 2) * w * BESIDE;
    return at(x, top + tall * (0.5 - lift), at(-wide / 2, -tall / 2, box), 0.96, degrees);
  });
};

const star = (w: number, y: number) =>
  light(glow(w / 2, y, w * 0.2, y * 0.98, [255, 190, 90], 0.9)) +
  photo(place(goldStar(), { turn: [0, -14, 0] }), { width: w * 0.15, height: w * 0.15 }, w * 0.425, y - w * 0.075) +
  sparks(w * 0.4, y - w * 0.07, w * 0.2, w * 0.12, 7, [255, 236, 180], w * 0.012, 4);

/** So thick, with roots so wide, that it shows on both sides of the big box. */
const trunk: Drawing = (width, height) => {
  const bark: Shape = (x, y, z) => {
    const angle = Math.atan2(z, x);
    const thick = 1.08 + 0.4 * Math.max(0, 0.1 - y) ** 1.6 * (1 + 0.5 * Math.sin(angle * 7 + 1));
    return (Math.hypot(x, z) - thick - 0.035 * Math.sin(angle * 23 + Math.sin(y * 5) * 1.2)) * 0.6;
  };
  return photo(
    [
      {
        shape: (x, y, z) => Math.max(bark(x, y, z), Math.abs(y) - 0.6),
        paint: matt(122, 74, 48),
        centre: [0, 0, 0],
        reach: 2.1,
      },
    ],
    { width, height, span: 1.2, distance: 16 },
  );
};

/** Half buried, with a shadow in the snow and some of it on top. */
const sunk = (parts: Part[], x: number, y: number, size: number) =>
  glow(x + size * 0.16, y + size * 0.36, size * 0.8, size * 0.2, [38, 60, 110], 0.9) +
  photo(parts, { width: size, height: size }, x - size / 2, y - size / 2) +
  glow(x, y + size * 0.5, size * 0.72, size * 0.2, [206, 222, 246], 1) +
  glow(x, y + size * 0.48, size * 0.6, size * 0.14, [222, 234, 252], 1);

/** Left there after the last game, at both sides of the big box. Of the tree's width; how high, from the picture's lower edge. */
const beneath: readonly (readonly [x: number, up: number, size: number, parts: () => Part[]])[] = [
  [0.1, 0.14, 0.1, () => place(ball(), { turn: [20, -30, 15] })],
  [0.87, 0.135, 0.15, () => place(giftBox(enamel(20, 92, 214, 0.35), fitting), { turn: [14, -28, 0] })],
  [0.745, 0.085, 0.085, () => place(ball(), { turn: [-10, 40, 60] })],
  [0.225, 0.105, 0.13, () => place(giftBox(enamel(206, 24, 20, 0.35), fitting), { turn: [14, 24, 0] })],
];

export const pictures: Drawings = {
  advent_all_open: (w, h) => {
    const bottom = h - w * 0.072 - h * 0.1213;
    const rowTop = (row: number) => bottom - w * (PITCH * (TREE_ROWS.length - 1 - row) + PLACE * PLACE_RATIO - 0.011);
    const [bigWide, bigTall] = [Math.round(h * 0.204), Math.round(h * 0.108)];
    const ground = h - w * 0.076;
    const foot = ground - w * 0.03;
    // Screens differ in how high the snow behind the tree lies; so it stands in a drift of its own, which melts into any.
    const drift =
      masked(
        path(
          `M0 ${h}V${foot + w * 0.04}Q${w * 0.2} ${foot} ${w * 0.36} ${foot}H${w * 0.64}Q${w * 0.8} ${foot} ${w} ${foot + w * 0.04}V${h}Z`,
          [stop(0, [206, 222, 244]), stop(1, [190, 210, 236])],
        ),
        glow(w / 2, ground, w * 0.48, w * 0.074, pure, 9),
      ) +
      // Below the boughs, and where the box stands.
      glow(w / 2, foot + w * 0.006, w * 0.42, w * 0.034, [40, 62, 116], 0.9) +
      glow(w / 2, ground, bigWide * 0.68, w * 0.034, [24, 40, 84], 1.3);
    const first = rowTop(0) - w * 0.01,
      last = bottom + w * 0.05;
    const tiers = Array.from({ length: 11 }, (_, i) => {
      const t = i / 10;
      return { y: first + (last - first) * t, reach: w * (0.09 + 0.396 * Math.sin((t * Math.PI) / 2)) };
    });
    return (
      at(w * 0.15, foot - w * 0.2, trunk(w * 0.7, w * 0.215)) +
      drift +
      fir(w / 2, tiers, w * 0.19) +
      TREE_ROWS.flatMap((days, row) => openRow(w, rowTop(row), days)).join('') +
      at((w - bigWide) / 2, h - w * 0.073 - bigTall, front(openedBigBox)(bigWide, bigTall)) +
      beneath.map(([x, up, size, parts]) => sunk(parts(), w * x, h - w * up, w * size)).join('') +
      star(w, first - w * 0.07)
    );
  },
  bg_advent: (w, h) =>
    wash(0, 0, w, h, [stop(0, [10, 18, 44]), stop(0.5, [30, 56, 104]), stop(0.8, [74, 108, 156])]) +
    masked(
      aurora(w, h * 0.62, {
        night: [
          [12, 16, 62],
          [34, 66, 130],
        ],
        veil: [
          [66, 236, 190],
          [120, 92, 236],
        ],
        far: [126, 92, 220],
        folds: 15,
      }),
      wash(0, 0, w, h * 0.62, [stop(0, pure), stop(0.6, pure), stop(1, pure, 0)]),
    ) +
    sparks(0, 0, w, h * 0.6, 60, [220, 234, 255], h * 0.0016, 8) +
    light(glow(w / 2, h * 0.5, w * 0.8, h * 0.34, [110, 170, 240], 0.7)) +
    at(
      0,
      h * 0.5,
      bowl({
        w,
        h: h * 0.36,
        tint: [96, 140, 200],
        rim: 0.42,
        floor: 0.96,
        lamps: [],
        glare: 0.5,
        crowdBlur: w * 0.003,
        skyless: true,
      }),
    ) +
    [0.08, 0.92].map((x) => floodlight(w * x, h * 0.56, h * 0.016, [210, 230, 255], [w * 0.5, h * 0.9])).join('') +
    soft(
      `<path d="M${-w * 0.02} ${h * 0.79}Q${w * 0.25} ${h * 0.765} ${w * 0.5} ${h * 0.785}T${w * 1.02} ${h * 0.775}V${h}H${-w * 0.02}Z" fill="rgb(196,216,240)"/>`,
      w * 0.004,
    ) +
    wash(0, h * 0.8, w, h * 0.2, [stop(0, [120, 156, 204], 0), stop(1, [34, 58, 104], 0.9)]) +
    sparks(0, 0, w, h, 70, pure, h * 0.0026, 21),
  advent_gift_white_closed: hung(() => closedBox(white)),
  advent_gift_orange_closed: hung(() => closedBox(orange)),
  advent_gift_white_disabled: hung(() => forgottenBox({ card: matt(178, 190, 214), edge: matt(166, 56, 66) })),
  advent_gift_orange_disabled: hung(() => forgottenBox({ card: matt(206, 112, 58), edge: matt(206, 192, 174) })),
  advent_gift_25_closed: front(bigBox),
  // The prize stands over its upper half, its foot stops short of the next row.
  advent_gift_opened: (w, h) =>
    light(glow(w / 2, h * 0.4, w * 0.5, h * 0.4, [255, 206, 110], 1)) +
    hung(() => openedBox(white))(w, w * PLACE_RATIO),
};
