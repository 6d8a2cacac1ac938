import type { CDPSession, Page } from '@playwright/test';

export const SLOWER = 4;
const IDLE_TIME = 10_000;

/** Records when frames are drawn. */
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

interface FrameReport {
  frame_sequence: number;
  state: string;
  scroll_state: string;
  has_compositor_animation: boolean;
}

/**
 * A frame that lacks the main thread's part is late only where this thread scrolls. Other motion goes on without it.
 */
const isLate = ({ state, scroll_state }: FrameReport) =>
  state === 'STATE_DROPPED' || (state === 'STATE_PRESENTED_PARTIAL' && scroll_state === 'SCROLL_MAIN_THREAD');

/**
 * Slows the processor down and records a trace. The returned function prints on how many frames since then something
 * should have moved but did not.
 */
export const watchMotion = async (page: Page, devTools: CDPSession) => {
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  const browser = page.context().browser();
  await browser?.startTracing(page, { categories: ['cc', 'benchmark'] });
  return async () => {
    const { traceEvents }: { traceEvents: { args?: { frame_reporter?: FrameReport } }[] } = JSON.parse(
      String(await browser?.stopTracing()),
    );
    const moving = traceEvents
      .flatMap(({ args }) => args?.frame_reporter ?? [])
      .filter((frame) => frame.has_compositor_animation || frame.scroll_state !== 'SCROLL_NONE');
    const count = (frames: FrameReport[]) => new Set(frames.map((frame) => frame.frame_sequence)).size;
    const late = count(moving.filter(isLate));
    console.log(`  motion that came late: ${percent(late / count(moving))} of ${count(moving)} frames`);
  };
};

/** Slows the processor down and records the game at rest. The returned function prints the late frames since then. */
export const watchFrames = async (page: Page, devTools: CDPSession) => {
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  await page.evaluate(watch);
  const takeFrames = () => page.evaluate(() => (window as unknown as { frames: number[] }).frames.splice(0));
  await page.waitForTimeout(IDLE_TIME);
  const atRest = await takeFrames();
  return async () => {
    console.log(`  late frames of the game itself: ${lateness(await takeFrames())}`);
    console.log(`  late frames while nothing happens, which are the machine's own: ${lateness(atRest)}`);
  };
};
