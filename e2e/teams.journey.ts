import type { Page } from '@playwright/test';
import { expect, holdBack, test } from './ground';
import { readState } from './insides';

/** The server carries the request out, but its answer is lost. */
const LOST = { drop: true, played: true, times: 1 };

test('a player without a team applies to one, cancels and joins another', async ({ signedIn, sandbox }) => {
  const { page } = await signedIn('teamless');
  const search = page.getByRole('textbox', { name: 'Search team...' });
  const teams = page.getByRole('button', { name: /\d+\/30/ });
  await expect(teams.first()).toBeVisible();

  await search.fill('Nobody');
  await search.press('Enter');
  await expect(page.getByText('No results found.')).toBeVisible();
  await page.getByRole('button', { name: 'Clear' }).click();
  await expect(teams.nth(1)).toBeVisible();
  await expect(page.getByRole('button', { name: 'Advanced Search' })).toHaveCount(0);

  // Players have to apply to this team. Its first load fails.
  await sandbox.force('GET', 'teams/:id/squad', { status: 500, times: 1 });
  await page.getByRole('button', { name: /Sierra Falcons/ }).click();
  await page.getByRole('button', { name: 'TRY AGAIN' }).click();
  await sandbox.force('POST', 'teams/:id/transfers/apply', { status: 500, times: 1 });
  await page.getByRole('button', { name: 'APPLY' }).click();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await page.getByRole('button', { name: 'APPLY' }).click();
  await page.getByRole('button', { name: 'CANCEL' }).click();
  await page.getByRole('button', { name: 'APPLY' }).click();
  // As if the request had arrived twice: the first one was carried out, the second one refused.
  await sandbox.force('POST', 'teams/:id/transfers/cancel', { refusal: { error: 'Too late' }, played: true, times: 1 });
  await page.getByRole('button', { name: 'CANCEL' }).click();
  await expect(page.getByRole('button', { name: 'APPLY' })).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();

  await search.fill('harbor');
  await search.press('Enter');
  await expect(teams).toHaveCount(1);
  await teams.click();
  await page.getByRole('button', { name: 'JOIN' }).dblclick();
  await expect(page.getByText('You are now playing for')).toBeVisible();
  await page.getByRole('button', { name: 'CONTINUE' }).click();
  await expect(page.getByText('You are now playing for')).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Team', exact: true })).toBeVisible();

  const { requests } = await sandbox.log();
  const joins = requests.filter(({ path }) => path.endsWith('/join'));
  expect(joins).toHaveLength(1);
});

test('a player filters the teams by country, and joins the one he sees last', async ({ signedIn, sandbox }) => {
  // His team is so small that it will be merged.
  const { page } = await signedIn('player', { clubId: 11 });
  await page.getByRole('button', { name: 'Team, New' }).click();
  await page.getByRole('button', { name: /will be merged/ }).click();
  await page.getByRole('button', { name: 'TRANSFERS' }).click();

  await page.getByRole('button', { name: 'Advanced Search' }).click();
  await page.getByRole('button', { name: /Team Country/ }).click();
  await expect(page.getByRole('button', { name: 'RESET' })).toHaveCount(0);
  await page.getByRole('button', { name: 'Romania' }).click();
  // He goes on choosing while the first search runs, and still when it has ended.
  const finishSearch = await holdBack(page, /teams\/search/);
  await page.getByRole('button', { name: 'APPLY' }).click();
  await page.getByRole('button', { name: /Status/ }).click();
  await finishSearch();
  await page.getByRole('button', { name: 'Open' }).click();
  await page.getByRole('button', { name: 'APPLY' }).click();
  await page.getByRole('button', { name: /Carpathian Wolves/ }).click();
  await expect(page.getByRole('heading', { name: 'Carpathian Wolves' })).toBeVisible();

  // Presses the next team while the first one is still sliding away.
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('button', { name: /Black Sea Pirates/ }).click();
  await expect(page.getByRole('heading', { name: 'Black Sea Pirates' })).toBeVisible();
  await page.getByRole('button', { name: 'JOIN' }).click();
  await sandbox.force('POST', 'teams/:id/join', LOST);
  await page.getByRole('button', { name: 'CONTINUE' }).click();
  await expect(page.getByText('You are now playing for')).toBeVisible();
  await expect(page.getByText('Black Sea Pirates').last()).toBeVisible();
});

