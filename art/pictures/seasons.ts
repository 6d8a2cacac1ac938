/** Pictures that belong to single seasons. */
import { coin } from '../things/coin';
import { energy } from '../things/energy';
import { bowl, night } from '../courts/arena';
import { prizeCard } from '../cards';
import { cast, icon } from '../compose';
import { pointer } from '../things/courtside';
import type { Drawing, Drawings } from '../drawing';
import { emerald, emeraldBall, giftBox, specialCards, specialGift, specialShield } from '../things/gifts';
import { bowlOfBolts } from '../things/bolts';
import { cutOut, ivory } from '../things/marks';
import { cast as people } from '../people/cast';
import { figure } from '../people/figure';
import { blueKit } from '../people/kits';
import { portrait } from '../people/portraits';
import { mirrored, stances } from '../people/stances';
import { skill } from '../things/crystal';
import { clover, laurel, level } from '../things/props';
import { ribbon } from '../things/ribbon';
import { glyph, word } from '../solid/letters';
import { enamel, gold, lit } from '../solid/materials';
import { ellipsoid, plate, posed, type Vec, box } from '../solid/shapes';
import { type Part, photo, place, rgb } from '../solid/studio';
import { at, beam, glow, light, mix, n, path, rays, type Rgb, sparks, stop, wash, white } from '../brushes/svg';
import { flipCards } from './cards';

/**
 * The stripes start at mirrored places but all lean the same way, to the left by half the height
 * on their way down. As the lean depends on h alone, the angle stays the same however wide the
 * strip is. With w = 1000 and h = 100 the first runs from 30 at the top to -20 at the bottom, over
 * the edge.
 */
const eventStrip =
  (tint: Rgb): Drawing =>
  (w, h) =>
    wash(0, 0, w, h, [stop(0, mix(tint, white, 0.12)), stop(0.5, tint), stop(1, mix(tint, night, 0.5))]) +
    [0.03, 0.075, 0.12, 0.88, 0.925, 0.97]
      .map((x) =>
        path(`M${n(w * x)} 0h${n(w * 0.022)}l${n(-h * 0.5)} ${h}h${n(-w * 0.022)}Z`, [
          stop(0, white, 0.34),
          stop(1, white, 0.05),
        ]),
      )
      .join('') +
    light(beam(w * 0.5, 0, w * 0.5, w * 0.5, h, w * 0.8, mix(tint, white, 0.3), 0.3, 0.2)) +
    wash(0, 0, w, h * 0.03, [stop(0, white, 0.7), stop(1, white, 0.3)]);

/** A thing of the special season with sparkles around. */
const bling =
  (parts: () => Part[], turn: Vec): Drawing =>
  (w, h) =>
    light(glow(w / 2, h / 2, w / 2, h / 2, [255, 200, 90], 0.5)) +
    photo(place(parts(), { turn }), { width: w * 0.84, height: h * 0.84, margin: 0.01 }, w * 0.08, h * 0.08) +
    sparks(w * 0.06, h * 0.06, w * 0.88, h * 0.88, 9, [255, 220, 140], h * 0.022, 12);

/**
 * Each entry is x, y and size. A petal is moved by 0.48 in the direction t and turned by the same
 * t, so its long axis points away from the golden middle: for t = 72 it lies at about (-0.46,
 * 0.15). Five petals look alike again after 72 degrees, and steps of 31 keep the seven blossoms
 * used below from looking equally turned.
 */
const blossoms = (at: readonly (readonly [number, number, number])[]): Part[] =>
  at.flatMap(([x, y, size], i) =>
    place(
      [
        ...[0, 72, 144, 216, 288].map((t) => ({
          shape: posed(ellipsoid(0.34, 0.5, 0.12), {
            at: [-Math.sin((t * Math.PI) / 180) * 0.48, Math.cos((t * Math.PI) / 180) * 0.48, 0],
            turn: [0, 0, t],
          }),
          paint: enamel(255, 150, 188, 0.4),
        })),
        { shape: ellipsoid(0.2, 0.2, 0.2), paint: gold },
      ],
      { at: [x, y, 0.34], size, turn: [0, 0, i * 31] },
    ),
  );
