import { useEffect } from 'react';
import {
  dispatch,
  ModalTypes,
  removeModalByType,
  secondsLeft,
  topModal,
  updateUserAccountItems,
  useAppSelector,
} from '../../core';
import type { RootState } from '../../store';
import { collectRoundReward } from '../api';
import { TOP_COURT } from '../places';

/** In seconds. */
const LAST_MOMENT = 15;

/** The rewards of the rounds end with the training, but the player is still busy with another page. */
const isAboutToBeLost = ({ modalSystem, time, trainingScreen: { training } }: RootState) => {
  if (training.round !== TOP_COURT || topModal(modalSystem)?.type === ModalTypes.TrainingRoundReward) return false;
  const isWaiting = modalSystem.modals.some(({ type }) => type === ModalTypes.TrainingRoundReward);
  return isWaiting && secondsLeft(training.roundEndsIn, training.updatedAt, time.now) <= LAST_MOMENT;
};

/** Collects in the last moment what the player had no time for. */
export function RoundRewardKeeper() {
  const trainingId = useAppSelector((state) => (isAboutToBeLost(state) ? state.trainingScreen.training.id : undefined));
  useEffect(() => {
    if (!trainingId) return;
    const collect = async () => {
      const answer = await collectRoundReward(trainingId);
      if (!answer.success) return;
      dispatch(removeModalByType(ModalTypes.TrainingRoundReward));
      dispatch(updateUserAccountItems({ energyData: answer.energyData }));
    };
    // He has not asked for it, and needs no error.
    collect().catch(() => undefined);
  }, [trainingId]);
  return null;
}
