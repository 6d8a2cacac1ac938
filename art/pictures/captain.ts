/** A new captain before the team. */
import { bowl, vignette } from '../arena';
import type { Drawing, Drawings } from '../drawing';
import { outOfFocus } from '../lens';
import { cast, type Person } from '../people/cast';
import { figure } from '../people/figure';
import { between, framed, joints, unit, within } from '../people/joints';
import { blueKit } from '../people/kits';
import { portrait } from '../people/portraits';
import { type Stance, stances } from '../people/stances';
import { word } from '../solid/letters';
import { matt } from '../solid/materials';
import { limb } from '../solid/shapes';
import { type Part, place, rgb } from '../solid/studio';
import { beam, glow, light, wash, stop } from '../svg';
import { applauds } from './winners';

/** Fists on the hips, so that the armband is in sight. */
const leads: Stance = {
  ...stances.standing,
  hip: [0, 0, 0],
  chest: [0, 0.46, 0],
  head: [0, 0.81, 0.03],
  twist: 0,
  look: 0,
  elbows: [
    [-0.56, 0.22, -0.1],
    [0.56, 0.22, -0.1],
  ],
  hands: [
    [-0.25, 0.08, 0.08],
    [0.25, 0.08, 0.08],
  ],
  palms: [
    [0, -0.3, -1],
    [0, -0.3, -1],
  ],
  curl: 1.2,
};

const letter = word('C');
const yellow = matt(255, 190, 10);
const dark = matt(20, 20, 34);

/** Round the left upper arm, its letter looks ahead. */
const armband = (stance: Stance, build: number): Part => {
  const { shoulder, elbow } = joints(stance).arms[1];
  const at = between(shoulder, elbow, 0.46);
  const way = unit([shoulder[0] - elbow[0], shoulder[1] - elbow[1], shoulder[2] - elbow[2]]);
  return {
    shape: limb(between(shoulder, elbow, 0.3), between(shoulder, elbow, 0.62), 0.084 * build, 0.078 * build),
    paint: within(framed(at, way, [1, 0, 0]))((x, y, z) => {
      if (Math.abs(y) > 0.058) return dark;
      return z > 0 && letter((x - 0.01) / 0.1, y / 0.1) < 0 ? dark : yellow;
    }),
  };
};

const team: readonly (readonly [who: Person, x: number, turn: number])[] = [
  [cast.holm, -1.32, 24],
  [cast.sora, -0.72, 14],
  [cast.dore, 0.76, -14],
  [cast.okoro, 1.36, -24],
];

const newCaptain: Drawing = (w, h) => {
  const shot = { width: w, height: h, span: 1.14, look: [0, 0.56] as const, distance: 6 };
  const hue = rgb(255, 190, 110);
  const { lind } = cast;
  return (
    bowl({ w, h, tint: [150, 104, 70], rim: 0.2, floor: 0.8, lamps: [], crowdBlur: h * 0.012 }) +
    light(beam(w / 2, 0, w * 0.12, w / 2, h, w * 0.62, [255, 214, 150], 1, 0.6)) +
    outOfFocus(
      w,
      h,
      portrait(
        team.flatMap(([who, x, turn], i) =>
          place(
            figure({
              who,
              kit: { ...blueKit, number: undefined },
              stance: applauds(0),
              mood: i % 2 ? 'laugh' : 'grin',
              turn: [0, turn, 0],
            }),
            { at: [x, -0.04, -0.9] },
          ),
        ),
        hue,
        shot,
        { front: 0.76 },
      ),
      h * 0.0035,
    ) +
    light(glow(w / 2, h * 0.5, w * 0.2, h * 0.7, [255, 190, 110], 0.5)) +
    portrait(
      place([...figure({ who: lind, kit: blueKit, stance: leads, nod: [-3, -4, 3] }), armband(leads, lind.build)], {
        turn: [0, -16, 0],
      }),
      hue,
      shot,
      { left: 1.6 },
    ) +
    wash(0, h * 0.8, w, h * 0.2, [stop(0, [12, 13, 19], 0), stop(1, [12, 13, 19], 0.5)]) +
    vignette(w, h, 0.4)
  );
};

export const pictures: Drawings = { bg_became_captain: newCaptain };
