import { ownName } from './playerOfWindow';
import type { Pair } from './storage';

export type { Pair };

const { localStorage } = window;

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
