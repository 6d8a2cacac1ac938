/** Things out of focus. Whole layers are blurred as pixels: the renderer's own blur fails near the edges. */
import { Resvg } from '@resvg/resvg-js';
import { png } from '../solid/png';
import { picture } from './svg';

/** One pass of a running mean along rows or columns. */
const smear = (
  from: Float32Array,
  to: Float32Array,
  count: number,
  length: number,
  next: number,
  step: number,
  r: number,
) => {
  for (let line = 0; line < count; line++)
    for (let c = 0; c < 4; c++) {
      const start = line * next + c;
      const at = (i: number) => from[start + Math.min(length - 1, Math.max(0, i)) * step];
      let sum = 0;
      for (let i = -r; i <= r; i++) sum += at(i);
      for (let i = 0; i < length; i++) {
        to[start + i * step] = sum / (r * 2 + 1);
        sum += at(i + r + 1) - at(i - r);
      }
    }
};

/** The drawing as a lens sees what is nearer or farther than its focus; `radius` in pixels. */
export const outOfFocus = (w: number, h: number, content: string, radius: number) => {
  const k = Math.max(1, Math.floor(radius / 3));
  const svg = picture(Math.round(w), Math.round(h), content);
  const image = new Resvg(svg, { fitTo: { mode: 'width', value: Math.round(w / k) } }).render();
  const [wide, tall] = [image.width, image.height];
  const field = Float32Array.from(image.pixels);
  const other = new Float32Array(field.length);
  const r = Math.max(1, Math.round(radius / k / 1.7));
  for (let pass = 0; pass < 3; pass++) {
    smear(field, other, tall, wide, wide * 4, 4, r);
    smear(other, field, wide, tall, 4, wide * 4, r);
  }
  // The renderer gives colours already multiplied by their cover.
  const pixels = new Uint8Array(field.length);
  for (let i = 0; i < field.length; i += 4) {
    const cover = field[i + 3] / 255 || 1;
    for (let c = 0; c < 3; c++) pixels[i + c] = Math.min(255, field[i + c] / cover + 0.5);
    pixels[i + 3] = field[i + 3] + 0.5;
  }
  return `<image width="${Math.round(w)}" height="${Math.round(h)}" preserveAspectRatio="none" href="data:image/png;base64,${png(pixels, wide, tall).toString('base64')}"/>`;
};
