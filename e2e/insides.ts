import type { Page } from '@playwright/test';

interface Fiber {
  memoizedProps?: Partial<Insides>;
  child?: Fiber;
  sibling?: Fiber;
}
interface Insides {
  store: { dispatch: (action: unknown) => void; getState: () => unknown };
  navigation: { navigate: (screen: string, params?: object) => void };
}

/** Finds the game's store or navigation in React's data about the page. Of several, the innermost one counts. */
const find = <Name extends keyof Insides>(name: Name): Insides[Name] => {
  const root: Record<string, Fiber> = Object(document.getElementById('root'));
  const key = Object.keys(root).find((each) => each.startsWith('__reactContainer$')) ?? '';
  const open = [root[key]];
  let found: Insides[Name] | undefined;
  while (open.length) {
    const fiber = open.pop();
    if (!fiber) continue;
    found = fiber.memoizedProps?.[name] ?? found;
    open.push(fiber.sibling, fiber.child);
  }
  if (!found) throw new Error(`The page has no ${name} yet.`);
  return found;
};

export const dispatch = async (page: Page, action: unknown) => {
  const store = await page.evaluateHandle(find<'store'>, 'store' as const);
  await store.evaluate((found, sent) => found.dispatch(sent), action);
};

/** A part of the state by its path, "userAccount.energyData". */
export const readState = async (page: Page, path: string) => {
  const store = await page.evaluateHandle(find<'store'>, 'store' as const);
  const state = await store.evaluate((found) => found.getState());
  return path.split('.').reduce<unknown>((part, key) => Object(part)[key], state);
};

export const navigate = async (page: Page, screen: string, params?: object) => {
  const navigation = await page.evaluateHandle(find<'navigation'>, 'navigation' as const);
  await navigation.evaluate((found, to) => found.navigate(to.screen, to.params), { screen, params });
};
