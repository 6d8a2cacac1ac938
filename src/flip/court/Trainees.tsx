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

/** Each stands as high as his distance asks: who is further away is smaller. The lowest part is what the floor mirrors. */
const useStyles = createStyles(({ vspt }) => ({
  onFloor: { position: 'absolute', bottom: vspt(67), height: vspt(49) },
  atBasket: { position: 'absolute', bottom: vspt(49), height: vspt(79) },
  left: { left: -vspt(3) },
  right: { right: -vspt(3), transform: [{ scaleX: -1 }] },
}));
