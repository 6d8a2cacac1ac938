import { readState, serverNow, useAppSelector } from '../core';
import type { RootState } from '../store';

/** A training that is about to start counts already, one that goes on for longer does not any more. */
const OPENING = 15 * 60_000;

const isTrainingNext = ({ homeScreen: { displayOrder, matches, trainings } }: RootState) => {
  const isOpen = ({ type, id }: (typeof displayOrder)[number]) =>
    type === 'match'
      ? matches.some((match) => match.id === id && !match.finished)
      : trainings.some(
          (training) =>
            type === 'training' &&
            training.id === id &&
            !training.finished &&
            new Date(training.startAt.datetime).getTime() + OPENING > serverNow(),
        );
  return displayOrder.find(isOpen)?.type === 'training';
};

/** Where possession that the player is given would go: into his next match, which he may not expect before a training. */
export const useIsTrainingEvent = () => ({
  nextUnfinishedMatch: useAppSelector(({ homeScreen }) => homeScreen.matches.find(({ finished }) => !finished)),
  isTrainingEvent: () => isTrainingNext(readState()),
});
