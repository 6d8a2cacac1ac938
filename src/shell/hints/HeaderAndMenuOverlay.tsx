import { View } from 'react-native';
import { createStyles, HomeNavigationScreens, useAppSelector } from '../../core';
import { DIM_COLOR, headerBarHeight } from '../../frame';

/** Continues the darkness of Home's first hints, so that nothing around them can be pressed either. */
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
    <>
      <View style={[styles.band, styles.header]} />
      <View style={[styles.band, styles.menu]} />
    </>
  );
}

const useStyles = createStyles((scale) => ({
  band: { position: 'absolute', right: 0, left: 0, backgroundColor: DIM_COLOR },
  header: { top: 0, height: headerBarHeight(scale) },
  menu: { bottom: 0, height: scale.MENU_HEIGHT },
}));
