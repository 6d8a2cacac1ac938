import { useAppSelector } from '../../core';
import { ownCourtOf } from '../ladder';

/** Whether the last flip has been shown to its end, and the player's figure is on its new court. */
export const useHasArrived = () =>
  useAppSelector((state) => {
    const { flipAnimationStep, userStatus } = state.trainingScreen;
    const isFlying = flipAnimationStep > 0 || state.shootingScreen.shootingOutcome !== null;
    return !isFlying && userStatus.courtNumber === ownCourtOf(state);
  });
