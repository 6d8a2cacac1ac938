/** What is won, given and counted, at icon size. */
import { coin } from '../things/coin';
import { energy, turnedBolt } from '../things/energy';
import { cast, icon, pile } from '../compose';
import { newspaper, target } from '../things/courtside';
import type { Drawing, Drawings } from '../drawing';
import { giftBox } from '../things/gifts';
import { bowlOfBolts } from '../things/bolts';
import { leaning, smallStack } from '../things/smallGold';
import { crown, grey, ivory, padlock, rank } from '../things/marks';
import { bolt, star } from '../things/outlines';
import { panel } from '../plates';
import { held } from '../crowds/heroes';
import { blueKit, worn } from '../people/kits';
import { backlit, player } from '../people/player';
import { stances } from '../people/stances';
import { skill, turnedStone } from '../things/crystal';
import { ball, blueBall, clover, goldStar, level, onClover, pass, redBall, seams } from '../things/props';
import { word } from '../solid/letters';
import { bronze, enamel, gold, lit, matt, silver } from '../solid/materials';
import { box, cut, cylinder, hypot, jewel, limb, melt, plate, posed, ring, type Shape, sphere } from '../solid/shapes';
import { type Material, type Part, photo, place, rgb } from '../solid/studio';
import { glow, light, line, n, stop } from '../brushes/svg';

const greyBall = () => ball({ colour: [0.34, 0.36, 0.42], rough: 0.4 }, { colour: [0.05, 0.05, 0.07], rough: 0.5 });

/**
 * Without a ribbon the choice is left to `giftBox`, as for the three mission gifts.
 */
const gift = (card: Material, ribbon?: Material) => icon(() => giftBox(card, ribbon), [20, -30, 0]);

const onLeaf = (things: () => Part[]) => icon(() => onClover(things()), [0, 0, 0], 0.01);

/**
 * Built once when the module loads, so every drawing of the training icon casts the same letters.
 */
const star2x = word('2X');

