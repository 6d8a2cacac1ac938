import { NavigationContainer } from '@react-navigation/native';
import { type ComponentType, useEffect } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Provider } from 'react-redux';
import { createStyles, updateNow } from '../core';
import { connectStore } from '../core/state';
import { store } from '../store';
import { useGameFonts } from '../ui';
import { Buttons } from './sections/Buttons';
import { Countdowns } from './sections/Countdowns';
import { Editors, Logos, Players } from './sections/Emblems';
import { Frame } from './sections/Frame';
import { Icons } from './sections/Icons';
import { Layers } from './sections/Layers';
import { Motion } from './sections/Motion';
import { Texts } from './sections/Texts';
import { TierCards } from './sections/TierCards';
import { Widgets } from './sections/Widgets';

/** Each can be opened alone: `?section=buttons`. */
const sections: Record<string, ComponentType> = {
  buttons: Buttons,
  texts: Texts,
  icons: Icons,
  widgets: Widgets,
  countdowns: Countdowns,
  layers: Layers,
  motion: Motion,
  frame: Frame,
  logos: Logos,
  players: Players,
  editors: Editors,
  tierCards: TierCards,
};

connectStore(store);

/** Everything the game is drawn with, in all its states, on one page. */
export function Gallery() {
  const fontsReady = useGameFonts();
  const styles = useStyles();
  const chosen = new URLSearchParams(window.location.search).get('section');

  useEffect(() => {
    const clock = setInterval(() => store.dispatch(updateNow()), 1000);
    return () => clearInterval(clock);
  }, []);

  if (!fontsReady) return null;
  return (
    <Provider store={store}>
      <NavigationContainer>
        <ScrollView style={fixed.page} contentContainerStyle={styles.content}>
          {Object.entries(sections)
            .filter(([name]) => !chosen || name === chosen)
            .map(([name, Section]) => (
              <View key={name} testID={name}>
                <Text style={styles.title} accessibilityRole="header">
                  {name}
                </Text>
                <Section />
              </View>
            ))}
        </ScrollView>
      </NavigationContainer>
    </Provider>
  );
}

const fixed = StyleSheet.create({ page: { flex: 1, backgroundColor: 'rgb(20, 22, 31)' } });

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  content: { paddingHorizontal: hspt(12), paddingBottom: vspt(20) },
  title: { ...text.h5, marginTop: vspt(8), marginBottom: vspt(4), textTransform: 'capitalize' },
}));
