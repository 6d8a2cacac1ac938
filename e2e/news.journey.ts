import { expect, test } from './ground';
import { readState } from './insides';

test('gifts from the news are collected once; possession names its match first', async ({ signedIn, sandbox }) => {
  const { page, login } = await signedIn('player', { energy: 50, gold: 100, calendarOpensIn: 172_800 });
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  // The match of the day is over; a training comes next.
  await sandbox.moveClock(3 * 3600);
  await sandbox.patch(login.user.id, {
    news: [
      { type: 1, gift: { type: 'energy', amount: 5 } },
      { type: 4, gift: { type: 'possession', amount: 12 } },
      { type: 2, damage: { type: 'skill', amount: 20 } },
    ],
  });
  await page.reload();
  await button('News, New').click();
  await button('+5').dblclick();
  await expect(button('+5')).toHaveCount(0);
  expect(await readState(page, 'userAccount.energyData.energy')).toBe(55);
  await button('+12').click();
  await expect(page.getByText('Possession will be added in the match against')).toBeVisible();
  await button('CONFIRM').click();
  await expect(page.getByText('has reached Level')).toBeVisible();
  await expect(button('+12')).toHaveCount(0);
});
