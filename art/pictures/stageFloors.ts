/**
 * The floor in front of a stage: it carries the light of a great moment down to the dais on which the rewards stand, and to those
 * who stand beside it.
 */
import type { Drawing, Drawings } from '../drawing';
import { home } from '../courts/arena';
import { groundBelow } from '../courts/floors';
import { admirers, type Sides } from '../crowds/admirers';
import { gym } from '../courts/grounds';
import { outOfFocus } from '../brushes/lens';
import type { Lamps } from '../places';
import { enamel, gold, lit, matt, silver } from '../solid/materials';
import { cylinder, ellipsoid, outward, type Pose, posed, ring } from '../solid/shapes';
import { type Material, type Paint, type Part, photo, place, rgb } from '../solid/studio';
import { beam, black, glow, light, masked, mix, type Rgb, stop, wash, white } from '../brushes/svg';
import { stages } from './titles';

/** Half its width and the height of its upper side, as shares of the picture. */
const HALF = 0.41;
const TOP = 0.715;

/** A ring of metal is let into the boards. */
const boarded = (tint: Rgb, metal: Material): Paint => {
  const wood = matt(...mix(tint, black, 0.62)),
    joint = matt(...mix(tint, black, 0.85));
  return (x, _y, z) => {
    const far = Math.hypot(x, z);
    if (Math.abs(far - 0.86) < 0.012) return metal;
    return Math.abs((x * 7) % 1) < 0.04 ? joint : wood;
  };
};

/** The dais is seen a little from above. */
const POSE = { turn: [8, 0, 0] } satisfies Pose;
const DISTANCE = 7;

/** Where its lamps are, all around it, and the degrees to which each is turned. */
const LAMPS = Array.from({ length: 32 }, (_, i) => {
  const a = ((i + 0.5) / 16) * Math.PI;
  return { at: [Math.sin(a) * 0.975, -0.08, Math.cos(a) * 0.975] as const, turn: (a * 180) / Math.PI };
});

const dais = ({ tint, hot }: Lamps, isWon: boolean): Part[] => {
  const metal = isWon ? gold : silver;
  const lamp = lit(matt(...hot), rgb(...mix(hot, white, 0.4)));
  return place(
    [
      { shape: posed(cylinder(0.985, 0.04, 0.01), { at: [0, -0.012, 0] }), paint: boarded(tint, metal) },
      { shape: ring(0.985, 0.024), paint: metal },
      { shape: posed(cylinder(0.975, 0.5, 0.01), { at: [0, -0.29, 0] }), paint: enamel(...mix(tint, black, 0.6), 0.3) },
      { shape: posed(ring(0.985, 0.014), { at: [0, -0.13, 0] }), paint: metal },
      ...LAMPS.map(({ at, turn }) => ({
        shape: posed(ellipsoid(0.024, 0.024, 0.012), { at, turn: [0, turn, 0] }),
        paint: lamp,
      })),
    ],
    POSE,
  );
};

const floor =
  (lamps: Lamps, isWon: boolean): Drawing =>
  (w, h) => {
    const { tint, hot } = lamps;
    const boards = mix(tint, [60, 56, 74], 0.45);
    const court = groundBelow(
      w,
      h,
      0,
      { ...gym(boards, boards, mix(boards, black, 0.45), mix(hot, white, 0.5)), line: mix(hot, tint, 0.3) },
      (x, y) => {
        // The dais covers the ball in the court's middle.
        const k = (y / h + 0.12) / 1.12;
        return [7 / k - 9.4, 7.5 + (10 * x) / (w * k)];
      },
    );
    const unit = w * HALF,
      span = h / unit,
      middle = (TOP - 0.5) * span;
    const shine = LAMPS.filter(({ at }) => at[2] > 0.1).map(({ at }) => {
      const [x, y, z] = outward(POSE, at),
        k = (unit * DISTANCE) / (DISTANCE - z);
      return glow(w / 2 + x * k, h / 2 - (y - middle) * k, w * 0.022, w * 0.022, mix(hot, white, 0.3), 0.9);
    });
    return masked(
      outOfFocus(w, h, court, w * 0.003) +
        wash(0, 0, w, h, [stop(0, black, 0.2), stop(0.45, [10, 8, 16], 0.4), stop(1, [10, 8, 16], 0.66)]) +
        light(
          glow(w / 2, h * 0.4, w * 0.62, h * 0.52, tint, 0.7) +
            [0.08, 0.26, 0.74, 0.92]
              .map((x) => beam(w * x, -h * 0.1, w * 0.02, w * (x + (x - 0.5) * 0.5), h, w * 0.1, hot, 0.34, 0))
              .join(''),
        ) +
        glow(w / 2, h * 0.94, w * 0.52, h * 0.16, black, 0.9) +
        photo(dais(lamps, isWon), { width: w, height: h, span, look: [0, middle], distance: DISTANCE }) +
        light(glow(w / 2, h * TOP, w * 0.4, h * 0.12, mix(hot, tint, 0.3), 0.9) + shine.join('')) +
        // Its far edge does not shine into the words above the reward.
        wash(0, h * 0.49, w, h * 0.26, [stop(0, black, 0), stop(0.45, black, 0.6), stop(1, black, 0)]),
      wash(0, 0, w, h, [stop(0, white, 0), stop(0.12, white, 1)]),
    );
  };

/** Who stands beside the rewards. Nothing is won in amber light. */
const FANS: Record<string, Sides> = {
  league: [0, 1],
  cup: [2, 3],
  playoffs: [4, 5],
  supercup: [3, 0],
  world_nations_cup: [5, 2],
  mvp: [1, 4],
  second: [6, 7],
  third: [7, 6],
  violet: [4, 5],
  blue: [5, 2],
};

/** Whose light falls on them, and whose colour they wear: shirts of bronze would look like skin. */
const glows: typeof stages = { ...stages, third: { ...stages.third, tint: home } };

export const pictures: Drawings = {
  ...Object.fromEntries(
    Object.entries(stages).map(([name, lamps]) => [
      `lit_floor_${name}`,
      floor(lamps, !['second', 'third'].includes(name)),
    ]),
  ),
  ...Object.fromEntries(
    Object.entries(FANS).map(([name, sides]) => [`fans_${name}`, (w, h) => admirers(w, h, glows[name], sides)]),
  ),
};
