import { useEffect } from 'react';
import { gstyles, IMAGES, type PictureName, useAppSelector, useSpecialSeasonImage } from '../../core';
import { SlidingCourt } from '../../flip';
import { Picture, preloadPictures } from '../../ui';

const COURTS: Record<number, PictureName> = {
  1: IMAGES.TRAINING_COURT_1_BG,
  2: IMAGES.TRAINING_COURT_2_BG,
  3: IMAGES.TRAINING_COURT_3_BG,
  4: IMAGES.TRAINING_COURT_4_BG,
  5: IMAGES.TRAINING_COURT_5_BG,
};

/** Milliseconds from one half of the court to the other. */
export const SIDE_SWITCH_ANIMATION_DURATION = 600;

export interface CourtLayoutProps {
  courtNumber: number;
  courtPosition: number;
}

/** Another court is there at once, the other half of the same one slides in. */
export function CourtLayout({ courtNumber, courtPosition }: CourtLayoutProps) {
  const picture = useSpecialSeasonImage(COURTS[courtNumber] ?? IMAGES.TRAINING_COURT_1_BG);
  return (
    <SlidingCourt court={courtNumber} place={courtPosition} duration={SIDE_SWITCH_ANIMATION_DURATION}>
      <Picture name={picture} resizeMode="stretch" style={gstyles.containerFull} />
    </SlidingCourt>
  );
}

/** The court on which the player stands. */
export function TrainingScreenCourt() {
  // The next court may be reached at any moment.
  useEffect(() => void preloadPictures(Object.values(COURTS)), []);
  const courtNumber = useAppSelector(({ trainingScreen }) => trainingScreen.userStatus.courtNumber);
  const courtPosition = useAppSelector(({ trainingScreen }) => trainingScreen.userStatus.courtPosition);
  return <CourtLayout courtNumber={courtNumber} courtPosition={courtPosition} />;
}
