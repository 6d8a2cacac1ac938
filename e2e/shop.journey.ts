import { OUTCOME_TYPES } from '../src/protocol';
import type { AccountPatch } from '../sandbox/controls';
import { expect, test } from './ground';

const { OUTCOME_2X_SKILL } = OUTCOME_TYPES;

test('a player without energy collects free gold, buys energy and plays on', async ({ signedIn, sandbox }) => {
  const { page } = await signedIn('academy', {
    academyLevel: 3,
    energy: 1,
    gold: 0,
    nextOutcomes: [OUTCOME_2X_SKILL, OUTCOME_2X_SKILL],
  });
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const posts = async () => (await sandbox.log()).requests.filter(({ method }) => method === 'POST');
  const timesOf = async (route: string) => (await posts()).filter(({ path }) => path === route).length;

  await button('JOIN').first().click();
  const cheapest = button('10 ENERGY, 3 GOLD');
  // A press has no effect until the cards of the last flip are closed.
  await expect(async () => {
    if (!(await cheapest.isVisible())) await button('TRAIN').click({ timeout: 1000 });
    await expect(cheapest).toBeVisible({ timeout: 1000 });
  }).toPass();

  await cheapest.dblclick();
  await expect(page.getByText('NOT ENOUGH GOLD')).toBeVisible();
  await button('GO TO SHOP').click();
  await button('COLLECT').dblclick();
  await expect(button('Gold')).toHaveText('5');
  await expect(page.getByText('Gold in:')).toBeVisible();

  await page.getByRole('tab', { name: 'ENERGY' }).click();
  await cheapest.dblclick();
  await expect(button('Energy')).toContainText('10/');
  await expect(button('Gold')).toHaveText('2');
  await button('Close').click();
  await button('TRAIN').click();
  await expect(button('Energy')).toContainText('9/');
  expect([await timesOf('shop/buy-energy'), await timesOf('shop/collect-daily-reward')]).toEqual([2, 1]);
});

test('a player can buy an energy offer after a failure and a refusal', async ({ signedIn, sandbox }) => {
  const { page } = await signedIn('player', { energy: 0, gold: 10, nextOutcomes: [OUTCOME_2X_SKILL] });
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const energy = page.getByRole('button', { name: 'Energy' });
  await button('LIVE').last().click();
  await button('TRAIN').click();

  await expect(page.getByText('KEEP PLAYING!')).toBeVisible();
  await sandbox.force('POST', 'shop/buy-energy', { status: 500, times: 1 });
  await button('6 GOLD').click();
  await button('OK').click();
  await sandbox.force('POST', 'shop/buy-energy', { refusal: { error: 'Come back later' }, times: 1 });
  await button('6 GOLD').click();
  await expect(page.getByText('Come back later')).toBeVisible();
  await button('OK').click();
  await button('6 GOLD').dblclick();
  await expect(energy).toHaveText('40/50');
  await expect(page.getByRole('button', { name: /^Gold/ })).toHaveText('4');

  await button('TRAIN').click();
  await expect(energy).toHaveText('39/50');
});

test('the open shop removes expired offers, and can load again after a failure', async ({ signedIn, sandbox }) => {
  const { page, login } = await signedIn('player', { energy: 10, ...offersFor(600) });
  await sandbox.force('GET', 'shop', { status: 500, times: 1 });
  await page.getByRole('button', { name: 'Energy' }).click();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  // The last one, since a banner on Home has the same text.
  await expect(page.getByText('TRAINING PACKS').last()).toBeVisible();

  await page.getByRole('tab', { name: 'ENERGY' }).click();
  await page.getByRole('button', { name: 'TRY AGAIN' }).click();
  await expect(page.getByRole('button', { name: '10 ENERGY, 3 GOLD' })).toBeVisible();

  await page.getByRole('tab').first().click();
  await sandbox.patch(login.user.id, offersFor(2));
  await sandbox.cut(login.user.id);
  await expect(page.getByRole('tab', { name: 'ENERGY', selected: true })).toBeVisible();
  await expect(page.getByRole('button', { name: '25 ENERGY, 6 GOLD' })).toBeVisible();
  await expect(page.getByRole('tab')).toHaveCount(2);
});

const offersFor = (expiresIn: number): AccountPatch => ({
  offers: [
    {
      offerType: 1,
      currencyType: 'energy',
      productId: 2,
      bonusValue: 60,
      pack: { id: 1001, amount: 40, oldAmount: 25, price: 6 },
      expiresIn,
    },
  ],
  banners: [{ type: 'trainingPacks', bundlePacks: [BUNDLE], expiresIn }],
});

const BUNDLE = {
  id: 201,
  type: 'small',
  energyAmount: 60,
  hardCurrencyAmount: 10,
  purchaseGiftsCount: 0,
  purchased: false,
  freeCollected: false,
} as const;