const leafGreen = enamel(50, 160, 60, 0.35);
/**
 * The third number is an angle in degrees here, not a size as in blossoms; leaves all have one
 * size. They lie at z 0.24, behind the blossoms at 0.34, so a blossom covers a leaf where they
 * meet.
 */
const leaves = (at: readonly (readonly [number, number, number])[]): Part[] =>
  at.map(([x, y, t]) => ({
    shape: posed(ellipsoid(0.3, 0.12, 0.06), { at: [x, y, 0.24], turn: [0, 0, t] }),
    paint: leafGreen,
  }));

/** Green night above the bowl, clovers falling. */
const luckyNight = (w: number, h: number) => {
  // The clover is rendered once, in whole pixels, and its markup is repeated for every falling
  // leaf. No size in the list is above 0.9, so it is only ever made smaller and stays sharp.
  const unit = Math.round(h * 0.16);
  const leaf = photo(place(clover(), { turn: [-10, 16, 0] }), { width: unit, height: unit });
  // Each entry is x, y, size and degrees. The transforms work from right to left: the leaf's
  // middle goes to the origin first, then it is scaled, turned and moved to its place. Without
  // that first step it would turn about its corner and miss x, y.
  const falling = (
    [
      [0.1, 0.1, 0.7, -20],
      [0.24, 0.3, 0.4, 30],
      [0.12, 0.44, 0.9, 12],
      [0.56, 0.08, 0.5, -34],
      [0.66, 0.3, 0.42, 16],
      [0.78, 0.12, 0.85, 24],
      [0.92, 0.32, 0.6, -12],
      [0.84, 0.5, 0.5, 40],
    ] as const
  )
    .map(
      ([x, y, size, turn]) =>
        `<g transform="translate(${n(x * w)} ${n(y * h)}) rotate(${turn}) scale(${n(size)}) translate(${n(-unit / 2)} ${n(-unit / 2)})">${leaf}</g>`,
    )
    .join('');
  // The bowl ends at 0.86 of the height; the dark ground starts at 0.85 and runs to 1.01, so no
  // gap shows at either edge after rounding. The clovers come last, so the green glow does not
  // tint them.
  return (
    bowl({ w, h: h * 0.86, tint: [40, 160, 70], rim: 0.56, floor: 0.9, glare: 0.8, crowdBlur: 2 }) +
    `<rect y="${n(h * 0.85)}" width="${w}" height="${n(h * 0.16)}" fill="#0c1410"/>` +
    light(glow(w / 2, h * 0.4, w * 0.5, h * 0.4, [70, 200, 90], 0.5)) +
    falling
  );
};
/**
 * The slides add this last, so whatever reaches into their lowest 0.3 sinks into the dark. For h =
 * 1000 it starts at 700, covers 0.85 at 880 and everything at 1000.
 */
const slideFoot = (w: number, h: number) =>
  wash(0, h * 0.7, w, h * 0.3, [stop(0, [12, 18, 17], 0), stop(0.6, [12, 18, 17], 0.85), stop(1, [12, 18, 17], 1)]);
/**
 * The lowest colour equals that of slideFoot, so the two join unseen. Rays and glow share a middle
 * at 0.42 of the height, near which the second slide lays its cards.
 */
const slideGround = (w: number, h: number) =>
  wash(0, 0, w, h, [stop(0, [18, 66, 42]), stop(0.6, [14, 46, 32]), stop(1, [12, 18, 17])]) +
  light(
    rays(w / 2, h * 0.42, w * 0.5, [120, 230, 120], 0.5, 28) +
      glow(w / 2, h * 0.42, w * 0.5, h * 0.42, [60, 190, 80], 0.7),
  );

/**
 * Made once and used by the second and third slides; it is a drawing like the flip cards, so laid
 * can take either.
 */
