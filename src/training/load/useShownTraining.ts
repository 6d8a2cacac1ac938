import { useEffect } from 'react';
import { useLoad } from '../../core';
import type { Id } from '../../protocol';
import type { TrainingLoader } from './TrainingLoader';

/** Loads the training while its screen is mounted; the answers go to the store. */
export const useShownTraining = (loader: TrainingLoader) => {
  const load = useLoad('training', { request: loader.request, onAnswer: loader.store });
  const { gains } = loader;
  useEffect(() => () => gains.stop(), [gains]);
  const goTo = (trainingId: Id) => {
    if (loader.goTo(trainingId)) load.loadAgain();
  };
  return { load, gains, goTo };
};

export type ShownTraining = ReturnType<typeof useShownTraining>;
