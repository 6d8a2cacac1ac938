import type { Page } from '@playwright/test';
import type { SignedIn } from '../sandbox/controls';
import { storedSession } from '../sandbox/entrance';

// For scripts that open the game without `enterAs`.
export { storedSession };

/** Opens the game for a player who is already signed in. */
export async function enterAs(page: Page, player: SignedIn) {
  // Storage belongs to an address. Any file of it gives access to the storage without starting the game.
  await page.goto('/favicon.ico');
  await page.evaluate(
    (entries) => entries.forEach(([key, value]) => localStorage.setItem(key, value)),
    storedSession(player),
  );
  await page.goto('/');
}
