/** The shop and its offers: bands and banners show the same goods. */
import { coin } from '../things/coin';
import { energy } from '../things/energy';
import { night, titleShade, vignette } from '../courts/arena';
import { emeraldLight, goldenLight } from '../backdrops';
import { cast } from '../compose';
import { cone } from '../things/courtside';
import type { Drawing, Drawings } from '../drawing';
import { ballRack, climbingCourts, filledBag, trainingCourts } from '../things/gear';
import { giftBox } from '../things/gifts';
import { bolts, treasure } from '../things/bolts';
import { coins, crate, goldenChest, goldenSack, sack, stack } from '../things/heaps';
import { cutOut } from '../things/marks';
import { deepened } from '../plates';
import { ball, clover, heartGem } from '../things/props';
import { banner, goldenLetters, goodsBand, headline, shadowUnder } from '../scenes';
import { leaning, smallStack } from '../things/smallGold';
import { glyph, word } from '../solid/letters';
import { enamel, gold, lit, matt } from '../solid/materials';
import { box, posed } from '../solid/shapes';
import { type Part, photo, place } from '../solid/studio';
import { confetti } from '../splashes';
import { beam, css, dice, glow, light, line, mix, n, rays, type Rgb, sparks, stop, wash, white } from '../brushes/svg';
import { trophy } from '../things/trophies';
import { ridge } from '../courts/woods';

const pack = (kind: 'coin' | 'energy', size = 1) =>
  place(
    [...crate(matt(164, 108, 58)), ...(kind === 'coin' ? coins([0, 0.78, 0], 0.64, 0.5) : bolts([0, 0.6, 0], 0.62))],
    { size },
  );
const twoInOne = () => [...crate(matt(164, 108, 58)), ...treasure(0.86)];
const plus = glyph('<path d="M12 4V20M4 12H20" stroke-width="6"/>');
const onePlusOne = () => [
  ...place(twoInOne(), { at: [-1.25, 0, 0] }),
  ...place(twoInOne(), { at: [1.25, 0, 0] }),
  ...cutOut(plus, { ...gold, glow: [0.2, 0.1, 0.01] }, 0.3, [0, 0.62, 0.5], 0.34),
];
const growingPacks = () => [
  ...place(pack('coin'), { at: [-1.6, 0, 0.1], size: 0.66 }),
  ...place(pack('coin'), { at: [-0.2, 0, 0], size: 0.9 }),
  ...place(pack('coin'), { at: [1.65, 0, -0.2], size: 1.25 }),
];
const supercupGoods = () => [
  ...place(trophy('supercup'), { at: [0, 1.3, 0], size: 1.38 }),
  ...place(pack('coin'), { at: [-1.62, 0, 0.6], size: 0.94, turn: [0, 14, 0] }),
  ...place(pack('energy'), { at: [1.62, 0, 0.6], size: 0.94, turn: [0, -14, 0] }),
];
const trainingGoods = () => [
  ...filledBag(),
  ...place(cone(), { at: [1.75, 0.72, -0.2], size: 0.9 }),
  ...place(cone(), { at: [-1.75, 0.72, -0.2], size: 0.9 }),
  ...place(ball(), { at: [-1.3, 0.36, 0.6], size: 0.36, turn: [20, -30, 15] }),
];
const bursting = (x: number) => [
  ...place(pack('coin', 1.2), { at: [x, 0, 0] }),
  ...[-0.9, -0.5, 0, 0.5, 0.9].flatMap((dx, i) =>
    place(coin(), { at: [x + dx * 0.9, 2 + (i % 2) * 0.28, 0.2], size: 0.26, turn: [i * 40, i * 70, 20] }),
  ),
];

