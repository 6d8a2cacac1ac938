import { useEffect, useEffectEvent, useRef } from 'react';
import { readState, trainingChannel, useAppDispatch, useAppSelector, useChannel } from '../../core';
import type { TrainingLoader } from '../load/TrainingLoader';
import {
  addTrainingPlayer,
  addTrainingPossessionIncreasedEvents,
  landTrainingPossession,
} from '../trainingScreen.slice';

/** Milliseconds for which a gain is seen over its player before it counts. */
const IN_THE_AIR = 1000;
/** By then the channel is held. */
const SETTLING_TIME = 1000;

let gains = 0;

/** What the others do. */
export function TrainingChannel({ loader }: { loader: TrainingLoader }) {
  const dispatch = useAppDispatch();
  const trainingId = useAppSelector(({ trainingScreen }) => trainingScreen.training.id ?? 0);
  const userId = useAppSelector(({ userProfile }) => userProfile.userId);
  const look = useRef<ReturnType<typeof setTimeout>>(undefined);

  /** Something may have happened, or has happened, that nobody has told. */
  const lookSoon = () => {
    look.current ??= setTimeout(() => {
      look.current = undefined;
      void loader.lookAgain();
    }, SETTLING_TIME);
  };

  useChannel(
    trainingChannel,
    trainingId,
    {
      TrainingPossessionIncreased: (gain) => {
        // The player's own gains come with the flip that wins them.
        if (gain.userId === userId) return;
        if (!readState().trainingScreen.trainingPlayers.some(({ user }) => user.id === gain.userId)) lookSoon();
        const id = ++gains;
        dispatch(addTrainingPossessionIncreasedEvents({ ...gain, id }));
        setTimeout(() => dispatch(landTrainingPossession(id)), IN_THE_AIR);
      },
      TrainingPlayerJoined: ({ trainingPlayer }) => dispatch(addTrainingPlayer(trainingPlayer)),
      TrainingRoundEnded: () => void loader.load(),
    },
    {
      onReturn: () => {
        void loader.lookAgain();
        lookSoon();
      },
    },
  );

  // Gains between the answer that is shown and the first event were not heard.
  const begin = useEffectEvent(lookSoon);
  useEffect(() => {
    if (trainingId) begin();
    return () => {
      clearTimeout(look.current);
      look.current = undefined;
    };
  }, [trainingId]);
  return null;
}
