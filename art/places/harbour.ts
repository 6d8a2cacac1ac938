/** Fireworks over the harbour, and the whole town once more in its water. */
import { chance, smooth } from '../brushes/noise';
import { painting } from '../brushes/painting';
import { mirroredBelow } from '../courts/sideline';
import { black, css, dice, glow, light, line, mix, n, type Rgb, stop, wash, white } from '../brushes/svg';
import type { Place } from '.';

/**
 * Joins a town picture with its reflection, all as SVG text painted in order. The town is sky,
 * then bursts, then houses, so that the roofs stand before the rockets, and its string is used
 * twice: as it is, and mirrored over the ripples. Both halves meet at SHORE, so the sky, the
 * houses, the water and the mirror must all take their edge from it.
 */
const { cos, floor, PI, sin } = Math;

/** Where the water begins, as a share of the height. */
const SHORE = 0.72;

const towers = (w: number, h: number, tint: Rgb) => {
  const unit = w / 150;
  return painting(w, 0, h * SHORE, (x, y) => {
    const up = (h * SHORE - y) / unit;
    // Row 0 is tried first and so hides row 1, whose houses start at 15 units where the front ones
    // start at 7. A point that misses both stays undefined, and the sky shows.
    for (const row of [0, 1]) {
      const along = x / unit + row * 37,
        wide = row ? 9 : 12;
      const i = floor(along / wide);
      const tall = (row ? 15 : 7) + (row ? 24 : 15) * chance(i, row + 2) ** 2;
      const inset = (along / wide) % 1;
      if (up > tall || inset < 0.06) continue;
      // The rockets light the roofs.
      const wall = mix([14, 11, 30], tint, (row ? 0.16 : 0.05) + 0.3 * smooth(18, 0, tall - up) * (row ? 1 : 0.5));
      const isWindow = along % 1.5 < 0.8 && up % 1.9 < 1 && chance(floor(along / 1.5), floor(up / 1.9)) < 0.3;
      return isWindow ? mix([255, 200, 120], tint, row ? 0.45 : 0.1) : wall;
    }
    return undefined;
  });
};

/** Each spark draws its way after it; the farthest have burnt out. */
const burst = (x: number, y: number, reach: number, colour: Rgb, seed: number) => {
  // The rolls are taken in a fixed order, angle before reach, so one more call in between would
  // change the sparks that follow.
  const roll = dice(seed);
  const count = 46;
  const sparks = Array.from({ length: count }, (_, i) => {
    const a = ((i + 0.7 * roll()) / count) * 2 * PI,
      far = reach * (i % 3 ? 0.82 + 0.2 * roll() : 0.5 + 0.1 * roll());
    // A straight way outwards plus a drop that grows with the square of t: with a reach of 100 a
    // spark has sunk by 4 at t = 0.5 and by 16 at its end.
    const at = (t: number) => [x + cos(a) * far * t, y + sin(a) * far * t + 0.16 * reach * t * t] as const;
    const point = (t: number) => at(t).map(n).join(' ');
    const bright = mix(colour, white, 0.45);
    const [tx, ty] = at(1);
    return (
      line(`M${point(0.2)}Q${point(0.65)} ${point(1)}`, colour, reach * 0.012, 0.5) +
      line(`M${point(0.62)}L${point(1)}`, bright, reach * 0.016, 0.95) +
      `<circle cx="${n(tx)}" cy="${n(ty)}" r="${n(reach * 0.019)}" fill="${css(mix(colour, white, 0.75))}"/>`
    );
  });
  return (
    glow(x, y, reach * 1.35, reach * 1.35, colour, 0.6) +
    sparks.join('') +
    glow(x, y, reach * 0.34, reach * 0.34, mix(colour, white, 0.7), 0.9)
  );
};

export const harbour: Place = (w, h, { tint, hot }) => {
  const gold: Rgb = [255, 190, 90];
  const town =
    wash(0, 0, w, h * SHORE, [stop(0, mix([10, 8, 30], tint, 0.08)), stop(1, mix([34, 20, 66], tint, 0.45))]) +
    light(
      burst(w * 0.15, h * 0.24, h * 0.27, mix(tint, hot, 0.45), 3) +
        burst(w * 0.86, h * 0.22, h * 0.3, gold, 5) +
        burst(w * 0.5, h * 0.2, h * 0.34, mix(tint, white, 0.3), 8) +
        burst(w * 0.33, h * 0.44, h * 0.15, gold, 12) +
        burst(w * 0.69, h * 0.47, h * 0.14, hot, 14),
    ) +
    towers(w, h, tint) +
    light(glow(w / 2, h * SHORE, w * 0.6, h * 0.16, mix(tint, gold, 0.35), 0.5));
  // The colour depends on the height alone. The power of 0.6 makes the bands narrow at the shore
  // and wider towards the viewer.
  const ripples = painting(w, h * SHORE, h, (_x, y) => {
    const t = (y - h * SHORE) / (h * (1 - SHORE));
    return mix(mix([16, 12, 44], tint, 0.2), black, 0.3 + 0.3 * smooth(0, 1, t) + 0.16 * sin(60 * t ** 0.6));
  });
  return town + ripples + mirroredBelow(w, h, h * SHORE, town, 1);
};
