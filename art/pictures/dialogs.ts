/** Pictures over the small dialogs: what happened, told by things. */
import { coin } from '../things/coin';
import { bowl, courtFloor, titleShade, vignette } from '../courts/arena';
import { cone } from '../things/courtside';
import type { Drawing, Drawings } from '../drawing';
import { bucket, courtPhone, ladder, locker } from '../things/gear';
import { giftBox } from '../things/gifts';
import { chest } from '../things/heaps';
import { outOfFocus } from '../brushes/lens';
import { flow } from '../things/outlines';
import { ball } from '../things/props';
import { room, shadowUnder } from '../scenes';
import { enamel, gold, matt } from '../solid/materials';
import { box, limb, posed, union } from '../solid/shapes';
import { type Part, photo, place } from '../solid/studio';
import { beam, black, glow, light, masked, mix, n, path, rays, type Rgb, stop, wash, white } from '../brushes/svg';

const blueRoom: Rgb = [46, 90, 190];
const twoPhones = (right: boolean, apart: number) => [
  ...place(courtPhone(), { at: [-apart, 0, 0], turn: [-6, 22, 3], size: 1.2 }),
  ...place(courtPhone(right), { at: [apart, 0, 0], turn: [-6, -22, -3], size: 1.2 }),
];

/** A scene on the floor of a quiet room; the things stand at the foot of the picture. */
const still =
  (
    tint: Rgb,
    things: () => Part[],
    { wide = 0.8, tall = 0.84, tilt = 10, light: power = 0.7, foot = 0.93 } = {},
  ): Drawing =>
  (w, h) =>
    room(w, h, tint, { light: power }) +
    shadowUnder(w / 2, h * (foot - 0.03), w * wide * 0.36, h * 0.06, 0.8) +
    photo(
      place(things(), { turn: [tilt, 0, 0] }),
      { width: w * wide, height: h * tall, margin: 0.02, stands: true },
      (w * (1 - wide)) / 2,
      h * (foot - tall),
    ) +
    vignette(w, h, 0.45);

/** Half a cable: from the phone to the plug or the socket that has come loose. */
const cable = (side: 1 | -1): Part[] => {
  const smooth = flow(
    [
      [side * 1.7, -0.96],
      [side * 1.5, -1.3],
      [side * 1.02, -1.22],
      [side * 0.86, -0.6],
      [side * 0.8, -0.1],
      [side * 0.6, 0.06],
    ],
    false,
    6,
  );
  const pale = enamel(226, 230, 240, 0.3);
  const ends: Part[] =
    side < 0
      ? [-0.1, 0.1].map((y) => ({
          shape: posed(box(0.24, 0.055, 0.1, 0.02), { at: [-0.14, 0.06 + y, 0.5] }),
          paint: gold,
        }))
      : [-0.1, 0.1].map((y) => ({
          shape: posed(box(0.03, 0.08, 0.13, 0.01), { at: [0.225, 0.06 + y, 0.5] }),
          paint: matt(8, 9, 14),
        }));
  return [
    {
      shape: union(...smooth.slice(1).map((p, i) => limb([smooth[i][0], smooth[i][1], 0.5], [p[0], p[1], 0.5], 0.06))),
      paint: pale,
    },
    {
      shape: posed(box(0.34, 0.42, 0.3, 0.07), { at: [side * 0.4, 0.06, 0.5] }),
      paint: side < 0 ? pale : enamel(20, 92, 214, 0.25),
    },
    ...ends,
  ];
};

const spark = (x: number, y: number, r: number, tint: Rgb) =>
  light(
    rays(x, y, r, mix(tint, white, 0.4), 1.6, 16) + glow(x, y, r, r, tint, 1) + glow(x, y, r * 0.4, r * 0.4, white, 1),
  );

const emptyChest = () => [...chest(), ...place(coin(), { at: [1.5, 0.34, 0.7], size: 0.36, turn: [0, 30, 0] })];

