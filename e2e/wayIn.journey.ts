import { expect, test } from './ground';
import { readState } from './insides';

test('a new guest chooses a name, a shirt and a team, and keeps them after a log-out', async ({ page, sandbox }) => {
  // The guest button appears only after this request, so the game has to repeat it.
  await sandbox.force('POST', 'app-first-launch', { status: 500, times: 1 });
  await page.goto('/');
  await page.getByRole('button', { name: 'Continue as a Guest' }).dblclick();

  await page.getByRole('button', { name: 'Edit' }).first().click();
  await page.getByRole('tab', { name: 'COLORS' }).click();
  await page.getByRole('button', { name: 'SAVE' }).click();

  const name = page.getByRole('textbox', { name: 'Enter name...' });
  await name.fill('Ana_Pop');
  await expect(page.getByText('Please use letters, numbers and spaces only')).toBeVisible();
  await name.fill('Ana Pop');
  await page.getByRole('button', { name: 'SAVE' }).click();
  await page.getByRole('button', { name: 'CONTINUE' }).dblclick();

  await page.getByRole('button', { name: /Harbor Kings/ }).click();
  await page.getByRole('button', { name: 'JOIN' }).dblclick();
  await expect(page.getByText('You are now playing for')).toBeVisible();
  await page.getByRole('button', { name: 'CONTINUE' }).click();
  await expect(page.getByText('Academy III')).toBeVisible();

  // Skips the academies.
  await sandbox.patch(Number(await readState(page, 'userProfile.userId')), { academyLevel: 4 });
  await page.reload();
  // The gift of the running match opens first.
  await expect(page.getByText('LIVE MATCH')).toBeVisible();
  await page.getByRole('button', { name: 'COLLECT' }).click();
  await expect(page.getByRole('button', { name: 'COMPETITIONS' })).toBeVisible();

  await page.getByRole('navigation').getByRole('button', { name: 'Profile' }).click();
  await page.getByRole('button', { name: 'Settings' }).click();
  await page.getByRole('button', { name: 'CHANGE' }).click();
  await page.getByRole('button', { name: 'Deutsch' }).click();
  await expect(page.getByRole('heading', { name: 'Sprache' })).toBeVisible();
  await page.getByRole('button', { name: 'Zurück' }).click();
  await page.getByRole('button', { name: 'ABMELDEN' }).dblclick();

  // The device has kept its language, and the player his name.
  await page.getByRole('button', { name: 'Als Gast fortfahren' }).click();
  // The longest name must shrink, and the others with it.
  const sizeOf = (text: string) =>
    page.getByText(text, { exact: true }).evaluate((node) => getComputedStyle(node).fontSize);
  await expect.poll(async () => (await sizeOf('WETTBEWERBE')) === (await sizeOf('WINTER-GESCHENKE'))).toBe(true);
  await page.getByRole('navigation').getByRole('button', { name: 'Profil' }).click();
  await expect(page.getByRole('heading', { name: 'Ana Pop' })).toBeVisible();

  const { requests } = await sandbox.log();
  const sent = requests.filter(({ method }) => method === 'POST').map(({ path }) => path);
  const timesOf = (route: RegExp) => sent.filter((path) => route.test(path)).length;
  // The details were sent for the shirt, and again for the name with the shirt.
  expect([timesOf(/^login$/), timesOf(/^user\/details$/), timesOf(/\/join$/)]).toEqual([2, 2, 1]);
  expect(timesOf(/^user\/logout$/)).toBe(1);
});

