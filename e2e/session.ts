import type { Page } from '@playwright/test';
import type { SignedIn } from '../sandbox/controls';

/** What a browser keeps of a signed-in player, by the game's own names. */
export const storedSession = ({ token, deviceId, login: { user, userTeamId } }: SignedIn) =>
  Object.entries({
    'secret:accessToken': token,
    'secret:deviceId': deviceId,
    userId: user.id,
    userName: user.playerUsername,
    firstName: user.first_name,
    userAvatar: JSON.stringify(user.avatar),
    userCountryFlag: user.flag,
    userTeamId,
    server: user.server,
    testCohort: user.testCohort,
    socialPlatform: 4,
    syncedWithFacebook: user.syncedWithFacebook,
  }).map(([key, value]) => [key, String(value ?? '')] as const);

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
