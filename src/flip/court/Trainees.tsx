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

const useStyles = createStyles(({ vspt }) => ({
  onFloor: { position: 'absolute', bottom: vspt(74), height: vspt(46) },
  atBasket: { position: 'absolute', bottom: vspt(38), height: vspt(87) },
  left: { left: -vspt(3) },
  right: { right: -vspt(3), transform: [{ scaleX: -1 }] },
}));
