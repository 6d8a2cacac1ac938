import { useEffect } from 'react';
import {
  ACTIVE_LANGUAGES,
  catchHandler,
  chooseLanguage,
  dispatch,
  LOCALE_LAST_UPDATED_PERIOD,
  mentionFailure,
  readLanguage,
  readState,
  setLanguage,
} from '../../core';
import { getLocale } from '../../platform/device';
import { changeLanguage } from '../../profile';
import type { Translation } from '../../protocol';
import { AppStateHandler } from '../../ui';
import { getTranslations } from '../api';

/** Loads a language, unless the player chooses another one meanwhile. */
const loadLanguage = async (locale: string, request: Promise<{ translations: Translation[] }>) => {
  const { lang } = readState();
  const { translations } = await request;
  if (readState().lang === lang) await chooseLanguage(locale, translations);
};

/** English needs no translations. */
const setDeviceTranslations = async () => {
  const locale = getLocale();
  if (locale === 'en' || !Object.hasOwn(ACTIVE_LANGUAGES, locale)) return;
  const request = changeLanguage(locale).then((answer) => {
    if (answer.success) return answer;
    throw new Error(answer.error);
  });
  await loadLanguage(locale, request).catch((error: unknown) =>
    catchHandler(error, 'user/change-language', { lang: locale }, mentionFailure),
  );
};

const updateDeviceTranslations = (locale: string) =>
  loadLanguage(locale, getTranslations(locale)).catch((error: unknown) =>
    catchHandler(error, `translations?lang=${locale}`, null, mentionFailure),
  );

const checkLanguage = async () => {
  const stored = await readLanguage();
  if (!stored) return setDeviceTranslations();
  const { locale, translations, updatedAt } = stored;
  if (locale === 'en') return;
  if (locale !== readState().lang.locale) dispatch(setLanguage({ locale, translations }));
  const age = Math.floor((Date.now() - updatedAt) / 1000);
  if (age > LOCALE_LAST_UPDATED_PERIOD) await updateDeviceTranslations(locale);
};

const check = () => void checkLanguage().catch(() => undefined);

/** Keeps the game's texts in the player's language up to date. */
export function UserLanguage() {
  useEffect(check, []);
  return <AppStateHandler onAppResume={check} />;
}
