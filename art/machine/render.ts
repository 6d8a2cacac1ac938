/** From a drawing to its file. */
import { Resvg } from '@resvg/resvg-js';
import { mkdirSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import sharp from 'sharp';
import type { Drawing } from '../drawing';
import { fonts } from './fonts';
import { drawnPixels, fileName, folder, isPhotograph, pixels, type Row } from './list';
import { picture } from '../brushes/svg';

/** How much two pictures differ on average, on a dark ground. */
const differs = async (a: Buffer, b: Buffer) => {
  const [p, q] = await Promise.all([a, b].map((x) => sharp(x).flatten({ background: '#1b1c24' }).raw().toBuffer()));
  let sum = 0;
  for (let i = 0; i < p.length; i++) sum += (p[i] - q[i]) ** 2;
  return Math.sqrt(sum / p.length);
};

const packed = async (image: Buffer, row: Row) => {
  if (isPhotograph(row)) {
    const photograph = row.opaque ? sharp(image).flatten({ background: '#14151c' }) : sharp(image);
    // A relief is nothing but transparency, which else is kept to the last shade.
    const alphaQuality = row.group === 'relief' ? 70 : 100;
    return photograph.webp({ quality: row.opaque ? 86 : 80, alphaQuality, effort: 6, smartSubsample: true }).toBuffer();
  }
  const full = await sharp(image).png({ compressionLevel: 9 }).toBuffer();
  const few = await sharp(image).png({ palette: true, colours: 256, quality: 100, dither: 0.6, effort: 9 }).toBuffer();
  // Large pictures are backgrounds or move, so a little grain does no harm and saves much.
  const bearable = full.length > 300 * 1024 ? 5 : 2.3;
  return few.length < full.length && (await differs(full, few)) < bearable ? few : full;
};

export const render = async (row: Row, draw: Drawing) => {
  const [w, h] = drawnPixels(row);
  const svg = picture(w, h, draw(w, h));
  const drawn = new Resvg(svg, { font: { fontFiles: fonts, loadSystemFonts: false } }).render().asPng();
  const image = await sharp(drawn)
    .resize(...pixels(row))
    .png()
    .toBuffer();
  const file = join(folder, fileName(row));
  mkdirSync(dirname(file), { recursive: true });
  // A build at the same time finds the old picture or the new one.
  const fresh = `${file}.fresh`;
  writeFileSync(fresh, await packed(image, row));
  renameSync(fresh, file);
  for (const kind of ['png', 'webp']) {
    const other = join(folder, `${row.name}.${kind}`);
    if (other !== file) rmSync(other, { force: true });
  }
};
