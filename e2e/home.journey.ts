import type { Page } from '@playwright/test';
import { INITIAL_GUIDED_FTUE_STEPS } from '../src/core/slices/guidedFtue';
import type { AcademyScreen } from '../src/flip/academyScreen.slice';
import { type GetAnswer, type HomeAcademy, OUTCOME_TYPES } from '../src/protocol';
import { expect, test } from './ground';
import { readState } from './insides';

const GAIN = 10;

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

/** Flips as soon as the cards are closed, unless the race is over. */
const flip = async (page: Page) => {
  const state = async () => {
    const { academy, flipAnimationStep } = (await readState(page, 'academyScreen')) as AcademyScreen;
    if (academy.finished) return 'over';
    return flipAnimationStep === 0 && (await readState(page, 'common.flipButtonEnabled')) ? 'ready' : 'busy';
  };
  await expect.poll(state).not.toBe('busy');
  const isReady = (await state()) === 'ready';
  if (isReady) await press(page, 'TRAIN');
  return isReady;
};

/** Drags the page down as a player does. */
const dragDown = async (page: Page) => {
  // The game ignores a press right after something has appeared: waits until the place takes one.
  await page.getByText('You must train before helping your teammates in matches.').click({ trial: true });
  await page.mouse.move(200, 300);
  await page.mouse.down();
  await page.mouse.move(200, 500, { steps: 5 });
  await page.mouse.up();
};

/** Sends flips directly to the server, until one more possession card wins the race. */
const catchUp = async ({ request }: Page, token: string, { id }: HomeAcademy, playerId: number) => {
  const options = { headers: { Authorization: `Bearer ${token}` }, data: { multiplier: 1 } };
  for (;;) {
    const answer = await request.get(`/api/academy-training/${id}`, options);
    const { academy }: GetAnswer<`academy-training/${number}`> = await answer.json();
    const own = academy.players.find(({ user }) => user.id === playerId)?.possession ?? 0;
    if (own + GAIN > (academy.players[0]?.possession ?? 0)) return;
    await request.post(`/api/academy-training/${id}`, options);
  }
};

test('the guide leads a new player through the three academies to his first training', async ({
  signedIn,
  sandbox,
}) => {
  const { page, token, login } = await signedIn('academy', { nextShots: [true] });
  const { id } = login.user;
  // The game saves the steps of its guide when it is left, so a test can set them only after that.
  await page.goto('/favicon.ico');
  const steps = [`guidedFtue_${id}`, JSON.stringify(INITIAL_GUIDED_FTUE_STEPS)] as const;
  await page.evaluate(([key, value]) => localStorage.setItem(key, value), steps);
  await page.goto('/');

  await expect(page.getByText('You must train before helping your teammates in matches.')).toBeInViewport();
  await dragDown(page);
  await expect(page.getByText('promoted to the Squad.')).toBeInViewport();

  const learn = async (lesson: string) => {
    await flip(page);
    await expect(page.getByText(lesson)).toBeVisible();
    await press(page, 'OK');
  };
  const nearlyWin = async (level: number) => {
    const academies = (await readState(page, 'homeScreen.academies')) as HomeAcademy[];
    const academy = academies.find((one) => one.level === level);
    if (academy) await catchUp(page, token, academy, id);
  };
  await press(page, 'JOIN');
  await press(page, 'START');
  await learn('helps you grow your');
  await learn('helps you overtake opponents');
  await learn('protect you whenever');
  await learn("at your opponent's basket");
  await press(page, 'Centre');
  await press(page, 'COLLECT');
  await learn('Help teammates by sending them');
  await page.getByRole('button', { name: 'Centre' }).click();
  await sandbox.patch(id, {
    level: 50,
    energy: 100,
    nextOutcomes: Array<number>(50).fill(OUTCOME_TYPES.OUTCOME_POSSESSION),
  });
  await nearlyWin(1);
  await press(page, 'CONTINUE');

  await page.addLocatorHandler(page.getByRole('heading', { name: 'LEVEL UP!' }), () => press(page, 'COLLECT'));
  const win = async () => {
    while (await flip(page));
    await press(page, 'CONTINUE');
    await press(page, 'COLLECT');
    await expect(page.getByText('Keep going!')).toBeVisible();
    await page.getByRole('button', { name: 'COLLECT' }).last().click();
  };
  await win();
  for (const level of [2, 3]) {
    await nearlyWin(level);
    await press(page, 'JOIN');
    await press(page, 'START');
    await win();
  }
  await expect(page.getByText('LIVE MATCH')).toBeVisible();
  await press(page, 'COLLECT');
  await expect(page.getByRole('button', { name: 'Training' }).first()).toBeVisible();
});
