import { expect, holdBack, test } from './ground';

test('a player collects two new trophies, one after the other and each once', async ({ signedIn, sandbox }) => {
  const { page } = await signedIn('collector', { calendarOpensIn: 3600 });
  const energy = page.getByRole('button', { name: 'Energy' });
  const collect = page.getByRole('button', { name: 'COLLECT' }).last();
  // The gift of the running match opens first.
  await expect(page.getByText('LIVE MATCH')).toBeVisible();
  await collect.click();
  await expect(energy).toHaveText('60/50');
  await page.getByRole('navigation').getByRole('button', { name: 'Profile' }).click();

  await expect(page.getByText(/^Won the (Cup|Playoffs|Supercup) Trophy$/)).toBeVisible();
  // Drawn in capitals, but not read so.
  await expect(page.getByRole('heading', { name: /^(Cup|Playoffs|Supercup)$/ })).toBeVisible();
  await collect.dblclick();
  await expect(page.getByText('Won the MVP Trophy')).toBeVisible();
  await expect(energy).toHaveText('110/50');
  await expect(page.getByRole('tab', { name: 'CAREER', includeHidden: true })).toHaveAttribute('aria-selected', 'true');
  await collect.click();
  await expect(energy).toHaveText('160/50');
  await expect(page.getByText('Won the MVP Trophy')).toBeHidden();

  const { requests } = await sandbox.log();
  expect(requests.filter(({ path }) => path === 'user/user-event')).toHaveLength(2);
});

test('a name typed before its price is known outlives a failure', async ({ signedIn, sandbox }) => {
  const { page } = await signedIn('player', { calendarOpensIn: 3600 });
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await page.getByRole('navigation').getByRole('button', { name: 'Profile' }).click();
  await button('Settings').click();
  await sandbox.force('GET', 'user/details', { status: 500, times: 1 });
  const sendFailure = await holdBack(page, /user\/details$/);
  await button('EDIT').click();
  await page.getByLabel('Enter name...').fill('Ludovica');
  await sendFailure();
  await expect(button('TRY AGAIN')).toBeVisible();
  // The game has tried again by itself.
  await button('SAVE').click();
  await expect(page.getByRole('heading', { name: 'Ludovica' })).toBeVisible();
});
