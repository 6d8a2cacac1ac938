/** Two opponents at the ends of a match's header, each on his way to the other; code turns the one at the right around. */
import { away, competition, home } from '../arena';
import type { Drawing, Drawings } from '../drawing';
import { held } from '../heroes';
import { ballIn, type Side } from '../people/joints';
import { blueKit, type Kit, mixed, worn } from '../people/kits';
import { backlit, player } from '../people/player';
import type { Stance } from '../people/stances';
import { matt } from '../solid/materials';
import { photo, place } from '../solid/studio';
import {
  black,
  clipped,
  glow,
  light,
  line,
  masked,
  mirror,
  mix,
  n,
  path,
  type Rgb,
  smoke,
  stop,
  wash,
  white,
} from '../svg';

const stride: Pick<Stance, 'knees' | 'feet'> = {
  knees: [
    [-0.26, -0.48, 0.18],
    [0.24, -0.5, 0.12],
  ],
  feet: [
    [-0.34, -0.93, 0.1],
    [0.34, -0.93, -0.14],
  ],
};

export const duels = {
  /** Low and wide, both arms in the way. */
  guard: {
    hip: [0, -0.14, -0.12],
    chest: [0, 0.26, 0.08],
    head: [0, 0.6, 0.22],
    elbows: [
      [-0.42, 0.16, 0.2],
      [0.42, 0.12, 0.22],
    ],
    hands: [
      [-0.6, 0.36, 0.42],
      [0.6, 0.1, 0.48],
    ],
    knees: [
      [-0.3, -0.5, 0.2],
      [0.3, -0.5, 0.2],
    ],
    feet: [
      [-0.42, -0.93, -0.02],
      [0.42, -0.93, -0.02],
    ],
  },
  /** Arms up and close. */
  ready: {
    hip: [0, -0.1, -0.1],
    chest: [0, 0.31, 0.06],
    head: [0, 0.65, 0.2],
    twist: 8,
    look: 0,
    elbows: [
      [-0.38, 0.1, 0.08],
      [0.38, 0.1, 0.12],
    ],
    hands: [
      [-0.36, 0.4, 0.26],
      [0.34, 0.42, 0.32],
    ],
    ...stride,
  },
  /** The ball in both hands at the far hip, a shoulder towards the other. */
  threat: {
    hip: [0, -0.1, -0.08],
    chest: [0, 0.31, 0.08],
    head: [0, 0.65, 0.2],
    twist: 14,
    look: 0,
    elbows: [
      [-0.38, 0.14, -0.02],
      [0.4, 0.12, 0.04],
    ],
    hands: [
      [-0.06, 0.08, 0.36],
      [0.2, 0.06, 0.36],
    ],
    ...stride,
  },
  /** The ball palmed out in front of the other's eyes. */
  palm: {
    hip: [0, -0.08, -0.1],
    chest: [0, 0.33, 0.04],
    head: [0, 0.67, 0.14],
    twist: 10,
    look: 0,
    elbows: [
      [-0.4, 0.1, 0],
      [0.36, 0.34, 0.3],
    ],
    hands: [
      [-0.3, -0.06, 0.24],
      [0.26, 0.44, 0.62],
    ],
    palms: [undefined, [0, 1, 0.3]],
    ...stride,
  },
} satisfies Record<string, Stance>;

export const redKit: Kit = { ...blueKit, shirt: matt(206, 22, 14), shorts: matt(176, 16, 10) };

interface Opponent {
  tint: Rgb;
  side: Rgb;
  stance: Stance;
  kit: Kit;
  hands?: readonly Side[];
  turn?: number;
}

const tan = matt(126, 78, 52);
/** With the lamps behind them fair skin would look like chalk. */
export const inShade = (kit: Kit): Kit => ({ ...kit, who: { ...kit.who, skin: mixed(kit.who.skin, tan, 0.4) } });

/** Against the lamps, his own side's light on him. */
const posing = ({ side, stance, kit, hands = [], turn = 128 }: Omit<Opponent, 'tint'>, front: number) => {
  const figure = [...player(stance, inShade(kit)), ...(hands.length ? held(ballIn(stance, ...hands)) : [])];
  return backlit(place(figure, { turn: [0, turn, 0] }), matt(...side), { front, warm: 1.3, cool: 1.2 });
};

const opponent =
  ({ tint, ...who }: Opponent): Drawing =>
  (w, h) => {
    const hue = mix(who.side, tint, 0.25);
    return masked(
      light(
        glow(w * 0.36, h * 0.5, w * 0.64, h * 0.6, hue, 1) +
          glow(w * 0.46, h * 0.3, w * 0.42, h * 0.4, mix(who.side, white, 0.4), 0.75),
      ) +
        smoke(w, h, mix(hue, white, 0.3), glow(w * 0.36, h * 0.5, w * 0.6, h * 0.6, white, 1), {
          size: 0.45,
          seed: 4,
        }) +
        // From the hips up: what is lost below them has no legs to miss.
        photo(posing(who, 0.44), {
          width: w,
          height: h,
          span: 1.04,
          look: [0.1, 0.34],
          distance: 6,
        }),
      // Nothing ends at an edge, wherever the score begins.
      masked(
        wash(0, 0, w, h, [stop(0, white), stop(0.76, white), stop(0.98, white, 0)]),
        wash(0, 0, w, h, [stop(0, white), stop(0.8, white), stop(0.98, white, 0)], [0, 0, 1, 0]),
      ),
    );
  };

