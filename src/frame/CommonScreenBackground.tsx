import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createStyles, useSpecialSeasonImage } from '../core';
import { hairline, PictureBackground } from '../ui';

/** Behind the game screens; what it holds ends at the upper edge of the bottom menu. */
export function CommonScreenBackground({ children }: { children?: ReactNode }) {
  const styles = useStyles();
  const name = useSpecialSeasonImage('bg_home_screen');
  return (
    <PictureBackground name={name} resizeMode="stretch" style={styles.screen}>
      <View style={styles.content}>{children}</View>
    </PictureBackground>
  );
}

const useStyles = createStyles(({ MENU_HEIGHT }) => ({
  screen: { flex: 1 },
  content: { flex: 1, width: '100%', paddingBottom: MENU_HEIGHT - 2 * hairline },
}));