/** A ball that has lost its air: slumped on the floor, sunk in on top, a torn seam gapes. */
const flatBall = (): Part[] => {
  const skin: Material = { colour: rgb(236, 84, 6), rough: 0.42 };
  const black: Material = { colour: [0.014, 0.008, 0.007], rough: 0.8 };
  const { abs, max, sin } = Math;
  /** Below zero inside the tear. */
  const tear = (x: number, y: number) => {
    // Coordinates of the tear, with their origin at (-0.24, -0.08) and turned by about 26 degrees:
    // u runs along it, v across. As 0.9² + 0.44² is nearly 1, lengths stay as they are.
    const [u, v] = [(x + 0.24) * 0.9 + (y + 0.08) * 0.44, (y + 0.08) * 0.9 - (x + 0.24) * 0.44];
    // A triangle wave between -0.25 and 0.25 that repeats every 0.2 of u. The 20 keeps the left
    // side of % positive, since a negative one would give a negative remainder and break the
    // teeth; that holds for u above -4, far beyond the ball.
    const zigzag = abs(((u * 5 + 20) % 1) - 0.5) - 0.25;
    // Half the gap is 0.18 wide at the middle and shrinks towards |u| = 0.5. The teeth add or take
    // up to 0.04, with the sign swapped across v = 0, so where one lip steps back the other comes
    // forward.
    return abs(v - 0.05 * zigzag) - 0.18 * (1 - (u / 0.5) ** 2) - 0.16 * zigzag * (v > 0 ? 1 : -1);
  };
  // The ball that presses the dent, set above, to the right and in front; only its lower part,
  // down to y = 0.34, reaches into the leather.
  const dent = posed(sphere(0.86), { at: [0.42, 1.2, 0.42] });
  const body: Shape = (x, y, z) => {
    // `round` is the squashed ball, from y = -0.94 to 0.74, and is negative inside. `hollow` is
    // the dent turned inside out, so it is positive where leather is to go, with a sine that
    // ripples the sunken skin.
    const round = hypot(x / 1.12, (y + 0.1) / 0.84, z) - 1,
      hollow = -dent(x, y, z) - 0.018 * sin(x * 17 + z * 9);
    // Leather does not break where it sinks in.
    const h = max(0.34 - abs(round - hollow), 0) / 0.34;
    // The largest value wins, so a point belongs to the ball only if it is inside `round`, outside
    // the dent and above the floor at -0.78, which flattens the foot. The last term rounds the
    // rim: where both surfaces meet, h is 1 and 0.085 is added, so a point at -0.05 in both ends
    // up outside at 0.035.
    return max(round, hollow, -0.78 - y) + h * h * 0.085;
  };
  // The tear knows only x and y and would also come out at the back, so it counts for the front
  // alone; the 1 elsewhere means far from any edge.
  const open = (x: number, y: number, z: number) => (z > 0.2 ? tear(x, y) : 1);
  // Seams stop inside the tear, where 1 stands for no seam near. Elsewhere the point is stretched
  // back by the same factors as in `round`, so that the seams follow the slumped ball.
  const lines = (x: number, y: number, z: number) => (open(x, y, z) < 0 ? 1 : seams(x / 1.12, (y + 0.1) / 0.84, z));
  return [
    {
      // Seams are cut in as grooves: 0.03 deep on the line, half that at 0.025 from it, nothing
      // from 0.05 on. The factor 0.7 does not move the surface, which lies at zero, but holds the
      // values down, because the squashed height lets them grow up to 1 / 0.84 times as fast as
      // the true distance.
      shape: (x, y, z) => (body(x, y, z) + 0.03 * max(0, 1 - lines(x, y, z) / 0.05)) * 0.7,
      paint: (x, y, z) => {
        const edge = open(x, y, z);
        // This has to come before the seams: inside the tear `lines` is 1, so the hole would get
        // the colour of the skin.
        if (edge < 0) return black;
        if (edge < 0.035) return matt(255, 204, 150);
        // Narrower than the groove, which is 0.05 to each side, so the slopes of the seam keep the
        // colour of the leather.
        return lines(x, y, z) < 0.03 ? black : skin;
      },
      centre: [0, 0, 0],
      reach: 1.2,
    },
  ];
};

/** The last breath leaves in three strokes. */
const lastBreath: Drawing = (w, h) =>
  [
    [0.2, 0.3, -0.13, -0.16],
    [0.32, 0.2, -0.07, -0.17],
    [0.13, 0.42, -0.09, -0.06],
  ]
    .map(([x, y, dx, dy]) =>
      line(
        `M${n(w * x)} ${n(h * y)}q${n(w * dx * 0.2)} ${n(h * dy * 0.7)} ${n(w * dx)} ${n(h * dy)}`,
        [226, 232, 248],
        h * 0.04,
        0.9,
      ),
    )
    .join('');

/** Hangs at the hip by a strap over the other shoulder. */
const shoulderBag: Part[] = [
  {
    shape: limb([-0.36, 0.02, -0.26], [0.06, -0.04, -0.3], 0.125),
    // Two light stripes, 0.05 wide, around x = -0.28 and x = -0.02, at equal distances from the
    // bag's middle at -0.15.
    paint: (x) => (Math.abs(Math.abs(x + 0.15) - 0.13) < 0.025 ? matt(236, 238, 244) : matt(226, 92, 14)),
  },
  {
    shape: melt(
      0.04,
      limb([-0.34, 0.08, -0.28], [-0.12, 0.62, -0.07], 0.017),
      limb([0.02, 0.04, -0.32], [-0.1, 0.6, -0.1], 0.017),
    ),
    paint: matt(236, 238, 244),
  },
];

