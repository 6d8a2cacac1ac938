import { ownName } from './playerOfWindow';
import type { Pair } from './storage';

export type { Pair };

const { localStorage } = window;

const WINDOW = ownName('window');
// Held until the window is closed. A page from an address that is not secure has no locks.
const locks: LockManager | undefined = globalThis.navigator?.locks;
void locks?.request(WINDOW, { mode: 'shared' }, () => new Promise(() => undefined));

/** Whether another window of this browser lives on the same store, and so on the same session. */
export const isStoreShared = async () => {
  const { held = [] } = (await locks?.query()) ?? {};
  return held.filter(({ name }) => name === WINDOW).length > 1;
};

export const getItem = async (key: string) => localStorage.getItem(ownName(key));
export const setItem = async (key: string, value: string) => localStorage.setItem(ownName(key), value);
export const removeItem = async (key: string) => localStorage.removeItem(ownName(key));

export const multiGet = (keys: readonly string[]) => Promise.all(keys.map(getItem));

export const multiSet = async (pairs: readonly Pair[]) => {
  for (const [key, value] of pairs) localStorage.setItem(ownName(key), value);
};

export const multiRemove = async (keys: readonly string[]) => {
  for (const key of keys) localStorage.removeItem(ownName(key));
};

/** The game's own keys hold no colon: one with a colon is another player's, or a secret. */
export const getAllKeys = async (): Promise<readonly string[]> =>
  Object.keys(localStorage)
    .filter((name) => name.startsWith(ownName('')))
    .map((name) => name.slice(ownName('').length))
    .filter((key) => !key.includes(':'));
