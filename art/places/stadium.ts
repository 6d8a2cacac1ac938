/** The own bowl: lamps in a half circle behind the team, their beams in the haze. */
import { bowl } from '../courts/arena';
import { outOfFocus } from '../brushes/lens';
import { beam, glow, light, mix, n, path, rays, type Rgb, stop, wash, white } from '../brushes/svg';
import type { Place } from '.';

/**
 * Derives the lamps, their beams and their glows from one list of four banks, so moving a bank
 * moves all its light with it. The bowl is darkened first; the lamps come after the beams,
 * slightly blurred, and get their glow on top.
 */
const warm: Rgb = [255, 214, 150];

/**
 * Two half circles, there and back: an SVG arc that ends where it starts draws nothing.
 */
const disc = (x: number, y: number, r: number) =>
  `M${n(x - r)} ${n(y)}a${n(r)} ${n(r)} 0 1 0 ${n(2 * r)} 0a${n(r)} ${n(r)} 0 1 0 ${n(-2 * r)} 0Z`;

export const stadium: Place = (w, h, { tint, hot }) => {
  // The outer banks hang lower than the inner ones: 0.07 gives 0.45 of the height, 0.27 gives
  // 0.27.
  const banks = [0.07, 0.27, 0.73, 0.93].map((x) => [w * x, h * (0.2 + 0.34 * (2 * x - 1) ** 2)] as const);
  return (
    bowl({ w, h, tint, rim: 0.3, floor: 0.96, lamps: [], glare: 1.2, crowdBlur: h * 0.012 }) +
    wash(0, 0, w, h, [stop(0, [8, 7, 12], 0.9), stop(0.4, [9, 8, 14], 0.62), stop(1, [9, 8, 14], 0.5)]) +
    light(
      glow(w / 2, h * 0.55, w * 0.62, h * 0.85, tint, 1) +
        rays(w / 2, h * 0.4, w * 0.62, mix(tint, hot, 0.5), 1.1, 15, 1, 5) +
        glow(w / 2, h * 0.36, w * 0.3, h * 0.52, mix(hot, warm, 0.5), 0.95) +
        banks
          .map(([x, y]) =>
            beam(x, y, h * 0.05, w * 0.5 + (x - w / 2) * 0.3, h * 1.05, h * 0.62, mix(hot, warm, 0.5), 0.75, 0),
          )
          .join(''),
    ) +
    outOfFocus(
      w,
      h,
      banks
        .flatMap(([x, y]) =>
          [-1.5, -0.5, 0.5, 1.5].flatMap((i) =>
            [-0.5, 0.5].map((j) => path(disc(x + i * h * 0.042, y + j * h * 0.044, h * 0.0175), mix(hot, white, 0.7))),
          ),
        )
        .join(''),
      h * 0.004,
    ) +
    light(banks.map(([x, y]) => glow(x, y, h * 0.34, h * 0.26, mix(hot, warm, 0.5), 0.95)).join(''))
  );
};
