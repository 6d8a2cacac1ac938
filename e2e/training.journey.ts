import { OUTCOME_TYPES } from '../src/protocol';
import { expect, test } from './ground';
import { readState } from './insides';

const { OUTCOME_3X_CLOVER, OUTCOME_POSSESSION } = OUTCOME_TYPES;

test('two players share a training: its gains, closed courts and rewards', async ({ signedIn, sandbox }) => {
  const ana = await signedIn('player', { energy: 100, nextOutcomes: [OUTCOME_POSSESSION] });
  const luca = await signedIn('player', { energy: 100 });
  const button = ({ page }: Pick<typeof ana, 'page'>, name: string) => page.getByRole('button', { name, exact: true });
  for (const { page } of [ana, luca]) {
    await page.getByRole('button', { name: 'Training', exact: true }).first().click();
    await button({ page }, 'TRAIN').waitFor();
  }
  for (const { page } of [ana, luca]) await expect(page.getByLabel('Online: 2')).toBeVisible();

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
  await expect(luca.page.getByRole('heading', { name: 'LEVEL UP!' })).toBeVisible();
  await button(luca, 'COLLECT').click();
  await expect(luca.page.getByRole('button', { name: 'Energy' })).toContainText('150');
});

test('a player with three clovers picks his reward, also after a failure', async ({ signedIn, sandbox }) => {
  await sandbox.season(54);
  const { page, login } = await signedIn('player', {
    energy: 100,
    nextOutcomes: [OUTCOME_3X_CLOVER, OUTCOME_POSSESSION],
    clovers: { tier: 1, earned: 4 },
  });
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await button('Training').first().click();
  await button('TRAIN').click();
  // After a first failure the game tries again by itself, so only the second one shows an error.
  await sandbox.force('POST', 'training/:id/lucky-pick', { status: 500, times: 2 });
  await expect(button('JUMP SHOT')).toBeVisible();
  await button('Possession').click();
  await button('OK').click();
  await button('Possession').click();

  // The flip has paid the chosen reward, and its clovers have counted.
  const own = `${login.user.playerUsername}, `;
  await expect(page.getByRole('button', { name: new RegExp(`^${own}.*12 Possession$`) })).toBeVisible();
  await expect(button('Clovers')).toHaveAttribute('aria-valuetext', '9/10');
  await expect.poll(() => readState(page, 'common.flipButtonEnabled')).toBe(true);
  await button('TRAIN').click();
  await expect(page.getByRole('button', { name: new RegExp(`^${own}.*24 Possession$`) })).toBeVisible();
});
