import { expect, test } from './ground';

// Where a day begins at another hour than the server's, and both have the same one now.
test.use({ timezoneId: new Date().getUTCHours() < 11 ? 'Pacific/Auckland' : 'America/New_York' });

test('a player looks at his league, at a rival and at a match, and comes back step by step', async ({ signedIn }) => {
  const { page } = await signedIn('player');
  const title = (name: string) => expect(page.getByRole('heading', { name, exact: true }).last()).toBeVisible();
  const back = async () => {
    // What has just appeared is not to be closed by a press that was meant for what was there before.
    await page.waitForTimeout(300);
    await page.keyboard.press('Escape');
  };

  await page.getByRole('button', { name: 'COMPETITIONS' }).click();
  await page.getByRole('button', { name: 'Position' }).click();
  await page.getByRole('button', { name: 'Rio Thunder' }).click();
  await title('Rio Thunder');
  await back();

  await page.getByRole('tab', { name: 'MATCHES' }).click();
  await expect(page.getByRole('tab', { name: 'TODAY', selected: true })).toBeInViewport();
  await page.getByRole('button', { name: 'LIVE' }).first().click();
  await expect(page.getByRole('button', { name: 'COMPETITIONS' })).toBeHidden();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect(page.getByRole('tab', { name: 'TODAY', selected: true })).toBeVisible();

  await page.getByRole('button', { name: 'Info' }).click();
  await title('Info');
  await back();
  await title('League');
  await back();
  await title('Competitions');
  await expect(page.getByRole('button', { name: 'Position' })).toBeFocused();
  await back();
  await page.getByRole('button', { name: 'COMPETITIONS' }).click();
});