const cloverFace = prizeCard([120, 210, 60], () => place(clover(), { turn: [-6, 12, 0] }), 0.7, [226, 178, 70]);
/** What a player may pick, in the order in which it lies before him. */
const outcomes: readonly Drawing[] = [
  flipCards.card_shield,
  flipCards.card_energy,
  flipCards.card_gift,
  flipCards.card_possession,
  flipCards.card_skill,
  flipCards.card_shoot,
];
/** A flip card laid into a scene, its middle at x, y. */
const laid = (card: Drawing, x: number, y: number, wide: number, turn = 0) => {
  // The height follows from the width alone, in the proportion 310 to 414: a card 324 wide is 433
  // tall, whatever the height of the slide. On a flat slide, cards may therefore overlap from row
  // to row.
  const tall = Math.round((wide * 414) / 310);
  // The card is drawn anew at its final size instead of being scaled. Moving it back by half its
  // size before the turn makes it turn about its middle.
  return `<g transform="translate(${n(x)} ${n(y)}) rotate(${turn}) translate(${n(-wide / 2)} ${n(-tall / 2)})">${card(Math.round(wide), tall)}</g>`;
};

/** Steps of green and gold, a larger prize on each, the golden dish on the last. */
const prizeSteps = (): Part[] =>
  [coin, energy, skill, level, undefined].flatMap((thing, i) => {
    // With five steps x runs from -2.2 to 2.2, so the stairs are centred; another number of steps
    // needs another offset. Heights grow from 0.5 to 2.5.
    const [x, tall] = [i * 1.1 - 2.2, 0.5 + i * 0.5];
    // A block is centred at half its height so that it stands on y 0. The golden slabs are 1.08
    // wide at a step of 1.1, which leaves a gap of 0.02 between neighbours. The clover sits at z
    // 0.6, the front face of a block 1.2 deep. The undefined at the end of the list is visited
    // like the rest and selects the dish, which is set just into the slab at tall + 0.05, while
    // the other prizes are centred 0.52 above theirs.
    return [
      { shape: posed(box(1, tall, 1.2, 0.06), { at: [x, tall / 2, 0] }), paint: enamel(8, 66, 40, 0.26) },
      { shape: posed(box(1.08, 0.13, 1.36, 0.04), { at: [x, tall, 0] }), paint: gold },
      { shape: posed(box(1.08, 0.09, 1.32, 0.03), { at: [x, 0.04, 0] }), paint: gold },
      ...place(clover({ ...gold, rough: 0.26 }), { at: [x, tall / 2 + 0.02, 0.6], size: 0.13 + i * 0.035 }),
      ...(thing
        ? place(thing(), { at: [x, tall + 0.52, 0.1], size: 0.44, turn: [0, -10, 0] })
        : place(bowlOfBolts(0.46), {
            at: [x + 0.1, tall + 0.05, 0],
            size: 0.86,
          })),
    ];
  });

/**
 * The bling entries hand over functions, not finished parts, so their solids are built only when
 * such a picture is drawn.
 */
