/** The floor in front of a stage: it carries the light of a great moment down to the foot of its dialog. */
import type { Drawing, Drawings } from '../drawing';
import { groundBelow } from '../floors';
import { gym } from '../grounds';
import { beam, black, dice, glow, light, masked, mix, stop, wash, white } from '../svg';
import { coloursOf, type Lamps, sheet, stages } from './titles';

/** Paper that has come down lies at both sides, where nothing is written. */
const fallen = (w: number, h: number, { tint }: Lamps) => {
  const roll = dice(12);
  return Array.from({ length: 34 }, (_, i) => {
    const near = roll() ** 0.55,
      aside = 0.015 + (near > 0.6 ? 0.22 : 0.06) * roll() ** 1.3;
    const x = w * (i % 2 ? 1 - aside : aside),
      y = h * (0.36 + 0.62 * near);
    const colour = mix(coloursOf(tint)[(i >> 1) % 4], black, 0.28 * (1 - near));
    return sheet({
      x,
      y,
      turn: (roll() - 0.5) * 0.9,
      flat: 0.3 + 0.2 * roll(),
      long: h * (0.011 + 0.019 * near),
      colour,
    });
  }).join('');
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
        const k = (y / h + 0.12) / 1.12;
        return [7 / k - 20.4, 7.5 + (10 * x) / (w * k)];
      },
    );
    return masked(
      court +
        wash(0, 0, w, h, [stop(0, black, 0.2), stop(0.45, [10, 8, 16], 0.4), stop(1, [10, 8, 16], 0.66)]) +
        light(
          glow(w / 2, h * 0.28, w * 0.56, h * 0.5, tint, 0.9) +
            glow(w / 2, h * 0.27, w * 0.3, h * 0.24, hot, 0.75) +
            [0.08, 0.26, 0.74, 0.92]
              .map((x) => beam(w * x, h * 0.1, w * 0.03, w * (x + (x - 0.5) * 0.5), h, w * 0.1, hot, 0.34, 0))
              .join('') +
            glow(w / 2, h * 0.82, w * 0.42, h * 0.22, tint, 0.5),
        ) +
        (isWon ? fallen(w, h, lamps) : ''),
      wash(0, 0, w, h, [stop(0, white, 0), stop(0.3, white, 1)]),
    );
  };

export const pictures: Drawings = Object.fromEntries(
  Object.entries(stages).map(([name, lamps]) => [
    `lit_floor_${name}`,
    floor(lamps, name !== 'second' && name !== 'third'),
  ]),
);
