import { createStyles, type PictureName, useScale } from '../../core';
import { Picture, preloadPictures } from '../../ui';

/** On a court under the open sky they cast shadows, in a hall the boards mirror them. */
const OUTSIDE = ['court_coach', 'court_dribbler', 'court_dunk', 'court_swing'] as const;
const INSIDE = ['hall_coach', 'hall_dribbler', 'hall_dunk', 'hall_swing'] as const;
const OPEN_COURTS: readonly PictureName[] = ['bg_training_court_1', 'bg_training_court_2'];

void preloadPictures([...OUTSIDE, ...INSIDE]);

interface TraineesProps {
  courtPicture: PictureName;
  /**
   * Where those on the floor stand, from the outer end of each half, as a share of the screen's width: no card ever stands there.
   */
  distance: number;
}

/** Those who train with the player, on both halves of the court. Unlike the court they keep their shape on wide screens. */
export function Trainees({ courtPicture, distance }: TraineesProps) {
  const styles = useStyles();
  const { viewportWidth } = useScale();
  const aside = distance * viewportWidth;
  const [coach, dribbler, dunk, swing] = OPEN_COURTS.includes(courtPicture) ? OUTSIDE : INSIDE;
  return (
    <>
      <Picture name={coach} style={[styles.onFloor, { left: aside }]} />
      <Picture name={dribbler} style={[styles.onFloor, { right: aside }]} />
      <Picture name={dunk} style={[styles.atBasket, styles.left]} />
      <Picture name={swing} style={[styles.atBasket, styles.right]} />
    </>
  );
}

/** Each stands as high as his distance asks: who is further away is smaller. The lowest part is his shadow. */
const useStyles = createStyles(({ vspt }) => ({
  onFloor: { position: 'absolute', bottom: vspt(66), height: vspt(49) },
  atBasket: { position: 'absolute', bottom: vspt(31), height: vspt(91.5) },
  left: { left: 0 },
  right: { right: 0 },
}));
