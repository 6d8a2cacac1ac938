/** Starter offers: each holds what the one before held, and more. */
import { emeraldLight, goldenLight } from '../backdrops';
import type { Drawings } from '../drawing';
import { filledBag } from '../gear';
import { bolts, coins, crate } from '../heaps';
import { banner, goodsBand } from '../scenes';
import { matt } from '../solid/materials';
import { type Part, place } from '../solid/studio';
import type { Rgb } from '../svg';

const bronzeLight: Rgb = [200, 116, 60];

const silverLight: Rgb = [150, 168, 200];

const violetLight: Rgb = [140, 84, 230];

const redBag = matt(150, 44, 34);

/** Each starter offer holds what the one before held, and more. */
const starter: readonly (readonly [Rgb, () => Part[]])[] = [
  [bronzeLight, () => filledBag(7, 3, 3)],
  [silverLight, () => [...filledBag(14, 6, 4), ...coins(4, [1.5, 0, 0.4], 0.34, 0.05, 5)]],
  [
    goldenLight,
    () => [
      ...place(filledBag(14, 6, 4), { at: [-0.95, 0, 0], turn: [0, 10, 0] }),
      ...place(filledBag(12, 7, 6, redBag), { at: [1.15, 0, -0.35], turn: [0, -12, 0], size: 0.94 }),
      ...coins(12, [0.1, 0, 0.9], 0.9, 0.1, 7),
    ],
  ],
  [
    emeraldLight,
    () => [
      ...place(filledBag(14, 6, 4), { at: [-1.9, 0, 0.1], turn: [0, 14, 0], size: 0.92 }),
      ...place(filledBag(12, 7, 6, redBag), { at: [1.95, 0, 0.1], turn: [0, -14, 0], size: 0.92 }),
      ...place(
        [...crate(), ...coins(16, [-0.25, 0.78, 0], 0.5, 0.34, 8), ...bolts(8, [0.3, 0.84, 0], 0.38, 0.34, 9, 0.32)],
        { size: 1.25, at: [0, 0, -0.4] },
      ),
      ...coins(12, [0, 0, 1], 1.3, 0.1, 7),
    ],
  ],
  [
    violetLight,
    () => [
      ...place(filledBag(12, 6, 4), { at: [-2.5, 0, 0.2], turn: [0, 16, 0], size: 0.84 }),
      ...place(filledBag(12, 7, 6, redBag), { at: [2.5, 0, 0.2], turn: [0, -16, 0], size: 0.84 }),
      ...place(
        [...crate(), ...coins(18, [-0.2, 0.8, 0], 0.6, 0.6, 8), ...bolts(12, [0.16, 0.96, 0], 0.5, 0.62, 9, 0.34)],
        { size: 1.45, at: [0, 0, -0.5] },
      ),
      ...coins(34, [-0.3, 0, 0.7], 1.7, 0.5, 7),
      ...bolts(10, [0.9, 0, 1], 0.9, 0.3, 11, 0.34),
    ],
  ],
];

const bannerNumbers = starter.map(
  ([tint, goods], i) => [`bg_banner_starter_pack_${i + 1}`, banner(tint, [], goods)] as const,
);

export const pictures: Drawings = {
  ...Object.fromEntries(
    starter.map(([tint, goods], i) => [
      `bg_starter_pack_${i + 1}`,
      goodsBand(tint, goods, { rays: i === 4 ? 1.1 : 0.5 + i * 0.08 }),
    ]),
  ),
  ...Object.fromEntries(bannerNumbers),
};
