import { catchHandler, isOutcomeUnknown, readLanguage } from '../../core';
import { getTranslations } from '../api';
import { deviceLocale, loadLanguage } from '../ownLanguage';

/** Sets the device's language if the player has not chosen one. */
export const detectLanguage = async () => {
  if (await readLanguage()) return;
  const locale = deviceLocale();
  // English needs no translations.
  if (locale === 'en') return;
  try {
    await loadLanguage(locale, getTranslations(locale));
  } catch (error) {
    if (isOutcomeUnknown(error)) throw error;
    catchHandler(error, `translations?lang=${locale}`);
  }
};
