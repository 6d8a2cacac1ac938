import { useEffect, useEffectEvent } from 'react';
import { useAppSelector } from '../../core';
import { useHasArrived } from './useHasArrived';

/** A won qualifier leads on as soon as the flip or the shot that has won it is over. */
export function QualifierWonHandler({ onQualifierWon }: { onQualifierWon: (trainingId: number) => unknown }) {
  const newTrainingId = useAppSelector(({ trainingScreen }) => trainingScreen.newTrainingId);
  const hasArrived = useHasArrived();
  const goOn = useEffectEvent((id: number) => void onQualifierWon(id));
  useEffect(() => {
    if (newTrainingId && hasArrived) goOn(newTrainingId);
  }, [newTrainingId, hasArrived]);
  return null;
}
