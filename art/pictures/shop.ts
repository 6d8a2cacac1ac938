/** What the shop sells and what days and prizes pay: heaps that grow with each step. */
import { energy } from '../things/energy';
import { bolts, treasure } from '../things/bolts';
import { icon, pile, tilted } from '../compose';
import type { Drawing, Drawings } from '../drawing';
import { giftBox } from '../things/gifts';
import { bottle, chest, coins, crate, goldenChest, goldenSack, heap, hoard, sack } from '../things/heaps';
import { leaning, smallStack } from '../things/smallGold';
import { crown, cutOut } from '../things/marks';
import { skill } from '../things/crystal';
import { blueBall, pass } from '../things/props';
import { glyph } from '../solid/letters';
import { bronze, enamel, gold, matt, silver } from '../solid/materials';
import { ellipsoid, posed, type Vec } from '../solid/shapes';
import { type Material, type Part, photo, place } from '../solid/studio';
import { dice, glow, light, masked, mix, n, path, rays, type Rgb, sparks, stop, wash, white } from '../brushes/svg';

const stones = (count: number, at: Vec, wide: number, tall: number, seed: number, size = 0.28) =>
  heap(count, { at, wide, tall, size, seed });

const green = matt(34, 104, 56);
const sacked = (cloth: Material, ...filling: Part[][]) => [...sack(cloth), ...filling.flat()];

/** Light and sparks around a large heap; they end before the edge. */
const shining =
  (tint: Rgb, parts: () => Part[], rayed = 0.9): Drawing =>
  (w, h) =>
    light(
      rays(w / 2, h * 0.54, w * 0.49, mix(tint, white, 0.3), rayed, 30, Math.min(1, (h / w) * 0.92)) +
        glow(w / 2, h * 0.56, w * 0.48, h * 0.42, tint, 0.8),
    ) +
    pile(parts, 0.012)(w, h) +
    sparks(w * 0.1, h * 0.06, w * 0.8, h * 0.6, 16, mix(tint, white, 0.5), h * 0.012);

/** The one bolt that has fallen out. */
const lying = (at: Vec, size: number) => place(energy(), { at, size, turn: [-28, 0, -66] });
const ruby = enamel(200, 8, 34, 0.08);
const sapphire = enamel(10, 84, 226, 0.08);

/** A crown with jewels and a velvet cap, on a mountain of gold. */
const kingsHoard = (): Part[] => [
  ...place(
    [
      ...crown(gold),
      { shape: posed(ellipsoid(0.8, 0.62, 0.8), { at: [0, -0.1, 0] }), paint: matt(132, 10, 40) },
      ...[-2, -1, 0, 1, 2].map((i): Part => {
        const a = i * 0.63;
        return {
          shape: posed(ellipsoid(i % 2 ? 0.12 : 0.17, 0.2, 0.12), {
            at: [0.92 * Math.sin(a), i % 2 ? -0.2 : -0.08, 0.92 * Math.cos(a)],
            turn: [0, (a * 180) / Math.PI, 0],
          }),
          paint: i % 2 ? sapphire : ruby,
        };
      }),
    ],
    { at: [0, 1.94, -0.2], size: 1.3, turn: [-4, 0, 0] },
  ),
  ...[-1, 1].flatMap((side) => [...smallStack(6, [side * 1.36, 0, -0.5]), ...smallStack(4, [side * 2.2, 0, -0.3])]),
  ...hoard([4, 3], [0, 0.7, 0.9], 0.78),
];

const splashGift =
  (tint: Rgb, card: Material, ribbon: Material): Drawing =>
  (w, h) =>
    light(glow(w / 2, h * 0.4, w * 0.5, h * 0.4, tint, 0.9)) +
    icon(() => giftBox(card, ribbon), [20, -30, 0], 0.05)(w, h);

const inTheMiddle =
  (parts: () => Part[]): Drawing =>
  (w, h) =>
    photo(tilted(parts()), { width: w * 0.6, height: h * 0.94, margin: 0.02, stands: true }, w * 0.2, h * 0.04);

const bigCoins = () => [...crate(), ...coins([0, 0.78, 0], 0.62, 0.62), ...coins([0.1, 0, 0.8], 1.1, 0.08)];

