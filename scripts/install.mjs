import { readFileSync } from 'node:fs';
import { during } from './progress.mjs';
import { npm } from './programs.mjs';

const packagesOf = (lockFile) => {
  try {
    return JSON.parse(readFileSync(lockFile, 'utf8')).packages;
  } catch {
    return {};
  }
};

/** Optional packages can be missing: most are for other systems. */
const isComplete = () => {
  const installed = packagesOf('node_modules/.package-lock.json');
  return Object.entries(packagesOf('package-lock.json')).every(
    ([path, { version, optional }]) => !path || optional || installed[path]?.version === version,
  );
};

/** Installs the packages of the lock file, if some are missing or have another version. */
export async function installPackages() {
  if (isComplete()) return;
  const { ok, text } = await during('Installing packages', npm(['ci', '--loglevel=error']));
  if (!ok) throw new Error(`The packages could not be installed.\n\n${text}`);
}
