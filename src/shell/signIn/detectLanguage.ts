import { ACTIVE_LANGUAGES, catchHandler, chooseLanguage, isOutcomeUnknown, readLanguage } from '../../core';
import { getLocale } from '../../platform/device';
import { getTranslations } from '../api';

/** Speaks the device's language to a player who has not chosen one; the game's own texts are English. */
export const detectLanguage = async () => {
  if (await readLanguage()) return;
  const locale = getLocale();
  if (locale === 'en' || !Object.hasOwn(ACTIVE_LANGUAGES, locale)) return;
  try {
    const { translations } = await getTranslations(locale);
    await chooseLanguage(locale, translations);
  } catch (error) {
    if (isOutcomeUnknown(error)) throw error;
    catchHandler(error, `translations?lang=${locale}`);
  }
};
