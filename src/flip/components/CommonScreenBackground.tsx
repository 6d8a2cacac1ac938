import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createStyles, IMAGES, useSpecialSeasonImage } from '../../core';
import { hairline, PictureBackground } from '../../ui';

/** Behind every game screen; its content ends just under the upper edge of the bottom menu. */
export function CommonScreenBackground({ children }: { children?: ReactNode }) {
  const styles = useStyles();
  return (
    <PictureBackground name={useSpecialSeasonImage(IMAGES.HOMESCREEN_BG)} resizeMode="stretch" style={styles.screen}>
      <View style={styles.content}>{children}</View>
    </PictureBackground>
  );
}

const useStyles = createStyles(({ MENU_HEIGHT }) => ({
  screen: { flex: 1, overflow: 'hidden' },
  content: { flex: 1, marginBottom: MENU_HEIGHT - 2 * hairline },
}));
