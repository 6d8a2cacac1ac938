/**
 * Remembers the sources of the last run that found everything in order. While they are the same there is nothing to do, and
 * no drawing has to be read.
 */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileName, folder, list } from './list';

const mark = join(__dirname, '../../build/pictures.settled');

const hashed = (kinds: RegExp) => {
  const hash = createHash('sha1');
  for (const home of [join(__dirname, '..'), join(__dirname, '../../src/emblems')])
    for (const file of readdirSync(home, { recursive: true, encoding: 'utf8' }).sort())
      if (kinds.test(file)) hash.update(file).update(readFileSync(join(home, file)));
  return hash.digest('hex');
};
/** Without the record, which changes with every picture that is drawn. */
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
