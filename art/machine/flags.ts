import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import sharp from 'sharp';

interface Country {
  code: string;
  iso: boolean;
  flag_1x1: string;
}

/** Countries without a code of their own that have a national team, and the flag of whoever's country is not known. */
const OTHERS = ['gb-eng', 'gb-nir', 'gb-sct', 'gb-wls', 'un', 'xk'];
const SIZE = 320;

const packaged = dirname(require.resolve('flag-icons/package.json'));
const folder = join(__dirname, '../../assets/flags');
const countries = JSON.parse(readFileSync(join(packaged, 'country.json'), 'utf8')) as Country[];
const shown = countries
  .filter(({ code, iso }) => iso || OTHERS.includes(code))
  .sort((a, b) => (a.code < b.code ? -1 : 1));

const draw = ({ code, flag_1x1 }: Country) =>
  sharp(join(packaged, flag_1x1))
    .resize(SIZE)
    .webp({ quality: 25, smartSubsample: true, effort: 6 })
    .toFile(join(folder, `${code}.webp`));

mkdirSync(folder, { recursive: true });
void Promise.all(shown.map(draw));
const lines = shown.map(({ code }) => `  ${code.includes('-') ? `'${code}'` : code}: require('./${code}.webp'),`);
writeFileSync(
  join(folder, 'index.ts'),
  ['// Written by `npm run flags`.', 'export const flagFiles = {', ...lines, '};', ''].join('\n'),
);
