import { OUTCOME_TYPES } from '../src/protocol';
import { expect, test } from './ground';
import { readState } from './insides';

const start = { energy: 50, gold: 100, calendarOpensIn: 86_400 };
const EVERY_MISSION = { 1: 2, 2: 10, 3: 3, 4: 20, 5: 2, 6: 1, 7: 1, 8: 1 };

test('a player collects finished missions once, and the gift for their medals', async ({ signedIn }) => {
  const { page } = await signedIn('player', { ...start, medals: { 1: 0, 2: 0, 4: 0 }, missions: EVERY_MISSION });
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await button('MISSIONS, New').click();
  for (let left = 8; left > 0; left--) {
    const finished = page.getByRole('button', { name: '+5 Energy', disabled: false });
    await expect(finished).toHaveCount(left);
    await finished.first().dblclick();
  }
  await expect(page.getByText('Participate in 4 Live matches')).toBeVisible();
  await button('OPEN').click();
  await button('COLLECT').dblclick();
  await expect(page.getByText('COMPLETE THE MISSIONS TO UNLOCK REWARDS')).toBeVisible();
  await expect(button('OPEN')).toHaveCount(0);
  expect(await readState(page, 'userAccount.energyData.energy')).toBe(50 + 8 * 5 + 30);
});

test('a player opens and collects each winter gift, also if the day ends meanwhile', async ({ signedIn, sandbox }) => {
  const { page, login } = await signedIn('player', { ...start, adventDay: 23 });
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const collect = async () => {
    await button('COLLECT').dblclick();
    await expect(button('COLLECT')).toHaveCount(0);
  };
  await button('WINTER GIFTS, New').click();
  await button('OPEN GIFT').click();
  await collect();
  await button('Close').click();

  await sandbox.patch(login.user.id, { adventDay: 24 });
  await page.reload();
  await button('WINTER GIFTS, New').click();
  await button('OPEN GIFT').click();
  await expect(button('COLLECT')).toBeVisible();
  // Midnight on the server: the gift in the open box is lost, and the new one still has to be opened.
  await sandbox.patch(login.user.id, { adventDay: 25 });
  await collect();
  await button('OPEN GIFT').click();
  await collect();
  const balances = [
    await readState(page, 'userAccount.energyData.energy'),
    await readState(page, 'userAccount.hardCurrency'),
  ];
  expect(balances).toEqual([50 + 33 + 100, 120]);
});

test('a player with all clovers gets the grand prize of the lucky season once', async ({ signedIn, sandbox }) => {
  await sandbox.season(54);
  const lastTier = { clovers: { tier: 8, earned: 43 }, nextOutcomes: [OUTCOME_TYPES.OUTCOME_2X_CLOVER_ENERGY] };
  const { page } = await signedIn('player', { ...start, ...lastTier });
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await button('Training').first().click();
  await button('TRAIN').click();
  await button('COLLECT').dblclick();
  await expect(button('COLLECT')).toHaveCount(0);
  await button('Clovers').click();
  await expect(page.getByText('You completed the Lucky Season challenge!')).toBeVisible();
  // The flip itself has cost 1 and brought 5.
  expect(await readState(page, 'userAccount.energyData.energy')).toBe(50 - 1 + 5 + 300);
});

test('winners appear together with their trophy, and nobody has to wait for them', async ({ signedIn, sandbox }) => {
  const { page, login } = await signedIn('player', start);
  const competition = { type: 2, hasTrophy: true, position: 1, winner: true, round: 4 };
  await sandbox.patch(login.user.id, { events: [{ type: 2, competition, rewards: [{ type: 'energy', amount: 50 }] }] });
  let areMissing = true;
  await page.route(/winners_cup\./, (route) => (areMissing ? route.abort() : route.continue()));
  await page.reload();
  const hands = page.locator('img[src*="winners_cup_grip"]');
  await expect(hands).toBeAttached();
  await expect(page.getByRole('button', { name: 'COLLECT' })).toBeVisible();
  await expect(hands).toBeHidden();
  areMissing = false;
  await expect(hands).toBeVisible();
});
