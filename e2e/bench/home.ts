import type { CDPSession, Page } from '@playwright/test';
import type { Controls } from '../../sandbox/controls';
import { enterAs } from '../session';

const IDLE_TIME = 10_000;

export const measureHome = async (page: Page, _devTools: CDPSession, sandbox: Controls) => {
  await enterAs(page, await sandbox.signIn('player'));
  await page.getByRole('navigation').waitFor();
  await page.waitForTimeout(5000);
  const changed = await page.evaluate(async (time) => {
    const places = new Map<string, number>();
    const observer = new MutationObserver((changes) => {
      for (const { target } of changes) {
        const text = target.textContent?.trim().slice(0, 40) || `<${target.nodeName.toLowerCase()}>`;
        const place = text.replace(/\d/g, '0');
        places.set(place, (places.get(place) ?? 0) + 1);
      }
    });
    observer.observe(document.body, { subtree: true, childList: true, characterData: true });
    await new Promise((resolve) => setTimeout(resolve, time));
    return [...places];
  }, IDLE_TIME);
  console.log(`Home, ${IDLE_TIME / 1000} seconds without a touch; what was drawn anew:`);
  if (!changed.length) console.log('  nothing');
  changed.forEach(([place, times]) => console.log(`  ${times} x ${place}`));
};
