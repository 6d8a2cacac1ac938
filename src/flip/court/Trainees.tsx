import { createStyles, useScale } from '../../core';
import { Picture, preloadPictures } from '../../ui';

void preloadPictures(['court_coach', 'court_dribbler', 'court_dunk', 'court_swing']);

interface TraineesProps {
  /**
   * Where those on the floor stand, from the outer end of each half, as a share of the screen's width: no card ever stands there.
   */
  place: number;
}

/** Those who train with the player, on both halves of the court. Unlike the court they keep their shape on wide screens. */
export function Trainees({ place }: TraineesProps) {
  const styles = useStyles();
  const { viewportWidth } = useScale();
  const aside = place * viewportWidth;
  return (
    <>
      <Picture name="court_coach" style={[styles.onFloor, { left: aside }]} />
      <Picture name="court_dribbler" style={[styles.onFloor, { right: aside }]} />
      <Picture name="court_dunk" style={[styles.atBasket, styles.left]} />
      <Picture name="court_swing" style={[styles.atBasket, styles.right]} />
    </>
  );
}

/** Each stands as high as his distance asks: who is further away is smaller. The lowest part is his shadow. */
const useStyles = createStyles(({ vspt }) => ({
  onFloor: { position: 'absolute', bottom: vspt(42.5), height: vspt(73.5) },
  atBasket: { position: 'absolute', bottom: vspt(9.5), height: vspt(118.5) },
  left: { left: 0 },
  right: { right: 0, transform: [{ scaleX: -1 }] },
}));
