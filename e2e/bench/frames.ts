import type { CDPSession, Page } from '@playwright/test';

export const SLOWER = 4;
const IDLE_TIME = 10_000;

/** Writes down when frames are drawn. */
const watch = () => {
  const frames: number[] = [];
  const look = (now: number) => {
    frames.push(now);
    requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
  Object.assign(window, { frames });
};

export const percent = (share: number) => `${(100 * share).toFixed(1)} %`;

export const rank = (times: readonly number[], share: number) =>
  times.toSorted((one, other) => one - other)[Math.floor(times.length * share)] ?? 0;

const lateness = (frames: readonly number[]) => {
  const gaps = frames.slice(1).map((at, index) => at - (frames[index] ?? at));
  const late = gaps.filter((gap) => gap > 1.5 * rank(gaps, 0.5));
  return `${percent(late.length / gaps.length)} of ${gaps.length}, the longest ${Math.round(Math.max(...gaps))} ms`;
};

/** Makes the processor slow and first watches the game at rest; what it gives back tells the late frames since then. */
export const watchFrames = async (page: Page, devTools: CDPSession) => {
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  await page.evaluate(watch);
  const takeFrames = () => page.evaluate(() => (window as unknown as { frames: number[] }).frames.splice(0));
  await page.waitForTimeout(IDLE_TIME);
  const atRest = await takeFrames();
  return async () => {
    console.log(`  late frames: ${lateness(await takeFrames())}`);
    console.log(`  late frames while nothing happens, which are the machine's own: ${lateness(atRest)}`);
  };
};
