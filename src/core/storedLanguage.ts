import type { Translation } from '../protocol';
import { getItem, setItem } from '../platform/storage';
import { setLanguage } from './slices/lang';
import { dispatch } from './state';
import { parseJson } from './utilities/parseJson';
import { translate } from './utilities/texts';

/** The key under which the device keeps its language, log-outs included. */
export const LANGUAGE_KEY = 'lang';

interface StoredLanguage {
  locale: string;
  translations: Translation[];
  /** When they were fetched, in ms. */
  updatedAt: number;
}

/** Null for a value that is missing or cannot be used. */
export const parseLanguage = (text: string | null): StoredLanguage | null => {
  const { locale, translations, updatedAt } = parseJson<Partial<StoredLanguage>>(text) ?? {};
  if (typeof locale !== 'string' || !Array.isArray(translations)) return null;
  return { locale, translations, updatedAt: Number(updatedAt) || 0 };
};

export const readLanguage = async () => parseLanguage(await getItem(LANGUAGE_KEY));

/** Shows the game in this language, now and after a restart. An answer without its texts has failed. */
export const chooseLanguage = async (locale: string, translations?: Translation[]) => {
  if (!translations) throw new Error(translate('Network Error. Please try again'));
  dispatch(setLanguage({ locale, translations }));
  await setItem(LANGUAGE_KEY, JSON.stringify({ locale, translations, updatedAt: Date.now() }));
};
