/** Flat forms as metal and enamel: only their light and shade, for colours that somebody else puts below. */
import { Resvg } from '@resvg/resvg-js';
import { png } from '../solid/png';
import { n, picture } from './svg';

const { abs, floor, hypot, max, min, round, sqrt } = Math;

/** One number for each pixel of a square. */
export class Field {
  constructor(
    readonly size: number,
    readonly values = new Float32Array(size * size),
  ) {}

  static of = (size: number, value: (k: number, x: number, y: number) => number) =>
    new Field(
      size,
      Float32Array.from({ length: size * size }, (_, k) => value(k, k % size, floor(k / size))),
    );

  at = (x: number, y: number) => {
    const last = this.size - 1;
    return this.values[min(last, max(0, round(y))) * this.size + min(last, max(0, round(x)))] ?? 0;
  };

  /** Three passes along each axis come close to a bell curve. */
  blurred = (radius: number): Field => {
    const r = max(1, round(radius));
    let result = new Field(this.size, this.values.slice());
    for (let pass = 0; pass < 6; pass++) {
      const [dx, dy] = pass % 2 ? [0, 1] : [1, 0];
      const last = result;
      const sum = new Float32Array(this.size);
      result = new Field(this.size);
      for (let line = 0; line < this.size; line++) {
        const value = (i: number) => (dx ? last.at(i, line) : last.at(line, i));
        let total = 0;
        for (let i = -r; i <= r; i++) total += value(i);
        for (let i = 0; i < this.size; i++) {
          sum[i] = total / (2 * r + 1);
          total += value(i + r + 1) - value(i - r);
        }
        for (let i = 0; i < this.size; i++) result.values[(dy ? i : line) * this.size + (dy ? line : i)] = sum[i];
      }
    }
    return result;
  };
}

/** How much of each pixel the forms cover, which are drawn in a box of 300. */
export const coverage = (size: number, forms: string) => {
  const { pixels } = new Resvg(picture(size, size, `<g transform="scale(${n(size / 300)})">${forms}</g>`)).render();
  return Field.of(size, (k) => pixels[k * 4 + 3] / 255);
};

/** How far each pixel of the form is from its edge, in the unit of the forms; 0 outside. */
export const depthOf = ({ size, values }: Field) => {
  const far = 1e9;
  const squares = new Float64Array(size * size);
  for (let k = 0; k < squares.length; k++) squares[k] = values[k] > 0.5 ? far : 0;
  const along = (start: number, step: number) => {
    const line = Float64Array.from({ length: size }, (_, i) => squares[start + i * step]);
    const hull = [0],
      from = [-Infinity, Infinity];
    for (let q = 1; q < size; q++) {
      const crossing = (p: number) => (line[q] + q * q - line[p] - p * p) / (2 * (q - p));
      while (crossing(hull[hull.length - 1]) <= from[hull.length - 1]) hull.pop();
      from[hull.length] = crossing(hull[hull.length - 1]);
      hull.push(q);
      from[hull.length] = Infinity;
    }
    for (let q = 0, i = 0; q < size; q++) {
      while (from[i + 1] < q) i++;
      squares[start + q * step] = (q - hull[i]) ** 2 + line[hull[i]];
    }
  };
  for (let i = 0; i < size; i++) along(i, size);
  for (let i = 0; i < size; i++) along(i * size, 1);
  return Field.of(size, (k) => (min(600, sqrt(squares[k])) * 300) / size);
};

/** How a surface of this height, which has the unit of the forms, is lit: 1 towards the lamp on the upper left, -1 away from it. */
export const lightOn = (height: Field) => {
  const unit = height.size / 300;
  return (x: number, y: number) => {
    const u = ((height.at(x - 1, y) - height.at(x + 1, y)) * unit) / 2;
    const v = ((height.at(x, y - 1) - height.at(x, y + 1)) * unit) / 2;
    return (-u * 0.6 - v * 0.8) / hypot(u, v, 1);
  };
};

const CORNERS = [
  [0, 0],
  [1, 0],
  [0, 1],
  [1, 1],
] as const;

/** White light or black shade at each pixel: `tone` is 1 for the one and -1 for the other. The fields are twice as fine. */
export const shading = (width: number, tone: (k: number, x: number, y: number) => number) => {
  const size = 2 * width;
  const pixels = new Uint8Array(width * width * 4);
  for (let y = 0; y < width; y++)
    for (let x = 0; x < width; x++) {
      let [light, cover] = [0, 0];
      for (const [i, j] of CORNERS) {
        const value = tone((2 * y + j) * size + 2 * x + i, 2 * x + i, 2 * y + j);
        const share = min(1, abs(value)) / 4;
        cover += share;
        if (value > 0) light += share;
      }
      const grey = cover && (255 * light) / cover;
      pixels.set([grey, grey, grey, 255 * cover], (y * width + x) * 4);
    }
  return `<image width="${width}" height="${width}" href="data:image/png;base64,${png(pixels, width, width).toString('base64')}"/>`;
};
