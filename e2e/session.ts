import type { Page } from '@playwright/test';
import type { SignedIn } from '../sandbox/controls';
import { storedSession } from '../sandbox/entrance';

// For scripts that open the game in their own way.
export { storedSession };

/** Opens the game as somebody who has played on this device before. */
export async function enterAs(page: Page, player: SignedIn) {
  // Any file of the game's address will do: it opens its store without starting the game.
  await page.goto('/favicon.ico');
  await page.evaluate(
    (entries) => entries.forEach(([key, value]) => localStorage.setItem(key, value)),
    storedSession(player),
  );
  await page.goto('/');
}
