import { OUTCOME_TYPES } from '../src/protocol';
import { expect, test } from './ground';
import { readState } from './insides';

const { OUTCOME_HELP_A_PLAYER, OUTCOME_SHOOT } = OUTCOME_TYPES;

test('a player gets the reward of a jump shot once, even if its answer is lost', async ({ signedIn, sandbox }) => {
  const { page } = await signedIn('academy', {
    nextOutcomes: [OUTCOME_SHOOT, OUTCOME_SHOOT, OUTCOME_SHOOT],
    nextShots: [true, false, true],
  });
  const requestsTo = async (route: RegExp) =>
    (await sandbox.log()).requests.filter(({ path }) => route.test(path)).length;
  const flip = () => page.getByRole('button', { name: 'TRAIN' }).click();
  await page.getByRole('button', { name: 'JOIN' }).first().click();

  await flip();
  const left = page.getByRole('button', { name: 'Left' });
  await expect(left).toBeVisible();
  await page.keyboard.press('Escape');
  await left.dblclick();
  await expect(page.getByText('POSSESSION!', { exact: true }).last()).toBeVisible();
  await page.getByRole('button', { name: 'COLLECT' }).dblclick();
  await expect(page.getByRole('button', { name: 'Level' })).toContainText('20/100');
  await expect.poll(() => readState(page, 'shootingScreen.shootingOutcome')).toBeNull();
  // The possession flew from the outcome above the cards, not from the place of the COLLECT button.
  const cards = await page.getByRole('button', { name: 'TRAIN' }).boundingBox();
  expect(await readState(page, 'animatedItems.triggerItemLayout.pageY')).toBeLessThan((cards?.y ?? 0) - 100);

  await flip();
  await page.getByRole('button', { name: 'Right' }).click();
  await expect(page.getByText('BLOCKED!').last()).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('button', { name: 'Level' })).toContainText('25/100');
  expect(await requestsTo(/shoot$/)).toBe(2);

  // The server counts the shot, but its answer is lost.
  await sandbox.force('POST', 'academy-training/:id/shoot', { played: true, drop: true, times: 1 });
  await flip();
  await page.getByRole('button', { name: 'Centre' }).click();
  await expect(page.getByRole('button', { name: 'Level' })).toContainText('45/100');
  await flip();
});

test('a player can choose whom he helps again after a refusal', async ({ signedIn, sandbox }) => {
  const { page } = await signedIn('academy', { nextOutcomes: [OUTCOME_HELP_A_PLAYER, OUTCOME_HELP_A_PLAYER] });
  const flip = () => page.getByRole('button', { name: 'TRAIN' }).click();
  const help = 'academy-training/:id/help';
  await page.getByRole('button', { name: 'JOIN' }).first().click();

  await sandbox.force('POST', help, { refusal: { error: 'Not this one' }, times: 1 });
  await flip();
  await page.getByRole('button', { name: 'Left' }).click();
  await expect(page.getByText('Not this one')).toBeVisible();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await page.getByRole('button', { name: 'Right' }).dblclick();
  await expect(page.getByText('You sent')).toBeVisible();
  await page.getByRole('button', { name: 'CONTINUE' }).click();

  await sandbox.force('POST', help, { status: 500 });
  await flip();
  await page.getByRole('button', { name: 'Centre' }).click();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect(page.getByRole('button', { name: 'TRAIN' })).toBeEnabled();
});
