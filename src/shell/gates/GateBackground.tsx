import type { ReactNode } from 'react';
import { createStyles } from '../../core';
import { Picture, PictureBackground } from '../../ui';

/** The arena with the game's logo: the background of all screens before the game. */
export function GateBackground({ children }: { children?: ReactNode }) {
  const styles = useStyles();
  return (
    <PictureBackground name="bg_main" style={styles.screen} imageStyle={styles.arena}>
      <Picture name="logo" resizeMode="contain" style={styles.logo} />
      {children}
    </PictureBackground>
  );
}

const useStyles = createStyles(({ vspt, notchTop }) => ({
  screen: { flex: 1, alignItems: 'center', overflow: 'hidden', backgroundColor: '#1B1C24' },
  // On a wide screen the picture is higher than the screen; this keeps the players above the buttons.
  arena: {
    top: '59%',
    height: 'auto',
    minHeight: '100%',
    aspectRatio: 390 / 844,
    transform: [{ translateY: '-59%' }],
  },
  logo: { marginTop: notchTop + vspt(22), height: vspt(85), aspectRatio: 649 / 394 },
}));
