import type { Page } from '@playwright/test';
import type { Controls } from '../sandbox/controls';
import { startSandbox } from '../sandbox/start';
import { node } from '../scripts/programs.mjs';
import { enterAs } from './session';

const STARTS = 21;
const EMPTY_APP = 'build/emptyApp';

/** An app of the same libraries that does nothing, built as the game is. */
const buildEmptyApp = async () => {
  const options = ['--platform', 'web', '--output-dir', `../../${EMPTY_APP}`];
  const { ok, text } = await node(['node_modules/expo/bin/cli', 'export', ...options, 'e2e/emptyApp'], {
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    CI: '1',
  });
  if (!ok) throw new Error(text);
  return EMPTY_APP;
};

/** Writes down when the text has been drawn, in milliseconds since the page was asked for. */
const watchFor = (text: string) => {
  const drawn = () => setTimeout(() => Object.assign(window, { drawnAt: performance.now() }));
  const observer = new MutationObserver(() => {
    if (!document.getElementById('root')?.textContent?.includes(text)) return;
    observer.disconnect();
    requestAnimationFrame(drawn);
  });
  observer.observe(document, { childList: true, subtree: true });
};

const start = async (page: Page, url: string) => {
  await page.goto('about:blank');
  await page.goto(url, { waitUntil: 'commit' });
  const drawnAt = await page.waitForFunction(() => (window as { drawnAt?: number }).drawnAt);
  const time = Number(await drawnAt.jsonValue());
  // Neither pays for what the other has left to do.
  await page.waitForTimeout(500);
  return time;
};

const middle = (times: number[]) => times.toSorted((one, other) => one - other)[Math.floor(times.length / 2)] ?? 0;

/** From a stored session to a Home that can be used, beside the empty app: they take turns, so that both meet the same machine. */
export const measureStart = async (page: Page, sandbox: Controls) => {
  const empty = await startSandbox({ port: 0, static: await buildEmptyApp() });
  const other = await page.context().newPage();
  await enterAs(page, await sandbox.signIn('player'));
  await page.getByRole('button', { name: 'COMPETITIONS' }).waitFor();
  await page.addInitScript(watchFor, 'COMPETITIONS');
  await other.addInitScript(watchFor, 'Home');
  const [ours, others]: [number[], number[]] = [[], []];
  // The browser keeps what it has understood of a program from the third start on.
  for (let turn = -3; turn < STARTS; turn++) {
    const times = [await start(page, '/'), await start(other, empty.url)] as const;
    if (turn < 0) continue;
    ours.push(times[0]);
    others.push(times[1]);
  }
  await empty.close();
  const line = (name: string, of: (times: number[]) => number) =>
    `  ${name}: ${Math.round(of(ours))} ms, an empty app ${Math.round(of(others))} ms, ${(of(ours) / of(others)).toFixed(2)} times`;
  console.log(`${STARTS} starts with a stored session, until Home can be used`);
  console.log(line('usually', middle));
  console.log(line('at best', (times) => Math.min(...times)));
};