const smallGifts = (side: 1 | -1): Part[] => {
  const cards = [enamel(14, 92, 214, 0.3), { ...gold, rough: 0.3 }];
  const ribbons = [{ ...gold, rough: 0.24 }, enamel(14, 92, 214, 0.3)];
  return (
    [
      [0.2, 0, 0.1, 0.66, 0],
      [1.35, 0, -0.3, 0.74, 1],
      [0.8, 0, 1, 0.46, 1],
      [1.9, 0, 0.8, 0.56, 0],
      [0.75, 1.06, -0.2, 0.5, 0],
      [1.7, 1.16, -0.3, 0.46, 0],
      [1.25, 1.9, -0.25, 0.36, 1],
    ] as const
  ).flatMap(([x, y, z, size, kind], i) =>
    place(giftBox(cards[kind], ribbons[kind]), {
      at: [side * x, y + size * 0.52, z],
      size,
      turn: [0, side * (i * 23 - 40), 0],
    }),
  );
};

/** Striped cloth over the counter, its lower edge cut in scallops; ten stripes, eight units wide. */
const awning = (): Part[] => {
  const stripe = (x: number) => (x + 4) / 0.8;
  const hem = (x: number) => {
    const u = (stripe(x) % 1) * 2 - 1;
    return -0.5 - 0.3 * Math.sqrt(Math.max(0, 1 - u * u));
  };
  const fall = (x: number, y: number) => 0.5 - y * 0.7 + 0.05 * Math.cos((stripe(x) % 1) * Math.PI * 2);
  return [
    {
      shape: (x, y, z) => Math.max(Math.abs(x) - 3.99, y - 0.7, hem(x) - y, Math.abs(z - fall(x, y)) - 0.03) * 0.6,
      paint: (x) => (Math.floor(stripe(x)) % 2 ? matt(232, 236, 246) : matt(18, 84, 200)),
      centre: [0, 0, 0.4],
      reach: 4.3,
    },
  ];
};
const desk = (): Part[] => [
  { shape: posed(box(8.4, 0.2, 1.6, 0.06), { at: [0, 0.5, 0] }), paint: { ...gold, rough: 0.3 } },
  { shape: posed(box(8.2, 1.2, 1.3, 0.03), { at: [0, -0.2, 0] }), paint: enamel(14, 60, 150, 0.3) },
  ...[-3, -1.5, 0, 1.5, 3].map((x) => ({
    shape: posed(box(1.1, 0.6, 0.1, 0.04), { at: [x, -0.1, 0.64] }),
    paint: enamel(20, 84, 200, 0.25),
  })),
];

const counter = (w: number, h: number) =>
  wash(0, 0, w, h, [stop(0, [22, 40, 92]), stop(0.7, [18, 28, 62]), stop(1, [12, 14, 26])]) +
  light(
    rays(w / 2, h * 0.5, w * 0.58, [120, 170, 255], 0.7, 28) +
      glow(w / 2, h * 0.54, w * 0.36, h * 0.66, [255, 190, 80], 0.55),
  ) +
  photo(desk(), { width: w, height: h * 0.26, span: (8 * h * 0.26) / w, look: [0, 0.3], distance: 18 }, 0, h * 0.76) +
  light(glow(w / 2, h * 0.79, w * 0.26, h * 0.06, [255, 226, 160], 1)) +
  wash(0, h * 0.2, w, h * 0.16, [stop(0, black, 0.45), stop(1, black, 0)]) +
  photo(awning(), { width: w, height: h * 0.32, span: (7.9 * h * 0.32) / w, look: [0, -0.46], distance: 18 }) +
  vignette(w, h, 0.5);

