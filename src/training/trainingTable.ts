import { dispatch, readState } from '../core';
import type { FlipTable } from '../flip';
import type { RootState } from '../store';
import { TRAINING_TYPES } from '../protocol';
import {
  addTrainingPlayerPossession,
  reachTrainingCourt,
  setTrainingFlipAnimationStep,
  setTrainingOutcomeCards,
  setTrainingOutcomeInfo,
} from './trainingScreen.slice';

/** No more flips; a qualifier goes on until it is won. */
export const isTrainingOver = ({ trainingScreen: { training, isTrainingClosed } }: RootState) =>
  training.type !== TRAINING_TYPES.QUALIFIER && (training.finished === true || isTrainingClosed);

export const trainingTable = (reload: () => unknown): FlipTable => ({
  place: () => ({ trainingId: readState().trainingScreen.training.id ?? 0 }),

  read: ({ trainingScreen }) => trainingScreen,
  setCards: setTrainingOutcomeCards,
  setOutcome: setTrainingOutcomeInfo,
  setStep: setTrainingFlipAnimationStep,

  isDisabled: isTrainingOver,
  // The court's reward, or the change to the next training, comes first.
  isOver: ({ trainingScreen }) => trainingScreen.newTrainingId > 0 || trainingScreen.courtLevelUp !== null,

  addPossession: (possession) =>
    dispatch(addTrainingPlayerPossession({ userId: readState().userProfile.userId, possession })),
  onAnswer: ({ courtLevelUp }) => {
    if (courtLevelUp) dispatch(reachTrainingCourt(courtLevelUp));
  },
  reload,

  rest: 350,
});
