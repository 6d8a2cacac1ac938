import { ACTIVE_LANGUAGES, chooseLanguage, readLanguage, readState } from '../core';
import { getLocale } from '../platform/device';
import type { Translation } from '../protocol';

/** The device's language; English if the game does not speak it. */
export const deviceLocale = () => {
  const locale = getLocale();
  return Object.hasOwn(ACTIVE_LANGUAGES, locale) ? locale : 'en';
};

/** What the player has chosen, else the device's language, even if its texts have not come yet. */
export const ownLocale = async () => (await readLanguage().catch(() => null))?.locale ?? deviceLocale();

/** Loads a language, unless the player chooses another one meanwhile. */
export const loadLanguage = async (locale: string, request: Promise<{ translations: Translation[] }>) => {
  const { lang } = readState();
  const { translations } = await request;
  if (readState().lang === lang) await chooseLanguage(locale, translations);
};