/** Head of a shop tab: its goods on a stage, under the title's bar; `middle` is where they stand, as a share of the width. */
const tab =
  (tint: Rgb, goods: () => Part[], middle = 0.5): Drawing =>
  (w, h) => {
    const [x, half] = [w * middle, w * Math.min(middle, 1 - middle) * 0.94];
    const deep = deepened(tint);
    return (
      wash(0, 0, w, h, [
        stop(0, mix(night, deep, 0.4)),
        stop(0.76, mix(night, deep, 0.78)),
        stop(0.77, mix(night, deep, 0.5)),
        stop(1, mix(night, deep, 0.14)),
      ]) +
      light(
        rays(x, h * 0.62, w * 0.6, mix(tint, white, 0.3), 0.45, 30) +
          glow(x, h * 0.6, half * 1.3, h * 0.8, tint, 0.85) +
          beam(x, 0, w * 0.1, x, h * 0.9, half * 1.8, mix(tint, white, 0.4), 0.5, 0.5),
      ) +
      shadowUnder(x, h * 0.93, half * 0.86, h * 0.05) +
      photo(
        place(goods(), { turn: [12, 0, 0] }),
        { width: half * 2, height: h * 0.72, stands: true },
        x - half,
        h * 0.24,
      ) +
      light(sparks(x - half, h * 0.28, half * 2, h * 0.5, 22, mix(tint, white, 0.5), h * 0.008)) +
      titleShade(w, h) +
      vignette(w, h, 0.4)
    );
  };

/** An open chest between full sacks; no coin at one side has its like at the other, or they would be wheels. */
const riches = (): Part[] => [
  ...place(goldenChest(), { size: 1.6 }),
  ...[-1, 1].flatMap((k) => place(goldenSack(), { at: [k * 2.2, 0, -0.2], size: 1.4 })),
  ...smallStack(6, [-3.6, 0, -0.1], 0.56),
  ...smallStack(2, [-2.9, 0, 1], 0.5),
  ...leaning([-1.2, 0, 1.2], 0.54),
  ...smallStack(3, [1.5, 0, 1.1], 0.5),
  ...smallStack(4, [3.7, 0, -0.1], 0.56),
  ...leaning([3, 0, 0.9], 0.54),
];

const energyGoods = (): Part[] => [
  ...place(pack('energy', 1.5), { at: [-2.7, 0, -0.3], turn: [0, 12, 0] }),
  ...place([...sack(matt(24, 104, 52)), ...bolts([0, 0.78, 0], 0.5)], {
    at: [2.7, 0, -0.1],
    size: 1.5,
  }),
  ...place(energy(), { at: [0.1, 1.5, 0.5], size: 1.36, turn: [0, -8, 0] }),
];
const giftWall = (): Part[] =>
  [5, 5, 4].flatMap((count, row) =>
    Array.from({ length: count }, (_, i) => {
      const blue = (i + row) % 3 !== 2;
      return place(
        giftBox(
          blue ? enamel(14, 92, 214, 0.3) : { ...gold, rough: 0.3 },
          blue ? { ...gold, rough: 0.24 } : enamel(14, 92, 214, 0.3),
        ),
        {
          at: [(i - (count - 1) / 2) * 1.36, 0.5 + row * 1.06, -row * 0.5],
          size: 0.72,
          turn: [0, ((i * 31 + row * 17) % 50) - 25, 0],
        },
      );
    }).flat(),
  );
const doubled = (): Part[] => [
  ...[10, 18, 26, 16, 30, 22, 28, 14, 8].flatMap((count, i) =>
    stack(count, [-3.3 + i * 0.72, 0, i % 2 ? -0.5 : 0.1], i + 3, 0.34),
  ),
  ...coins([-0.4, 0, 0.9], 2.2, 0.12, 0.45),
  ...Array.from({ length: 9 }, (_, i) =>
    place(coin(), { at: [-2.9 + i * 0.7, 2.7 + ((i * 37) % 10) * 0.1, 0.3], size: 0.2, turn: [i * 50, i * 33, 0] }),
  ).flat(),
  ...cast(word('2X', { slant: 8 }), goldenLetters, 2.6, [-0.4, 1.3, 1.4]),
];

