import type { ReactNode } from 'react';
import { createStyles } from '../../core';
import { LinearGradient, Picture, PictureBackground } from '../../ui';

/** The arena with the game's logo: the background of all screens before the game. */
export function GateBackground({ children }: { children?: ReactNode }) {
  const styles = useStyles();
  return (
    <PictureBackground name="bg_main" style={styles.screen}>
      <LinearGradient colors={['#0C102C00', '#0C102CD0', '#0C102C']} style={styles.foot} />
      <Picture name="logo" resizeMode="contain" style={styles.logo} />
      {children}
    </PictureBackground>
  );
}

const useStyles = createStyles(({ vspt, notchTop }) => ({
  screen: { flex: 1, alignItems: 'center', overflow: 'hidden', backgroundColor: '#1B1C24' },
  // Under the texts at the lower edge.
  foot: { position: 'absolute', bottom: 0, width: '100%', height: '20%' },
  logo: { marginTop: notchTop + vspt(22), height: vspt(85), aspectRatio: 649 / 394 },
}));
