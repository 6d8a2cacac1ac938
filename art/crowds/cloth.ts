/** The colours of fans' scarves and flags. Equal stripes, or halves in white and red, would be the flag of some country. */
import { matt } from '../solid/materials';
import type { Material } from '../solid/studio';
import { mix, type Rgb, white } from '../brushes/svg';
import { seams } from '../things/props';

const pale = matt(236, 238, 244);

/** A scarf in the club's colour, `half` of it on either side of its middle, with two thin bars near each end. */
export const knitted =
  (colour: Rgb, half: number) =>
  (x: number): Material => {
    const along = Math.abs(x) / half;
    return Math.min(Math.abs(along - 0.66), Math.abs(along - 0.82)) < 0.04 ? pale : matt(...colour);
  };

/** A flag with a ball in the club's colour in its middle. */
export const withBall =
  (colour: Rgb, [left, low]: readonly [number, number], size: number) =>
  (x: number, y: number): Material => {
    const [u, v] = [(x - left) / size, (y - low) / size];
    const deep = 1 - u * u - v * v;
    if (deep < 0) return matt(...mix(colour, [22, 24, 44], 0.5));
    return seams(u, v, Math.sqrt(deep)) < 0.07 ? pale : matt(...colour);
  };

/** A flag of one colour with a ball drawn on it in thin lines; `u` and `v` lead from the ball's middle, 1 is its edge. */
export const outlined = (colour: Rgb, u: number, v: number): Rgb => {
  const deep = 1 - u * u - v * v;
  // Upright seams would be a cross.
  const isLine = deep > 0 && (deep < 0.2 || seams(u * 0.94 + v * 0.34, v * 0.94 - u * 0.34, Math.sqrt(deep)) < 0.07);
  return isLine ? white : colour;
};