/** Blossoming tree: bunches of small petals on a dark stem, each lit from above. */
const blossom = (x: number, y: number, r: number, seed: number) => {
  const roll = dice(seed);
  let petals = '';
  for (let bunch = 0; bunch < 26; bunch++) {
    const a = roll() * Math.PI * 2,
      far = Math.sqrt(1 - bunch / 26) * r * 0.8,
      size = r * (0.24 + roll() * 0.14);
    const [bx, by] = [x + Math.cos(a) * far * 1.25, y + Math.sin(a) * far * 0.75];
    for (let i = 0; i < 70; i++) {
      const b = roll() * Math.PI * 2,
        out = Math.sqrt(roll());
      const light = 0.54 - Math.sin(b) * out * 0.42 - Math.cos(b) * out * 0.14 - ((by - y) / r) * 0.22;
      const tone = mix([128, 44, 92], [255, 214, 228], Math.max(0, Math.min(1, light + (roll() - 0.5) * 0.3)));
      petals += `<circle cx="${n(bx + Math.cos(b) * out * size)}" cy="${n(by + Math.sin(b) * out * size * 0.8)}" r="${n(r * (0.022 + roll() * 0.028))}" fill="${css(tone)}"/>`;
    }
  }
  return (
    line(
      `M${n(x)} ${n(y + r * 2.1)}Q${n(x - r * 0.1)} ${n(y + r)} ${n(x + r * 0.04)} ${n(y)}M${n(x)} ${n(y + r * 0.9)}L${n(x + r * 0.5)} ${n(y + r * 0.2)}M${n(x)} ${n(y + r)}L${n(x - r * 0.5)} ${n(y + r * 0.3)}`,
      [62, 40, 44],
      r * 0.12,
    ) + petals
  );
};
const garden = (w: number, h: number) =>
  wash(0, 0, w, h * 0.75, [stop(0, [44, 50, 84]), stop(0.6, [150, 96, 128]), stop(1, [236, 160, 140])]) +
  ridge(w, {
    y: h * 0.36,
    lift: h * 0.1,
    grow: h * 0.03,
    wood: [84, 70, 104],
    mist: [196, 132, 146],
    seed: 4,
    foot: h * 0.75,
  }) +
  ridge(w, {
    y: h * 0.52,
    lift: h * 0.06,
    grow: h * 0.05,
    wood: [48, 56, 74],
    mist: [120, 106, 118],
    seed: 6,
    foot: h * 0.75,
  }) +
  wash(0, h * 0.7, w, h * 0.3, [stop(0, [70, 122, 62]), stop(0.4, [42, 84, 46]), stop(1, [20, 40, 30])]) +
  light(glow(w * 0.5, h * 0.66, w * 0.4, h * 0.3, [255, 190, 140], 0.6));
const falling = (w: number, h: number, count: number, seed: number) => {
  const roll = dice(seed);
  return Array.from({ length: count }, () => {
    const [x, y, r] = [w * roll(), h * roll(), h * (0.008 + roll() * 0.012)];
    return `<ellipse cx="${n(x)}" cy="${n(y)}" rx="${n(r * 1.5)}" ry="${n(r * 0.8)}" fill="${css(mix([236, 120, 160], white, roll() * 0.8))}" transform="rotate(${n(roll() * 180)} ${n(x)} ${n(y)})"/>`;
  }).join('');
};
const rosy = lit(enamel(255, 120, 170, 0.2), [0.3, 0.06, 0.13]);
const springGoods = () => [
  ...place(pack('coin'), { at: [-1.7, 0, 0], size: 0.96, turn: [0, 12, 0] }),
  ...place(pack('coin'), { at: [0.1, 0, -0.1], size: 1.3 }),
  ...place(pack('coin'), { at: [1.95, 0, 0], size: 0.96, turn: [0, -12, 0] }),
  ...coins([0, 0, 0.9], 1.6, 0.08),
];

const cloverCards = (): Part[] =>
  [-1, 0, 1].flatMap((k) =>
    place(
      [
        { shape: box(1.3, 1.74, 0.08, 0.03), paint: gold },
        { shape: posed(box(1.14, 1.58, 0.06, 0.02), { at: [0, 0, 0.04] }), paint: enamel(12, 74, 40, 0.3) },
        ...place(clover(enamel(60, 206, 66, 0.2)), { at: [0.02, 0.04, 0.1], size: 0.52 }),
      ],
      { at: [k * 0.92, 0.9 - Math.abs(k) * 0.1, -Math.abs(k) * 0.3], turn: [0, 0, -k * 16] },
    ),
  );
const rowOfCourts = (sign?: Part[]) => () =>
  place(climbingCourts(sign, trainingCourts.slice(2)), { turn: [10, -8, 0] });
/** The title is wider than others: the middle moves away from it. */
const besideTitle =
  (drawing: Drawing): Drawing =>
  (w, h) =>
    drawing(w * 1.08, h);

