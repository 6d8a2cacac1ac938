import { dispatch, readState, trainingChannel, useAppSelector, useChannel, useReloadOnJoin } from '../../core';
import type { ShownTraining } from '../load/useShownTraining';
import { addTrainingPlayer } from '../trainingScreen.slice';

/** Live events of the other players. */
export function TrainingChannel({ training: { load, gains } }: { training: ShownTraining }) {
  const trainingId = useAppSelector(({ trainingScreen }) => trainingScreen.training.id ?? 0);
  const userId = useAppSelector(({ userProfile }) => userProfile.userId);
  const reloadSoon = useReloadOnJoin(trainingChannel, trainingId, load.loadAgain);

  useChannel(trainingChannel, trainingId, {
    TrainingPossessionIncreased: (gain) => {
      // The player's own gains are added by his flips.
      if (gain.userId === userId) return;
      if (!readState().trainingScreen.trainingPlayers.some(({ user }) => user.id === gain.userId)) reloadSoon();
      gains.add(gain.userId, gain.possession);
    },
    TrainingPlayerJoined: ({ trainingPlayer }) => dispatch(addTrainingPlayer(trainingPlayer)),
    TrainingRoundEnded: load.loadAgain,
  });
  return null;
}
