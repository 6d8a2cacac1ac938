import { useAppSelector } from '../core';
import { Multiplier } from '../flip';
import { TRAINING_TYPES } from '../protocol';
import { isTrainingOver } from './trainingTable';

export function TrainingMultiplier() {
  const canAddInfluence = useAppSelector((state) => !isTrainingOver(state));
  const didEventStart = useAppSelector(
    ({ trainingScreen: { training, isTrainingNotStarted } }) =>
      !isTrainingNotStarted && !training.finished && training.type !== TRAINING_TYPES.QUALIFIER,
  );
  return <Multiplier canAddInfluence={canAddInfluence} didEventStart={didEventStart} />;
}
