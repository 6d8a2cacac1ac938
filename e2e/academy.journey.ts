/*
 * Plays one journey through the academy with three outcomes queued in advance, and follows the
 * energy from 4 to 2, to 6 and down to nothing, where the shop opens. The steps build on each
 * other, so none can be moved or left out alone.
 */
import { OUTCOME_TYPES } from '../src/protocol';
import { expect, test } from './ground';
import { readState } from './insides';

const { OUTCOME_2X_SKILL, OUTCOME_ENERGY, OUTCOME_POSSESSION } = OUTCOME_TYPES;

test('flips in the academy count, even if their answer is late or lost', async ({ signedIn, sandbox }) => {
  const { page, login } = await signedIn('academy', {
    energy: 4,
    nextOutcomes: [OUTCOME_POSSESSION, OUTCOME_2X_SKILL, OUTCOME_ENERGY],
  });
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const energy = page.getByRole('button', { name: 'Energy' });

  // Set before JOIN asks for the training, and for one answer only, so that TRY AGAIN gets
  // through.
  await sandbox.force('GET', 'academy-training/:id', { status: 500, times: 1 });
  await button('JOIN').first().click();
  await button('TRY AGAIN').click();

  await button('TRAIN').dblclick();
  await expect(page.getByText('+10', { exact: true })).toBeVisible();
  await expect.poll(() => readState(page, 'academyScreen.flipAnimationStep')).toBe(0);
  await button('Ranking').click();
  await expect(page.getByText('9.', { exact: true })).toBeVisible();
  await button('Close').click();

  // The answer comes when the player is already on Home. The next one never comes. Both flips count.
  await sandbox.force('POST', 'academy-training/:id', { lateBy: 1500, times: 1 });
  await button('TRAIN').click();
  await button('Back').click();
  // From 4 to 2: the double click counted as one flip, and the late one was paid for too.
  await expect(energy).toContainText('2');
  await button('JOIN').first().click();

  await sandbox.force('POST', 'academy-training/:id', { status: 500, played: true, times: 1 });
  await button('TRAIN').click();
  await button('OK').click();
  // The energy outcome, third in the queue, is credited although the answer was a 500.
  await expect(energy).toContainText('6');

  await sandbox.patch(login.user.id, { energy: 0 });
  await button('TRAIN').click();
  await expect.poll(() => readState(page, 'modalSystem.modals.0.type')).toBe('shop');
});
