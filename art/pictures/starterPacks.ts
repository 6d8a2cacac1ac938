/** Starter offers: each holds what the one before held, and more. */
import { emeraldLight, goldenLight } from '../backdrops';
import type { Drawings } from '../drawing';
import { filledBag } from '../things/gear';
import { treasure } from '../things/bolts';
import { coins, crate } from '../things/heaps';
import { banner, goodsBand } from '../scenes';
import { matt } from '../solid/materials';
import { type Part, place } from '../solid/studio';
import type { Rgb } from '../brushes/svg';

const bronzeLight: Rgb = [200, 116, 60];

const silverLight: Rgb = [150, 168, 200];

const violetLight: Rgb = [140, 84, 230];

const redBag = matt(150, 44, 34);

/** Each starter offer holds what the one before held, and more. */
const starter: readonly (readonly [Rgb, () => Part[]])[] = [
  [bronzeLight, () => filledBag()],
  [silverLight, () => [...filledBag(), ...coins([1.5, 0, 0.4], 0.34, 0.05)]],
  [
    goldenLight,
    () => [
      ...place(filledBag(), { at: [-0.95, 0, 0], turn: [0, 10, 0] }),
      ...place(filledBag(redBag), { at: [1.15, 0, -0.35], turn: [0, -12, 0], size: 0.94 }),
      ...coins([0.1, 0, 0.9], 0.9, 0.1),
    ],
  ],
  [
    emeraldLight,
    () => [
      ...place(filledBag(), { at: [-1.9, 0, 0.1], turn: [0, 14, 0], size: 0.92 }),
      ...place(filledBag(redBag), { at: [1.95, 0, 0.1], turn: [0, -14, 0], size: 0.92 }),
      ...place([...crate(), ...treasure(0.86, 1.15)], {
        size: 1.25,
        at: [0, 0, -0.4],
      }),
      ...coins([0, 0, 1], 1.3, 0.1),
    ],
  ],
  [
    violetLight,
    () => [
      ...place(filledBag(), { at: [-1.95, 0, 0.2], turn: [0, 16, 0] }),
      ...place(filledBag(redBag), { at: [1.95, 0, 0.2], turn: [0, -16, 0] }),
      ...place([...crate(), ...treasure(0.86, 1.3)], {
        size: 1.5,
        at: [0, 0.1, -0.7],
      }),
      ...coins([0, 0, 1.2], 1.7, 0.3, 0.36),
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
