import type { Page } from '@playwright/test';
import type { Controls } from '../sandbox/controls';
import { dispatch, navigate, readState } from './insides';

interface Window {
  page: Page;
  playerId?: number;
}

/** What a step works with: its window, and the windows of other players by name. The first one is called "me". */
export interface Scene extends Window {
  sandbox: Controls;
  windows: Record<string, Window>;
  /** `who` is written as on the command line: player{"gold":5} */
  openWindow: (who: string) => Promise<Window>;
}

const PATIENCE = 15_000;

/** The first visible thing with this name, found as a screen reader finds it. */
const named = (page: Page, name: string) =>
  page
    .getByRole('button', { name })
    .or(page.getByRole('tab', { name }))
    .or(page.getByRole('link', { name }))
    .or(page.getByLabel(name))
    .or(page.getByText(name))
    .and(page.locator(':not([inert] *)'))
    .filter({ visible: true })
    .first();

const split = (text: string, parts: number) => {
  const words = text.split(':');
  return [...words.slice(0, parts - 1), words.slice(parts - 1).join(':')];
};

const steps: Record<string, (rest: string, scene: Scene) => Promise<unknown>> = {
  // tap:Gold, tap:200,400
  tap: (what, { page }) => {
    const [x, y] = what.split(',').map(Number);
    return x && y ? page.mouse.click(x, y) : named(page, what).click({ timeout: PATIENCE });
  },
  // hold:Hello presses for 0.7 seconds
  hold: (what, { page }) => named(page, what).click({ delay: 700, timeout: PATIENCE }),
  // press:OK presses the button with exactly this name, tap:OK the first thing whose name contains it
  press: (name, { page }) => page.getByRole('button', { name, exact: true }).last().click({ timeout: PATIENCE }),
  // fill:Your name=Ana
  fill: (text, { page }) => {
    const [field = '', value = ''] = text.split('=');
    return page.getByLabel(field).or(page.getByPlaceholder(field)).first().fill(value);
  },
  // type:Hi @jo writes where the cursor is, key by key
  type: (text, { page }) => page.keyboard.type(text),
  // key:Enter, key:Enter,700 holds it down
  key: (text, { page }) => {
    const [key = '', delay = 0] = text.split(',');
    return page.keyboard.press(key, { delay: Number(delay) });
  },
  // keyboard:12 presses the tab key twelve times and prints what it reaches
  keyboard: async (count, { page }) => {
    for (let step = 0; step < Number(count); step++) {
      await page.keyboard.press('Tab');
      const focused = page.locator(':focus');
      console.log((await focused.count()) ? await focused.ariaSnapshot() : '(nothing)');
    }
  },
  // see:LOADED waits until this text is visible
  see: (text, { page }) => named(page, text).waitFor({ timeout: PATIENCE }),
  wait: (ms, { page }) => page.waitForTimeout(Number(ms)),
  // scroll:300 scrolls down in the middle of the screen
  scroll: async (by, { page }) => {
    const { width = 0, height = 0 } = page.viewportSize() ?? {};
    await page.mouse.move(width / 2, height / 2);
    await page.mouse.wheel(0, Number(by));
    await page.waitForTimeout(300);
  },
  // drag:200,600,200,300
  drag: async (points, { page }) => {
    const [x = 0, y = 0, toX = 0, toY = 0] = points.split(',').map(Number);
    await page.mouse.move(x, y);
    await page.mouse.down();
    await page.mouse.move(toX, toY, { steps: 12 });
    await page.mouse.up();
  },
  shot: (path, { page }) => page.screenshot({ path }),
  // text prints everything on the screen that a screen reader can read
  text: async (_, { page }) => console.log(await page.locator('body').ariaSnapshot()),

  // go:Match:{"matchId":1}
  go: async (text, { page }) => {
    const [screen = '', params] = split(text, 2);
    await navigate(page, screen, JSON.parse(params || '{}'));
    await page.waitForTimeout(700);
  },
  // modal:error:{"message":"No"}
  modal: async (text, { page }) => {
    const [type, data] = split(text, 2);
    await dispatch(page, { type: 'bring_modal', payload: { type, data: JSON.parse(data || '{}') } });
    await page.waitForTimeout(700);
  },
  // do:{"type":"…","payload":…}
  do: (action, { page }) => dispatch(page, JSON.parse(action)),
  // raise:keyboard:300 reports an event of the phone, here a keyboard of this height
  raise: (text, { page }) => {
    const [event = '', data] = split(text, 2);
    return page.evaluate(([name, value]) => window.hoopvale?.raise?.(name, value), [event, JSON.parse(data || 'null')]);
  },
  // state:userAccount.energyData
  state: async (path, { page }) => console.log(path, JSON.stringify(await readState(page, path), null, 2)),

  // route:POST:teams/:id/join:500, route:GET:home:{"delay":3000}
  route: (text, { sandbox }) => {
    const [, method, path = '', force = ''] = /^(GET|POST|\*):(.+?):(\d+|\{.*\})$/.exec(text) ?? [];
    if (!path) throw new Error('Write route:POST:teams/:id/join:500');
    return sandbox.force(
      method as 'GET' | 'POST',
      path,
      force[0] === '{' ? JSON.parse(force) : { status: Number(force) },
    );
  },
  // late:300 delays live events by 300 ms; lean leaves out of answers what may be absent, until lean:off
  late: (ms, { sandbox }) => sandbox.late(Number(ms)),
  lean: (off, { sandbox }) => sandbox.lean(off !== 'off'),
  season: (number, { sandbox }) => sandbox.season(Number(number)),
  // matchday:21, pace:{"round":10,"play":5} in seconds, overtime for the running matches
  matchday: (day, { sandbox }) => sandbox.matchday(Number(day)),
  pace: (pace, { sandbox }) => sandbox.pace(JSON.parse(pace)),
  overtime: (_, { sandbox }) => sandbox.overtime(),
  clock: (seconds, { sandbox }) => sandbox.moveClock(Number(seconds)),
  patch: (patch, { sandbox, playerId = 0 }) => sandbox.patch(playerId, JSON.parse(patch)),
  // buy:{"packId":103} in the web shop
  buy: (bought, { sandbox, playerId = 0 }) => sandbox.purchase(playerId, JSON.parse(bought)),
  // send:private-user.<me>:UserAlertCreated:{"type":9}
  send: (text, { sandbox }) => {
    const [channel = '', event = '', data] = split(text, 3);
    return sandbox.send(channel, { event, data: JSON.parse(data || 'null') });
  },
  reload: (_, { page }) => page.reload(),
  // leave closes the game in this window, enter opens it again
  leave: (_, { page }) => page.goto('about:blank'),
  enter: (_, { page }) => page.goto('/'),

  // window:ann:player{"opponentOf":<me>} opens a window for another player, window:me returns to the first
  window: async (text, scene) => {
    const [name = '', who] = split(text, 2);
    if (who) scene.windows[name] = await scene.openWindow(who);
    Object.assign(scene, scene.windows[name]);
  },
};

export async function take(step: string, scene: Scene) {
  const [name = '', rest = ''] = split(step, 2);
  const action = steps[name];
  if (!action) throw new Error(`Unknown step. There are: ${Object.keys(steps).join(', ')}`);
  const withIds = rest.replace(/<(\w+)>/g, (written, who: string) => String(scene.windows[who]?.playerId ?? written));
  await action(withIds, scene);
}
