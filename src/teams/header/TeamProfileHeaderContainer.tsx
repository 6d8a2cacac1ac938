import type { ReactNode } from 'react';
import { createStyles, IMAGES, MODAL_PICTURE_RATIO } from '../../core';
import { PictureBackground } from '../../ui';

/** The picture band on top of a team's profile; the modal's bar lies over its upper edge. */
export function TeamProfileHeaderContainer({ children }: { children?: ReactNode }) {
  const styles = useStyles();
  return (
    <PictureBackground name={IMAGES.TEAM_PROFILE_HEADER_BG} style={styles.band}>
      {children}
    </PictureBackground>
  );
}

const useStyles = createStyles(({ hspt, MODAL_HEADER_BAR_HEIGHT }) => ({
  band: {
    width: '100%',
    aspectRatio: MODAL_PICTURE_RATIO,
    paddingTop: MODAL_HEADER_BAR_HEIGHT,
    paddingHorizontal: hspt(15),
  },
}));
