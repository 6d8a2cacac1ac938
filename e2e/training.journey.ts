import { expect, test } from './ground';
import { readState } from './insides';

test('two players race in one training, from the first flip to the prize', async ({ signedIn, sandbox }) => {
  const ana = await signedIn('player', { energy: 100, nextOutcomes: [11] });
  const luca = await signedIn('player', { energy: 100 });
  const button = ({ page }: typeof ana, name: string) => page.getByRole('button', { name, exact: true });
  for (const { page } of [ana, luca]) {
    await page.getByRole('button', { name: 'Training', exact: true }).first().click();
    await expect(page.getByLabel('Online: 2')).toBeVisible();
  }

  await button(ana, 'TRAIN').click();
  const gained = expect.objectContaining({
    user: expect.objectContaining({ id: ana.login.user.id }),
    possession: 12,
  });
  await expect.poll(() => readState(luca.page, 'trainingScreen.trainingPlayers')).toContainEqual(gained);

  await sandbox.patch(luca.login.user.id, { trainingPossession: 500 });
  await sandbox.moveClock(600);
  await expect(ana.page.getByText('Closed', { exact: true })).toBeVisible();
  await expect(luca.page.getByText('COURT 1 CLOSED')).toBeVisible();
  await button(luca, 'COLLECT').click();
  await expect(luca.page.getByText('REACHED')).toBeVisible();
  await button(luca, 'COLLECT').click();
  await expect(luca.page.getByText('Court 2 closes in')).toBeVisible();
  await expect(luca.page.getByRole('button', { name: 'Energy' })).toContainText('105');

  await sandbox.moveClock(2400);
  await button(luca, 'Close').click();
  await button(luca, 'Back').click();
  await button(luca, 'COLLECT').first().click();
  await expect(luca.page.getByText('Position: 1')).toBeVisible();
  await button(luca, 'COLLECT').last().click();
  await expect(luca.page.getByText('LEVEL UP!')).toBeVisible();
  await button(luca, 'COLLECT').click();
  await expect(luca.page.getByRole('button', { name: 'Energy' })).toContainText('150');
});
