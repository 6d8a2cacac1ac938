/** The app's table of pictures: which files exist, and how wide each picture is for its height. */
import { existsSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileName, folder, list, pixels } from './list';

const key = (name: string) => (/^\w+$/.test(name) && !/^\d/.test(name) ? name : `'${name}'`);

export const writeTable = () => {
  // What the phone itself shows is no part of the game's own pictures.
  const rows = [...list.values()].filter(({ group }) => group !== 'launcher');
  const files = rows.filter((row) => existsSync(join(folder, fileName(row))));
  const ratio = (w: number, h: number) => Math.round((w / h) * 1e4) / 1e4;
  writeFileSync(
    join(folder, 'index.ts'),
    `// Written by \`npm run pictures\`.
/** Width for height of every picture the game knows, drawn or not. */
export const pictureRatios = {
${rows.map((row) => `  ${key(row.name)}: ${ratio(...pixels(row))},`).join('\n')}
} as const;

export const pictureFiles: Partial<Record<keyof typeof pictureRatios, number>> = {
${files.map((row) => `  ${key(row.name)}: require('./${fileName(row)}'),`).join('\n')}
};
`,
  );
};
