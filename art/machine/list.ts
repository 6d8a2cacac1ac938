/** The list of pictures the game asks for. */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

export interface Row {
  name: string;
  ratio: string;
  size: readonly [number, number];
  opaque: boolean;
  shows: string;
  group: string;
}

const text = readFileSync(join(__dirname, '../pictures.tsv'), 'utf8');

export const list = new Map(
  text
    .trim()
    .split('\n')
    .slice(1)
    .map((row) => {
      const [name, ratio, size, opaque, shows, , group] = row.split('\t');
      const [w, h] = size.split('x').map(Number);
      return [name, { name, ratio, size: [w, h], opaque: opaque === 'yes', shows, group } satisfies Row];
    }),
);

/** Drawings are three times as large as on screen. Parts of animations have the size that their document names. */
export const drawnPixels = ({ name, ratio, size, group }: Row): [number, number] => {
  if (name === 'ic_launcher') return [1024, 1024];
  const exact = /^(\d+):(\d+)$/.exec(ratio);
  return group === 'lottie-part' && exact ? [Number(exact[1]), Number(exact[2])] : [size[0] * 3, size[1] * 3];
};

/** Android halves packaged pictures with a longer side. */
const LONGEST_SIDE = 2048;

/** The size of the finished file. */
export const pixels = (row: Row): [number, number] => {
  const [w, h] = drawnPixels(row);
  const scale = Math.min(1, LONGEST_SIDE / Math.max(w, h));
  return [Math.round(w * scale), Math.round(h * scale)];
};

/** Where the finished pictures lie. */
export const folder = join(__dirname, '../../assets/pictures');
/** Saved like photographs, in files half as large: people and solid things, which have no flat colours. */
const photographed = new Set([
  'poses',
  'card',
  'people',
  'home-card',
  'shop-pack',
  'trophy',
  'court',
  'reward',
  'relief',
  'emblem-mask',
  'flip-card',
  'season',
]);
export const isPhotograph = ({ opaque, group }: Row) => opaque || photographed.has(group);
export const fileName = (row: Row) => `${row.name}.${isPhotograph(row) ? 'webp' : 'png'}`;
