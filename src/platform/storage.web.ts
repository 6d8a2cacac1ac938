import { storagePrefix } from './playerOfWindow';
import type { Pair } from './storage';

export type { Pair };

const ROOT = `game.${storagePrefix}`;
const { localStorage } = window;

export const getItem = async (key: string) => localStorage.getItem(ROOT + key);
export const setItem = async (key: string, value: string) => localStorage.setItem(ROOT + key, value);
export const removeItem = async (key: string) => localStorage.removeItem(ROOT + key);

export const multiGet = (keys: readonly string[]) => Promise.all(keys.map(getItem));

export const multiSet = async (pairs: readonly Pair[]) => {
  for (const [key, value] of pairs) localStorage.setItem(ROOT + key, value);
};

export const multiRemove = async (keys: readonly string[]) => {
  for (const key of keys) localStorage.removeItem(ROOT + key);
};

export const getAllKeys = async (): Promise<readonly string[]> =>
  Object.keys(localStorage)
    .filter((name) => name.startsWith(ROOT))
    .map((name) => name.slice(ROOT.length));
