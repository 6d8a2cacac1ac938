import { StyleSheet, View } from 'react-native';
import { createStyles, HomeNavigationScreens, useAppSelector } from '../../core';
import { DIM_COLOR, headerBarHeight } from '../../frame';
import { Layer } from '../../ui';

/** Darkens the header and the menu during Home's first hints, and blocks presses there. */
export function HeaderAndMenuOverlay() {
  const styles = useStyles();
  const isShown = useAppSelector(
    ({ navigation, userAccount, guidedFtue: { steps } }) =>
      navigation.screen === HomeNavigationScreens.Home &&
      userAccount.academyLevel === 1 &&
      !(steps.scrollHint && steps.joinFirstAcademyHint),
  );
  if (!isShown) return null;
  return (
    <Layer part="hint" spares={['screen']} style={styles.layer}>
      <View style={[styles.band, styles.header]} />
      <View style={[styles.band, styles.menu]} />
    </Layer>
  );
}

const useStyles = createStyles((scale) => ({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  band: { position: 'absolute', right: 0, left: 0, backgroundColor: DIM_COLOR },
  header: { top: 0, height: headerBarHeight(scale) },
  menu: { bottom: 0, height: scale.MENU_HEIGHT },
}));