test('a new player finds the shirt and the name that he has saved, though the game was closed at once', async ({
  signedIn,
  sandbox,
}) => {
  const { page } = await signedIn('newcomer');
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const shirt = () => readState(page, 'shirtEditorModal.shirt');
  await button('Edit').click();
  await page.getByRole('tab', { name: 'COLORS' }).click();
  await button('SAVE').click();
  await expect(button('CONTINUE')).toBeVisible();
  const saved = await shirt();
  await page.reload();
  await expect(button('CONTINUE')).toBeVisible();
  expect(await shirt()).toEqual(saved);

  const writeName = async (name: string) => {
    await page.getByRole('textbox').fill(name);
    // The second tap must not press CONTINUE, which takes its place.
    await button('SAVE').dblclick();
  };
  const namesSent = async () =>
    (await sandbox.log()).requests.filter(({ method, path }) => method === 'POST' && path === 'user/details').length;
  await sandbox.clearLog();
  await writeName('Ana Pop');
  await sandbox.force('POST', 'user/details', { lateBy: 3000, times: 1 });
  await button('CONTINUE').click();
  await expect.poll(namesSent).toBe(1);
  await sandbox.force('GET', 'user/details', { status: 500 });
  await page.reload();
  await writeName('Zoe Pop');
  await sandbox.clearForced();
  await button('CONTINUE').click();
  await expect(page.getByRole('button', { name: /Harbor Kings/ })).toBeVisible();
  // Another name would have cost him most of his gold.
  expect([await readState(page, 'userProfile.userName'), await namesSent()]).toEqual(['Ana Pop', 1]);
});

test('a banned player sees the reason, and can log out, also after a refusal', async ({ signedIn, sandbox }) => {
  const ban = { type: 4, reason: 3, expiresAt: '2030-01-01T00:00:00Z' };
  const { page } = await signedIn('teamless', { ban });
  await expect(page.getByText('PERMANENTLY BANNED')).toBeVisible();
  await expect(page.getByText('Reason: Exploit')).toBeVisible();

  await sandbox.force('POST', 'user/logout', { refusal: { error: 'Not now' }, times: 1 });
  await page.getByRole('button', { name: 'LOG OUT' }).click();
  await expect(page.getByText('Not now')).toBeVisible();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await page.getByRole('button', { name: 'LOG OUT' }).click();
  await expect(page.getByRole('button', { name: 'Continue as a Guest' })).toBeVisible();
});

test('a banned player can log out while the reason cannot be loaded', async ({ signedIn, sandbox }) => {
  await sandbox.force('GET', 'user/ban-status', { status: 500 });
  const { page } = await signedIn('player', { ban: { type: 4, reason: 3, expiresAt: '2030-01-01T00:00:00Z' } });
  await expect(page.getByRole('button', { name: 'LOG OUT' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'TRY AGAIN' })).toBeVisible();
  // Nobody presses TRY AGAIN: the game also tries by itself, and might be faster.
  await sandbox.clearForced();
  await expect(page.getByText('PERMANENTLY BANNED')).toBeVisible();
});

test('a player who signs in on a second device has to leave the first one', async ({ signedIn, openWindow }) => {
  const { page: first, deviceId } = await signedIn('player');
  await expect(first.getByRole('navigation')).toBeVisible();

  const second = await openWindow();
  await second.goto('/favicon.ico');
  await second.evaluate((id) => localStorage.setItem('secret:deviceId', id), deviceId);
  await second.goto('/');
  await second.getByRole('button', { name: 'Continue as a Guest' }).click();
  await expect(second.getByText('ACTIVE SESSION FOUND')).toBeVisible();
  await second.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(second.getByRole('navigation')).toBeVisible();

  await expect(first.getByText('CONNECTION LOST')).toBeVisible();
  await first.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(first.getByRole('button', { name: 'Continue as a Guest' })).toBeVisible();
  await expect(second.getByRole('navigation')).toBeVisible();

  // Another window of the same browser goes on with the same session.
  const third = await second.context().newPage();
  await third.goto('/');
  await third.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(second.getByText('CONNECTION LOST')).toBeVisible();
  await second.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(second.getByRole('button', { name: 'Continue as a Guest' })).toBeVisible();
  await third.getByRole('navigation').getByRole('button', { name: 'Team' }).click();
  await expect(third.getByRole('tab', { name: 'SQUAD' })).toBeVisible();
});

test('an address with "as" and "at" signs a player in at that moment of the season', async ({ page }) => {
  await page.goto('/?player=ann&as=captain&at=playoffs');
  await expect(page.getByText('Semi-finals')).toBeVisible();
  await page.getByRole('navigation').getByRole('button', { name: 'Team' }).click();
  await expect(page.getByRole('button', { name: 'Edit' }).first()).toBeVisible();
});
