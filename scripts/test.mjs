import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';
import { findChromium } from './chromium.mjs';
import { installPackages } from './install.mjs';
import { during, say } from './progress.mjs';
import { endAll, endWithUs, npm, run } from './programs.mjs';
import { buildForWeb } from './webBuild.mjs';

const JOURNEY_RESULTS = 'build/journeys.json';

const total = { passed: 0, failed: 0 };

const count = (name, { passed, failed, text }) => {
  total.passed += passed;
  total.failed += failed;
  say(failed ? `✗ ${name}\n\n${text.trim()}\n` : `✓ ${name}${passed > 1 ? ` (${passed})` : ''}`);
};

/** Counts a whole step as one test. */
const check = async (name, work) => {
  const { ok, text } = await work;
  count(name, { passed: ok ? 1 : 0, failed: ok ? 0 : 1, text });
  return ok;
};

/** Counts tests from the report they write. A run that fails without a failed test counts as one failure. */
const tests = async (name, file, work, read) => {
  rmSync(file, { force: true });
  const { ok, text } = await work;
  const { passed, failed } = existsSync(file) ? read(JSON.parse(readFileSync(file, 'utf8'))) : { passed: 0, failed: 0 };
  count(name, { passed, failed: failed || (ok ? 0 : 1), text });
};

const jest = (name, script) => {
  const file = `build/${script}.json`;
  const work = npm(['run', '--silent', script, '--', '--silent', '--json', `--outputFile=${file}`]);
  return tests(name, file, work, ({ numPassedTests, numFailedTests, numRuntimeErrorTestSuites }) => ({
    passed: numPassedTests,
    failed: numFailedTests + numRuntimeErrorTestSuites,
  }));
};

const buildGame = () =>
  buildForWeb().then(
    () => ({ ok: true, text: '' }),
    ({ message }) => ({ ok: false, text: message }),
  );

/** Installs Chromium if it is missing, on Debian and with the rights to do so. */
async function provideChromium() {
  if (findChromium()) return { ok: true };
  if (existsSync('/etc/debian_version') && process.getuid?.() === 0) {
    const env = { DEBIAN_FRONTEND: 'noninteractive' };
    const install = run('sh', ['-c', 'apt-get update && apt-get install -y chromium'], env);
    const { ok, text } = await during('Installing Chromium', install);
    if (ok) return { ok };
    say(text);
  }
  const text =
    'No Chromium or Chrome was found. The package "chromium" of Debian, Fedora, Arch or Homebrew brings it; ' +
    'one in an unusual place can be named in CHROMIUM.';
  return { ok: false, text };
}

async function main() {
  endWithUs(1);
  await installPackages();
  mkdirSync('build', { recursive: true });

  const built = check('the game for the browser', buildGame());
  const others = [
    check('types', npm(['run', '--silent', 'types'])),
    check('lint', npm(['run', '--silent', 'lint'])),
    check('pictures', npm(['run', '--silent', 'pictures', '--', '--check'])),
    jest('unit tests', 'unit'),
    jest('the game on both phones', 'phones'),
  ];
  await during('Checking types, lint, pictures and unit tests', Promise.all([built, ...others]));

  const browser = await provideChromium();
  if (!browser.ok) await check('a browser for the journeys', browser);
  else if (await built) {
    const journeys = npm(['run', '--silent', 'e2e', '--', '--reporter=list,json'], {
      PLAYWRIGHT_JSON_OUTPUT_FILE: JOURNEY_RESULTS,
    });
    const read = ({ stats }) => ({ passed: stats.expected + stats.flaky, failed: stats.unexpected });
    await during('Journeys through the game', tests('journeys', JOURNEY_RESULTS, journeys, read));
  }

  say(`${total.passed} passed, ${total.failed} failed`);
  process.exitCode = total.failed ? 1 : 0;
}

main().catch(async (error) => {
  console.error(error.message);
  await endAll();
  process.exit(1);
});
