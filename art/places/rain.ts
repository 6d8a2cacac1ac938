/** The bowl after a lost final: most of its lamps are out, and it rains. */
import { bowl } from '../courts/arena';
import { beam, dice, glow, light, line, mix, n, stop, wash, white } from '../brushes/svg';
import type { Place } from '.';

/**
 * Draws slanted streaks of rain over a darkened bowl with two beams and their glows. One roll for
 * nearness sets a drop's length, width and strength together, so near drops are long, thick and
 * bright. The rain comes last and lies over everything else.
 */
export const rain: Place = (w, h, { tint, hot }) => {
  const roll = dice(14);
  const drops = Array.from({ length: 260 }, () => {
    // Drops lean to the left, so they start up to 1.1 widths across to reach the right edge too.
    const [x, y, near] = [w * 1.1 * roll(), h * roll(), roll() ** 3];
    const long = h * (0.03 + 0.09 * near);
    return line(
      `M${n(x)} ${n(y)}l${n(-long * 0.2)} ${n(long)}`,
      mix(hot, white, 0.4),
      h * (0.0016 + 0.003 * near),
      0.16 + 0.3 * near,
    );
  });
  return (
    bowl({ w, h, tint, rim: 0.36, floor: 0.97, lamps: [], glare: 0.8, crowdBlur: h * 0.012 }) +
    wash(0, 0, w, h, [stop(0, [8, 10, 20], 0.7), stop(1, [8, 10, 20], 0.45)]) +
    light(
      beam(w * 0.08, -h * 0.05, w * 0.03, w * 0.55, h * 1.1, w * 0.5, hot, 1, 0.3) +
        beam(w * 0.94, -h * 0.05, w * 0.03, w * 0.52, h * 1.1, w * 0.4, hot, 0.7, 0.2) +
        glow(w * 0.08, 0, h * 0.3, h * 0.2, hot, 1) +
        glow(w * 0.94, 0, h * 0.26, h * 0.16, hot, 0.9) +
        glow(w / 2, h * 0.6, w * 0.4, h * 0.5, mix(tint, hot, 0.3), 0.7),
    ) +
    light(drops.join(''))
  );
};
