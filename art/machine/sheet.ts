/** Contact sheets, group by group: every picture large, and small ones also at their real size. */
import { spawnSync } from 'node:child_process';
import { Resvg } from '@resvg/resvg-js';
import { existsSync, mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { night, slate } from '../courts/arena';
import { fonts } from './fonts';
import { fileName, folder, pixels, type Row } from './list';
import { css, picture } from '../brushes/svg';

const WIDTH = 1500;
const HEIGHT = 1500;
const GAP = 16;
const target = join(__dirname, '../../build/pictures');

/** The picture as a commit has it. */
const fileOf = (commit: string, row: Row) => {
  const { status, stdout } = spawnSync('git', ['show', `${commit}:assets/pictures/${fileName(row)}`], {
    maxBuffer: 2 ** 24,
  });
  return status ? [] : [stdout];
};

/** `commit`: beside each picture, at its left, stands the one of this commit. */
export const sheets = async (rows: readonly Row[], commit?: string) => {
  mkdirSync(target, { recursive: true });
  for (const group of new Set(rows.map((row) => row.group))) {
    let [x, y, line, page, content] = [GAP, GAP, 0, 1, ''];
    const turn = () => {
      const tall = Math.min(HEIGHT, y + line + GAP + 18);
      const ground = `<linearGradient id="ground" x2="0" y2="1"><stop stop-color="${css(slate)}"/><stop offset="1" stop-color="${css(night)}"/></linearGradient><rect width="${WIDTH}" height="${tall}" fill="url(#ground)"/>`;
      const svg = picture(WIDTH, tall, ground + content);
      const png = new Resvg(svg, { font: { fontFiles: fonts, loadSystemFonts: false } }).render().asPng();
      const file = join(target, `${group}-${page++}.png`);
      writeFileSync(file, png);
      console.log(file);
      [x, y, line, content] = [GAP, GAP, 0, ''];
    };
    for (const row of rows.filter((one) => one.group === group)) {
      const file = join(folder, fileName(row));
      if (!existsSync(file)) continue;
      const [w, h] = pixels(row);
      const k = Math.min(1, 460 / w, (h > w * 1.6 ? 400 : 220) / h);
      const wide = Math.round(w * k);
      const tall = Math.round(h * k);
      const small = w <= 200 && h <= 200;
      const versions = [...(commit ? fileOf(commit, row) : []), file];
      const each = wide + (small ? w / 3 + 8 : 0) + 8;
      const room = Math.max(each * versions.length - 8, row.name.length * 7);
      if (x + room + GAP > WIDTH) [x, y, line] = [GAP, y + line + GAP + 18, 0];
      if (y + tall + GAP + 18 > HEIGHT) turn();
      const show = async (version: Buffer | string, left: number, width: number, height: number) => {
        const png = await sharp(version).resize(Math.round(width), Math.round(height)).png().toBuffer();
        content += `<image x="${left}" y="${y}" width="${Math.round(width)}" height="${Math.round(height)}" href="data:image/png;base64,${png.toString('base64')}"/>`;
      };
      for (const [i, version] of versions.entries()) {
        await show(version, x + i * each, wide, tall);
        if (small) await show(version, x + i * each + wide + 8, w / 3, h / 3);
      }
      content += `<text x="${x}" y="${y + tall + 14}" font-family="Saira Condensed" font-weight="800" font-size="14" fill="#b4b9cc">${row.name}</text>`;
      x += room + GAP;
      line = Math.max(line, tall);
    }
    if (content) turn();
  }
};