/** Where nothing stands behind a header but the open court: a slanted plate at the edge of the screen, the player within it. */
const portrait =
  ({ tint, ...who }: Opponent): Drawing =>
  (w, h) => {
    const edge = `M${n(w * 0.985)} ${n(-h * 0.03)}L${n(w * 0.8)} ${n(h * 0.88)}Q${n(w * 0.788)} ${n(h * 0.938)} ${n(w * 0.72)} ${n(h * 0.942)}L${n(-w * 0.05)} ${n(h * 0.965)}`;
    const inside = `<path d="${edge}V${n(-h * 0.03)}Z"/>`;
    const hue = mix(who.side, tint, 0.15);
    return (
      clipped(
        wash(0, 0, w, h, [stop(0, mix(hue, black, 0.5)), stop(1, mix(hue, black, 0.86))]) +
          light(
            [0.3, 0.5, 0.86]
              .map((x, i) =>
                path(
                  `M${n(w * (x - 0.2))} ${n(h)}L${n(w * x)} 0h${n(w * (0.05 + 0.05 * (i % 2)))}L${n(w * (x - 0.13))} ${n(h)}Z`,
                  [stop(0, mix(who.side, white, 0.3), 0.34), stop(1, who.side, 0)],
                ),
              )
              .join('') + glow(w * 0.42, h * 0.36, w * 0.5, h * 0.5, mix(who.side, white, 0.35), 0.85),
          ) +
          photo(posing(who, 0.5), {
            width: w,
            height: h,
            span: 1.12,
            look: [0.12, 0.33],
            distance: 6,
          }) +
          wash(0, h * 0.7, w, h * 0.3, [stop(0, black, 0), stop(1, black, 0.62)]),
        inside,
      ) +
      line(edge, [8, 9, 14], w * 0.034) +
      line(edge, mix(who.side, white, 0.45), w * 0.011)
    );
  };

/** Half of the band that announces a play's throws: the slanted edge is the outer one, the texts stand beyond the other. */
const herald =
  (side: Rgb, kit: Kit, stance: Stance, hands?: readonly Side[]): Drawing =>
  (w, h) => {
    const edge = `M${n(w * 0.012)} ${n(h)}L${n(w * 0.25)} 0`;
    const streaks = [0.2, 0.34, 0.62, 0.78].map((x, i) =>
      path(
        `M${n(w * (x - 0.24))} ${n(h)}L${n(w * x)} 0h${n(w * (0.02 + 0.03 * (i % 2)))}L${n(w * (x - 0.2))} ${n(h)}Z`,
        [stop(0, white, 0.3), stop(1, white, 0)],
      ),
    );
    return masked(
      clipped(
        wash(
          0,
          0,
          w,
          h,
          [stop(0, side), stop(0.4, mix(side, black, 0.35)), stop(1, mix(side, black, 0.75))],
          [0, 0, 1, 0],
        ) +
          light(streaks.join('') + glow(w * 0.44, h * 0.36, w * 0.42, h * 0.62, mix(side, white, 0.45), 0.9)) +
          photo(posing({ side, kit, stance, hands }, 0.5), {
            width: w,
            height: h,
            span: 0.86,
            look: [0.17, 0.4],
            distance: 6,
          }) +
          wash(0, h * 0.6, w, h * 0.4, [stop(0, black, 0), stop(1, black, 0.5)]),
        `<path d="${edge}H${w}V${h}Z"/>`,
      ) +
        line(edge, mix(side, white, 0.8), w * 0.014) +
        light(line(edge, side, w * 0.04, 0.6)),
      wash(0, 0, w, h, [stop(0, white), stop(0.56, white), stop(0.94, white, 0)], [0, 0, 1, 0]),
    );
  };

type Pose = Pick<Opponent, 'stance' | 'hands' | 'turn'>;
const withBall: Pose = { stance: duels.threat, hands: [0, 1] };
const onGuard: Pose = { stance: duels.guard };
const ready: Pose = { stance: duels.ready };
const palming: Pose = { stance: duels.palm, hands: [1] };

/** Who meets whom: both poses and both people, so that no two competitions look alike. */
const meetings: Record<string, readonly [tint: Rgb, blue: Pose, red: Pose, who: number]> = {
  league: [competition.league, withBall, onGuard, 0],
  cup: [competition.cup, onGuard, palming, 1],
  playoffs: [competition.playoffs, palming, onGuard, 4],
  supercup: [competition.supercup, onGuard, withBall, 2],
  world_nations_cup: [competition.world_nations_cup, palming, onGuard, 5],
};

/** Numbers that look the same when the game mirrors a picture. */
export const pictures: Drawings = {
  ...Object.fromEntries(
    Object.entries(meetings).flatMap(([name, [tint, blue, red, who]]) => [
      [`duel_${name}_blue`, opponent({ tint, side: home, kit: worn(blueKit, who, '8'), ...blue })],
      [`duel_${name}_red`, opponent({ tint, side: away, kit: worn(redKit, who + 2, '0'), ...red })],
    ]),
  ),
  duel_trainings_blue: portrait({
    tint: competition.trainings,
    side: home,
    kit: worn(blueKit, 3, '8'),
    ...withBall,
  }),
  duel_trainings_red: portrait({ tint: competition.trainings, side: away, kit: worn(redKit, 5, '0'), ...ready }),
  'intro_animation/image_0': (w, h) => mirror(herald(home, worn(blueKit, 0, '8'), duels.threat, [0, 1])(w, h), w),
  'intro_animation/image_1': herald(away, worn(redKit, 2, '0'), duels.guard),
};
