import { useEffect, useEffectEvent } from 'react';
import { useAppSelector } from '../../core';
import { isQualifierWon } from '../ladder';
import { useHasArrived } from './useHasArrived';

/**
 * Calls back when a qualifier is won, after the flip or the shot that has won it has been shown. The id is 0 if the answer that
 * named the next training was lost: asked for his qualifier, the server then answers with that training.
 */
export function QualifierWonHandler({ onQualifierWon }: { onQualifierWon: (trainingId: number) => unknown }) {
  const newTrainingId = useAppSelector(({ trainingScreen }) => trainingScreen.newTrainingId);
  const isWon = useAppSelector(isQualifierWon) || newTrainingId > 0;
  const hasArrived = useHasArrived();
  const goOn = useEffectEvent((id: number) => void onQualifierWon(id));
  useEffect(() => {
    if (isWon && hasArrived) goOn(newTrainingId);
  }, [isWon, newTrainingId, hasArrived]);
  return null;
}