const paintedFloor: Drawing = (w, h) => {
  const view = { w, h, near: 1.05, far: 0.5, scale: w / 26 };
  const floorOf = (left: Rgb, right: Rgb, board: Rgb) =>
    courtFloor(view, { board, line: [236, 234, 226], left, right, apron: [60, 56, 58] });
  return (
    wash(0, 0, w, h * 0.5, [stop(0, [24, 24, 34]), stop(1, [62, 58, 64])]) +
    floorOf([120, 112, 108], [120, 112, 108], [134, 126, 120]) +
    masked(
      floorOf([20, 100, 210], [20, 100, 210], [200, 134, 72]),
      path(
        `M0 0H${n(w * 0.46)}L${n(w * 0.5)} ${n(h * 0.6)}L${n(w * 0.44)} ${n(h * 0.72)}L${n(w * 0.52)} ${n(h * 0.84)}L${n(w * 0.46)} ${h}H0Z`,
        white,
      ),
    ) +
    light(
      beam(w * 0.9, h * 0.05, w * 0.03, w * 0.56, h, w * 0.7, [255, 214, 150], 1, 0.5) +
        glow(w * 0.9, h * 0.06, w * 0.12, h * 0.24, [255, 226, 180], 1),
    ) +
    shadowUnder(w * 0.3, h * 0.88, w * 0.12, h * 0.06) +
    shadowUnder(w * 0.66, h * 0.9, w * 0.18, h * 0.05) +
    photo(
      place(ladder(), { turn: [8, -34, 0] }),
      { width: w * 0.3, height: h * 0.84, stands: true, margin: 0.01 },
      w * 0.15,
      h * 0.06,
    ) +
    photo(
      place(
        [
          ...place(bucket(enamel(20, 100, 210, 0.3)), { at: [-1.1, 0, 0.3], size: 1.15 }),
          ...place(cone(), { at: [0.2, 0.72, -0.1], size: 0.9 }),
          ...place(ball(), { at: [1.2, 0.42, 0.5], size: 0.42, turn: [20, -30, 15] }),
        ],
        { turn: [12, 0, 0] },
      ),
      { width: w * 0.36, height: h * 0.5, stands: true },
      w * 0.48,
      h * 0.44,
    ) +
    vignette(w, h, 0.55)
  );
};

export const pictures: Drawings = {
  bg_active_session: still(
    blueRoom,
    () => [...twoPhones(false, 1.02), ...place(ball(), { at: [-0.62, 0.1, 0.72], size: 0.46, turn: [20, -30, 15] })],
    { tilt: 0, tall: 0.92, foot: 0.97, light: 0.9 },
  ),
  bg_connection_lost: (w, h) =>
    still([48, 66, 176], () => [...twoPhones(true, 1.86), ...cable(1), ...cable(-1)], {
      tilt: 0,
      tall: 0.92,
      foot: 0.97,
    })(w, h) + spark(w / 2, h * 0.49, h * 0.3, [255, 60, 30]),
  bg_blured_field: (w, h) => {
    const view = { w, h, near: 1.1, far: 0.42, scale: w / 25 };
    return (
      outOfFocus(
        w,
        h,
        bowl({ w, h: h * 0.5, tint: [80, 106, 160], rim: 0.2, floor: 0.86, lamps: [], glare: 0.9 }) +
          courtFloor(view, {
            board: [190, 126, 70],
            line: [240, 236, 226],
            left: [20, 96, 190],
            right: [190, 50, 30],
            apron: [30, 32, 46],
          }),
        w * 0.024,
      ) +
      `<rect width="${w}" height="${h}" fill="#0c1030" fill-opacity="0.08"/>` +
      vignette(w, h, 0.7)
    );
  },
  bg_edit_avatar: (w, h) => room(w, h, [52, 92, 214]) + titleShade(w, h),
  bg_delete_account: (w, h) =>
    room(w, h, [150, 50, 50], { light: 0.35 }) +
    photo(
      place(locker(matt(58, 62, 82)), { turn: [2, -14, 0] }),
      { width: w * 0.4, height: h * 0.98, margin: 0.01, stands: true, exposure: 0.62 },
      w * 0.3,
      h * 0.01,
    ) +
    light(glow(w / 2, h * 0.45, w * 0.16, h * 0.5, [230, 40, 30], 0.35)) +
    `<rect width="${w}" height="${h}" fill="#0e0f16" fill-opacity="0.5"/>`,
  bg_maintenance: paintedFloor,
  bg_no_hard_currency_modal: still([196, 118, 30], emptyChest, { light: 0.6, tilt: 14, tall: 0.94, foot: 0.97 }),
  bg_purchase_gifts: (w, h) =>
    room(w, h, blueRoom, { light: 0.9 }) +
    ([-1, 1] as const)
      .map((k) =>
        photo(
          place(smallGifts(k), { turn: [12, 0, 0] }),
          { width: w * 0.3, height: h * 0.82, margin: 0.01, stands: true },
          k < 0 ? w * 0.01 : w * 0.69,
          h * 0.15,
        ),
      )
      .join('') +
    titleShade(w, h) +
    vignette(w, h, 0.3),
  bg_webshop_notice_modal: counter,
};