/** The ball bursts out of blue light; the amount stands over the left third. */
const scored: Drawing = (w, h) => {
  const x = w * 0.62,
    y = h * 0.46,
    r = w * 0.2,
    roll = dice(9);
  const blue: Rgb = [30, 140, 255];
  // Streaks fly off in bundles, longest at the sides: a burst that has a direction, not a flower.
  const streaks = Array.from({ length: 44 }, (_, i) => {
    const a = (i / 44) * Math.PI * 2 + (roll() - 0.5) * 0.16,
      from = r * (1.12 + roll() * 0.16),
      to = r * (1.36 + roll() ** 2 * 0.5),
      wide = w * (0.004 + roll() * 0.006);
    const at = (far: number, off: number) =>
      `${n(x + Math.cos(a) * far - Math.sin(a) * off)} ${n(y + Math.sin(a) * far + Math.cos(a) * off)}`;
    return path(
      `M${at(from, 0)}L${at(from + (to - from) * 0.7, wide)}L${at(to, 0)}L${at(from + (to - from) * 0.7, -wide)}Z`,
      [stop(0, white), stop(1, [150, 216, 255])],
    );
  }).join('');
  return (
    masked(
      light(
        rays(x, y, w * 0.37, [110, 190, 255], 1.8, 34) +
          glow(x, y, w * 0.37, h * 0.4, blue, 1) +
          glow(x, y, w * 0.3, h * 0.3, [150, 214, 255], 1),
      ),
      wash(0, 0, w, h, [stop(0, white, 0), stop(0.24, white, 0.3), stop(0.5, white), stop(1, white)], [0, 0, 1, 0]),
    ) +
    `<circle cx="${n(x)}" cy="${n(y)}" r="${n(r * 1.1)}" fill="none" stroke="#dff2ff" stroke-opacity="0.85" stroke-width="${n(w * 0.007)}"/>` +
    streaks +
    sparks(x - w * 0.34, y - h * 0.34, w * 0.68, h * 0.68, 22, [210, 236, 255], w * 0.008, 7) +
    photo(place(blueBall(), { turn: [20, -30, 15] }), { width: w * 0.4, height: h * 0.4 }, x - w * 0.2, y - h * 0.2)
  );
};

