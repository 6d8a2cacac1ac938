import { useState } from 'react';
import { Text } from 'react-native';
import {
  ACTIVE_LANGUAGES,
  carryOut,
  chooseLanguage,
  createStyles,
  readState,
  tellFailure,
  thisPage,
  useAppSelector,
  useScale,
} from '../../core';
import { SettingsBarLayout } from '../../frame';
import type { Translation } from '../../protocol';
import { CheckIcon, LoadingModal } from '../../ui';
import { changeLanguage } from '../api';
import { ProfilePage } from '../ProfilePage';
import { SettingsPageContent } from './SettingsPageContent';

const speak = async (locale: string) => {
  const page = thisPage();
  const former = readState().lang.locale;
  const route = 'user/change-language';
  const take = async (answer?: { translations: Translation[] }) => {
    // Told that there is no answer, he may have chosen English, which needs none.
    if (readState().lang.locale !== former) return;
    await chooseLanguage(locale, answer?.translations).catch((error) => tellFailure(error, route, page));
  };
  const done = await carryOut({
    name: `language ${locale}`,
    sets: 'language',
    request: () => changeLanguage(locale),
    onLate: take,
  });
  if (done) await take(done.answer);
};

function Languages() {
  const styles = useStyles();
  const { vspt } = useScale();
  const chosen = useAppSelector(({ lang }) => lang.locale);
  const [isLoading, setIsLoading] = useState(false);

  const choose = async (locale: string) => {
    if (isLoading || locale === readState().lang.locale) return;
    // English needs no request: its texts are part of the game.
    if (locale === 'en') return chooseLanguage(locale, []);
    setIsLoading(true);
    await speak(locale);
    setIsLoading(false);
  };

  return (
    <>
      <SettingsPageContent>
        {Object.entries(ACTIVE_LANGUAGES).map(([locale, name]) => (
          <SettingsBarLayout key={locale} onPress={() => choose(locale)} isChosen={locale === chosen}>
            <Text style={styles.name}>{name}</Text>
            {locale === chosen && <CheckIcon propStyles={{ height: vspt(8) }} />}
          </SettingsBarLayout>
        ))}
      </SettingsPageContent>
      <LoadingModal isLoading={isLoading} />
    </>
  );
}

export function LanguageList() {
  return <ProfilePage flag="languageList">{() => <Languages />}</ProfilePage>;
}

const useStyles = createStyles(({ hspt, text }) => ({
  name: { ...text.p7, flex: 1, marginLeft: hspt(18), textAlign: 'left' },
}));
