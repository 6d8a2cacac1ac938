import type { Page } from '@playwright/test';
import { expect, test } from './ground';

const openChat = async (page: Page) => {
  await page.getByRole('button', { name: /^Chat/ }).click();
  await expect(page.getByText('Online:')).toBeVisible();
};
const write = async (page: Page, text: string) => {
  await page.getByRole('textbox').click();
  await page.keyboard.type(text);
};
const row = (page: Page, text: string) => page.getByRole('button', { name: text });
const hold = (page: Page, text: string) => row(page, text).click({ delay: 700 });

test('team-mates see mentions, the pinned message and important messages', async ({ signedIn }) => {
  const { page: captain, login } = await signedIn('captain', { name: 'Boris' });
  const { page: ann } = await signedIn('player', { name: 'Annabel', clubId: login.userTeamId });
  await openChat(captain);

  await write(captain, 'Hi @anna');
  await captain.getByRole('button', { name: 'Annabel' }).last().click();
  await captain.keyboard.type('are you there?');
  // Without the usual checks of a click: on a slow machine the toast could be gone before they are done.
  const answering = ann.getByText('Hi @Annabel are you there?').dispatchEvent('click');
  await captain.keyboard.press('Enter');
  await answering;
  await expect(row(ann, 'Hi @Annabel are you there?')).toBeVisible();

  await hold(captain, 'Hi @Annabel');
  await captain.getByRole('menuitem', { name: 'Pin Message' }).click();
  await expect(ann.getByRole('img', { name: 'Pinned message' })).toHaveCount(2);

  await write(captain, 'Final tonight');
  await captain.getByRole('button', { name: 'Important message' }).click();
  await captain.getByRole('button', { name: 'SEND', exact: true }).click();
  await expect(ann.getByRole('img', { name: 'Important message' })).toBeVisible();
  await captain.getByRole('button', { name: 'Important message' }).last().click();
  await expect(captain.getByText('Team message available again in:')).toBeVisible();

  await row(ann, 'Final tonight').press('Enter');
  await expect(ann.getByRole('menuitem')).toHaveText(['Copy', 'Report']);
  await ann.getByRole('menuitem', { name: 'Report' }).click();
  for (const condition of await ann.getByRole('checkbox').all()) await condition.click();
  await ann.getByRole('button', { name: 'Report' }).click();
  await ann.getByRole('button', { name: 'OK' }).click();
  await expect(row(ann, 'Final tonight')).toBeVisible();
});

test('a player who has lost the connection to the chat then gets every message once', async ({ signedIn, sandbox }) => {
  const { page, login } = await signedIn('player', { name: 'Annabel' });
  const { page: other } = await signedIn('player', { name: 'Boris', clubId: login.userTeamId });
  await openChat(page);
  await openChat(other);
  const send = async (text: string) => {
    await write(other, text);
    await other.keyboard.press('Enter');
    await expect(row(other, text)).toBeVisible();
  };
  await send('Number 1 of 3');
  await expect(row(page, 'Number 1 of 3')).toBeVisible();
  await sandbox.refuseConnections('later');
  await sandbox.cut(login.user.id);
  await send('Number 2 of 3');
  await sandbox.refuseConnections(null);
  await expect(row(page, 'Number 2 of 3')).toBeVisible();
  await send('Number 3 of 3');
  const rows = page.getByRole('button', { name: /Number \d of 3/ });
  await expect(rows).toContainText(['Number 3 of 3', 'Number 2 of 3', 'Number 1 of 3']);
  await expect(rows).toHaveCount(3);
});

test('a player opens his friends from the chat, and is back in the chat when he closes them', async ({ signedIn }) => {
  const { page } = await signedIn('player');
  await openChat(page);
  await page.getByRole('navigation').getByRole('button', { name: 'Friends' }).click();
  await expect(page.getByRole('heading', { name: 'Friends' })).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).last().click();
  await expect(page.getByRole('textbox')).toBeVisible();
});
