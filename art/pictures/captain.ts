/** The band of a captain: round his arm, and alone as the prize that it is. */
import type { Drawing, Drawings } from '../drawing';
import { between, framed, joints, unit, within } from '../people/joints';
import type { Stance } from '../people/stances';
import { shadowUnder } from '../scenes';
import { word } from '../solid/letters';
import { matt } from '../solid/materials';
import { hypot, limb } from '../solid/shapes';
import { type Part, photo, place } from '../solid/studio';
import { celebration } from './levelUp';

const letter = word('C');
const yellow = matt(255, 150, 0);
const dark = matt(20, 20, 34);

/** Round the left upper arm, its letter looks ahead. */
export const armband = (stance: Stance, build: number): Part => {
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

/** Standing upright, as if the arm were still in it. */
const band: Part = {
  shape: (x, y, z) => {
    const around = Math.atan2(x, z),
      loose = 0.014 * Math.sin(around * 9 + y * 5) * Math.min(1, Math.abs(around));
    return Math.max(Math.abs(hypot(x, z * 1.1, 0) - 1 - loose) - 0.035, Math.abs(y) - 0.5) * 0.7;
  },
  paint: (x, y, z) => {
    if (Math.abs(y) > 0.4) return dark;
    return z > 0 && letter(Math.atan2(x, z) / 1.05, y / 1.05) < 0 ? dark : yellow;
  },
  centre: [0, 0, 0],
  reach: 1.2,
};

const captainsBand: Drawing = (w, h) =>
  celebration(w, h, [255, 140, 20]) +
  shadowUnder(w / 2, h * 0.88, w * 0.16, h * 0.07, 0.8) +
  photo(
    place([band], { turn: [14, 8, -3] }),
    { width: w * 0.5, height: h * 0.8, margin: 0.01, stands: true },
    w * 0.25,
    h * 0.1,
  );

export const pictures: Drawings = { bg_became_captain: captainsBand };
