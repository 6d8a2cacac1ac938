import { useEffect } from 'react';
import {
  catchHandler,
  dispatch,
  LOCALE_LAST_UPDATED_PERIOD,
  mentionFailure,
  readLanguage,
  readState,
  setLanguage,
} from '../../core';
import { changeLanguage } from '../../profile';
import { AppStateHandler } from '../../ui';
import { getTranslations } from '../api';
import { deviceLocale, loadLanguage } from '../ownLanguage';

/** English needs no translations. */
const setDeviceTranslations = async () => {
  const locale = deviceLocale();
  if (locale === 'en') return;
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
