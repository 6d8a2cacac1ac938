import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { node } from './programs.mjs';

const MADE_FROM = [
  'src',
  'assets',
  'public',
  'index.ts',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
  ...readdirSync('.').filter((name) => name.startsWith('.env')),
];
const SETTINGS = /^(EXPO_PUBLIC_|BUILD_NUMBER$|IOS_BUNDLE_ID$)/;
const FOLDER = 'dist';
/** Checks that read the project during a build ignore this folder. */
const NEXT = 'build/web';
const STAMP = join(FOLDER, 'made-from');

function* filesIn(path) {
  if (!statSync(path).isDirectory()) return yield path;
  for (const name of readdirSync(path).sort()) yield* filesIn(join(path, name));
}

const fingerprint = () => {
  const hash = createHash('sha1');
  for (const path of MADE_FROM.flatMap((each) => [...filesIn(each)])) {
    const { mtimeMs, size } = statSync(path);
    hash.update(`${path} ${mtimeMs} ${size}\n`);
  }
  const settings = Object.entries(process.env).filter(([name]) => SETTINGS.test(name));
  return hash.update(JSON.stringify(settings.sort())).digest('hex');
};

const read = (path) => {
  try {
    return readFileSync(path, 'utf8');
  } catch {
    return '';
  }
};

/** Builds the game for browsers into `dist`, if something has changed. Fails with Expo's error message. */
export async function buildForWeb() {
  const stamp = fingerprint();
  if (read(STAMP) === stamp) return FOLDER;
  const { ok, text } = await node(['node_modules/expo/bin/cli', 'export', '-p', 'web', '--output-dir', NEXT], {
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    CI: '1',
  });
  if (!ok) throw new Error(text);
  rmSync(FOLDER, { recursive: true, force: true });
  renameSync(NEXT, FOLDER);
  writeFileSync(STAMP, stamp);
  return FOLDER;
}
