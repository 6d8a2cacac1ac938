/** Pictures painted point by point, where shapes would be too many. */
import { png } from '../solid/png';
import { n, type Rgb } from './svg';

/** What is seen at a point of the picture; nothing where one looks through. */
export type Point = (x: number, y: number) => Rgb | undefined;

/** Paints from `top` to `foot`, each pixel from four points, so that edges are smooth. */
export const painting = (w: number, top: number, foot: number, point: Point) => {
  const y0 = Math.floor(top),
    wide = Math.ceil(w),
    rows = Math.max(1, Math.ceil(foot) - y0);
  const pixels = new Uint8Array(wide * rows * 4);
  for (let j = 0; j < rows; j++)
    for (let i = 0; i < wide; i++) {
      let [r, g, b, seen] = [0, 0, 0, 0];
      for (const [dx, dy] of [
        [0.125, 0.375],
        [0.625, 0.125],
        [0.375, 0.875],
        [0.875, 0.625],
      ]) {
        const colour = point(i + dx, y0 + j + dy);
        if (!colour) continue;
        r += colour[0];
        g += colour[1];
        b += colour[2];
        seen++;
      }
      if (!seen) continue;
      const k = (j * wide + i) * 4;
      pixels[k] = Math.min(255, r / seen);
      pixels[k + 1] = Math.min(255, g / seen);
      pixels[k + 2] = Math.min(255, b / seen);
      pixels[k + 3] = (seen * 255) / 4;
    }
  return `<image y="${n(y0)}" width="${wide}" height="${rows}" href="data:image/png;base64,${png(pixels, wide, rows).toString('base64')}"/>`;
};