/** Both wings stand open to the evening outside. */
const hallDoor: Part[] = [
  {
    shape: posed(cut(box(2, 2.7, 0.24, 0.03), posed(box(1.64, 2.7, 1), { at: [0, -0.18, 0] })), { at: [0, 0.4, 0] }),
    paint: matt(96, 104, 134),
  },
  {
    shape: posed(box(1.7, 2.6, 0.02), { at: [0, 0.3, -0.12] }),
    paint: (_x, y) => {
      // 0 from y = 1.5 upwards and 1 at the foot of the pane, y = -1. The clamp matters for the
      // top 0.1 of the pane, where a negative value raised to 1.6 would be NaN.
      const low = Math.min(Math.max((1.5 - y) / 2.5, 0), 1);
      // The pane has no colour of its own and only glows: from a dim blue (0.1, 0.08, 0.2) at the
      // top to orange (1, 0.38, 0.06) at the foot.
      return { colour: [0, 0, 0], rough: 1, glow: [0.1 + 0.9 * low, 0.08 + 0.3 * low ** 1.6, 0.2 - 0.14 * low] };
    },
  },
  ...([-1, 1] as const).flatMap((side) =>
    place(
      [
        { shape: box(0.8, 2.5, 0.07, 0.02), paint: matt(48, 66, 112) },
        { shape: posed(box(0.6, 0.09, 0.12, 0.03), { at: [0, -0.1, 0.08] }), paint: silver },
      ],
      { at: [side * 1.02, 0.28, 0.46], turn: [0, side * -74, 0] },
    ),
  ),
];

/**
 * Where an entry joins several drawings, the order is the stacking: SVG paints what comes later
 * over what came before.
 */
