import type { ReactNode } from 'react';
import { createStyles } from '../../core';
import { Picture, PictureBackground } from '../../ui';

/** The arena with the game's logo, behind everything that stands before the game itself. */
export function GateBackground({ children }: { children?: ReactNode }) {
  const styles = useStyles();
  return (
    <PictureBackground name="bg_main" style={styles.screen}>
      <Picture name="logo" resizeMode="contain" style={styles.logo} />
      {children}
    </PictureBackground>
  );
}

const useStyles = createStyles(({ vspt, notchTop }) => ({
  screen: { flex: 1, alignItems: 'center', backgroundColor: '#1B1C24' },
  logo: { marginTop: notchTop + vspt(22), height: vspt(85), aspectRatio: 649 / 394 },
}));
