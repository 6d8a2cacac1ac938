/** Two opponents at the ends of a match's header, who look at each other across the score; code turns the one at the right around. */
import { away, competition, home } from '../courts/arena';
import type { Drawing, Drawings } from '../drawing';
import { cast, type Person } from '../people/cast';
import { add } from '../people/joints';
import { blueKit, type Kit } from '../people/kits';
import { portrait } from '../people/portraits';
import { type Manner, manners, redKit, rival } from '../people/rivals';
import { rgb } from '../solid/studio';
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
} from '../brushes/svg';

/** Numbers that look the same when the game mirrors a picture. */
const TEAMS = {
  blue: { side: home, kit: { ...blueKit, number: '8' } },
  red: { side: away, kit: { ...redKit, number: '0' } },
};
interface Team {
  side: Rgb;
  kit: Kit;
}
type Player = readonly [who: Person, manner: Manner];

const seen = (
  { side, kit }: Team,
  [who, manner]: Player,
  width: number,
  height: number,
  span: number,
  look: readonly [number, number],
) => portrait(rival({ who, kit, ...manner }), rgb(...side), { width, height, span, look });

/** He leans towards the other: his face is clear of the button above his shoulder, his chest of the score. */
const leaning = ([who, { stance, ...manner }]: Player): Player => {
  const { chest, head } = stance;
  return [
    who,
    { ...manner, stance: { ...stance, chest: add(chest, [0, -0.015, 0.07]), head: add(head, [0, -0.04, 0.17]) } },
  ];
};

/** The score of a play covers the place of a number. */
const striped = (kit: Kit): Kit => ({ ...kit, number: undefined, chevron: kit.trim });

const opponent =
  (tint: Rgb, team: Team, player: Player): Drawing =>
  (w, h) => {
    const hue = mix(team.side, tint, 0.25);
    return (
      masked(
        light(
          glow(w * 0.36, h * 0.5, w * 0.64, h * 0.6, hue, 1) +
            glow(w * 0.46, h * 0.3, w * 0.42, h * 0.4, mix(team.side, white, 0.4), 0.75),
        ) +
          smoke(w, h, mix(hue, white, 0.3), glow(w * 0.36, h * 0.5, w * 0.6, h * 0.6, white, 1), {
            size: 0.45,
            seed: 4,
          }),
        // The light ends at no edge, wherever the score begins.
        masked(
          wash(0, 0, w, h, [stop(0, white), stop(0.76, white), stop(0.98, white, 0)]),
          wash(0, 0, w, h, [stop(0, white), stop(0.8, white), stop(0.98, white, 0)], [0, 0, 1, 0]),
        ),
      ) + seen({ ...team, kit: striped(team.kit) }, leaning(player), w, h, 1.32, [-0.01, 0.55])
    );
  };

/** Half of the band that announces a play's throws: the slanted edge is the outer one, the texts stand beyond the other. */
const herald =
  (team: Team, player: Player): Drawing =>
  (w, h) => {
    const { side } = team;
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
          seen(team, player, w, h, 1, [0, 0.72]) +
          wash(0, h * 0.6, w, h * 0.4, [stop(0, black, 0), stop(1, black, 0.5)]),
        `<path d="${edge}H${w}V${h}Z"/>`,
      ) +
        line(edge, mix(side, white, 0.8), w * 0.014) +
        light(line(edge, side, w * 0.04, 0.6)),
      wash(0, 0, w, h, [stop(0, white), stop(0.56, white), stop(0.94, white, 0)], [0, 0, 1, 0]),
    );
  };

const { blue, red } = TEAMS;
const { offers, threatens, fistClenched, handsOnHips } = manners;

/** Who meets whom. */
const meetings: Record<string, readonly [tint: Rgb, blue: Player, red: Player]> = {
  league: [competition.league, [cast.okoro, offers], [cast.holm, fistClenched]],
  cup: [competition.cup, [cast.dore, handsOnHips], [cast.lind, offers]],
  playoffs: [competition.playoffs, [cast.reya, fistClenched], [cast.tavi, handsOnHips]],
  supercup: [competition.supercup, [cast.adou, offers], [cast.sora, handsOnHips]],
  world_nations_cup: [competition.world_nations_cup, [cast.sora, offers], [cast.dore, fistClenched]],
};

export const pictures: Drawings = {
  ...Object.fromEntries(
    Object.entries(meetings).flatMap(([name, [tint, one, other]]) => [
      [`duel_${name}_blue`, opponent(tint, blue, one)],
      [`duel_${name}_red`, opponent(tint, red, other)],
    ]),
  ),
  'intro_animation/image_0': (w, h) => mirror(herald(blue, [cast.okoro, threatens])(w, h), w),
  'intro_animation/image_1': herald(red, [cast.holm, handsOnHips]),
};
