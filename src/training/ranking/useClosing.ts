import { useAppSelector } from '../../core';
import { TOP_COURT } from '../places';

/** The court that closes next; 0 before the training has started. */
export const useClosingCourt = () =>
  useAppSelector(({ trainingScreen: { training, isTrainingNotStarted } }) =>
    isTrainingNotStarted ? 0 : (training.round ?? 0),
  );

/** Whether players on this court drop out if they stay there. */
export const isInDanger = (court: number, closingCourt: number) => closingCourt < TOP_COURT && court <= closingCourt;
