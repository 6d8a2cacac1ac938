import type { ReactNode } from 'react';
import { createStyles } from '../../core';
import { Picture, PictureBackground } from '../../ui';

/** The preview of the edited emblem, below the modal's title bar. */
export function EditorHeader({ children }: { children: ReactNode }) {
  const styles = useStyles();
  return (
    <PictureBackground name="bg_edit_avatar" style={styles.header}>
      <Picture name="generator_preview_shadow" style={styles.shadow} />
      {children}
    </PictureBackground>
  );
}

const useStyles = createStyles(({ vspt, MODAL_HEADER_BAR_HEIGHT }) => ({
  header: {
    width: '100%',
    aspectRatio: 2.54278728606357,
    paddingTop: MODAL_HEADER_BAR_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: vspt(3),
    borderTopRightRadius: vspt(3),
    overflow: 'hidden',
  },
  shadow: { position: 'absolute', bottom: vspt(1), height: vspt(13), aspectRatio: 2.9577464788732395 },
}));
