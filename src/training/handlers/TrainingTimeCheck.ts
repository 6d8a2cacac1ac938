import { useEffect } from 'react';
import { dispatch, secondsLeft, useAppSelector } from '../../core';
import type { RootState } from '../../store';
import { TOP_COURT } from '../places';
import { toggleIsTrainingClosed, toggleTrainingIsNotStarted } from '../trainingScreen.slice';

const isClosed = ({ time, trainingScreen: { training, userStatus } }: RootState) => {
  if (training.id === undefined) return false;
  const { round, roundEndsIn, updatedAt } = training;
  return round > userStatus.courtNumber || (round === TOP_COURT && secondsLeft(roundEndsIn, updatedAt, time.now) <= 0);
};

const isNotStarted = ({ time, trainingScreen: { training } }: RootState) =>
  training.id !== undefined && Date.parse(training.startAt.datetime) > time.now;

/** Starts and closes the training by the clock. */
export function TrainingTimeCheck() {
  const closed = useAppSelector(isClosed);
  const notStarted = useAppSelector(isNotStarted);
  useEffect(() => {
    dispatch(toggleIsTrainingClosed(closed));
  }, [closed]);
  useEffect(() => {
    dispatch(toggleTrainingIsNotStarted(notStarted));
  }, [notStarted]);
  return null;
}