export const pictures: Drawings = {
  bg_shop_tab_energy: tab([50, 190, 60], energyGoods),
  bg_shop_tab_gifts: tab([50, 110, 230], giftWall, 0.36),
  bg_shop_tab_hard_currency: tab([255, 176, 50], riches),
  bg_shop_tab_hard_currency_double_packs: tab([255, 176, 50], doubled),
  bg_shop_tab_supercup_packs: tab([40, 158, 68], supercupGoods),
  bg_shop_tab_training_packs: tab([84, 128, 190], () => [
    ...trainingGoods(),
    ...place(ballRack(), { at: [-3.1, 0, -0.5], size: 0.92 }),
  ]),
  bg_conversion_pack_modal: (w, h) =>
    goodsBand(goldenLight, onePlusOne, { tall: 0.74, wide: 0.9 })(w, h) + titleShade(w, h),
  bg_spring_madness: (w, h) =>
    garden(w, h) +
    blossom(w * 0.1, h * 0.34, h * 0.2, 3) +
    blossom(w * 0.9, h * 0.32, h * 0.22, 4) +
    blossom(w * 0.24, h * 0.46, h * 0.13, 5) +
    blossom(w * 0.78, h * 0.46, h * 0.13, 6) +
    shadowUnder(w / 2, h * 0.92, w * 0.26, h * 0.05) +
    photo(
      place(springGoods(), { turn: [12, 0, 0] }),
      { width: w * 0.6, height: h * 0.7, stands: true },
      w * 0.2,
      h * 0.27,
    ) +
    falling(w, h, 50, 8) +
    wash(0, 0, w, h * 0.34, [stop(0, [24, 24, 40], 0.8), stop(1, [24, 24, 40], 0)]) +
    vignette(w, h, 0.4),
  bg_banner_better_supercup_packs: banner([40, 158, 68], [], supercupGoods),
  bg_banner_bigger_packs: banner(goldenLight, [], growingPacks),
  bg_banner_conversion_pack: banner(goldenLight, ['1+1'], () => [
    ...place(twoInOne(), { at: [-1.1, 0, 0] }),
    ...place(twoInOne(), { at: [1.1, 0, 0] }),
  ]),
  bg_banner_energy_offer: banner([50, 190, 60], ['ENERGY', 'OFFER'], bolts),
  anniversary_season_bg_banner_energy_offer: (w, h) =>
    banner([150, 90, 240], ['ENERGY', 'OFFER'], bolts)(w, h) +
    `<svg width="${n(w * 0.7)}" height="${h}" viewBox="0 0 ${n(w * 0.7)} ${h}">${confetti(w * 0.7, h, [255, 196, 70], 50, 0.28)}</svg>`,
  special_season_bg_banner_energy_offer: banner(emeraldLight, ['ENERGY', 'OFFER'], bolts),
  bg_banner_lucky_season: banner([50, 160, 70], [], cloverCards),
  bg_banner_special_packs: banner(goldenLight, [], () => [...bursting(-1.3), ...bursting(1.3)]),
  bg_banner_spring_madness: (w, h) =>
    garden(w, h) +
    blossom(w * 0.36, h * 0.3, h * 0.24, 3) +
    blossom(w * 0.7, h * 0.28, h * 0.26, 4) +
    photo(
      place(springGoods(), { turn: [12, 0, 0] }),
      { width: w * 0.34, height: h * 0.9, stands: true },
      w * 0.35,
      h * 0.06,
    ) +
    falling(w * 0.74, h, 30, 8) +
    photo(
      headline(['SPRING', 'MADNESS'], (line) => (line ? goldenLetters : rosy)),
      { width: w * 0.34, height: h * 0.92, margin: 0.01 },
      w * 0.015,
      h * 0.04,
    ) +
    wash(w * 0.66, 0, w * 0.34, h, [stop(0, night, 0), stop(0.4, night, 0.72), stop(1, night, 0.8)], [0, 0, 1, 0]) +
    vignette(w, h, 0.25),
  bg_banner_training_packs: banner([84, 128, 190], [], trainingGoods),
  bg_banner_trainings_event: besideTitle(banner([40, 110, 200], [], rowOfCourts())),
  s45_bg_banner_trainings_event: besideTitle(banner([200, 44, 44], [], rowOfCourts(heartGem()))),
};