export const pictures: Drawings = {
  icon_ball_blue: icon(blueBall, [20, -30, 15]),
  icon_ball_red: icon(redBall, [20, -30, 15]),
  icon_ball_grey: icon(greyBall, [20, -30, 15]),
  // Two rings on the floor, the inner one lighter and more solid, then the ball over them. Its box
  // takes both sides from the width, so it stays square, and 0.13w on each side keeps it in the
  // middle.
  bouncing_ball: (w, h) =>
    [0.46, 0.29]
      .map(
        (r, i) =>
          `<ellipse cx="${n(w / 2)}" cy="${n(h * 0.86)}" rx="${n(w * r)}" ry="${n(h * r * 0.27)}" fill="none" stroke="rgb(255,${190 + i * 40},${110 + i * 80})" stroke-width="${n(h * 0.05)}" stroke-opacity="${0.75 + i * 0.25}"/>`,
      )
      .join('') + photo(place(ball(), { turn: [20, -30, 15] }), { width: w * 0.74, height: w * 0.74 }, w * 0.13, 0),
  icon_academy_1: icon(() => rank(1, bronze, enamel(112, 48, 22, 0.25)), [-4, 12, 0]),
  icon_academy_2: icon(() => rank(2, silver, enamel(70, 82, 108, 0.25)), [-4, 12, 0]),
  icon_academy_3: icon(() => rank(3, gold, enamel(150, 34, 18, 0.25)), [-4, 12, 0]),
  // The ball's box ends flush with the right and lower edges, which leaves the upper left corner
  // to the breath.
  icon_broken_ball: (w, h) =>
    lastBreath(w, h) +
    photo(place(flatBall(), { turn: [8, -8, 0] }), { width: w * 0.9, height: h * 0.82 }, w * 0.1, h * 0.18),
  icon_bulls_eye: icon(target, [-6, 26, 0]),
  icon_bundle_packs: pile(() => [
    {
      shape: cut(posed(box(2, 1, 1.2, 0.08), { at: [0, 0.5, 0] }), posed(box(1.8, 1, 1), { at: [0, 0.7, 0] })),
      paint: enamel(14, 92, 214, 0.3),
    },
    { shape: posed(box(2.06, 0.16, 1.26, 0.04), { at: [0, 0.3, 0] }), paint: gold },
    ...place(coin(), { at: [-0.5, 1.12, 0.1], size: 0.62, turn: [-2, -20, 0] }),
    ...place(energy(), { at: [0.5, 1.3, 0.2], size: 0.84, turn: [0, -16, -10] }),
  ]),
  icon_clover_checkpoint: icon(() => [
    { shape: posed(cylinder(0.94, 0.26, 0.05), { turn: [90, 0, 0] }), paint: enamel(20, 92, 44, 0.2) },
    { shape: posed(ring(0.94, 0.11), { turn: [90, 0, 0] }), paint: gold },
    ...place(clover(enamel(70, 214, 70, 0.2)), { at: [0.02, 0.06, 0.2], size: 0.66 }),
  ]),
  icon_clover_small: icon(() => clover(enamel(44, 196, 58, 0.2)), [-4, 8, 0]),
  icon_clovers_energy_reward: onLeaf(() => place(turnedBolt(), { at: [0, 0.1, 0.1] })),
  icon_clovers_gold_reward: onLeaf(() => [
    ...place(coin(), { at: [-0.44, 0.24, -0.2], size: 0.78, turn: [-2, -20, 0] }),
    ...place(coin(), { at: [0.44, -0.06, 0.2], size: 0.82, turn: [-2, -20, 0] }),
  ]),
  icon_clovers_level_reward: onLeaf(() => place(level(), { at: [0, 0.08, 0.1], size: 0.96, turn: [-4, 12, 0] })),
  icon_clovers_skill_reward: onLeaf(() => [
    ...place(skill(), { at: [-0.48, 0.14, -0.2], size: 0.84, turn: [12, 0, 12] }),
    ...place(skill(), { at: [0.46, 0.04, 0.2], size: 0.88, turn: [12, 0, -14] }),
  ]),
  icon_crown_gold: icon(() => crown(gold), [16, 0, 0]),
  icon_crown_silver: icon(() => crown(silver), [16, 0, 0]),
  icon_crown_bronze: icon(() => crown(bronze), [16, 0, 0]),
  icon_energy_empty: icon(
    () => [
      {
        shape: cut(
          plate((x, y) => bolt(x, y) - 0.07, 0.34, 0.06, 0.03),
          plate((x, y) => bolt(x, y) + 0.07, 1),
        ),
        paint: grey,
      },
      { shape: plate((x, y) => bolt(x, y) + 0.05, 0.08), paint: { colour: [0.012, 0.014, 0.024], rough: 0.4 } },
    ],
    [0, -16, 0],
  ),
  icon_gift: gift(enamel(240, 92, 8, 0.3), matt(232, 236, 244)),
  icon_gold_reward: pile(() => [
    ...smallStack(4, [-0.5, 0, -0.4]),
    ...smallStack(2, [0.56, 0, -0.3]),
    ...leaning([0.06, 0, 0.46]),
  ]),
  icon_grand_reward: pile(() => bowlOfBolts(0.5)),
  icon_level_limit: icon(
    () => [
      ...level({ colour: [0.2, 0.21, 0.26], rough: 0.3 }),
      { shape: posed(box(1, 0.2, 0.2, 0.05), { at: [0, -0.68, 0.3] }), paint: ivory },
    ],
    [-4, 12, 0],
  ),
  icon_missions_gift_red: gift(enamel(206, 24, 20, 0.3)),
  icon_missions_gift_blue: gift(enamel(14, 92, 214, 0.3)),
  icon_missions_gift_green: gift(enamel(20, 142, 52, 0.3)),
  icon_multiskill: icon(() =>
    [-1, 0, 1].flatMap((x) => place(skill(), { at: [x * 1.02, 0, x ? -0.3 : 0.2], turn: [12, 0, x * -10] })),
  ),
  icon_mvp_gift_gold: gift({ ...gold, rough: 0.3 }, enamel(176, 24, 30, 0.3)),
  icon_mvp_gift_silver: gift({ ...silver, rough: 0.3 }, enamel(26, 70, 160, 0.3)),
  icon_mvp_gift_bronze: gift({ ...bronze, rough: 0.3 }, enamel(34, 30, 44, 0.3)),
  icon_mvp_gift_green: gift(enamel(18, 128, 64, 0.3), matt(228, 234, 240)),
  icon_mvp_pass_locked: icon(
    () => [
      ...pass(grey, { colour: [0.08, 0.085, 0.11], rough: 0.3 }),
      ...place(padlock(false, silver), { at: [0.02, -0.5, 0.9], size: 0.56 }),
    ],
    [-4, 10, 0],
  ),
  icon_mvp_point: icon(
    () => [
      { shape: posed(cylinder(0.94, 0.26, 0.05), { turn: [90, 0, 0] }), paint: enamel(28, 32, 58, 0.25) },
      { shape: posed(ring(0.94, 0.1), { turn: [90, 0, 0] }), paint: gold },
      ...place(goldStar(), { at: [0, 0, 0.16], size: 0.78 }),
    ],
    [-4, 10, 0],
  ),
  // The star is sized by the height and the number placed by the width, so this needs a wide
  // picture: the star's box ends at 0.05w + 0.74h and clears the number at 0.41w only while h
  // stays below about 0.49w.
  icon_mvp_rankings_qualify_tier: (w, h) =>
    panel(2, 2, w - 4, h - 4, {
      round: h * 0.24,
      rim: h * 0.07,
      metal: [226, 170, 40],
      face: [stop(0, [20, 22, 40]), stop(1, [40, 44, 70])],
    }) +
    photo(place(goldStar(), { turn: [-4, 10, 0] }), { width: h * 0.74, height: h * 0.74 }, w * 0.05, h * 0.12) +
    photo(cast(word('260'), lit(gold, [0.34, 0.17, 0.015])), { width: w * 0.52, height: h * 0.62 }, w * 0.41, h * 0.19),
  icon_news: icon(newspaper, [0, 14, 6]),
  icon_star_empty: icon(
    () => [
      {
        shape: cut(
          jewel(star, 0.5, Infinity, 0.06, 0.02),
          plate((x, y) => star(x, y) + 0.1, 2),
        ),
        paint: gold,
      },
      { shape: plate((x, y) => star(x, y) + 0.08, 0.1), paint: { colour: [0.014, 0.016, 0.028], rough: 0.4 } },
    ],
    [-4, 10, 0],
  ),
  // The letters begin at 0.48w, a little before the stone's box ends at 0.5w, and being drawn last
  // they lie in front of it.
  icon_training_2x: (w, h) =>
    photo(turnedStone(), { width: w * 0.5, height: h, margin: 0.01 }) +
    photo(cast(star2x, ivory), { width: w * 0.52, height: h * 0.64 }, w * 0.48, h * 0.24),
  // Door and player share one photo, so that he stands in front of the pane in the same space. Bag
  // and ball are placed together with him: the turn of 176 degrees shows his back and brings the
  // bag, modelled behind him at negative z, round to the viewer.
  icon_exit_app: (w, h) =>
    light(
      glow(w / 2, h * 0.5, w * 0.5, h * 0.5, [255, 150, 70], 0.4) +
        glow(w / 2, h * 0.95, w * 0.42, h * 0.05, [255, 170, 90], 0.9),
    ) +
    photo(
      [
        ...hallDoor,
        ...backlit(
          place([...player(stances.leave, worn(blueKit, 0, '7')), ...held([0.32, 0.13, 0.03]), ...shoulderBag], {
            at: [0, 0.1, 0.5],
            size: 1.14,
            turn: [0, 176, 0],
          }),
          matt(255, 170, 90),
          { front: 0.8 },
        ),
      ],
      { width: w, height: h, margin: 0.01, stands: true },
    ),
};
