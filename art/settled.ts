/**
 * As long as no source has changed since all was last found in order, there is nothing to do, and that can be
 * told without reading the drawings.
 */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileName, folder, list } from './list';

const mark = join(__dirname, '../build/pictures.settled');

const hashed = (kinds: RegExp) => {
  const hash = createHash('sha1');
  for (const home of [__dirname, join(__dirname, '../src/emblems')])
    for (const file of readdirSync(home, { recursive: true, encoding: 'utf8' }).sort())
      if (kinds.test(file)) hash.update(file).update(readFileSync(join(home, file)));
  return hash.digest('hex');
};
/** The drawings alone; the record changes with every picture that is drawn. */
export const code = () => hashed(/\.(ts|tsv)$/);
const sources = () => hashed(/\.(ts|tsv|json)$/);

export const settled = () =>
  existsSync(mark) &&
  readFileSync(mark, 'utf8') === sources() &&
  [...list.values()].every((row) => existsSync(join(folder, fileName(row))));

export const settle = () => {
  mkdirSync(dirname(mark), { recursive: true });
  writeFileSync(mark, sources());
};
