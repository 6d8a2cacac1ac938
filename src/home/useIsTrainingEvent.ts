import { readState, serverNow, useAppSelector } from '../core';
import type { RootState } from '../store';

/** Milliseconds after its start during which a training still counts as the next event. */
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

/** The match that gets possession from gifts, and whether a training comes before it, of which the player is warned. */
export const useIsTrainingEvent = () => ({
  nextUnfinishedMatch: useAppSelector(({ homeScreen }) => homeScreen.matches.find(({ finished }) => !finished)),
  isTrainingEvent: () => isTrainingNext(readState()),
});
