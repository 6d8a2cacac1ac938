import { useEffect, useState } from 'react';
import { Platform, StyleSheet, Text, View } from 'react-native';
import {
  initialWindowMetrics,
  SafeAreaProvider,
  SafeAreaView,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import {
  ACTIVE_COMPETITION_TYPES,
  competitionOf,
  createStyles,
  DEV_MODE,
  ENV_NAME,
  forgetBrontelSession,
  markAllStale,
  reloadStaleViews,
  notchPadding,
  type PictureName,
  resetDimensions,
} from './core';
import { setUpHttp } from './core/server/httpRules';
import { connectStore } from './core/state';
// They hand in the team logos that texts show.
import './emblems';
import { KeyboardProvider } from './platform/keyboard';
import { hideSplashScreen, hideStatusBar } from './platform/systemBars';
import { modals } from './modals';
import { screens } from './screens';
import { AppsFlyer, AuthNavigation, CrashGuard, GoogleDMA, LocalNotificationsCancel, startGame } from './shell';
import { store } from './store';
import {
  AppStateHandler,
  GameFrame,
  gameView,
  ICONS,
  preloadPictures,
  useGameFonts,
  WebLayout,
  WindowGround,
} from './ui';

connectStore(store);
setUpHttp();

/** Hands the safe area to the scaling, so that every size follows it. */
function ConfigInsets() {
  const { top, bottom } = useSafeAreaInsets();
  useEffect(() => {
    if (top === notchPadding.top && bottom === notchPadding.bottom) return;
    notchPadding.setTop(top);
    notchPadding.setBottom(bottom);
    resetDimensions();
  }, [top, bottom]);
  return null;
}

function DevModeInfo() {
  const styles = useStyles();
  return (
    <View style={styles.environment}>
      <Text style={styles.environmentName}>{ENV_NAME}</Text>
    </View>
  );
}

const comeBack = () => {
  markAllStale();
  reloadStaleViews();
};

/** Once the connection is lost, a browser could not load the pictures of the dialog that says so. */
const FAILURE_PICTURES: PictureName[] = ['bg_blured_field', ICONS.BROKEN_BALL.uri];

/** The steel of most dialogs, and the cards of competitions: loaded with the first of them, they would appear after the rest. */
const DIALOG_PICTURES: PictureName[] = [
  'modal_header_plate',
  'panel_folds',
  'window_corner_gold',
  'window_corner_steel',
  'window_crest_gold',
  'window_crest_steel',
  ...ACTIVE_COMPETITION_TYPES.flatMap((type) => {
    const { ground, missed } = competitionOf(type)?.card ?? {};
    return [ground, missed].filter((name) => name !== undefined);
  }),
];

const preloadDialogs = () => {
  const timer = setTimeout(() => void preloadPictures([...FAILURE_PICTURES, ...DIALOG_PICTURES]), 2000);
  return () => clearTimeout(timer);
};

export function App() {
  // Begins with the first drawing, while the fonts are still loading. A push message loads this file too, but draws nothing.
  useState(startGame);
  const fontsReady = useGameFonts();
  useEffect(() => {
    void forgetBrontelSession();
  }, []);
  useEffect(preloadDialogs, []);
  useEffect(() => {
    if (!fontsReady) return;
    hideStatusBar();
    hideSplashScreen();
  }, [fontsReady]);

  const game = (
    <Provider store={store}>
      <WindowGround>
        <ConfigInsets />
        <GameFrame ref={gameView}>
          <CrashGuard>
            <AuthNavigation modals={modals} screens={screens} />
          </CrashGuard>
        </GameFrame>
        <AppStateHandler onAppResume={comeBack} />
        <LocalNotificationsCancel />
        <AppsFlyer />
        <GoogleDMA />
        {DEV_MODE && <DevModeInfo />}
      </WindowGround>
    </Provider>
  );
  // Only now: what is made above has brought in the game's code, while the fonts were on their way.
  if (!fontsReady) return null;
  return (
    <WebLayout>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <KeyboardProvider preload={false}>
          {Platform.OS === 'android' ? <SafeAreaView style={fixed.game}>{game}</SafeAreaView> : game}
        </KeyboardProvider>
      </SafeAreaProvider>
    </WebLayout>
  );
}

const fixed = StyleSheet.create({ game: { flex: 1, backgroundColor: 'black' } });

const useStyles = createStyles(({ vspt, text }) => ({
  environment: { position: 'absolute', top: vspt(1), right: vspt(1), pointerEvents: 'none' },
  environmentName: text.h8,
}));
