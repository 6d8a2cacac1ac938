/** The record of which drawing each file came from. */
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { drawings } from './drawings';
import { fingerprint } from './fingerprint';
import { fileName, folder, list, pixels, type Row } from './list';

const path = join(__dirname, 'drawn.json');

const read = () => new Map(Object.entries(JSON.parse(readFileSync(path, 'utf8')) as Record<string, string>));

const current = (row: Row, file: string) => fingerprint(file, row.name, `${pixels(row)} ${row.opaque}`);

/** Pictures whose drawing is new or has changed since their file was made. */
export const outdated = () => {
  const record = read();
  return [...drawings].flatMap(([name, { file }]) => {
    const row = list.get(name)!;
    return existsSync(join(folder, fileName(row))) && record.get(name) === current(row, file) ? [] : [row];
  });
};

/** Reads the record again each time, since another run may have changed it. */
export const note = (rows: readonly Row[]) => {
  const record = read();
  for (const row of rows) record.set(row.name, current(row, drawings.get(row.name)!.file));
  const lines = [...record].filter(([name]) => drawings.has(name)).sort(([a], [b]) => (a < b ? -1 : 1));
  writeFileSync(path, `${JSON.stringify(Object.fromEntries(lines), null, 2)}\n`);
};