export const pictures: Drawings = {
  shop_energy_pack_1: pile(() => [...bottle(), ...place(energy(), { at: [0, 0.5, 0.42], size: 0.36 })]),
  shop_energy_pack_3: pile(() => sacked(green, bolts([0, 0.78, 0], 0.5), lying([0.74, 0.24, 0.56], 0.36))),
  shop_energy_pack_5: pile(() => [
    ...place(chest(enamel(8, 74, 40, 0.25)), { size: 1.2 }),
    ...bolts([0, 0.7, 0.1], 0.78),
    ...lying([0.72, 0.24, 0.94], 0.4),
  ]),
  shop_energy_pack_6: shining([60, 210, 60], () => [
    ...place(energy(), { at: [0, 1.4, -0.6], size: 1.4, turn: [0, -10, 0] }),
    ...[-1, 1].flatMap((k) =>
      place([...crate(), ...bolts([0, 0.6, 0], 0.62)], { at: [k * 1.9, 0, 0.4], turn: [0, k * -12, 0] }),
    ),
  ]),
  shop_gold_pack_2: pile(() => [
    ...smallStack(3, [-0.84, 0, 0]),
    ...smallStack(5, [0.7, 0, -0.2]),
    ...leaning([-0.1, 0, 0.5]),
  ]),
  shop_gold_pack_4: pile(() => [
    ...sack(matt(150, 22, 40)),
    ...hoard([3, 2], [0, 1.2, 0.12], 0.36),
    ...smallStack(3, [-0.86, 0, 0.3], 0.36),
    ...leaning([0.8, 0, 0.62], 0.4),
    ...leaning([0.3, 0, 0.9], 0.32),
  ]),
  shop_gold_pack_5: pile(() => [
    ...goldenChest(enamel(116, 12, 34, 0.25)),
    ...smallStack(4, [-1.16, 0, 0.36], 0.3),
    ...smallStack(2, [1.2, 0, 0.3], 0.3),
    ...leaning([-0.62, 0, 0.94], 0.3),
    ...leaning([0.74, 0, 0.94], 0.34),
  ]),
  shop_gold_pack_6: shining([255, 190, 60], kingsHoard),
  shop_supercup_pack_1: pile(() => [...sack(matt(150, 22, 40)), ...treasure(1.02, 0.78)]),
  shop_supercup_pack_2: pile(() => [
    ...sack(matt(36, 74, 150)),
    ...treasure(1.06, 0.9),
    ...leaning([0.78, 0, 0.6], 0.34),
    ...lying([-0.78, 0.24, 0.56], 0.38),
  ]),
  shop_supercup_pack_3: pile(() => [
    ...place([...crate(), ...treasure(0.86, 1.2)], { size: 1.1 }),
    ...leaning([0.66, 0, 1], 0.38),
    ...leaning([1.16, 0, 0.76], 0.34),
    ...lying([-0.84, 0.24, 0.94], 0.42),
  ]),
  shop_supercup_pack_4: shining([80, 200, 90], () => [
    ...place([...chest(enamel(116, 12, 34, 0.25)), ...treasure(0.8, 1.3)], { at: [0, 0, -0.3], size: 1.3 }),
    ...place([...sack(matt(34, 104, 56)), ...bolts([0, 0.78, 0], 0.5)], { at: [-1.9, 0, 0] }),
    ...place(goldenSack(matt(36, 74, 150)), { at: [1.9, 0, 0] }),
    ...leaning([0.9, 0, 1], 0.44),
    ...leaning([0.2, 0, 1.1], 0.4),
    ...lying([-0.86, 0.28, 1.06], 0.46),
  ]),
  daily_reward_energy_medium: pile(() => bolts()),
  daily_reward_energy_mega: shining(
    [60, 210, 60],
    () => [...crate(), ...bolts([0, 0.6, 0], 0.58, 2), ...lying([0.9, 0.24, 0.8], 0.4)],
    0.5,
  ),
  daily_reward_skill_small: pile(() => [
    ...place(skill(), { at: [-0.5, 1.1, -0.3], turn: [-10, 0, 12] }),
    ...place(skill(), { at: [0.5, 0.92, 0.3], turn: [-10, 0, -12], size: 0.86 }),
  ]),
  daily_reward_skill_medium: pile(() =>
    [-1, 0, 1].flatMap((side) =>
      place(skill(), {
        at: [side * 0.72, side ? 0.91 : 1, side ? -0.34 : 0],
        turn: [0, side * -9, side * -18],
        size: side ? 0.89 : 1,
      }),
    ),
  ),
  daily_reward_skill_mega: shining([255, 120, 20], () => [
    ...crate(),
    ...stones(20, [0, 0.78, 0], 0.62, 0.66, 3, 0.36),
    ...stones(6, [0, 0, 0.95], 1, 0.08, 6, 0.3),
  ]),
  mvp_splash_gift_silver: splashGift([170, 196, 240], { ...silver, rough: 0.3 }, enamel(26, 70, 160, 0.3)),
  mvp_splash_gift_bronze: splashGift([226, 130, 70], { ...bronze, rough: 0.3 }, enamel(34, 30, 44, 0.3)),
  mvp_splash_gift_green: splashGift([70, 210, 110], enamel(18, 128, 64, 0.3), matt(228, 234, 240)),
  shooting_scored_outcome: scored,
  webshop_notice_gold_pack_icon: inTheMiddle(bigCoins),
  webshop_notice_bundle_pack_icon: inTheMiddle(() => [
    ...place([...crate(), ...coins([0, 0.78, 0], 0.64, 0.56)], { at: [-0.86, 0, 0], turn: [0, 16, 4] }),
    ...place([...crate(), ...bolts([0, 0.6, 0], 0.62)], { at: [0.86, 0, 0], turn: [0, -16, -4] }),
    ...coins([0, 0, 1], 0.9, 0.06),
  ]),
  webshop_notice_mvp_pass_icon: (w, h) =>
    light(
      rays(w / 2, h / 2, h * 0.49, [255, 200, 80], 1.2, 26) +
        glow(w / 2, h / 2, h * 0.48, h * 0.48, [255, 180, 50], 0.8),
    ) + photo(place(pass(), { turn: [-4, 10, 0] }), { width: w * 0.4, height: h * 0.76 }, w * 0.3, h * 0.12),
  webshop_notice_mvp_pass_reward_icon: (w, h) =>
    photo(place(pass(), { turn: [-4, 10, 0] }), { width: w * 0.44, height: h * 0.9 }, 0, h * 0.05) +
    photo(
      cutOut(glyph('<path d="M12 4V20M4 12H20" stroke-width="6"/>')),
      { width: h * 0.3, height: h * 0.3 },
      w * 0.5 - h * 0.06,
      h * 0.35,
    ) +
    photo(
      place(giftBox({ ...gold, rough: 0.3 }, enamel(176, 24, 30, 0.3)), { turn: [20, -30, 0] }),
      { width: w * 0.36, height: h * 0.94 },
      w * 0.63,
      h * 0.03,
    ),
};
