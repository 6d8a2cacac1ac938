/**
 * Every drawing there is, but for the pictures by artists. Each file in `pictures/` holds a family and exports its table as
 * `pictures`.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Drawing, Drawings } from '../drawing';
import { painted } from '../painted';
import { list } from './list';

const home = join(__dirname, '../pictures');

interface Source {
  file: string;
  draw: Drawing;
}

export const drawings = new Map<string, Source>();

for (const entry of readdirSync(home).sort()) {
  const file = join(home, entry);
  const { pictures } = require(file) as { pictures: Drawings };
  for (const [name, draw] of Object.entries(pictures)) {
    const other = drawings.get(name);
    if (other) throw new Error(`${name} is drawn twice, in ${other.file} and in ${file}`);
    if (!list.has(name)) throw new Error(`${name} in ${file} is not in the list of pictures`);
    drawings.set(name, { file, draw });
  }
}

for (const name of painted) {
  if (!list.has(name)) throw new Error(`${name} in painted.ts is not in the list of pictures`);
  drawings.delete(name);
}
