/** Where the matches and trainings on the home screen are played: the full bowl at night, or a hall in the morning. */
import { bowl, competition, floodlight, home, night } from '../courts/arena';
import { fence, hall } from '../backdrops';
import { gate, wall } from '../courts/outside';
import type { Drawing, Drawings } from '../drawing';
import { type Floor, floorFromCourtside } from '../courts/floors';
import { gym, street, yard } from '../courts/grounds';
import { outOfFocus } from '../brushes/lens';
import {
  beam,
  black,
  clipped,
  glow,
  light,
  line,
  mix,
  n,
  rays,
  type Rgb,
  soft,
  stop,
  wash,
  white,
} from '../brushes/svg';
import { evening, festoon } from '../courts/yard';

/** Names stand in the lower third of both sides. */
const nameShade = (w: number, h: number, shade: Rgb) =>
  wash(0, h * 0.55, w, h * 0.45, [stop(0, shade, 0), stop(0.35, shade, 0.42), stop(1, shade, 0.6)]);

const matchNight =
  (tint: Rgb): Drawing =>
  (w, h) => {
    const deep = mix(tint, black, 0.35),
      edge = h * 0.585;
    // The rail hides the seam between stands and floor. The clip below uses the same curve moved
    // down by 0.006 h, at the ends and at the control point alike, so the two stay parallel.
    // Change the offsets of both together.
    const rail = `M0 ${n(edge + h * 0.025)}Q${n(w / 2)} ${n(edge - h * 0.037)} ${w} ${n(edge + h * 0.025)}`;
    const stands = bowl({ w, h, tint, rim: 0.04, floor: 0.6, lamps: [], glare: 1, crowdBlur: 2.4 });
    // The floor comes first and the blurred stands are clipped over it, so their blur can't spill
    // onto the court. The shade for the names comes last, over beams and rail.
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

/** Joints between slabs, running towards us. */
const paving = (w: number, h: number, edge: number, colour: Rgb) => {
  // All lengthwise joints aim at one point in the middle at half the height. The edge must lie
  // below that horizon, or the division further down fails or turns the joints round.
  const [horizon, deep] = [h * 0.5, h - edge];
  const along = Array.from({ length: 27 }, (_, i) => {
    // With w = 300, h = 200 and edge = 124, the first joint right of the middle starts 18 from it
    // and ends 18 * 100 / 24 = 75 from it at the bottom.
    const x = (i - 13) * w * 0.06;
    return `M${n(w / 2 + x)} ${n(edge)}L${n(w / 2 + (x * (h - horizon)) / (edge - horizon))} ${h}`;
  });
  // The gaps grow from 0.06 to 0.32 of the ground's depth, as slabs of equal size do when they
  // come nearer.
  const across = [0.06, 0.15, 0.29, 0.5, 0.82].map((t) => `M0 ${n(edge + deep * t)}H${w}`);
  return line([...along, ...across].join(''), colour, h * 0.006, 0.5);
};

/** The evening of a match: the arena from outside, its gate open on full stands. */
const matchEvening =
  (tint: Rgb): Drawing =>
  (w, h) => {
    const edge = h * 0.62,
      deep = mix(tint, night, 0.62);
    // The overlay must follow wall and gate, since it tints what is already painted. The ground
    // then begins in the same tint at the edge, and the light from the gate spreads over it from
    // 0.72 to 1.1 of the width.
    return (
      wash(0, 0, w, edge, [stop(0, mix(night, tint, 0.2)), stop(1, tint)]) +
      light(rays(w / 2, edge * 0.7, w * 0.6, mix(tint, [255, 200, 140], 0.5), 0.7, 26)) +
      wall(w, edge, h * 0.5) +
      gate(w, h * 3, edge) +
      `<g style="mix-blend-mode:overlay">${wash(0, 0, w, edge, [stop(0, tint, 0.75), stop(1, tint, 0.6)])}</g>` +
      wash(0, edge, w, h - edge, [stop(0, tint), stop(0.5, mix(tint, deep, 0.6)), stop(1, deep)]) +
      paving(w, h, edge, deep) +
      light(beam(w / 2, edge, w * 0.72, w / 2, h, w * 1.1, mix(tint, [255, 220, 160], 0.6), 1, 0)) +
      nameShade(w, h, mix(night, tint, 0.4))
    );
  };

/** A court under the open sky, the day's last light or the first lamps behind its fence. */
const trainingOutside =
  (floor: Floor, sky: readonly [high: Rgb, middle: Rgb, low: Rgb], lamp: Rgb, behind: Drawing): Drawing =>
  (w, h) => {
    // The backdrop is drawn with this edge as its full height, so shares inside `behind` refer to
    // the part above the ground. At h = 400 the edge is 248, and a floodlight at 0.34 stands at
    // 84, not 136.
    const edge = h * 0.62;
    return (
      floorFromCourtside(w, h, floor, { eye: 3, middle: 0.72 }) +
      clipped(
        outOfFocus(
          w,
          h,
          evening(w, edge, ...sky) +
            light(
              rays(w / 2, edge * 0.7, w * 0.4, lamp, 0.6, 22) +
                glow(w / 2, edge * 0.74, w * 0.4, edge * 0.8, lamp, 0.8),
            ) +
            fence(w, edge) +
            behind(w, edge),
          h * 0.005,
        ),
        `<rect width="${w}" height="${n(edge)}"/>`,
      ) +
      light(glow(w / 2, edge, w * 0.5, h * 0.26, lamp, 0.6)) +
      nameShade(w, h, mix(sky[0], black, 0.4))
    );
  };

/**
 * The hall ends at the same 0.62 h as the outdoor courts and is clipped there after blurring, so
 * the line between wall and floor stays sharp.
 */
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

/**
 * The keys become part of the picture names: each entry yields a night card and, with the ending
 * _2, an evening card. Renaming a key renames both pictures.
 */
const tints: Record<string, Rgb> = {
  league: [212, 30, 24],
  cup: [232, 140, 10],
  playoffs: competition.playoffs,
  supercup: competition.supercup,
  world_nations_cup: competition.world_nations_cup,
};

/** Two places for each competition, so that cards below each other differ. */
const matchCards: Drawings = Object.fromEntries(
  Object.entries(tints).flatMap(([name, tint]) => [
    [`bg_match_card_${name}`, matchNight(tint)],
    [`bg_match_card_${name}_2`, matchEvening(tint)],
  ]),
);

export const pictures: Drawings = {
  ...matchCards,
  bg_training_card: trainingHall,
  bg_training_card_2: trainingOutside(
    { ...yard, lamp: [255, 190, 130] },
    [
      [70, 40, 130],
      [240, 96, 96],
      [255, 190, 100],
    ],
    [255, 170, 90],
    (w, h) => festoon(w, h, [-0.06, 0.24, 0.5, 0.76, 1.06], [255, 206, 130]),
  ),
  bg_training_card_3: trainingOutside(
    street,
    [
      [10, 30, 76],
      [20, 92, 132],
      [60, 190, 180],
    ],
    [120, 236, 220],
    (w, h) =>
      [0.06, 0.3, 0.7, 0.94].map((x) => floodlight(w * x, h * 0.34, h * 0.12, [214, 244, 240], [w * x, h])).join(''),
  ),
};
