import { useAppSelector } from '../../core';
import { TOP_COURT } from '../places';

/** The court that closes next; 0 before the training has started. */
export const useClosingCourt = () =>
  useAppSelector(({ trainingScreen: { training, isTrainingNotStarted } }) =>
    isTrainingNotStarted ? 0 : (training.round ?? 0),
  );

/** Whether those who stand there now will not play on. */
export const isInDanger = (court: number, closingCourt: number) => closingCourt < TOP_COURT && court <= closingCourt;
