import { useAppSelector } from '../core';
import { FlipCards, type FlipCardsProps, useSpecialSeasonCardImages } from '../flip';
import { isTrainingOver } from './trainingTable';

/** The cards' backs are grey while flips are not allowed, but only after the last flip has been shown. */
export function TrainingCards({ cycle }: Pick<FlipCardsProps, 'cycle'>) {
  const isOver = useAppSelector((state) => isTrainingOver(state) && state.trainingScreen.flipAnimationStep === 0);
  const bonuses = useAppSelector(({ trainingScreen }) => trainingScreen.bonuses);
  return <FlipCards cycle={cycle} {...useSpecialSeasonCardImages(bonuses, isOver)} />;
}
