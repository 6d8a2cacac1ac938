/** Where the matches and trainings on the home screen are played: the full bowl at night, or a hall in the morning. */
import { bowl, competition, home, night } from '../arena';
import { hall } from '../backdrops';
import type { Drawing, Drawings } from '../drawing';
import { floorFromCourtside } from '../floors';
import { gym } from '../grounds';
import { outOfFocus } from '../lens';
import { beam, black, clipped, glow, light, line, mix, n, type Rgb, soft, stop, wash, white } from '../svg';

/** Names stand in the lower third of both sides. */
const nameShade = (w: number, h: number, shade: Rgb) =>
  wash(0, h * 0.55, w, h * 0.45, [stop(0, shade, 0), stop(0.35, shade, 0.42), stop(1, shade, 0.6)]);

const matchNight =
  (tint: Rgb): Drawing =>
  (w, h) => {
    const deep = mix(tint, black, 0.35),
      edge = h * 0.585;
    const rail = `M0 ${n(edge + h * 0.025)}Q${n(w / 2)} ${n(edge - h * 0.037)} ${w} ${n(edge + h * 0.025)}`;
    const stands = bowl({ w, h, tint, rim: 0.04, floor: 0.6, lamps: [], glare: 1, crowdBlur: 2.4 });
    return (
      floorFromCourtside(w, h, gym(mix([214, 112, 50], tint, 0.34), deep, deep, [255, 226, 190]), {
        eye: 3,
        middle: 0.72,
      }) +
      clipped(
        outOfFocus(w, h, stands, h * 0.006),
        `<path d="M0 0H${w}V${n(edge + h * 0.031)}Q${n(w / 2)} ${n(edge - h * 0.031)} 0 ${n(edge + h * 0.031)}Z"/>`,
      ) +
      wash(0, 0, w, h * 0.6, [stop(0, mix(night, tint, 0.3), 0.85), stop(1, mix(night, tint, 0.6), 0.2)]) +
      // The boards around the floor shine.
      light(
        soft(line(rail, mix(tint, white, 0.2), h * 0.05, 0.9), h * 0.03) + line(rail, mix(tint, white, 0.7), h * 0.012),
      ) +
      light(
        [0.03, 0.24, 0.76, 0.97]
          .map((x) =>
            beam(
              w * x,
              0,
              w * 0.015,
              w * (0.5 + (x - 0.5) * 0.4),
              h,
              w * 0.16,
              mix(tint, [255, 236, 200], 0.55),
              0.7,
              0.06,
            ),
          )
          .join(''),
      ) +
      nameShade(w, h, mix(night, tint, 0.4))
    );
  };

const trainingHall: Drawing = (w, h) =>
  floorFromCourtside(w, h, gym([48, 132, 214], [240, 120, 30], [30, 96, 176], [226, 240, 255]), {
    eye: 3,
    middle: 0.72,
  }) +
  clipped(
    outOfFocus(w, h, hall(w, h * 0.62, [50, 104, 160], [220, 240, 255], [170, 218, 255], 5), h * 0.008),
    `<rect width="${w}" height="${n(h * 0.62)}"/>`,
  ) +
  light(glow(w / 2, h * 0.4, w * 0.5, h * 0.5, home, 0.3)) +
  nameShade(w, h, [8, 30, 62]);

export const pictures: Drawings = {
  bg_match_card_league: matchNight([212, 30, 24]),
  bg_match_card_cup: matchNight([232, 140, 10]),
  bg_match_card_playoffs: matchNight(competition.playoffs),
  bg_match_card_supercup: matchNight(competition.supercup),
  bg_match_card_world_nations_cup: matchNight(competition.world_nations_cup),
  bg_training_card: trainingHall,
};
