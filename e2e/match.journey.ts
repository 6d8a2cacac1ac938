import type { Page } from '@playwright/test';
import { OUTCOME_TYPES } from '../src/protocol';
import { expect, test } from './ground';
import { readState } from './insides';

const openMatch = async (page: Page) => {
  await page.getByRole('button', { name: 'LIVE' }).first().click();
  await expect(page.getByText('Opening Tip')).toBeAttached();
};

const livePlay = async (page: Page) => {
  const plays = (await readState(page, 'matchScreen.matchPlays')) as {
    finished: boolean;
    endsIn: number;
    rankings: Record<'home' | 'away', number[]>;
  }[];
  return plays.findLast(({ finished }) => !finished);
};

/** The list of plays loads again once its channel is open. A play that ends before that is not replayed. */
const secondLook = (page: Page) => {
  let answers = 0;
  page.on('response', (response) => {
    if (/\/matches\/\d+$/.test(response.url())) answers++;
  });
  return () => expect.poll(() => answers).toBeGreaterThan(1);
};

test('two players in opposite teams see the same possession, throws and score', async ({ signedIn, sandbox }) => {
  // Long enough for both players to take part, and short enough for the play to be live from the start.
  await sandbox.pace({ play: 170 });
  const home = await signedIn('player', { nextOutcomes: [OUTCOME_TYPES.OUTCOME_POSSESSION] });
  await expect(home.page.getByRole('button', { name: 'LIVE' }).first()).toBeVisible();
  const [match] = (await readState(home.page, 'homeScreen.matches')) as Record<
    'homeTeam' | 'awayTeam',
    { id: number }
  >[];
  const rivalId = [match?.homeTeam.id, match?.awayTeam.id].find((id) => id !== home.login.userTeamId);
  const away = await signedIn('player', { clubId: rivalId });
  await openMatch(home.page);
  await openMatch(away.page);
  await expect(away.page.getByLabel('Online: 1')).toHaveCount(2);

  // The first tap brings up a button in the row. The second tap must not press it.
  await away.page.getByRole('button', { name: /MATCHPLAY 3/ }).dblclick();
  await away.page.getByRole('button', { name: /MATCHPLAY 4/ }).click();

  await home.page.getByRole('button', { name: /^MATCHPLAY 1 \d/ }).click();
  await home.page.getByRole('button', { name: /^(ASSIST|ATTACK)/ }).click();
  // Read from the state, since the list on the screen shows only the best helpers.
  const helpers = async () => Object.values((await livePlay(away.page))?.rankings ?? {}).flat();
  await expect.poll(helpers).toContain(home.login.user.id);
  const hasLookedAgain = secondLook(home.page);
  await home.page.getByRole('button', { name: 'Back' }).last().click();
  await expect(home.page.getByText('Opening Tip')).toBeAttached();
  await hasLookedAgain();

  const { endsIn = 0 } = (await livePlay(home.page)) ?? {};
  await sandbox.moveClock(endsIn + 1);
  for (const { page } of [home, away]) {
    await expect.poll(() => readState(page, 'matchScreen.stories.length')).toBe(1);
  }
  const scores = [];
  for (const { page } of [home, away]) {
    await page.getByRole('button', { name: 'Back' }).last().click();
    await openMatch(page);
    scores.push(await page.getByRole('status').getAttribute('aria-label'));
  }
  expect(scores[0]).not.toBe('0 - 0');
  expect(scores[1]).toBe(scores[0]);
});
