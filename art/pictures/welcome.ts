/** What stands below the rewards of a week: presents and balls at both sides, a spot of light where the button comes. */
import { bowl, vignette } from '../courts/arena';
import type { Drawings } from '../drawing';
import { giftBox } from '../things/gifts';
import { ball } from '../things/props';
import { enamel, matt } from '../solid/materials';
import { type Part, photo, place } from '../solid/studio';
import { glow, light, masked, n, stop, wash, white } from '../brushes/svg';

/**
 * With k = 1 the big box stands at the left, with -1 at the right. Only the places across are
 * mirrored, not the turns, so the two sides are no exact mirror images.
 */
const presents = (k: 1 | -1): Part[] =>
  place(
    [
      ...place(giftBox(enamel(12, 84, 204, 0.4), matt(236, 178, 44)), { at: [k * -1.1, 0.51, 0], turn: [0, 28, 0] }),
      ...place(giftBox(enamel(240, 92, 8, 0.35), matt(230, 234, 244)), {
        at: [k * 0.5, 0.4, 0.5],
        turn: [0, -24, 0],
        size: 0.78,
      }),
      ...place(ball(), { at: [k * 1.62, 0.44, 0.7], size: 0.44, turn: [20, -30, 15] }),
      ...place(ball(), { at: [k * -0.2, 0.34, 1.5], size: 0.34, turn: [50, 20, 60] }),
    ],
    { turn: [14, 0, 0] },
  );

export const pictures: Drawings = {
  bg_daily_rewards_foot: (w, h) => {
    // The same 0.52 is given to bowl as its floor; change both together, or the bluish glow leaves
    // that line.
    const floor = h * 0.52;
    const [wide, tall] = [w * 0.29, h * 0.66];
    // For w = 1000 the pictures are 290 wide and start at 25 and 685, which leaves 25 free at both
    // edges.
    const both = ([1, -1] as const)
      .map((k) =>
        photo(
          presents(k),
          { width: wide, height: tall, stands: true, margin: 0.01 },
          k > 0 ? w * 0.025 : w * 0.975 - wide,
          h * 0.2,
        ),
      )
      .join('');
    // The flip sends y to 1.71h - y, so the lower edge of the presents at 0.86h lands on 0.85h.
    // The reflection starts just beneath them, and they are drawn over it to hide the seam.
    return (
      bowl({ w, h, tint: [96, 118, 170], rim: 0.02, floor: 0.52, lamps: [], glare: 0.5, crowdBlur: h * 0.008 }) +
      light(
        glow(w / 2, h * 0.72, w * 0.3, h * 0.34, [255, 206, 140], 0.75) +
          glow(w / 2, floor, w * 0.5, h * 0.3, [120, 150, 220], 0.4),
      ) +
      masked(
        `<g transform="translate(0 ${n(h * 1.71)}) scale(1 -1)">${both}</g>`,
        wash(0, h * 0.84, w, h * 0.16, [stop(0, white, 0.4), stop(1, white, 0)]),
      ) +
      both +
      // Grows out of the panel above it.
      wash(0, 0, w, h * 0.4, [stop(0, [28, 29, 37]), stop(0.25, [28, 29, 37], 0.86), stop(1, [28, 29, 37], 0)]) +
      vignette(w, h, 0.45)
    );
  },
};
