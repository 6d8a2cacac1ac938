/** The app's table of pictures: their files, and how wide each is for its height. */
import { existsSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { drawnPixels, fileName, folder, list, type Row } from './list';

const key = (name: string) => (/^\w+$/.test(name) && !/^\d/.test(name) ? name : `'${name}'`);

const ratio = (row: Row) => {
  const [w, h] = drawnPixels(row);
  return Math.round((w / h) * 1e4) / 1e4;
};

export const writeTable = () => {
  // The game does not show the launcher's icons, and some pictures of the list may not be drawn yet.
  const rows = [...list.values()].filter((row) => row.group !== 'launcher' && existsSync(join(folder, fileName(row))));
  writeFileSync(
    join(folder, 'index.ts'),
    `// Written by \`npm run pictures\`.
export const pictures = {
${rows.map((row) => `  ${key(row.name)}: { source: require('./${fileName(row)}'), ratio: ${ratio(row)} },`).join('\n')}
};
`,
  );
};