export const pictures: Drawings = {
  bg_trainings_event_ranking_banner: eventStrip([30, 92, 142]),
  s45_bg_trainings_event_ranking_banner: eventStrip([160, 40, 40]),
  anniversary_season_icon_pack_purple: icon(() => giftBox(enamel(116, 52, 206, 0.3)), [20, -30, 0]),
  // Three photos, so the later one covers the earlier whatever their depths: laurel, clover, then
  // the banner. The banner's ends are notched: at y 0 its half width is 1.5 - 0.24 = 1.26, and the
  // notch closes at |y| = 1/3, just before the edge at 0.34.
  clover_ended: (w, h) =>
    light(glow(w / 2, h / 2, w / 2, h / 2, [255, 190, 60], 0.6)) +
    photo(laurel(gold, 11), { width: w * 0.94, height: h * 0.94, margin: 0.01 }, w * 0.03, h * 0.03) +
    photo(
      place(clover({ ...gold, rough: 0.22 }), { turn: [-6, 12, 0] }),
      { width: w * 0.56, height: h * 0.56 },
      w * 0.22,
      h * 0.16,
    ) +
    photo(
      [
        {
          shape: plate(
            (x, y) => Math.max(Math.abs(y) - 0.34, Math.abs(x) - 1.5 + 0.24 * Math.max(0, 1 - Math.abs(y) * 3)),
            0.16,
            0.04,
          ),
          paint: enamel(22, 132, 54, 0.2),
        },
        ...cutOut(glyph('<path d="M4 13L9.6 18.4L20 6.4" stroke-width="5"/>'), ivory, 0.2, [0, 0, 0.12], 0.34),
      ],
      { width: w * 0.6, height: h * 0.18 },
      w * 0.2,
      h * 0.72,
    ),
  s45_bg_trainings_event_card_shapes: (w, h) => {
    // Place depends on width and height, but size on the height alone, so a heart is never
    // stretched. With h = 200 and size 0.2 one unit is 40 pixels, and the tip lies 36 below x, y.
    const heart = (x: number, y: number, size: number, turn: number, alpha: number) =>
      `<path transform="translate(${n(x * w)} ${n(y * h)}) rotate(${turn}) scale(${n(h * size)})" d="M0 0.9C-1.5 -0.1 -0.9 -1.1 0 -0.4C0.9 -1.1 1.5 -0.1 0 0.9Z" fill="rgb(255,150,176)" fill-opacity="${alpha}"/>`;
    // Each heart gets a partner on the opposite side of the middle, leaning the other way: (0.05,
    // 0.3) at -14 degrees gives (0.95, 0.7) at 14. As no x in the list exceeds 0.17, the centre
    // stays free. No ground is drawn, so what lies beneath shows through.
    return (
      [
        [0.05, 0.3, 0.2, -14, 0.5],
        [0.12, 0.72, 0.13, 12, 0.36],
        [0.03, 0.86, 0.1, 20, 0.3],
        [0.17, 0.24, 0.08, 8, 0.24],
      ] as const
    )
      .flatMap(([x, y, size, turn, alpha]) => [heart(x, y, size, turn, alpha), heart(1 - x, 1 - y, size, -turn, alpha)])
      .join('');
  },
  // The portrait ends at 0.92 of the height, where slideFoot is already about 0.9 opaque and hides
  // the cut. One clover belongs to the portrait's own scene; the second is a photo laid over it,
  // with its glow drawn just before so that it shines from behind.
  slider_lucky_season_1: (w, h) =>
    luckyNight(w, h) +
    at(
      w * 0.25,
      h * 0.2,
      portrait(
        [
          ...figure({
            who: people.okoro,
            kit: blueKit,
            stance: mirrored(stances.reach),
            mood: 'laugh',
            turn: [0, -14, 0],
            gaze: [-14, 14],
          }),
          ...place(clover(), { at: [-0.3, 1.42, 0.06], size: 0.2 }),
        ],
        rgb(70, 220, 90),
        { width: w * 0.5, height: h * 0.72, span: 2, look: [0, 0.5] },
      ),
    ) +
    light(glow(w * 0.385, h * 0.2, w * 0.16, w * 0.16, [190, 255, 140], 0.9)) +
    photo(place(clover(), { turn: [-6, 12, 0] }), { width: w * 0.17, height: w * 0.17 }, w * 0.3, h * 0.115) +
    slideFoot(w, h),
  // The side cards reach in to 0.39 and 0.61 of the width, the clover card out to 0.3 and 0.7, so
  // it has to be laid after them to be on top. The glows come in between and brighten only the
  // side cards.
  slider_lucky_season_2: (w, h) =>
    slideGround(w, h) +
    laid(flipCards.card_skill, w * 0.24, h * 0.4, w * 0.3, -12) +
    laid(flipCards.card_energy, w * 0.76, h * 0.4, w * 0.3, 12) +
    light(
      glow(w * 0.24, h * 0.4, w * 0.22, h * 0.28, [120, 255, 120], 0.6) +
        glow(w * 0.76, h * 0.4, w * 0.22, h * 0.28, [120, 255, 120], 0.6),
    ) +
    laid(cloverFace, w * 0.5, h * 0.44, w * 0.4) +
    sparks(w * 0.08, h * 0.08, w * 0.84, h * 0.66, 30, [190, 255, 150], h * 0.006) +
    slideFoot(w, h),
  // The outer clover cards hang 0.02 lower and lean outwards, like a fan. Below, i % 3 gives the
  // column and i < 3 the row: card 5 lies at 0.73, 0.74, partly dimmed by slideFoot. Glow and
  // pointer are fixed to the third place, 0.73, 0.47, so reordering the outcomes changes which
  // card is picked.
  slider_lucky_season_3: (w, h) =>
    slideGround(w, h) +
    [-1, 0, 1]
      .map((k) => laid(cloverFace, w * (0.5 + k * 0.2), h * (0.2 + Math.abs(k) * 0.02), w * 0.19, k * 7))
      .join('') +
    outcomes
      .map((card, i) => laid(card, w * (0.5 + ((i % 3) - 1) * 0.23), h * (i < 3 ? 0.47 : 0.74), w * 0.18))
      .join('') +
    light(glow(w * 0.73, h * 0.47, w * 0.16, h * 0.18, [255, 214, 120], 0.7)) +
    photo(place(pointer(), { turn: [0, -10, 62] }), { width: w * 0.25, height: h * 0.2 }, w * 0.745, h * 0.43) +
    slideFoot(w, h),
  slider_lucky_season_4: (w, h) =>
    slideGround(w, h) +
    photo(
      place(prizeSteps(), { turn: [17, -14, 0] }),
      { width: w * 0.92, height: h * 0.74, margin: 0.01 },
      w * 0.04,
      h * 0.04,
    ) +
    slideFoot(w, h),
  special_season_icon_special_ball_bling: bling(emeraldBall, [20, -30, 15]),
  special_season_icon_special_cards_bling: bling(specialCards, [0, -10, 0]),
  special_season_icon_special_gift_bling: bling(specialGift, [20, -30, 0]),
  special_season_icon_special_shield_bling: bling(specialShield, [-4, 12, 0]),
  special_season_shooting_ball: icon(emeraldBall, [20, -30, 15]),
  // The word stands at z 0.2, in front of the ribbon. The sparks are added to the finished photo,
  // so they also glitter over the letters.
  special_season_mvp_modal_text: (w, h) =>
    photo(
      [
        ...place(ribbon(emerald, gold), { at: [0, -0.46, 0] }),
        ...cast(word('MVP'), lit(gold, [0.34, 0.17, 0.015]), 1.5, [0, 0.24, 0.2]),
      ],
      { width: w, height: h, margin: 0.01 },
    ) + sparks(w * 0.06, h * 0.06, w * 0.88, h * 0.8, 16, [255, 220, 140], h * 0.014),
  // Blossoms and leaves are placed by hand round the word, in the same units as its letters and
  // out to about 2.86 on both sides. Another text needs new places for both lists.
  spring_madness_bigger_packs_text: (w, h) =>
    photo(
      [
        ...cast(word('BIGGER PACKS'), lit(gold, [0.34, 0.17, 0.015])),
        ...blossoms([
          [-2.5, 0.42, 0.2],
          [-2.72, 0.1, 0.14],
          [2.5, 0.4, 0.2],
          [2.74, 0.12, 0.15],
          [0.1, 0.52, 0.15],
          [-1.2, -0.46, 0.13],
          [1.3, -0.46, 0.14],
        ]),
        ...leaves([
          [-2.2, 0.5, 20],
          [2.2, 0.5, -20],
          [-2.84, -0.14, 70],
          [2.86, -0.12, -70],
          [0.42, 0.54, 14],
          [-0.2, 0.55, -14],
        ]),
      ],
      { width: w, height: h, margin: 0.01 },
    ),
};
