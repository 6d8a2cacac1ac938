import type { Locator, Page } from '@playwright/test';
import { expect, test } from './ground';
import { readState } from './insides';

const FURTHEST = 80;
const SOON = { timeout: 60_000 };

/** Presses the tab key until this element has the focus. */
const reach = async (page: Page, wanted: Locator) => {
  await wanted.waitFor(SOON);
  for (let step = 0; step < FURTHEST; step++) {
    if (await wanted.evaluate((element) => element === document.activeElement, undefined, SOON)) return;
    await page.keyboard.press('Tab');
  }
  throw new Error(`The keyboard does not reach ${wanted}.`);
};

const press = async (page: Page, name: string) => {
  await reach(page, page.getByRole('button', { name }).filter({ visible: true }).first());
  await page.keyboard.press('Enter');
};

test('a new player gets to his first daily reward with the keyboard alone', async ({ page, sandbox }) => {
  await page.goto('/');
  await press(page, 'Continue as a Guest');
  await reach(page, page.getByRole('textbox', { name: 'Enter name...' }));
  await page.keyboard.type('Ana');
  await press(page, 'SAVE');
  await press(page, 'CONTINUE');
  await press(page, 'Harbor Kings');
  await press(page, 'JOIN');
  await press(page, 'CONTINUE');
  await press(page, 'JOIN');
  await press(page, 'START');
  await press(page, 'TRAIN');
  await press(page, 'OK');
  await expect(page.getByRole('button', { name: 'TRAIN' })).toBeEnabled();

  // Skips the academies. Home is empty, since the gift of a running match would open before the daily reward.
  await sandbox.force('GET', 'home', { body: { success: true, matches: [], trainings: [], displayOrder: [] } });
  await sandbox.patch(Number(await readState(page, 'userProfile.userId')), { academyLevel: 4, calendarOpensIn: 0 });
  await page.reload();
  await page.getByRole('heading', { name: 'Welcome back' }).waitFor();
  await expect(page.getByRole('navigation').getByRole('button')).toHaveCount(0);
  for (let step = 0; step < 12; step++) {
    await page.keyboard.press('Tab');
    await expect(page.locator('[role=navigation] :focus')).toHaveCount(0);
  }
  await press(page, 'COLLECT');
  await press(page, 'CONTINUE');
  await expect(page.getByRole('heading', { name: 'Welcome back' })).toBeHidden();
  // A screen reader cannot find a button within another button.
  await expect(page.getByText('TRANSFER WINDOW IS OPEN')).toBeVisible();
  await expect(page.getByRole('button').getByRole('button')).toHaveCount(0);
});
