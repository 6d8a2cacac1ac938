import type { Translation } from '../../protocol';
import { readState } from '../state';

const indexes = new WeakMap<readonly Translation[], ReadonlyMap<string, string>>();

/** The first entry of a key counts. Cached, since every text looks up its translation on each render. */
export const findTranslation = (translations: readonly Translation[], key: string) => {
  let index = indexes.get(translations);
  if (!index) {
    index = new Map([...translations].reverse().map((translation) => [translation.key, translation.value]));
    indexes.set(translations, index);
  }
  return index.get(key);
};

/** For code outside views; call it when the text is needed, as the language may change. */
export const translate = (key: string): string => findTranslation(readState().lang.translations, key) || key;

export const shortString = (text: string, max: number) => (text.length > max ? `${text.slice(0, max - 3)}...` : text);

/** An age as a number and the text that contains it as "#number#". */
export const formatTimeStatus = (seconds: number) => {
  if (seconds < 3600) return { time: Math.max(1, Math.floor(seconds / 60)), status: '#number#m ago' };
  if (seconds < 86400) return { time: Math.floor(seconds / 3600), status: '#number#h ago' };
  return { time: Math.floor(seconds / 86400), status: '#number#d ago' };
};
