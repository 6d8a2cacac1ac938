import { useEffect, useEffectEvent, useRef } from 'react';
import { readState, trainingChannel, useAppDispatch, useAppSelector, useChannel } from '../../core';
import type { ShownTraining } from '../load/useTraining';
import { addTrainingPlayer } from '../trainingScreen.slice';

/** By then the channel is held. */
const SETTLING_TIME = 1000;

/** What the others do. */
export function TrainingChannel({ training }: { training: ShownTraining }) {
  const { gains, lookAgain, loadAgain } = training;
  const dispatch = useAppDispatch();
  const trainingId = useAppSelector(({ trainingScreen }) => trainingScreen.training.id ?? 0);
  const userId = useAppSelector(({ userProfile }) => userProfile.userId);
  const look = useRef<ReturnType<typeof setTimeout>>(undefined);

  /** Something may have happened, or has happened, that nobody has told. */
  const lookSoon = () => {
    look.current ??= setTimeout(() => {
      look.current = undefined;
      lookAgain();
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
        gains.hear(gain.userId, gain.possession);
      },
      TrainingPlayerJoined: ({ trainingPlayer }) => dispatch(addTrainingPlayer(trainingPlayer)),
      TrainingRoundEnded: loadAgain,
    },
    {
      onReturn: () => {
        lookAgain();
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
