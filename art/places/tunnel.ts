/** Gates of light, one behind the other, shaped like the badge of a level: the way leads through them. */
import { glow, light, line, mix, n, rays, type Rgb, sparks, stop, wash, white } from '../brushes/svg';
import type { Place } from '.';

/**
 * Draws six-sided gates around one centre, together with the glow and rays that come from it. Each
 * gate is 1.42 times as large as the one before, which gives the depth; from the fifth on they
 * reach beyond the upper edge.
 */
const { cos, PI, sin } = Math;

const gate = (x: number, y: number, reach: number) =>
  `M${Array.from({ length: 6 }, (_, i) => {
    const a = (i / 6) * 2 * PI + PI / 6;
    return `${n(x + cos(a) * reach)} ${n(y + sin(a) * reach)}`;
  }).join('L')}Z`;

export const tunnel: Place = (w, h, { tint, hot }) => {
  const [x, y] = [w / 2, h * 0.46];
  const gold: Rgb = [255, 190, 90];
  const gates = Array.from({ length: 8 }, (_, i) => {
    const reach = h * 0.15 * 1.42 ** i,
      colour = i % 3 === 1 ? gold : mix(tint, hot, 0.35);
    // The same outline four times, from wide and faint to narrow and bright, so that it seems to
    // shine.
    return (
      line(gate(x, y, reach), colour, reach * 0.2, 0.13) +
      line(gate(x, y, reach), colour, reach * 0.1, 0.26) +
      line(gate(x, y, reach), colour, reach * 0.045, 0.85) +
      line(gate(x, y, reach), mix(colour, white, 0.75), reach * 0.016, 1)
    );
  });
  return (
    wash(0, 0, w, h, [stop(0, mix([12, 8, 34], tint, 0.12)), stop(1, mix([20, 12, 60], tint, 0.3))]) +
    light(
      glow(x, y, w * 0.55, h * 0.85, tint, 0.9) +
        rays(x, y, w * 0.62, mix(tint, hot, 0.5), 1, 22, 1, 5) +
        gates.join('') +
        glow(x, y, h * 0.3, h * 0.3, mix(hot, white, 0.3), 1) +
        sparks(0, 0, w, h, 40, hot, h * 0.012),
    )
  );
};
