import { ACTIVE_LANGUAGES, catchHandler, chooseLanguage, isOutcomeUnknown, readLanguage } from '../../core';
import { getLocale } from '../../platform/device';
import { getTranslations } from '../api';

/** Sets the device's language if the player has not chosen one. */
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
