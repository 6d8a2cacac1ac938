/** What `npm run pictures` can be asked for. */
import { existsSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { faults } from './check';
import { drawAll } from './crew';
import { drawings } from './drawings';
import { fileName, folder, list, type Row } from './list';
import { note, outdated } from './record';
import { code, settle } from './settled';
import { sheets } from './sheet';
import { writeTable } from './table';

const LIMIT = 25 * 1024 * 1024;

const check = async () => {
  const old = outdated();
  const late = new Set(old);
  const missing = [...list.values()].filter(
    (row) => !drawings.has(row.name) && !existsSync(join(folder, fileName(row))),
  );
  const rows = [...list.values()].filter((row) => !late.has(row) && !missing.includes(row));
  const found = await Promise.all(rows.map(async (row) => (await faults(row)).map((what) => `${row.name}: ${what}`)));
  const total = rows.reduce((sum, row) => sum + statSync(join(folder, fileName(row))).size, 0);
  const say = (what: string, which: readonly Row[]) =>
    which.length ? [`${which.length} ${what}: ${which.map((row) => row.name).join(', ')}`] : [];
  return [
    ...say('without a drawing or a file', missing),
    ...say('out of date (npm run pictures)', old),
    ...found.flat(),
    ...(total > LIMIT ? [`${(total / 1048576).toFixed(1)} MB in all, more than 25`] : []),
  ];
};

const draw = async (parts: readonly string[]) => {
  // Called even if `parts` are given: it reads the code now, so that changes made during the run do not count as drawn.
  const old = outdated();
  const rows = parts.length
    ? [...drawings.keys()].filter((name) => parts.some((part) => name.includes(part))).map((name) => list.get(name)!)
    : old;
  const failed = await drawAll(rows, (row) => {
    note([row]);
    writeTable();
  });
  writeTable();
  return failed.map((name) => `${name} could not be drawn`);
};

/** Carries out a command and says whether all is well. */
export const run = async ([mode, ...rest]: readonly string[]) => {
  if (mode === '--sheet' || mode === '--beside') {
    const [commit, parts] = mode === '--beside' ? [rest[0], rest.slice(1)] : [undefined, rest];
    const rows = [...list.values()].filter(
      ({ name, group }) => !parts.length || parts.some((part) => name.includes(part) || group === part),
    );
    await sheets(rows, commit);
    return true;
  }
  const begun = code();
  const complaints = mode === '--check' ? await check() : await draw([mode, ...rest].filter(Boolean));
  complaints.forEach((line) => console.log(line));
  // If the code has changed during this run, its result may be out of date already.
  if (!complaints.length && !outdated().length && code() === begun) settle();
  return !complaints.length;
};
