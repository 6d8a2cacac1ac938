import { OUTCOME_TYPES } from '../src/protocol';
import { expect, test } from './ground';
import { readState } from './insides';

const { OUTCOME_2X_SKILL, OUTCOME_ENERGY } = OUTCOME_TYPES;

test('what the player writes and chooses stays, whatever happens behind it or comes over it', async ({
  signedIn,
  sandbox,
}) => {
  const { page, login } = await signedIn('player', {
    skill: 0,
    calendarOpensIn: 172_800,
    nextOutcomes: Array<number>(60).fill(OUTCOME_ENERGY),
  });
  const button = (name: string) => page.getByRole('button', { name, exact: true }).last();
  const heading = (name: string) => page.getByRole('heading', { name });
  const message = page.getByLabel('Write your message');
  const visitShop = async () => {
    const place = await message.boundingBox();
    await page.getByRole('button', { name: /^Gold/ }).click();
    await expect(heading('Shop')).toBeVisible();
    // What is measured on a covered page must be right when he returns.
    await expect(message).toBeHidden();
    expect(await message.boundingBox()).toEqual(place);
    await button('Close').click();
  };

  await page.getByRole('button', { name: 'Training', exact: true }).first().click();
  await button('TRAIN').click({ delay: 1500 });
  await button('Chat').click();
  await message.click();
  await page.keyboard.type('Who plays ');
  // The next flip of auto-attack brings a new level.
  await sandbox.patch(login.user.id, { skill: 370, nextOutcomes: [OUTCOME_2X_SKILL] });
  await sandbox.send(`private-user.${login.user.id}`, { event: 'MvpRankingsQualifiedEventCreated', data: null });
  const waiting = async () => JSON.stringify(await readState(page, 'modalSystem.modals'));
  await expect.poll(waiting).toContain('level-up');
  await page.keyboard.type('with me tonight?');
  await visitShop();
  await expect(message).toHaveValue('Who plays with me tonight?');
  await button('Close').click();

  // Now everything comes, one after the other.
  await expect(heading('MVP RANKING')).toBeVisible();
  await button('VIEW').click();
  await button('Close').click();
  await expect(heading('LEVEL UP!')).toBeVisible();
});
