import { type BrowserContext, expect, test as base, type Page } from '@playwright/test';
import { controls, type AccountPatch, type Controls, type NamedState, type SignedIn } from '../sandbox/controls';
import { startSandbox } from '../sandbox/start';
import { enterAs } from './session';

export { expect };

interface Player extends SignedIn {
  page: Page;
}

interface Ground {
  sandbox: Controls;
  /** Opens a window with its own storage, so that two are two players. An uncaught error in it fails the test. */
  openWindow: () => Promise<Page>;
  signedIn: (state: NamedState, patch?: AccountPatch) => Promise<Player>;
}

interface Server {
  url: string;
  sandbox: Controls;
}

export const test = base.extend<Ground, { server: Server }>({
  server: [
    async ({}, use) => {
      const server = await startSandbox({ port: 0, controls: true, static: 'dist' });
      await use({ url: server.url, sandbox: controls(`http://127.0.0.1:${server.controlsPort}`) });
      await server.close();
    },
    { scope: 'worker' },
  ],
  baseURL: ({ server }, use) => use(server.url),

  sandbox: async ({ server }, use) => {
    await server.sandbox.reset();
    await use(server.sandbox);
  },

  openWindow: async ({ browser, sandbox: _, contextOptions, baseURL }, use) => {
    const errors: Error[] = [];
    const contexts: BrowserContext[] = [];
    await use(async () => {
      const context = await browser.newContext({ ...contextOptions, baseURL });
      contexts.push(context);
      context.on('weberror', (fault) => errors.push(fault.error()));
      return context.newPage();
    });
    // An open game would go on playing and slow down the next test.
    await Promise.all(contexts.map((context) => context.close()));
    expect(errors, 'errors that nobody caught').toEqual([]);
  },

  page: async ({ openWindow }, use) => use(await openWindow()),

  signedIn: ({ openWindow, sandbox }, use) =>
    use(async (state, patch) => {
      const player = await sandbox.signIn(state, patch);
      const page = await openWindow();
      await enterAs(page, player);
      return { ...player, page };
    }),
});

/** Holds the next answer from this address back until the returned function is called. */
export async function holdBack(page: Page, address: RegExp) {
  let release = () => {};
  const isDue = new Promise<void>((resolve) => (release = resolve));
  const answer = page.waitForResponse(address);
  await page.route(address, (route) => isDue.then(() => route.continue()), { times: 1 });
  return async () => {
    release();
    await (await answer).finished();
  };
}
