import { useEffect } from 'react';
import { useLoad } from '../../core';
import type { Id } from '../../protocol';
import type { TrainingLoader } from './TrainingLoader';

/** The training as long as it is looked at; what comes of each load stands in the store. */
export const useTraining = (loader: TrainingLoader) => {
  const load = useLoad('training', { request: loader.ask, onAnswer: loader.show });
  const { gains } = loader;
  useEffect(() => () => gains.stop(), [gains]);
  const goTo = (trainingId: Id) => {
    loader.goTo(trainingId);
    load.loadAgain();
  };
  return { load, gains, goTo };
};

export type ShownTraining = ReturnType<typeof useTraining>;
