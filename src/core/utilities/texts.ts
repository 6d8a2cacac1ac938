import type { Translation } from '../../protocol';
import { readState } from '../state';

const indexes = new WeakMap<readonly Translation[], ReadonlyMap<string, string>>();

/** The first entry of a key counts; undefined where the list has none. Every text on the screen asks on each draw. */
export const findTranslation = (translations: readonly Translation[], key: string) => {
  let index = indexes.get(translations);
  if (!index) {
    index = new Map([...translations].reverse().map((translation) => [translation.key, translation.value]));
    indexes.set(translations, index);
  }
  return index.get(key);
};

/** For plain code, at the moment it needs the text; views use `useTranslation` or the translation view. */
export const translate = (key: string): string => findTranslation(readState().lang.translations, key) || key;

export const shortString = (text: string, max: number) => (text.length > max ? `${text.slice(0, max - 3)}...` : text);

/** An age as a count and the text that takes it as "#number#". */
export const formatTimeStatus = (seconds: number) => {
  if (seconds < 3600) return { time: Math.max(1, Math.floor(seconds / 60)), status: '#number#m ago' };
  if (seconds < 86400) return { time: Math.floor(seconds / 3600), status: '#number#h ago' };
  return { time: Math.floor(seconds / 86400), status: '#number#d ago' };
};
