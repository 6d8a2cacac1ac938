/** The wooded ridges around Hoopvale: tree stands behind tree, and mist fills the valleys. */
import { chance, cloud, smooth } from '../brushes/noise';
import { painting } from '../brushes/painting';
import { black, mix, type Rgb } from '../brushes/svg';

const { abs, ceil, floor, max, min, sqrt } = Math;

export interface Ridge {
  /** Where its crest runs, and how far hills rise above that and fall below. */
  y: number;
  lift: number;
  /** Height of the trees; 0 for a mountain too far away to show any. */
  grow: number;
  wood: Rgb;
  /** Gathers in the valley before it. */
  mist: Rgb;
  seed: number;
  /** Below this line something else stands before it. */
  foot: number;
}

/** Half the width of a tree at a share `t` of its height from the top, as a share of its height. */
const fir = (t: number) => 0.02 + 0.2 * t * (0.74 + 0.5 * abs(((t * 5) % 1) - 0.1));
const broadleaf = (t: number) => 0.3 * sqrt(max(0, 1 - ((t - 0.66) / 0.4) ** 2));

export const ridge = (w: number, { y, lift, grow, wood, mist, seed, foot }: Ridge) => {
  const crest = (x: number) => {
    const t = x / w + seed * 3.7;
    const hills = 2 * (cloud(t * 2.3, seed) - 0.5) + 0.7 * (cloud(t * 6.1, seed + 4) - 0.5) + 0.2 * cloud(t * 17, seed);
    // The hills close the valley at both sides.
    return y - lift * (hills + 1.1 * ((2 * x) / w - 1) ** 2);
  };
  const top = floor(y - lift * 2.7 - grow * 1.4);
  const wide = ceil(w) * 2,
    tall = max(1, ceil(foot) - top) * 2;

  // How much light a tree gets at each half pixel; 0 where there is none.
  const trees = new Float32Array(wide * tall);
  const plant = (x: number, ground: number, size: number, half: (t: number) => number, bright: number) => {
    for (let j = max(0, floor((ground - size - top) * 2)); j < min(tall, (ground + size * 0.2 - top) * 2); j++) {
      const t = (j / 2 + top - ground) / size + 1,
        reach = half(max(0, t)) * size;
      for (let i = max(0, ceil((x - reach) * 2)); i < min(wide, (x + reach) * 2); i++)
        trees[j * wide + i] = min(1, max(0.01, bright * (0.95 - t * 0.75) - ((i / 2 - x) / size) * 1.7));
    }
  };
  const step = grow * 0.34;
  for (let row = 0; grow && row < 9; row++)
    for (let i = -1; i * grow * 0.24 < w + grow; i++) {
      const pick = (j: number) => chance(i + j, row * 13 + seed);
      const x = (i + pick(1)) * grow * 0.24;
      const leafy = pick(3) < 0.8 * smooth(0.45, 0.7, cloud(x / grow / 5, row * 0.5 + seed));
      const size = grow * (leafy ? 0.5 + 0.25 * pick(5) : 0.55 + 0.6 * pick(5) ** 2);
      plant(x, crest(x) + row * step, size, leafy ? broadleaf : fir, 0.75 + 0.5 * pick(7));
    }

  const deep = max(lift * 1.5, step * 8);
  const lit = mix(wood, mist, 0.55),
    shade = mix(wood, black, 0.35);
  return painting(w, top, foot, (x, at) => {
    const light = trees[floor((at - top) * 2) * wide + floor(x * 2)],
      below = at - crest(x);
    if (!light && below < 0) return undefined;
    return mix(grow ? mix(shade, lit, light) : wood, mist, 0.9 * smooth(-0.1, 1, below / deep));
  });
};
