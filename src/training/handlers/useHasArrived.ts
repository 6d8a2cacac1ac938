import { useAppSelector } from '../../core';
import { ownCourtOf } from '../ladder';

/** The last flip has been shown to its end, and the court that it has led to as well. */
export const useHasArrived = () =>
  useAppSelector((state) => {
    const { flipAnimationStep, userStatus } = state.trainingScreen;
    const isFlying = flipAnimationStep > 0 || state.shootingScreen.shootingOutcome !== null;
    return !isFlying && userStatus.courtNumber === ownCourtOf(state);
  });
