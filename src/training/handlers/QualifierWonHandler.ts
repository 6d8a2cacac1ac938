import { useEffect, useEffectEvent } from 'react';
import { useAppSelector } from '../../core';
import { useHasArrived } from './useHasArrived';

/** Calls back when a qualifier is won, after the flip or the shot that has won it has been shown. */
export function QualifierWonHandler({ onQualifierWon }: { onQualifierWon: (trainingId: number) => unknown }) {
  const newTrainingId = useAppSelector(({ trainingScreen }) => trainingScreen.newTrainingId);
  const hasArrived = useHasArrived();
  const goOn = useEffectEvent((id: number) => void onQualifierWon(id));
  useEffect(() => {
    if (newTrainingId && hasArrived) goOn(newTrainingId);
  }, [newTrainingId, hasArrived]);
  return null;
}