test('a player founds a team, and as its captain decides who may join', async ({ signedIn, sandbox }) => {
  const { page } = await signedIn('rich');
  await page.getByRole('button', { name: 'Team', exact: true }).click();
  await page.getByRole('button', { name: 'TRANSFERS' }).click();
  await page.getByRole('button', { name: 'TAKE OVER A TEAM' }).click();

  const name = page.getByRole('textbox', { name: 'TEAM NAME' });
  await name.fill('Carpathian Wolves');
  await page.getByRole('button', { name: 'CONTINUE' }).click();
  await expect(page.getByText('This name is already taken')).toBeVisible();
  await name.fill('Night Owls');
  await page.getByRole('button', { name: 'CONTINUE' }).click();
  await page.getByRole('checkbox', { name: /I am aware/ }).click();
  await page.getByRole('button', { name: '20' }).dblclick();
  await expect(page.getByText('Night Owls').first()).toBeVisible();

  await page.getByRole('button', { name: 'Team', exact: true }).click();
  await page.getByRole('button', { name: 'Settings' }).click();
  await page.getByRole('button', { name: 'Edit Team details' }).click();
  await page.getByRole('button', { name: 'Open (anyone can join)' }).click();
  await page.getByRole('radio', { name: 'Request (must apply first)' }).click();
  await sandbox.force('POST', 'teams/:id/details', LOST);
  await page.getByRole('button', { name: 'SAVE' }).click();
  await expect(page.getByRole('button', { name: 'Request' })).toBeVisible();
});

test('an invited friend applies to the team, and its captain approves him', async ({ signedIn, openWindow }) => {
  const { page: mara } = await signedIn('player', { name: 'Mara', facebook: true, clubId: 3, captain: true });
  await mara.getByRole('button', { name: 'Friends' }).click();
  await mara.getByRole('button', { name: 'GRANT ACCESS' }).click();
  await mara.getByRole('button', { name: 'INVITE' }).click();
  const shared = await mara.evaluate(() => window.hoopvale?.calls?.find(({ service }) => service === 'share')?.args[0]);
  await mara.getByRole('button', { name: 'Close' }).click();

  const ann = await openWindow();
  await ann.goto(Object(shared).message);
  await ann.getByRole('button', { name: 'Continue as a Guest' }).click();
  await ann.getByPlaceholder('Enter name...').fill('Annabel');
  await ann.getByRole('button', { name: 'SAVE' }).click();
  await ann.getByRole('button', { name: 'CONTINUE' }).click();
  await ann.getByRole('button', { name: /Sierra Falcons/ }).click();
  await ann.getByRole('button', { name: 'APPLY' }).click();

  await mara.getByRole('button', { name: 'Team, New' }).click();
  await mara.getByRole('button', { name: 'Approve' }).click();
  await expect(ann.getByText('has approved your request to join')).toBeVisible();
  await ann.getByRole('button', { name: 'CONTINUE' }).click();
  await expect(ann.getByText('Academy III')).toBeVisible();
});

test('a new captain manages her team; whom she kicks out is not online there', async ({ signedIn, sandbox }) => {
  const { page: boris, login } = await signedIn('captain', { name: 'Boris' });
  const { page: ann } = await signedIn('player', { name: 'Annabel', clubId: login.userTeamId });
  const openTeam = (page: Page) => page.getByRole('navigation').getByRole('button', { name: /^Team/ }).click();
  const edit = (page: Page, name: string) => page.getByRole('button', { name: `Edit: ${name}` });

  await openTeam(ann);
  await openTeam(boris);
  // Both are at the end of the squad. It opens there if a captain has member requests.
  await expect(edit(boris, 'Annabel')).toBeInViewport();
  await edit(boris, 'Annabel').click();
  await boris.getByRole('button', { name: 'MAKE CAPTAIN' }).click();
  await expect(boris.getByText('is now Captain of')).toBeVisible();

  await edit(ann, 'Boris').click();
  await ann.getByRole('button', { name: 'KICK' }).click();
  await ann.getByRole('radio', { name: 'Inactivity' }).click();
  await sandbox.force('POST', 'teams/:id/kick-out', LOST);
  await ann.getByRole('button', { name: 'OK' }).click();
  await expect(ann.getByText('has been kicked!')).toBeVisible();
  // The news has waited until she has left the team's page.
  await ann.getByRole('button', { name: 'OK' }).click();
  await ann.getByRole('button', { name: 'Close' }).click();
  await expect(ann.getByRole('heading', { name: 'YOU ARE NOW CAPTAIN!' })).toBeVisible();

  await expect(boris.getByText('You have been kicked out from')).toBeVisible();
  await boris.getByRole('button', { name: 'FIND TEAM' }).click();
  await expect(boris.getByRole('button', { name: /\d+\/30/ }).first()).toBeVisible();
  const online = async () => readState(ann, `onlineUsers.teamOnlineUsers.${login.userTeamId}`);
  await expect.poll(online).toHaveLength(1);
});
