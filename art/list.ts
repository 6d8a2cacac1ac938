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

const text = readFileSync(join(__dirname, 'pictures.tsv'), 'utf8');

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

/** Files are three times the size on screen; parts of animations keep the exact size their document declares. */
export const pixels = ({ name, ratio, size, group }: Row): [number, number] => {
  if (name === 'ic_launcher') return [1024, 1024];
  const exact = /^(\d+):(\d+)$/.exec(ratio);
  return group === 'lottie-part' && exact ? [Number(exact[1]), Number(exact[2])] : [size[0] * 3, size[1] * 3];
};

/** Where the finished pictures lie. */
export const folder = join(__dirname, '../assets/pictures');
/** Poses that follow one another are many, and none is looked at for long: as a photograph they weigh half. */
export const isPhotograph = ({ opaque, group }: Row) => opaque || group === 'poses';
export const fileName = (row: Row) => `${row.name}.${isPhotograph(row) ? 'webp' : 'png'}`;
